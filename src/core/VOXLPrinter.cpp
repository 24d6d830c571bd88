#include "core/VOXLPrinter.h"

#include "Names.h"
#include "core/ModelRows.h"
#include "core/platform/MSDMonitor.h"
#include "messages/DisplayedErrorInterface.h"
#include "jobs/queue/PrintingPreferences.h"
#include "property/PropertyBinder.h"
#include "property/ReadOnlyAggregateBoolProperty.h"

VOXLPrinter::VOXLPrinter(const std::shared_ptr<ThreadFactory> &threadFactory,
                         const std::shared_ptr<PublishingPropertyManager> &propertyManager)
    : VOXLIF(threadFactory, propertyManager) {
    models.usbMonitor = MSDMonitor::Create(AppSettings::USBVolume1());
}

void VOXLPrinter::SetupProperties() {
    VOXLIF::SetupProperties();
    models.printingPreferences = PrintingPreferences::Create(propertyManager);
    models.displayedError = DisplayedErrorInterface::Create(propertyManager);
}

/// What the models of print jobs tell each other and the printer service.
static void AddPrintOperations(ModelSetup &setup) {
    const OwnProperties print(setup.manager, PropertyGroups::PrintOperations);
    const OwnProperties general(setup.manager, AppPropertyGroups::AppGeneral);

    print.Add(setup.deleteProgress, AppPropertyNames::DeleteProgress, 100);
    print.Add(setup.emulatingPrintJobs, AppPropertyNames::EmulatingPrintJobs, false,
              Registration::Archived);
    print.Add(setup.newPrintJobReceived, AppPropertyNames::NewPrintJobReceived, "");
    general.Add(setup.addNextNewJobToQueue, AppPropertyNames::AddNextNewJobToQueue, 0);
}

static void AddImportProgress(ModelSetup &setup) {
    const OwnProperties general(setup.manager, AppPropertyGroups::AppGeneral);
    general.Add(setup.importFilesInProgress, AppPropertyNames::ImportFilesInProgress, false);
}

void VOXLPrinter::SetupModels(bool emulateSupplies) {
    ModelSetup setup{models, propertyManager, GetServerAgent(), threadFactory, emulateSupplies};
    const Rows<ModelSetup> own{
        {6, Always, AddPrintOperations},
        {10, Always, AddImportProgress},
    };
    RunRows(setup, {own, JobModels(), StateModels(), CalibrationModels(), RfidModels()});
    // Last, so that no volume is told before every model can hear it.
    models.usbMonitor->StartThread();
}
