#include "jobs/spooler/SpoolerPrintQueue.h"

#include "PropertyGroups.h"
#include "common/FileNames.h"
#include "core/PrinterIF.h"
#include "engine/FileOperation.h"
#include "engine/StringOperation.h"
#include "engine/VOXLServerAgent.h"
#include "jobs/queue/PrintStatus.h"
#include "jobs/store/DesignFile.h"
#include "property/Watch.h"

#include <algorithm>
#include <utility>

using namespace std::chrono_literals;

std::shared_ptr<SpoolerPrintQueue>
SpoolerPrintQueue::Create(const std::shared_ptr<PropertyManager> &manager,
                          const std::shared_ptr<VOXLServerAgent> &client,
                          const std::shared_ptr<PrintJobsDeleteHandler> &deleteHandler) {
    auto queue = TaskQueue::Hold(new SpoolerPrintQueue(manager, client, deleteHandler));
    Watch(queue, queue->totalJobsQueued, &SpoolerPrintQueue::RefreshJobsInQueue);
    Watch(queue, queue->numberOfJobsToPrint, &SpoolerPrintQueue::RefreshJobsInQueue);
    Watch(queue, queue->printQueueReordered, &SpoolerPrintQueue::RefreshJobsInQueue);
    Watch(queue, queue->printJobStatus, &SpoolerPrintQueue::OnPrintJobStatusChanged);
    return queue;
}

Bound<StringProperty> SpoolerPrintQueue::BindCurrentJob() const {
    // Only a printer without a spooler goes on with it after a restart.
    auto row = Application::ManualPrintQueue::CurrentPrintJobID;
    row.registration = Registration::Plain;
    return Bind(row);
}

std::size_t SpoolerPrintQueue::NumJobs() const {
    const std::lock_guard lock(mutex);
    return jobs.size();
}

SpoolerPrintJob SpoolerPrintQueue::GetJobAt(std::size_t place) const {
    const std::lock_guard lock(mutex);
    return place < jobs.size() ? jobs[place] : SpoolerPrintJob();
}

QueuedJob SpoolerPrintQueue::JobAt(std::size_t place) const {
    QueuedJob job = GetJobAt(place);
    job.labelWidth = labelWidth;
    job.labelHeight = labelHeight;
    return job;
}

std::uint32_t SpoolerPrintQueue::GetNumOfLabelsAt(std::size_t place) const {
    const SpoolerPrintJob job = GetJobAt(place);
    if (job.numOfLabels != SpoolerPrintJob::UnknownNumOfLabels)
        return job.numOfLabels;
    const auto labels =
        Ask(PrintSpooler::InternalNameOfTheJob::ExternalPrintJobPages.In(job.internalName));
    if (!labels || *labels == 0)
        return job.numOfLabels;
    const std::lock_guard lock(mutex);
    if (place < jobs.size() && jobs[place].internalName == job.internalName)
        jobs[place].numOfLabels = *labels;
    return *labels;
}

std::optional<std::string> SpoolerPrintQueue::AskForStatus(const SpoolerPrintJob &job) const {
    return Ask(PrintSpooler::InternalNameOfTheJob::ExternalPrintJobStatus.In(job.internalName));
}

std::wstring SpoolerPrintQueue::FolderOf(const SpoolerPrintJob &job) const {
    if (job.jobType != JobMetaDataContainer::JobTypeStore)
        return job.path;
    std::wstring folder = StringOperation::WStringFromUtf8(job.storedJobInternalPath);
    if (FileOperation::IsDirectory(folder))
        return folder;
    const std::wstring &name = job.externalId.empty() ? job.name : job.externalId;
    return IsPlainFileName(name)
               ? StringOperation::WStringFromUtf8(pathToStoredJobs->GetValue()) + L"/" + name
               : std::wstring();
}

std::wstring SpoolerPrintQueue::GetThumbnailAt(std::uint32_t page) const {
    const std::wstring folder = GetCurrentJobPath();
    if (folder.empty())
        return {};
    std::wstring file =
        FileOperation::AppendFileName(folder, std::to_wstring(GetOriginalPageNumber(page)));
    if (FileOperation::Exists(file))
        return file + PrintJobInfo::BitmapFileExtension;
    file += PrintJobInfo::ThumbnailFileExtension;
    return FileOperation::Exists(file) ? file : std::wstring();
}

std::wstring SpoolerPrintQueue::GetUDFFileAt(std::size_t place) const {
    return DesignFileOf(GetCurrentJobPath(), GetJobAt(place).name);
}

void SpoolerPrintQueue::ReadCurrentPageData(std::uint32_t page) {
    static constexpr std::uint32_t MilsPerInch = 1000, RastersAround = 18;
    const SpoolerPrintJob job = GetJobAt(0);
    const std::wstring folder = FolderOf(job);
    const auto data =
        folder.empty() ? nullptr : PrinterIF::GetPrintPage(folder, job.OriginalPageOf(page));
    std::uint32_t height = data ? data->GetLabelHeight() : 0;
    if (data && height == 0 && job.labelSizeY == 0 && !data->GetLayers().empty()) {
        const std::uint64_t rasters = data->GetLayers().front().GetRasters();
        const std::uint32_t resolution = dotsPerInch->GetValue();
        if (rasters > RastersAround && resolution > 0)
            height =
                static_cast<std::uint32_t>(MilsPerInch * (rasters - RastersAround) / resolution);
    }
    labelHeight = height;
    labelWidth = data ? data->GetLabelWidth() : 0;
}

/// Deletes what was unpacked only to print.
void SpoolerPrintQueue::DeleteUnpacked(const std::vector<SpoolerPrintJob> &ended) const {
    for (const SpoolerPrintJob &job : ended)
        deleteHandler->DeleteUnpacked(FolderOf(job));
}

void SpoolerPrintQueue::OnPrintJobStatusChanged() {
    if (printJobStatus->GetValue().empty())
        JobComplete();
}

void SpoolerPrintQueue::JobComplete() {
    // Only the spooler knows which job that was: the first one here may be the next.
    RefreshJobsInQueue();
}

std::vector<SpoolerPrintJob>
SpoolerPrintQueue::JobsThatLeft(const std::vector<SpoolerPrintJob> &found) const {
    std::vector<SpoolerPrintJob> left;
    const std::lock_guard lock(mutex);
    std::ranges::copy_if(jobs, std::back_inserter(left), [&](const SpoolerPrintJob &job) {
        return !std::ranges::count(found, job.storedJobInternalPath,
                                   &SpoolerPrintJob::storedJobInternalPath);
    });
    return left;
}

void SpoolerPrintQueue::CancelJob(std::size_t place) {
    const SpoolerPrintJob job = GetJobAt(place);
    if (job.internalName.empty())
        return;
    cancelPrintJob->SetValue(job.internalName);
    DeleteUnpacked({job});
}

void SpoolerPrintQueue::CancelAllJobs() {
    std::vector<SpoolerPrintJob> canceled;
    {
        const std::lock_guard lock(mutex);
        canceled = jobs;
    }
    cancelAllPrintJobs->SetValue(true);
    zplCancelAllJobs->SetValue(true);
    DeleteUnpacked(canceled);
}

bool SpoolerPrintQueue::MoveJobUp(std::size_t place) {
    const std::string name = GetJobInternalNameAt(place);
    if (place > 0 && !name.empty())
        printQueueMoveJobUp->SetValue(name);
    return false;
}

bool SpoolerPrintQueue::MoveJobDown(std::size_t place) {
    const std::string name = GetJobInternalNameAt(place);
    if (name.empty() || place + 1 >= NumJobs())
        return false;
    printQueueMoveJobDown->SetValue(name);
    return true;
}

void SpoolerPrintQueue::AddJob(const std::shared_ptr<PrintJobInfo> &job) {
    if (!job)
        return;
    {
        const std::lock_guard lock(mutex);
        pending.push_back(job);
    }
    jobsPendingToBeSentToSpooler->SetValue(true);
}

std::shared_ptr<PrintJobInfo> SpoolerPrintQueue::GetJobForPrinting() {
    const std::lock_guard lock(mutex);
    if (pending.empty())
        return {};
    auto job = std::move(pending.front());
    pending.pop_front();
    sent.push_back({job->path, std::chrono::steady_clock::now()});
    return job;
}

void SpoolerPrintQueue::DropSentJob(const std::wstring &path) {
    {
        const std::lock_guard lock(mutex);
        std::erase_if(sent, [&](const SentJob &job) { return job.path == path; });
    }
    SpoolerPrintJob job;
    job.path = path;
    DeleteUnpacked({job});
    printQueueJobsUpdated->SetValue(true);
}

/// Whether the job was made from the file or folder, or from one of its name.
static bool IsMadeFrom(const SpoolerPrintJob &job, const std::wstring &path) {
    return job.externalId == FileOperation::GetFileName(path) ||
           job.sourcePath == StringOperation::WStringToUtf8(path);
}

/// The spooler lists a job a moment after it got it, or never when it could not read it.
static bool IsLost(std::chrono::steady_clock::time_point time) {
    return std::chrono::steady_clock::now() - time > 10s;
}

bool SpoolerPrintQueue::IsInQueueByPath(const std::wstring &path) const {
    const std::lock_guard lock(mutex);
    return std::ranges::any_of(jobs, [&](const auto &job) { return IsMadeFrom(job, path); }) ||
           IsOnItsWay(path);
}

bool SpoolerPrintQueue::IsOnItsWay(const std::wstring &path) const {
    return std::ranges::any_of(pending, [&](const auto &job) { return job->path == path; }) ||
           std::ranges::any_of(
               sent, [&](const auto &job) { return job.path == path && !IsLost(job.time); });
}

bool SpoolerPrintQueue::IsInQueueByName(const std::wstring &name) const {
    const std::lock_guard lock(mutex);
    return std::ranges::find(jobs, name, &SpoolerPrintJob::name) != jobs.end();
}

unsigned SpoolerPrintQueue::GetPrintJobsList(std::vector<SpoolerPrintJob> &found) {
    static constexpr unsigned Patience = 1000;
    static const std::string spooler = PrintSpooler::General::TotalJobsQueued.component;
    std::vector<std::string> names, untold;
    const auto askForNames = [&] {
        return client &&
               client->GetPropertyNamesInGroup(names, spooler, PropertyGroups::AllJobsGroup,
                                               Patience) &&
               !names.empty();
    };
    if (!askForNames())
        return NoJobListed;
    for (const std::string &name : names) {
        std::deque<PropertyGetResponse> properties;
        client->GetAllPropertiesInGroup(properties, spooler, name, Patience);
        if (auto job = SpoolerPrintJob::Read(name, properties))
            (job->IsPrinted() ? ended : found).push_back(std::move(*job));
        else
            untold.push_back(name);
    }
    // One of them may have left before its turn, or only not answer.
    if (!untold.empty() && !askForNames()) {
        found.clear();
        return NoJobListed;
    }
    std::ranges::copy_if(JobsThatLeft(found), std::back_inserter(ended), [&](const auto &job) {
        return !std::ranges::count(untold, job.internalName) ||
               !std::ranges::count(names, job.internalName);
    });
    return ListRead;
}

void SpoolerPrintQueue::RefreshJobsInQueue() {
    {
        const std::lock_guard lock(mutex);
        if (std::exchange(isRefreshWanted, true))
            return;
    }
    refreshWanted.notify_all();
    tasks.Post([this] { RefreshPrintJobs(); });
}

void SpoolerPrintQueue::RefreshPrintJobs() {
    static constexpr int MostRetries = 4;
    {
        const std::lock_guard lock(mutex);
        isRefreshWanted = false;
    }
    std::vector<SpoolerPrintJob> found;
    for (int retries = 0; GetPrintJobsList(found) == NoJobListed; ++retries) {
        if (retries == MostRetries) {
            // Else the spooler only does not answer.
            if (totalJobsQueued->GetValue() == 0)
                ended = JobsThatLeft({});
            break;
        }
        std::unique_lock lock(mutex);
        if (jobs.empty() && totalJobsQueued->GetValue() == 0)
            break;
        // Who wants a refresh meanwhile has posted the next task.
        if (refreshWanted.wait_for(lock, tasks.Stopping(), pause,
                                   [this] { return isRefreshWanted; }) ||
            tasks.Stopping().stop_requested())
            return;
    }
    // Also those that never began to print, since the user did not want them on these labels.
    DeleteUnpacked(std::exchange(ended, {}));
    Publish(std::move(found));
}

void SpoolerPrintQueue::Publish(std::vector<SpoolerPrintJob> found) {
    std::ranges::sort(found, {}, &SpoolerPrintJob::queuePosition);
    const SpoolerPrintJob current = found.empty() ? SpoolerPrintJob() : found.front();
    {
        const std::lock_guard lock(mutex);
        std::erase_if(sent, [&](const SentJob &job) {
            return IsLost(job.time) || std::ranges::any_of(found, [&](const auto &listed) {
                       return IsMadeFrom(listed, job.path);
                   });
        });
        jobs = std::move(found);
    }
    currentPrintJobMediaName->SetValue(current.mediaPartNumber);
    currentPrintJobDisableMediaNameMatch->SetValue(current.disableMediaPartNumberMatch);
    currentPrintJobID->SetValue(StringOperation::WStringToUtf8(current.path));
    printQueueJobsUpdated->SetValue(true);
}
