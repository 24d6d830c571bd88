/*
 * Keeps the orders of the manual queue in a vector, guarded by a mutex. Every edit passes through
 * Change, which alters the vector under the lock and, after releasing it, signals the new state
 * and cleans up after jobs that have gone. Added jobs are copied first, so an order is identified
 * by its pointer, while several orders may share one path. Readers receive shared pointers or a
 * copy of the vector, and go on using them without the lock.
 */
#include "jobs/manual/ManualPrintQueue.h"

#include "common/FileNames.h"
#include "engine/JobMetaData.h"
#include "jobs/store/DesignFile.h"

#include <algorithm>

ManualPrintQueue::ManualPrintQueue(const std::shared_ptr<PropertyManager> &manager,
                                   Bound<BoolProperty> resumeAtLastLabel,
                                   std::shared_ptr<PrintJobsDeleteHandler> deleteHandler)
    : PrintQueue(manager, nullptr), resumeAtLastLabel(std::move(resumeAtLastLabel)),
      deleteHandler(std::move(deleteHandler)) {}

// The function passed in runs with the mutex held, so it must work on jobs directly; GetJob,
// NumJobs or Contains would lock again and hang. The signals are sent after the lock is released,
// which lets listeners query the queue.
void ManualPrintQueue::Change(const std::function<void()> &change, bool tellsCurrent) {
    Jobs left;
    Job former, current;
    {
        const std::lock_guard lock(mutex);
        const Jobs before = jobs;
        change();
        if (!before.empty())
            former = before.front();
        if (!jobs.empty())
            current = jobs.front();
        // Compares paths, not pointers. If two orders share a path and one is removed, the path is
        // still queued and its unpacked files stay; if both go at once, the path is handled twice.
        std::ranges::copy_if(before, std::back_inserter(left), [&](const Job &job) {
            return !std::ranges::count(jobs, job->path, &PrintJobInfo::path);
        });
    }
    if (former && former != current)
        former->SetDesignHandle({});
    // Moving jobs behind the first one does not signal a new current job. The flag forces the
    // signal even if the head is the same, as when an empty queue is cleared.
    if (tellsCurrent || former != current)
        currentJobChanged->SetValue(true);
    printQueueJobsUpdated->SetValue(true);
    for (const Job &job : left)
        deleteHandler->DeleteUnpacked(job->path);
}

ManualPrintQueue::Job ManualPrintQueue::GetJob(std::size_t place) const {
    const std::lock_guard lock(mutex);
    return place < jobs.size() ? jobs[place] : nullptr;
}

std::size_t ManualPrintQueue::NumJobs() const {
    const std::lock_guard lock(mutex);
    return jobs.size();
}

QueuedJob ManualPrintQueue::JobAt(std::size_t place) const {
    const Job job = GetJob(place);
    if (!job)
        return {};
    return {.name = job->name,
            .path = job->path,
            .mediaPartNumber = job->mediaPartNumber,
            .jobType = job->jobType,
            .jobSource = job->jobSource,
            .importedDate = job->CreationDateTimeString(),
            .numOfLabels = job->numOfLabels,
            .labelSizeX = job->labelSizeX,
            .labelSizeY = job->labelSizeY,
            .labelWidth = job->labelWidth,
            .labelHeight = job->labelHeight,
            .disableMediaPartNumberMatch = job->disableMediaPartNumberMatch,
            .hasRfidOperations = job->hasRfidOperations};
}

std::uint32_t ManualPrintQueue::GetNumOfLabelsAt(std::size_t place) const {
    const Job job = GetJob(place);
    return job ? job->numOfLabels : 0;
}

// Takes a page of the current job, not a place in the queue.
std::wstring ManualPrintQueue::GetThumbnailAt(std::uint32_t page) const {
    const Job job = GetJob(0);
    return job ? job->GetThumbnailPathName(page) : std::wstring();
}

std::wstring ManualPrintQueue::GetUDFFileAt(std::size_t place) const {
    const Job job = GetJob(place), current = GetJob(0);
    return job && current ? DesignFileOf(current->path, job->name) : std::wstring();
}

bool ManualPrintQueue::IsInQueueByPath(const std::wstring &path) const {
    const std::lock_guard lock(mutex);
    return std::ranges::any_of(jobs, [&](const Job &job) { return job->path == path; });
}

bool ManualPrintQueue::IsInQueueByName(const std::wstring &name) const {
    const std::lock_guard lock(mutex);
    return std::ranges::any_of(jobs, [&](const Job &job) { return job->name == name; });
}

ManualPrintQueue::Jobs ManualPrintQueue::GetJobs() const {
    const std::lock_guard lock(mutex);
    return jobs;
}

// Compares pointers, so the job handed to AddJob is not contained, only the copy made from it.
bool ManualPrintQueue::Contains(const Job &job) const {
    const Jobs queued = GetJobs();
    return std::ranges::find(queued, job) != queued.end();
}

void ManualPrintQueue::ResetCurrentPage(const Job &job) const {
    const bool goesOn = resumeAtLastLabel->GetValue();
    job->SetCurrentPage(goesOn ? JSONJobMetaData::ReadMetaData(job->path).CurrentPage : 0);
}

ManualPrintQueue::Job ManualPrintQueue::MakeOrder(const PrintJobInfo &job) const {
    // Copied so that turning the pages of this order changes neither the caller's job nor another
    // order of the same design.
    auto order = std::make_shared<PrintJobInfo>(job);
    ResetCurrentPage(order);
    order->ReadCurrentLabelData();
    return order;
}

void ManualPrintQueue::AddJob(const Job &job) {
    // The order is built in the capture, before Change takes the lock, so reading the job's
    // metadata does not block other users of the queue.
    if (job)
        Change([this, order = MakeOrder(*job)] { jobs.push_back(order); });
}

void ManualPrintQueue::AddJobFront(const Job &job) {
    if (!job)
        return;
    Change(
        [this, order = MakeOrder(*job)] {
            // Runs under the same lock as the insertion, so no reader sees the queue without the
            // job. Adding C in front of A, B, C gives C, A, B.
            const auto same = std::ranges::find(jobs, order->name, &PrintJobInfo::name);
            if (same != jobs.end())
                jobs.erase(same);
            jobs.insert(jobs.begin(), order);
        },
        true);
}

// Place 0 has nothing above it, and place - 1 would wrap. MoveJobDown passes place + 1, so for the
// last of three jobs this receives 3 and refuses.
bool ManualPrintQueue::MoveJobUp(std::size_t place) {
    bool isMoved = false;
    if (place > 0 && place < NumJobs())
        Change([&] {
            // Checked again under the lock, because the queue may have shrunk since NumJobs.
            isMoved = place < jobs.size();
            if (isMoved)
                std::swap(jobs[place - 1], jobs[place]);
        });
    return isMoved;
}

void ManualPrintQueue::Remove(const Job &job) {
    // A job that has already left, or null, causes no signals, so removing twice does no harm.
    if (Contains(job))
        Change([&] { std::erase(jobs, job); });
}

void ManualPrintQueue::CancelAllJobs() {
    Change([this] { jobs.clear(); }, true);
}

void ManualPrintQueue::CancelAllExternalJobs() {
    const std::wstring volume = AppSettings::ExternalStorage();
    Change([&] {
        std::erase_if(jobs, [&](const Job &job) { return IsOnVolume(job->path, volume); });
    });
}
