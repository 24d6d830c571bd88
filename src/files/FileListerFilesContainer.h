#pragma once

#include "engine/FileOperation.h"
#include "engine/JobFileSystemStrings.h"
#include "engine/StringOperation.h"
#include "files/FileListerFileEntry.h"

#include <algorithm>
#include <functional>
#include <memory>
#include <mutex>
#include <ranges>
#include <regex>
#include <string>
#include <tuple>
#include <unordered_set>
#include <utility>
#include <vector>

/// A list of files with a second view, the results of a search. Indices and sizes are those of the
/// view that is shown. Any thread may use it.
template <typename Entry> class FileListerFilesContainer {
public:
    using Entries = std::vector<std::shared_ptr<Entry>>;
    /// Whether the first entry stands before the second.
    using Order = std::function<bool(const Entry &, const Entry &)>;

    virtual ~FileListerFilesContainer() = default;

    /// Empty outside the view.
    virtual std::shared_ptr<Entry> At(std::size_t index) const {
        const std::lock_guard lock(mutex);
        return index < activeList->size() ? (*activeList)[index] : nullptr;
    }
    std::size_t NumFiles() const {
        const std::lock_guard lock(mutex);
        return activeList->size();
    }
    /// A copy of the view: every walk over a list goes over this.
    Entries Shown() const {
        const std::lock_guard lock(mutex);
        return *activeList;
    }
    /// The same of the full list.
    Entries All() const {
        const std::lock_guard lock(mutex);
        return files;
    }

    /// Finds the names in which the expression or the text occurs; letter case counts only in the
    /// expression. UseSearchResults shows what was found.
    virtual void SearchFiles(const std::wregex &expression) {
        Search([expression](const Entry &entry) {
            try {
                return std::regex_search(entry.name, expression);
            } catch (const std::regex_error &) { // too complex for this name
                return false;
            }
        });
    }
    virtual void SearchFiles(const std::wstring &text) {
        Search([text = StringOperation::ToLower(text)](const Entry &entry) {
            return entry.lowerName.find(text) != entry.lowerName.npos;
        });
    }

    /// False when the full list was shown already.
    virtual bool UseSearchResults(bool use) {
        const std::lock_guard lock(mutex);
        if (!use) {
            isWanted = nullptr;
            searchResults.clear();
        }
        Entries *const former = std::exchange(activeList, use ? &searchResults : &files);
        return use || former != activeList;
    }

    /// Sorts only the view.
    virtual void SortFiles(const Order &isBefore) {
        const std::lock_guard lock(mutex);
        Sort(*activeList, isBefore);
    }

    virtual void AddFile(const std::shared_ptr<Entry> &file) {
        const std::lock_guard lock(mutex);
        files.push_back(file);
    }

    /// The files of a folder and of those in it, except where print jobs are kept.
    static Entries FindFiles(const std::wstring &folder, const FileOperation::Names &extensions,
                             bool stripExtensions) {
        Entries found;
        auto folders = FileOperation::EnumerateDirectories(folder, 0);
        folders.push_back(folder);
        for (const std::wstring &path : folders) {
            const std::string text = StringOperation::WStringToUtf8(path);
            if (text.find(JobFileSystemStrings::ExternalPathToStoredJobsOption1) != text.npos ||
                text.find(JobFileSystemStrings::ExternalPathToStoredJobsOption2) != text.npos)
                continue;
            for (const std::wstring &name : FileOperation::DirectoryListing(path, extensions)) {
                auto entry = std::make_shared<Entry>(FileOperation::AppendFileName(path, name));
                if (stripExtensions)
                    entry->SetName(FileOperation::GetFileNameWithoutExtension(entry->name));
                found.push_back(std::move(entry));
            }
        }
        return found;
    }
    virtual void AddFilesFromDirectory(const std::wstring &folder,
                                       const FileOperation::Names &extensions,
                                       bool stripExtensions) {
        const Entries found = FindFiles(folder, extensions, stripExtensions);
        const std::lock_guard lock(mutex);
        files.insert(files.end(), found.begin(), found.end());
    }
    virtual void AddFilesFromDirectory(const std::wstring &folder, const std::wstring &extension) {
        AddFilesFromDirectory(folder, FileOperation::Names{extension}, false);
    }

    virtual void RemoveFile(const std::wstring &path) {
        const std::lock_guard lock(mutex);
        RemoveElement(files, path);
        RemoveElement(searchResults, path);
    }

    /// What a scan found, in one step. "before" is the full list as the scan began: what was in it
    /// and is gone by now stays out, and what came meanwhile stays in. A search is repeated.
    void Replace(const Entries &before, Entries found) {
        const auto pathsOf = [](const auto &entries) {
            std::unordered_set<std::wstring_view> paths;
            for (const auto &entry : entries)
                paths.insert(entry->path);
            return paths;
        };
        const std::lock_guard lock(mutex);
        if (files == before) {
            files.swap(found);
            return RepeatSearch();
        }
        const auto knownPaths = pathsOf(before);
        const auto presentPaths = pathsOf(files);
        std::erase_if(found, [&](const auto &entry) {
            return knownPaths.contains(entry->path) && !presentPaths.contains(entry->path);
        });
        const auto foundPaths = pathsOf(found);
        Entries arrived;
        std::ranges::copy_if(files, std::back_inserter(arrived), [&](const auto &entry) {
            return !knownPaths.contains(entry->path) && !foundPaths.contains(entry->path);
        });
        found.insert(found.end(), arrived.begin(), arrived.end());
        files.swap(found);
        RepeatSearch();
    }

protected:
    void Search(std::function<bool(const Entry &)> wanted) {
        const std::lock_guard lock(mutex);
        isWanted = std::move(wanted);
        RepeatSearch();
    }

    // All that follows is used under the lock.

    static void RemoveElement(Entries &list, const std::wstring &path) {
        const auto place =
            std::ranges::find_if(list, [&](const auto &entry) { return entry->path == path; });
        if (place != list.end())
            list.erase(place);
    }
    /// Equal ones go by name, whatever their order was: the next scan moves none of them.
    static void Sort(Entries &list, const Order &isBefore) {
        std::ranges::sort(
            list, {}, [](const auto &entry) { return std::tie(entry->lowerName, entry->path); });
        std::ranges::stable_sort(
            list, [&](const auto &first, const auto &second) { return isBefore(*first, *second); });
    }
    void RepeatSearch() {
        searchResults.clear();
        if (isWanted)
            std::ranges::copy_if(files, std::back_inserter(searchResults),
                                 [&](const auto &entry) { return isWanted(*entry); });
    }

    mutable std::mutex mutex; ///< guards the fields below, never held during file access
    Entries files;
    Entries searchResults; ///< in the order of "files"
    Entries *activeList = &files;

private:
    std::function<bool(const Entry &)> isWanted; ///< the last search
};
