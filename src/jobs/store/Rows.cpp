#include "FeatureNames.h"
#include "Subjects.h"
#include "jobs/store/KQStoredPrintJobsManager.h"

static void AddDeleteHandler(ModelSetup &setup) {
    setup.deleteHandler =
        TaskQueue::Hold(new PrintJobsDeleteHandler(*setup.threadFactory, setup.deleteProgress));
}

static void AddStoredJobFiles(ModelSetup &setup) {
    setup.models.storedJobFiles =
        std::make_shared<PrintJobListerFiles>(setup.manager, setup.deleteHandler);
}

static void AddStoredJobs(ModelSetup &setup) {
    setup.models.storedJobs = StoredPrintJobsManager::Create(setup);
}

Subject JobStore() {
    return {
        .models =
            {
                {ModelStep::JobsDeleteHandler, Always, AddDeleteHandler},
                {ModelStep::StoredJobFiles, Always, AddStoredJobFiles},
                {ModelStep::StoredJobs, FeatureNames::storedPrintJobs, AddStoredJobs},
            },
        .facades =
            {
                {FacadeStep::StoredJobs, Always,
                 Facade<KQStoredPrintJobsManager>(&VOXLPrinter::GetStoredPrintJobsManager)},
            },
    };
}
