#include "FeatureNames.h"
#include "Subjects.h"
#include "jobs/manual/KQManualPrintManager.h"
#include "jobs/manual/KQRemoteControlInterface.h"
#include "jobs/manual/RemoteControlInterface.h"

static void AddQueue(ModelSetup &setup) {
    setup.manualQueue = std::make_shared<ManualPrintQueue>(
        setup.manager, setup.models.printingPreferences->resumePrintJobAtLastLabelNumber,
        setup.deleteHandler);
    setup.models.printQueue = setup.manualQueue;
}

static void AddPrintManager(ModelSetup &setup) {
    setup.models.manualPrintManager = ManualPrintManager::Create(setup);
}

static void AddRemoteControl(ModelSetup &setup) {
    setup.models.remoteControl = RemoteControlInterface::Create(setup);
}

Subject ManualJobs() {
    const std::string noSpooler = "not " + FeatureNames::spooledPrintManager;
    return {
        .models =
            {
                {ModelStep::PrintQueue, noSpooler, AddQueue},
                {ModelStep::PrintManager, noSpooler, AddPrintManager},
                {ModelStep::RemoteControl, Always, AddRemoteControl},
            },
        .facades =
            {
                {FacadeStep::PrintManager, noSpooler,
                 Facade<KQManualPrintManager>(&VOXLPrinter::GetManualPrintManager)},
                {FacadeStep::RemoteControl, Always,
                 Facade<KQRemoteControlInterface>(&VOXLPrinter::GetRemoteControlInterface)},
            },
    };
}
