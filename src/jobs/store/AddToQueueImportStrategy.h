#pragma once

#include "files/import/ImportFileDetails.h"
#include "jobs/queue/PrintQueue.h"

/// Queues a job that is complete already.
class AddToQueueImportStrategy : public ImportFileStrategy {
public:
    AddToQueueImportStrategy(std::shared_ptr<PrintJobInfo> job, std::shared_ptr<PrintQueue> queue)
        : job(std::move(job)), queue(std::move(queue)) {}

    bool Process(bool &addedToQueue) override {
        queue->AddJob(job);
        addedToQueue = true;
        return true;
    }

private:
    const std::shared_ptr<PrintJobInfo> job;
    const std::shared_ptr<PrintQueue> queue;
};
