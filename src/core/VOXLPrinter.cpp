#include "core/VOXLPrinter.h"

#include "Subjects.h"
#include "core/platform/MSDMonitor.h"
#include "jobs/queue/PrintingPreferences.h"
#include "messages/DisplayedErrorInterface.h"
#include "properties/Application.h"
#include "property/PrinterModel.h"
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
    namespace Print = Application::PrintOperations;
    setup.deleteProgress = OwnProperty(setup.manager, Print::DeleteProgress);
    setup.emulatingPrintJobs = OwnProperty(setup.manager, Print::EmulatingPrintJobs);
    setup.newPrintJobReceived = OwnProperty(setup.manager, Print::NewPrintJobReceived);
    setup.addNextNewJobToQueue =
        OwnProperty(setup.manager, Application::AppGeneral::AddNextNewJobToQueue);
}

static void AddImportProgress(ModelSetup &setup) {
    const auto &row = Application::AppGeneral::ImportFilesInProgress;
    setup.importFilesInProgress = std::make_shared<ReadOnlyAggregateBoolProperty>(
        row.value, row.name, std::string(DisplayTextOfName(row.name)), row.group,
        std::string(DisplayTextOfGroup(row.group)));
    setup.manager->RegisterProperty(setup.importFilesInProgress);
}

void VOXLPrinter::SetupModels(const std::shared_ptr<VOXLServerAgent> &client,
                              bool emulateSupplies) {
    ModelSetup setup{models, propertyManager, client, threadFactory, emulateSupplies};
    auto tables = RowsOfSubjects(&Subject::models);
    tables.push_back({
        {ModelStep::PrintOperations, Always, AddPrintOperations},
        {ModelStep::ImportProgress, Always, AddImportProgress},
    });
    RunRows(setup, tables);
    // Last, so that no volume is told before every model can hear it.
    models.usbMonitor->StartThread();
}
