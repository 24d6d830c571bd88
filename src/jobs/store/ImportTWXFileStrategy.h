#pragma once

#include "files/import/ImportFileDetails.h"
#include "jobs/queue/PrintQueue.h"
#include "jobs/store/DesignRendering.h"

/// Makes a job of a design or template that was copied to the printer.
class ImportTWXFileStrategy : public ImportFileStrategy {
public:
    ImportTWXFileStrategy(std::wstring file, std::string request,
                          std::shared_ptr<DesignRendering> designs,
                          std::shared_ptr<PrintQueue> queue, bool addToQueue, std::stop_token stop)
        : file(std::move(file)), request(std::move(request)), designs(std::move(designs)),
          queue(std::move(queue)), addToQueue(addToQueue), stop(std::move(stop)) {}

    /// False when no answer comes. A design that can't be drawn was reported, and others go on.
    bool Process(bool &addedToQueue) override {
        const auto folder = designs->MakeJob(file, request, addToQueue, stop);
        if (addToQueue && folder && !folder->empty()) {
            queue->AddJob(PrintJobInfo::Create(*folder));
            addedToQueue = true;
        }
        return folder.has_value();
    }

private:
    const std::wstring file;
    const std::string request; ///< from before the copy: another design may be open by now
    const std::shared_ptr<DesignRendering> designs;
    const std::shared_ptr<PrintQueue> queue;
    const bool addToQueue;
    const std::stop_token stop;
};
