#include "Subjects.h"
#include "jobs/store/PrintJobListerFiles.h"

static void AddDeleteHandler(ModelSetup &setup) {
    setup.deleteHandler = std::shared_ptr<PrintJobsDeleteHandler>(
        new PrintJobsDeleteHandler(*setup.threadFactory, setup.deleteProgress),
        TaskQueue::Deleter());
}

static void AddStoredJobFiles(ModelSetup &setup) {
    setup.models.storedJobFiles =
        std::make_shared<PrintJobListerFiles>(setup.manager, setup.deleteHandler);
}

Subject JobStore() {
    return {
        .models =
            {
                {ModelStep::JobsDeleteHandler, Always, AddDeleteHandler},
                {ModelStep::StoredJobFiles, Always, AddStoredJobFiles},
            },
    };
}
