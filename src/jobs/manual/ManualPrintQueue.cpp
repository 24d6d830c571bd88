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
        std::ranges::copy_if(before, std::back_inserter(left), [&](const Job &job) {
            return !std::ranges::count(jobs, job->path, &QueueEntry::path);
        });
    }
    if (former && former != current)
        former->SetDesignHandle({});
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
            .hasRfidOperations = job->hasRfidOperations,
            .question = job->question};
}

std::uint32_t ManualPrintQueue::GetNumOfLabelsAt(std::size_t place) const {
    const Job job = GetJob(place);
    return job ? job->numOfLabels : 0;
}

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

bool ManualPrintQueue::Contains(const Job &job) const {
    const Jobs queued = GetJobs();
    return std::ranges::find(queued, job) != queued.end();
}

bool ManualPrintQueue::ResetCurrentPage(const std::shared_ptr<PrintJobInfo> &job) const {
    // What was unpacked to print begins anew with each print.
    const bool goesOn =
        resumeAtLastLabel->GetValue() && !PrintJobsDeleteHandler::IsUnpacked(job->path);
    job->SetCurrentPage(goesOn ? JSONJobMetaData::ReadMetaData(job->path).CurrentPage : 0);
    return goesOn;
}

ManualPrintQueue::Job ManualPrintQueue::MakeEntry(const PrintJobInfo &job) {
    auto entry = std::make_shared<QueueEntry>(job);
    entry->goesOn = ResetCurrentPage(entry);
    return entry;
}

void ManualPrintQueue::AddJob(const std::shared_ptr<PrintJobInfo> &job) {
    if (!job)
        return;
    const Job entry = MakeEntry(*job);
    Change([&] {
        // Where the job stopped the other one goes on.
        if (std::ranges::any_of(jobs, [&](const Job &other) { return other->path == job->path; })) {
            entry->SetCurrentPage(0);
            entry->goesOn = false;
        }
        jobs.push_back(entry);
    });
}

void ManualPrintQueue::AddJobFront(const std::shared_ptr<PrintJobInfo> &job) {
    if (!job)
        return;
    Job entry = MakeEntry(*job);
    Change(
        [&] {
            const auto same = std::ranges::find_if(jobs, [&](const Job &other) {
                return other->name == job->name && other->path == job->path;
            });
            if (same != jobs.end()) {
                if (resumeAtLastLabel->GetValue())
                    entry = *same;
                jobs.erase(same);
            }
            entry->question = 0;
            jobs.insert(jobs.begin(), entry);
        },
        true);
}

void ManualPrintQueue::AddAgain(const Job &entry) {
    const Job next = resumeAtLastLabel->GetValue() ? entry : MakeEntry(*entry);
    Change(
        [&] {
            if (std::erase(jobs, entry) == 0)
                return; // somebody else closed it at the same time
            next->question = 0;
            jobs.push_back(next);
        },
        true);
}

bool ManualPrintQueue::MoveJobUp(std::size_t place) {
    bool isMoved = false;
    if (place > 0 && place < NumJobs())
        Change([&] {
            isMoved = place < jobs.size();
            if (isMoved)
                std::swap(jobs[place - 1], jobs[place]);
        });
    return isMoved;
}

void ManualPrintQueue::Remove(const Job &job) {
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
