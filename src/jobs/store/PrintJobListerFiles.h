#pragma once

#include "files/FileListerFilesContainer.h"
#include "jobs/store/JobSelection.h"
#include "jobs/store/PrintJobsDeleteHandler.h"
#include "properties/Application.h"
#include "property/PrinterModel.h"

/// The stored jobs as the user sees them. Lookups by path and name find jobs outside a search too.
class PrintJobListerFiles : public FileListerFilesContainer<PrintJobInfo>, private PrinterModel {
public:
    PrintJobListerFiles(const std::shared_ptr<PropertyManager> &manager,
                        std::shared_ptr<PrintJobsDeleteHandler> deleteHandler);

    /// Fires after each change of the list.
    Bound<TriggerProperty> printJobsListChanged =
        Bind(Application::PrintOperations::PrintJobsListChanged);
    /// The order in which jobs are added: that of FileListerFileEntry, then fewest and most labels,
    /// then material up and down.
    Bound<UInt32Property> sortByIndex = Bind(Application::PrintOperations::SortByIndex);
    JobSelection selection;

    static Order CompareFunction(unsigned sortBy);

    void AddNoEvent(const std::shared_ptr<PrintJobInfo> &job) { AddFile(job); }
    /// Inserts the job in order.
    void Add(const std::shared_ptr<PrintJobInfo> &job);
    void Add(const Entries &jobs);
    /// What a scan found, in order and in one step; see Replace.
    void Show(const Entries &before, Entries found);

    /// Sorts all jobs by sortByIndex; a search stays.
    void Sort();
    /// Sorts only what is shown, and only once.
    void Sort(std::uint8_t sortBy);

    /// The place in the view, or -1.
    int GetPrintJobIndex(const std::wstring &path) const;
    std::shared_ptr<PrintJobInfo> GetPrintJobByPath(const std::wstring &path) const;
    /// Letter case is ignored. Nothing has an empty name.
    std::shared_ptr<PrintJobInfo> GetPrintJobByName(const std::wstring &name) const;
    /// The same for all jobs of the name, also an empty one.
    Entries GetAllPrintJobs(const std::wstring &name) const;

    using FileListerFilesContainer::SearchFiles;
    /// Also in the folders of a stick, which stand beside the names.
    void SearchFiles(const std::wstring &text) override;
    bool UseSearchResults(bool use) override;

    /// Takes a job off the list and away from its folder.
    void RemoveFile(const std::wstring &path) override;
    /// The same for several, in the background and with progress.
    void RemoveFiles(const std::vector<std::wstring> &paths);
    /// Deletes a folder that is no job of the list.
    void RemoveDirectory(const std::wstring &folder);
    void Clear();
    void ClearNoEvent();

    void SetEventPrintJobsListChanged() { printJobsListChanged->SetValue(true); }

private:
    const std::shared_ptr<PrintJobsDeleteHandler> deleteHandler;
};
