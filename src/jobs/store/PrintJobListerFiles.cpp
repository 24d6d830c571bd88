/*
 * Keeps the stored jobs in the chosen order and finds them by path, name or search text. The
 * methods that lock the mutex to change the list let go of it before they send the change event,
 * so that a listener can read the list at once. Jobs to be deleted go to the delete handler first
 * and leave the list afterwards. Lookups return shared pointers, which stay valid when the list
 * changes.
 */
#include "jobs/store/PrintJobListerFiles.h"

PrintJobListerFiles::PrintJobListerFiles(const std::shared_ptr<PropertyManager> &manager,
                                         std::shared_ptr<PrintJobsDeleteHandler> deleteHandler)
    : PrinterModel(manager, nullptr), deleteHandler(std::move(deleteHandler)) {}

PrintJobListerFiles::Order PrintJobListerFiles::CompareFunction(unsigned sortBy) {
    using Job = PrintJobInfo;
    // Even numbers sort upwards, odd ones downwards: of jobs with 2 and 5 labels, 4 puts the 2
    // first and 5 puts the 5 first. The downward orders swap the operands instead of negating the
    // result, since a sort needs equal jobs to compare as false both ways.
    switch (sortBy) {
    case 4:
        return [](const Job &a, const Job &b) { return a.numOfLabels < b.numOfLabels; };
    case 5:
        return [](const Job &a, const Job &b) { return b.numOfLabels < a.numOfLabels; };
    case 6:
        return [](const Job &a, const Job &b) { return a.mediaPartNumber < b.mediaPartNumber; };
    case 7:
        return [](const Job &a, const Job &b) { return b.mediaPartNumber < a.mediaPartNumber; };
    default:
        return FileListerFileEntry::CompareFunction(sortBy);
    }
}

void PrintJobListerFiles::Add(const std::shared_ptr<PrintJobInfo> &job) {
    const Order isBefore = CompareFunction(sortByIndex->GetValue());
    {
        const std::lock_guard lock(mutex);
        // Looks for the first job that the new one must precede, so it lands behind its equals: by
        // label count, a 3 added to 1, 3, 3, 7 goes right before the 7. With no such job it goes
        // to the end.
        const auto place = std::ranges::find_if(
            files, [&](const auto &listed) { return isBefore(*job, *listed); });
        files.insert(place, job);
    }
    SetEventPrintJobsListChanged();
}

void PrintJobListerFiles::Add(const Entries &jobs) {
    // Adding quietly and sorting once gives one event for the whole batch instead of one for each
    // job.
    for (const auto &job : jobs)
        AddNoEvent(job);
    Sort();
}

void PrintJobListerFiles::Show(const Entries &before, Entries found) {
    // These jobs belong to this call alone, so they are sorted without the lock, before they go
    // into the list.
    FileListerFilesContainer::Sort(found, CompareFunction(sortByIndex->GetValue()));
    Replace(before, std::move(found));
    SetEventPrintJobsListChanged();
}

void PrintJobListerFiles::Sort() {
    const Order isBefore = CompareFunction(sortByIndex->GetValue());
    {
        const std::lock_guard lock(mutex);
        FileListerFilesContainer::Sort(files, isBefore);
        // Under the same lock as the sorting, so that no other thread sees the new order together
        // with the old search results.
        RepeatSearch();
    }
    SetEventPrintJobsListChanged();
}

void PrintJobListerFiles::Sort(std::uint8_t sortBy) {
    // The sortByIndex property is not set here, yet Add, Show and the other Sort go by it. A
    // caller that wants the order to last has to set it too.
    SortFiles(CompareFunction(sortBy));
    SetEventPrintJobsListChanged();
}

int PrintJobListerFiles::GetPrintJobIndex(const std::wstring &path) const {
    const std::lock_guard lock(mutex);
    // Searches the list in use, as a place only has meaning there. GetPrintJobByPath looks through
    // all files instead.
    const auto place =
        std::ranges::find_if(*activeList, [&](const auto &job) { return job->path == path; });
    return place == activeList->end() ? -1 : static_cast<int>(place - activeList->begin());
}

std::shared_ptr<PrintJobInfo>
PrintJobListerFiles::GetPrintJobByPath(const std::wstring &path) const {
    const std::lock_guard lock(mutex);
    const auto place =
        std::ranges::find_if(files, [&](const auto &job) { return job->path == path; });
    return place == files.end() ? nullptr : *place;
}

std::shared_ptr<PrintJobInfo>
PrintJobListerFiles::GetPrintJobByName(const std::wstring &name) const {
    // An empty name finds nothing, even if a job has no name. Of several jobs with the same name
    // the first in the present order is taken, so the result can change with the sorting.
    const Entries jobs = name.empty() ? Entries() : GetAllPrintJobs(name);
    return jobs.empty() ? nullptr : jobs.front();
}

PrintJobListerFiles::Entries PrintJobListerFiles::GetAllPrintJobs(const std::wstring &name) const {
    const std::wstring lowerName = StringOperation::ToLower(name);
    Entries jobs;
    const std::lock_guard lock(mutex);
    std::ranges::copy_if(files, std::back_inserter(jobs),
                         [&](const auto &job) { return job->lowerName == lowerName; });
    return jobs;
}

void PrintJobListerFiles::SearchFiles(const std::wstring &text) {
    // The search keeps its own lowered text, since it can be repeated after this call has ended.
    // An empty text is found in every name, so all jobs match.
    Search([text = StringOperation::ToLower(text)](const PrintJobInfo &job) {
        return job.lowerName.find(text) != job.lowerName.npos ||
               StringOperation::ToLower(job.folderOnStick).find(text) != std::wstring::npos;
    });
}

bool PrintJobListerFiles::UseSearchResults(bool use) {
    const bool hasChanged = FileListerFilesContainer::UseSearchResults(use);
    if (hasChanged)
        SetEventPrintJobsListChanged();
    return hasChanged;
}

void PrintJobListerFiles::RemoveFile(const std::wstring &path) {
    // In this order: a scan between the two would list the job again.
    deleteHandler->MovePathToDelete(path);
    FileListerFilesContainer::RemoveFile(path);
    SetEventPrintJobsListChanged();
}

void PrintJobListerFiles::RemoveFiles(const std::vector<std::wstring> &paths) {
    // Handed over before they leave the list: a scan looks first into the list, then at what waits
    // for its deletion, and so lists none of them again.
    deleteHandler->MovePathToDelete(paths);
    // The views point into the caller's paths, which outlive this call. The set spares comparing
    // each job with every path.
    const std::unordered_set<std::wstring_view> gone(paths.begin(), paths.end());
    const auto isGone = [&](const auto &job) { return gone.contains(job->path); };
    {
        const std::lock_guard lock(mutex);
        std::erase_if(files, isGone);
        // The search results hold pointers of their own and would go on showing the removed jobs.
        std::erase_if(searchResults, isGone);
    }
    SetEventPrintJobsListChanged();
}

void PrintJobListerFiles::RemoveDirectory(const std::wstring &folder) {
    deleteHandler->MovePathToDelete(folder);
}

void PrintJobListerFiles::Clear() {
    ClearNoEvent();
    SetEventPrintJobsListChanged();
}

void PrintJobListerFiles::ClearNoEvent() {
    // Declared before the lock and so destroyed after it is released: the jobs that end here do so
    // without holding up other threads.
    Entries former;
    const std::lock_guard lock(mutex);
    files.swap(former);
    searchResults.clear();
}
