#include "jobs/queue/PrintingPreferences.h"

#include "Names.h"

std::shared_ptr<PrintingPreferences>
PrintingPreferences::Create(const std::shared_ptr<PropertyManager> &manager) {
    return std::make_shared<PrintingPreferences>(manager);
}

PrintingPreferences::PrintingPreferences(const std::shared_ptr<PropertyManager> &manager) {
    using enum Registration;
    const OwnProperties preferences(manager, PropertyGroups::PrintingPreferences);

    preferences.Add(printMode, PropertyNames::PrintMode, 0, Archived);
    preferences.Add(removePrintJobFromQueueWhenClosed,
                    PropertyNames::RemovePrintJobFromQueueWhenClosed, true, Archived);
    preferences.Add(autoOpenPrintJobWhenReceived, AppPropertyNames::AutoOpenPrintJobWhenReceived,
                    false, Archived);
    preferences.Add(loadLastJob, AppPropertyNames::LoadLastJob, false, Archived);
    preferences.Add(resumePrintJobAtLastLabelNumber,
                    AppPropertyNames::ResumePrintJobAtLastLabelNumber, false, Archived);
    preferences.Add(enablePrintQueue, AppPropertyNames::EnablePrintQueue, true, Archived);
    preferences.Add(deletePrintJobWhenClosed, AppPropertyNames::DeletePrintJobWhenClosed, true,
                    Archived);
    preferences.Add(promptForDeleteConfirmation, PropertyNames::PromptForDeleteConfirmation, true,
                    Archived);
    preferences.Add(closePrintJobWhenComplete, AppPropertyNames::ClosePrintJobWhenComplete, false,
                    Archived);
    preferences.Add(emulatePrinting, AppPropertyNames::EmulatePrinting, false, Archived);
    preferences.Add(printStyle, PropertyNames::PrintStyle, PrintAll, Archived);
    preferences.Add(printOnDemandToggle, AppPropertyNames::PrintOnDemandToggle, false);
    preferences.Add(forcePrintPreviewToggle, AppPropertyNames::ForcePrintPreviewToggle, true,
                    Archived);
    preferences.Add(dynamicPageSyncMode, PropertyNames::DynamicPageSyncMode, 0, Archived);
    preferences.Add(emulateReceivingJob, AppPropertyNames::EmulateReceivingJob, false, None);
}
