#pragma once

#include "jobs/store/PrintJobInfo.h"

/// A job as it stands in the queue: a copy with its own label that prints next. The same job may be
/// queued twice, so entries are told apart by themselves.
class QueueEntry : public PrintJobInfo {
public:
    QueueEntry(const PrintJobInfo &job, std::shared_ptr<const void> files)
        : PrintJobInfo(job), files(std::move(files)) {}

    /// The number of the question whether to delete the job; 0 for none. Nothing prints until the
    /// answer.
    std::atomic<unsigned> question = 0;
    bool goesOn = false; ///< where the job stopped, and that label may still be printing

private:
    const std::shared_ptr<const void> files; ///< stay as long as the entry, which may be printing
};
