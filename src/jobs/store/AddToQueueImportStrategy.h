#pragma once

#include "files/import/ImportFileDetails.h"
#include "jobs/queue/PrintQueue.h"

/// Queues a job that is complete already.
class AddToQueueImportStrategy : public ImportFileStrategy {
public:
    AddToQueueImportStrategy(std::wstring jobFolder, std::shared_ptr<PrintQueue> queue)
        : jobFolder(std::move(jobFolder)), queue(std::move(queue)) {}

    bool Process(bool &addedToQueue) override {
        queue->AddJob(PrintJobInfo::Create(jobFolder));
        addedToQueue = true;
        return true;
    }

private:
    const std::wstring jobFolder;
    const std::shared_ptr<PrintQueue> queue;
};
