/*
 * Moves the label numbers of the current job as printer events come in. The caller fills pages
 * before an event and reads them afterwards, since nothing here locks or notifies. A job that
 * starts while the former one still prints is marked as overlapped, and Advance does nothing until
 * EndJob clears that mark. CountPrinted sets isCounted so that a Stop for the same report does not
 * move the page a second time.
 */
#include "jobs/spooler/PageTracker.h"

void PageTracker::StartJob(std::uint32_t labels, bool isFormerPrinting) {
    pages.total = labels;
    pages.resume = 0;
    isOverlapped |= !isIdle && isFormerPrinting;
    isIdle = false;
}

void PageTracker::EndJob() {
    // With an overlap, this end belongs to the former job, so the resume page that StartJob set
    // for the new one stays and the tracker is not idle.
    if (!isOverlapped) {
        pages.resume = NoPage;
        isIdle = true;
    }
    pages.next = 0;
    pages.isPreviewPrinted = false;
    isOverlapped = isCounted = false;
}

void PageTracker::Hide() {
    pages.resume = NoPage;
    pages.next = pages.total = 0;
}

void PageTracker::Advance(const Situation &now) {
    if (isOverlapped)
        return;
    pages.resume = pages.next;
    // The first test keeps next + 1 from wrapping at 0xFFFFFFFF. With 3 labels, next goes from 1
    // to 2 and then stays at 2.
    if (pages.next < now.labels && pages.next + 1 < now.labels) {
        ++pages.next;
        pages.isPreviewPrinted = false;
        if (now.isPrintAll)
            pages.resume = pages.next;
    }
}

void PageTracker::FollowPage(std::uint32_t page, bool isPrintAll) {
    pages.next = page;
    if (isPrintAll)
        pages.resume = page;
}

void PageTracker::CountPrinted(const Situation &now, bool isNormalMode) {
    // Without a stop the printer tells the next label of a job that prints in one go.
    const bool counts =
        HasStopped(now.status) || (now.isOnDemand && isNormalMode &&
                                   now.status != PrintStatusToString(PrintStatus::PrintPausing));
    if (isIdle || !counts)
        return;
    Advance(now);
    isCounted = true;
}

void PageTracker::Stop(const Situation &now, bool isZpl) {
    if (isCounted || !now.isPagePrinted)
        return;
    // Only the last label of a job that prints all gets past here: with 3 labels, next goes from 2
    // to 3, but stays 2 if a job other than ZPL is merely paused.
    if (!now.isPrintAll || pages.next + 1 != now.labels) {
        Advance(now);
        isCounted = true;
        return;
    }
    if (isZpl || now.status != PrintStatusToString(PrintStatus::PrintPaused))
        ++pages.next;
    pages.resume = pages.next;
}

PageTracker::Peeling PageTracker::AfterPeeling(std::uint32_t labels) const {
    // With 3 labels, next 0 is ignored until the preview has printed, next 1 counts, and next 2
    // closes the job once its preview has printed.
    const bool isLast = pages.next + 1 == labels;
    if (isLast && pages.isPreviewPrinted)
        return Peeling::CloseJob;
    return pages.next == 0 && (isLast || !pages.isPreviewPrinted) ? Peeling::Ignore
                                                                  : Peeling::Count;
}
