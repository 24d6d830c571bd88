#pragma once

#include "properties/Application.h"
#include "property/PrinterModel.h"

/// What the user chose about print jobs. Most of it survives a restart.
class PrintingPreferences : public PrinterModel {
public:
    enum PrintStyle : unsigned { PrintAll, PrintOnDemand };

    static std::shared_ptr<PrintingPreferences>
    Create(const std::shared_ptr<PropertyManager> &manager) {
        return std::make_shared<PrintingPreferences>(manager);
    }
    explicit PrintingPreferences(const std::shared_ptr<PropertyManager> &manager)
        : PrinterModel(manager, nullptr) {}

    Bound<Int32Property> printMode = Bind(Application::PrintingPreferences::PrintMode);
    Bound<UInt32Property> printStyle = Bind(Application::PrintingPreferences::PrintStyle);
    Bound<BoolProperty> printOnDemandToggle =
        Bind(Application::PrintingPreferences::PrintOnDemandToggle);
    Bound<BoolProperty> removePrintJobFromQueueWhenClosed =
        Bind(Application::PrintingPreferences::RemovePrintJobFromQueueWhenClosed);
    Bound<BoolProperty> autoOpenPrintJobWhenReceived =
        Bind(Application::PrintingPreferences::AutoOpenPrintJobWhenReceived);
    Bound<BoolProperty> loadLastJob = Bind(Application::PrintingPreferences::LoadLastJob);
    Bound<BoolProperty> resumePrintJobAtLastLabelNumber =
        Bind(Application::PrintingPreferences::ResumePrintJobAtLastLabelNumber);
    Bound<BoolProperty> enablePrintQueue = Bind(Application::PrintingPreferences::EnablePrintQueue);
    Bound<BoolProperty> deletePrintJobWhenClosed =
        Bind(Application::PrintingPreferences::DeletePrintJobWhenClosed);
    Bound<BoolProperty> promptForDeleteConfirmation =
        Bind(Application::PrintingPreferences::PromptForDeleteConfirmation);
    Bound<BoolProperty> closePrintJobWhenComplete =
        Bind(Application::PrintingPreferences::ClosePrintJobWhenComplete);
    Bound<BoolProperty> emulatePrinting = Bind(Application::PrintingPreferences::EmulatePrinting);
    Bound<BoolProperty> emulateReceivingJob =
        Bind(Application::PrintingPreferences::EmulateReceivingJob);
    Bound<BoolProperty> forcePrintPreviewToggle =
        Bind(Application::PrintingPreferences::ForcePrintPreviewToggle);
    Bound<UInt32Property> dynamicPageSyncMode =
        Bind(Application::PrintingPreferences::DynamicPageSyncMode);
};
