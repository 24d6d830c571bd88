#pragma once

#include "jobs/queue/PrintStatus.h"

#include <cstdint>

/// Counts the labels of the spooler's current job: it takes what happens to the job and gives the
/// numbers that the screen shows.
class PageTracker {
public:
    static constexpr std::uint32_t NoPage = 0xFFFFFFFF;

    /// The user may change them between two events.
    struct Pages {
        std::uint32_t next = 0;   ///< prints next, counted from 0; behind the last when all is done
        std::uint32_t resume = 0; ///< from which a paused job goes on
        std::uint32_t total = 0;
        bool isPreviewPrinted = false; ///< the label that the screen shows
    };
    /// The job and the printer at an event.
    struct Situation {
        std::uint32_t labels = 0;
        bool isPrintAll = false, isOnDemand = false;
        bool isPagePrinted = false; ///< the printer still reports the last label
        std::string status;         ///< the text of a PrintStatus
    };

    /// A former job that does not print has ended, whoever took it out of the queue.
    void StartJob(std::uint32_t labels, bool isFormerPrinting);
    void EndJob();
    /// For a job that the user canceled.
    void Hide();

    /// One label on.
    void Advance(const Situation &now);
    /// The printer begins with a label.
    void FollowPage(std::uint32_t page, bool isPrintAll);
    /// The printer is done with a label. On demand it counts unless the user changed the print
    /// mode.
    void CountPrinted(const Situation &now, bool isNormalMode);
    /// The printer takes its report of the last label back.
    void ForgetPrinted() { isCounted = false; }
    /// The printer paused, or stopped with an error.
    void Stop(const Situation &now, bool isZpl);

    /// What to do with the report of a label when a user takes each off by hand.
    enum class Peeling { Count, Ignore, CloseJob };
    Peeling AfterPeeling(std::uint32_t labels) const;

    Pages pages;

private:
    bool isIdle = true;        ///< there is no job
    bool isOverlapped = false; ///< a job became the current one before the end of the last
    bool isCounted = false;    ///< the present report has moved the page already
};
