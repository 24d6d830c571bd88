#pragma once

#include "jobs/store/PrintJobInfo.h"

/// A job as it stands in the queue: a copy with its own label that prints next. The same job may be
/// queued twice, so entries are told apart by themselves.
class QueueEntry : public PrintJobInfo {
public:
    explicit QueueEntry(const PrintJobInfo &job) : PrintJobInfo(job) {}

    /// The number of the question whether to delete the job; 0 for none. Nothing prints until the
    /// answer.
    std::atomic<unsigned> question = 0;
    bool goesOn = false; ///< where the job stopped, and that label may still be printing
};
