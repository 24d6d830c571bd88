/*
 * Registers the spooler's queue, its print manager and the manager's facade, all under the one
 * feature spooledPrintManager. AddQueue has to run before AddPrintManager, which passes the stored
 * queue on and then refreshes it.
 */
#include "Subjects.h"
#include "jobs/spooler/KQSpooledPrintManager.h"

static void AddQueue(ModelSetup &setup) {
    setup.spoolerQueue =
        SpoolerPrintQueue::Create(setup.manager, setup.client, setup.deleteHandler);
    // The queue is kept twice: here for the models in general, and in setup.spoolerQueue for
    // AddPrintManager, which needs it as a SpoolerPrintQueue.
    setup.models.printQueue = setup.spoolerQueue;
}

static void AddPrintManager(ModelSetup &setup) {
    setup.models.spooledPrintManager = SpooledPrintManager::Create(
        setup.manager, setup.client, setup.models.printingPreferences, setup.spoolerQueue);
    // Jobs may have waited longer than this program runs.
    setup.spoolerQueue->RefreshJobsInQueue();
}

Subject SpooledJobs() {
    using FeatureNames::spooledPrintManager;
    return {
        .models =
            {
                {ModelStep::PrintQueue, spooledPrintManager, AddQueue},
                {ModelStep::PrintManager, spooledPrintManager, AddPrintManager},
            },
        .facades =
            {
                {FacadeStep::PrintManager, spooledPrintManager,
                 Facade<KQSpooledPrintManager>(&VOXLPrinter::GetSpooledPrintManager,
                                               "KQManualPrintManager")},
            },
    };
}
