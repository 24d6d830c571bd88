#include "jobs/manual/ManualPrintQueue.h"

#include "common/FileNames.h"
#include "jobs/store/DesignFile.h"

#include <algorithm>

ManualPrintQueue::ManualPrintQueue(const std::shared_ptr<PropertyManager> &manager,
                                   Bound<BoolProperty> resumeAtLastLabel)
    : PrintQueue(manager, nullptr), resumeAtLastLabel(std::move(resumeAtLastLabel)) {}

void ManualPrintQueue::Tell(bool isCurrentChanged) {
    if (isCurrentChanged)
        currentJobChanged->SetValue(true);
    printQueueJobsUpdated->SetValue(true);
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

void ManualPrintQueue::ResetCurrentPage(const Job &job) const {
    if (!resumeAtLastLabel->GetValue())
        job->SetCurrentPage(0);
}

void ManualPrintQueue::AddJob(const Job &job) {
    if (!job)
        return;
    ResetCurrentPage(job);
    bool isCurrent = false;
    {
        const std::lock_guard lock(mutex);
        jobs.push_back(job);
        isCurrent = jobs.size() == 1;
    }
    Tell(isCurrent);
}

void ManualPrintQueue::AddJobFront(const Job &job) {
    if (!job)
        return;
    ResetCurrentPage(job);
    Job former;
    {
        const std::lock_guard lock(mutex);
        if (!jobs.empty())
            former = jobs.front();
        const auto same =
            std::ranges::find_if(jobs, [&](const Job &other) { return other->name == job->name; });
        if (same != jobs.end())
            jobs.erase(same);
        jobs.insert(jobs.begin(), job);
    }
    if (former && former != job)
        former->SetDesignHandle({});
    Tell(true);
}

bool ManualPrintQueue::MoveJobUp(std::size_t place) {
    Job former;
    {
        const std::lock_guard lock(mutex);
        if (place == 0 || place >= jobs.size())
            return false;
        if (place == 1)
            former = jobs.front();
        std::swap(jobs[place - 1], jobs[place]);
    }
    if (former)
        former->SetDesignHandle({});
    Tell(place == 1);
    return true;
}

void ManualPrintQueue::CancelJob(std::size_t place) { Remove(place, GetJob(place)); }

void ManualPrintQueue::Remove(std::size_t place, const Job &job) {
    if (!job)
        return;
    {
        const std::lock_guard lock(mutex);
        if (place >= jobs.size() || jobs[place] != job)
            place = static_cast<std::size_t>(std::ranges::find(jobs, job) - jobs.begin());
        if (place == jobs.size())
            return;
        jobs.erase(jobs.begin() + static_cast<std::ptrdiff_t>(place));
    }
    job->SetDesignHandle({});
    Tell(place == 0);
}

void ManualPrintQueue::CancelAllJobs() {
    {
        const std::lock_guard lock(mutex);
        jobs.clear();
    }
    Tell(true);
}

void ManualPrintQueue::CancelAllExternalJobs() {
    const std::wstring volume = AppSettings::ExternalStorage();
    const auto isExternal = [&](const Job &job) { return IsOnVolume(job->path, volume); };
    Jobs removed;
    bool isCurrentRemoved = false;
    {
        const std::lock_guard lock(mutex);
        isCurrentRemoved = !jobs.empty() && isExternal(jobs.front());
        std::ranges::copy_if(jobs, std::back_inserter(removed), isExternal);
        std::erase_if(jobs, isExternal);
    }
    for (const Job &job : removed)
        job->SetDesignHandle({});
    Tell(isCurrentRemoved);
}
