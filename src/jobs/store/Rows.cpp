#include "FeatureNames.h"
#include "Subjects.h"
#include "jobs/store/KQStoredPrintJobsManager.h"

static void AddDeleteHandler(ModelSetup &setup) {
    setup.deleteHandler = std::shared_ptr<PrintJobsDeleteHandler>(
        new PrintJobsDeleteHandler(*setup.threadFactory, setup.deleteProgress),
        TaskQueue::Deleter());
}

static void AddStoredJobFiles(ModelSetup &setup) {
    setup.models.storedJobFiles =
        std::make_shared<PrintJobListerFiles>(setup.manager, setup.deleteHandler);
}

/// For printers whose queue is still to be built. It takes nothing.
class ClosedQueue : public PrintQueue {
public:
    using PrintQueue::PrintQueue;

    std::size_t NumJobs() const override { return 0; }
    QueuedJob JobAt(std::size_t) const override { return {}; }
    std::uint32_t GetNumOfLabelsAt(std::size_t) const override { return 0; }
    std::wstring GetThumbnailAt(std::uint32_t) const override { return {}; }
    std::wstring GetUDFFileAt(std::size_t) const override { return {}; }
    void CancelJob(std::size_t) override {}
    void CancelAllJobs() override {}
    bool MoveJobDown(std::size_t) override { return false; }
    bool MoveJobUp(std::size_t) override { return false; }
    void AddJob(const std::shared_ptr<PrintJobInfo> &) override {}
    void AddJobFront(const std::shared_ptr<PrintJobInfo> &) override {}
    bool IsInQueueByPath(const std::wstring &) const override { return false; }
    bool IsInQueueByName(const std::wstring &) const override { return false; }
    void RefreshJobsInQueue() override {}
};

static void AddStoredJobs(ModelSetup &setup) {
    if (!setup.models.printQueue)
        setup.models.printQueue = std::make_shared<ClosedQueue>(setup.manager, setup.client);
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
