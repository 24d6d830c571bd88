#pragma once

#include "jobs/store/DesignFile.h"

/// Whether the labels of a job are drawn anew before they print. Only those of a design can be. Its
/// user decides with the sync mode, else the job does, as the caller judges it.
template <typename Judge>
bool NeedsDrawing(const std::shared_ptr<PrintJobInfo> &job, std::uint32_t syncMode, Judge judge) {
    static constexpr std::uint32_t Never = 2, Always = 3;
    if (!job || !IsDesign(*job))
        return false;
    return syncMode == Always || (syncMode != Never && judge(*job));
}
