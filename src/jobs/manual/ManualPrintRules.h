#pragma once

#include "jobs/queue/PrintingPreferences.h"
#include "jobs/store/PrintJobInfo.h"

#include <optional>

/// What follows from a job's state and from what the user prefers.
namespace ManualPrintRules {

/// There is no label to print.
inline constexpr std::uint32_t NoPage = 0xFFFFFFFF;

/// What the printer prints in place of labels.
struct Modes {
    bool testPrint = false; ///< a test label
    bool wrapOnly = false;  ///< nothing: the printer only applies its labels
    bool paused = false;
};

/// The file that the next cycle prints; empty when there is none.
std::wstring PageToPrint(const PrintJobInfo *job, std::uint32_t page, const Modes &modes);

/// The page after a printed one; none when the job is complete and to be closed.
std::optional<std::uint32_t> AfterCycle(std::uint32_t page, std::uint32_t labels,
                                        bool closeWhenComplete);

enum class Closing {
    Ask,        ///< whether to delete the job
    Delete,     ///< from the printer
    QueueAgain, ///< behind the others
    Remove,     ///< from the queue
};
Closing WhenClosed(const PrintingPreferences &preferences, const PrintJobInfo &job);
/// The same for a job that the user wants to keep.
Closing WhenKept(const PrintingPreferences &preferences, const PrintJobInfo &job);

/// Whether a job that has just arrived is queued. So many arrivals were promised a place.
bool TakesArrival(const PrintingPreferences &preferences, std::uint32_t promised,
                  bool isQueueEmpty);

} // namespace ManualPrintRules
