#include "jobs/store/JobStoreScan.h"

#include "FeatureNames.h"
#include "common/FileNames.h"
#include "common/ReplaceFile.h"
#include "core/Features.h"
#include "core/platform/Parallel.h"
#include "engine/FileStream.h"
#include "engine/JobFileSystemStrings.h"
#include "engine/JobMetaData.h"
#include "engine/PlatformStrings.h"
#include "engine/PrintProcess.h"
#include "engine/StringOperation.h"
#include "jobs/store/DesignFile.h"
#include "jobs/store/PrintJobsDeleteHandler.h"
#include "jobs/store/ScriptFilePrintJobInfo.h"
#include "property/AppSettings.h"

#include <array>
#include <filesystem>
#include <map>
#include <unistd.h>

using JobStoreScan::Jobs;

bool JobStoreScan::IsComplete(const std::wstring &folder) {
    // Without a path object: it is asked for each of many thousand folders.
    const std::wstring marker = folder + JobFileSystemStrings::TransferDonePathName;
    return access(StringOperation::WStringToUtf8(marker).c_str(), F_OK) == 0;
}

bool JobStoreScan::IsRest(const std::wstring &folder) {
    if (IsComplete(folder))
        return false;
    // On a stick also the "metadata.json" of other programs has the name of the record.
    const JobMetaDataContainer record = JSONJobMetaData::ReadMetaData(folder);
    return !record.JobID.empty() || !record.JobName.empty();
}

bool JobStoreScan::Complete(const std::wstring &folder) {
    const std::wstring marker = folder + JobFileSystemStrings::TransferDonePathName;
    return SyncVolume(FilePath(folder).path) && FileStream(marker, FileStream::WRITE).Good() &&
           SyncFile(FilePath(marker).path);
}

/// Where a job does not tell its material, that of its design.
static void FindMaterial(PrintJobInfo &job) {
    if (!job.mediaPartNumber.empty())
        return;
    const std::wstring design = FileOperation::IsDirectory(job.path) ? DesignFileOf(job) : job.path;
    if (!design.empty())
        job.mediaPartNumber = PrintEngine::Printing::UdfDesignHandler().GetMediaName(design);
}

Jobs JobStoreScan::FindJobs(const std::wstring &store) {
    const FileOperation::Names names = FileOperation::DirectoryListing(store);
    Jobs jobs(names.size());
    static constexpr std::size_t FoldersPerThread = 200;
    ForEachInParallel(names.size(), FoldersPerThread, [&](std::size_t i) {
        const std::wstring folder = FileOperation::AppendFileName(store, names[i]);
        if (!IsComplete(folder))
            return;
        jobs[i] = PrintJobInfo::Create(folder);
        FindMaterial(*jobs[i]);
    });
    std::erase(jobs, nullptr);
    return jobs;
}

FileOperation::Names JobStoreScan::FindIncomplete(const std::wstring &store) {
    std::multimap<std::filesystem::file_time_type, std::wstring> byTime;
    for (const std::wstring &name : FileOperation::DirectoryListing(store)) {
        const std::wstring folder = FileOperation::AppendFileName(store, name);
        if (!IsComplete(folder) && FileOperation::IsDirectory(folder))
            byTime.emplace(LastChange(folder), folder);
    }
    FileOperation::Names folders;
    for (const auto &[time, folder] : byTime)
        folders.push_back(folder);
    return folders;
}

std::filesystem::file_time_type JobStoreScan::LastChange(const std::wstring &folder) {
    std::error_code error;
    auto last = std::filesystem::last_write_time(FilePath(folder).path, error);
    // A large label may take long, and the time of the folder stays as it was.
    for (const std::wstring &name : FileOperation::DirectoryListing(folder))
        last = std::max(last, std::filesystem::last_write_time(
                                  FilePath(folder).path / FilePath(name).path, error));
    return last;
}

static void AddFile(Jobs &jobs, const std::wstring &path) {
    bool isReadable = true;
    if (const auto job = ScriptFilePrintJobInfo::Create(path, isReadable); isReadable)
        jobs.push_back(job);
}

Jobs JobStoreScan::FindSingleFiles(const std::wstring &root,
                                   const FileOperation::Names &extensions) {
    static const std::array<std::wstring, 3> ownFolders = {
        AppSettings::GetExternalAppFolder().substr(1), L"JobStore",
        PrintJobsDeleteHandler::DeletedJobsDirectory};
    std::vector<std::wstring> folders{root};
    for (const std::wstring &folder : FileOperation::EnumerateDirectories(root)) {
        if (std::ranges::count(ownFolders, FileOperation::GetFileName(folder)) != 0)
            continue;
        folders.push_back(folder);
        std::ranges::copy(FileOperation::EnumerateDirectories(folder, 1),
                          std::back_inserter(folders));
    }
    Jobs jobs;
    for (const std::wstring &folder : folders)
        for (const std::wstring &name : FileOperation::DirectoryListing(folder, extensions))
            if (const std::wstring path = FileOperation::AppendFileName(folder, name);
                !IsHiddenOnVolume(path, root))
                AddFile(jobs, path);
    for (const auto &job : jobs) {
        job->folderOnStick = PathOnVolume(FileOperation::GetDirectory(job->path), root);
        FindMaterial(*job);
    }
    return jobs;
}

Jobs JobStoreScan::FindZPLFormats() {
    const std::wstring folder = FileOperation::AppendFileName(
        StringOperation::WStringFromUtf8(PlatformStrings::FilePaths::Store), L"SavedZPLFormats");
    Jobs jobs;
    for (const std::wstring &name : FileOperation::DirectoryListing(folder))
        AddFile(jobs, FileOperation::AppendFileName(folder, name));
    return jobs;
}

FileOperation::Names JobStoreScan::SingleFileExtensions() {
    const std::pair<std::string, std::wstring> all[] = {
        {FeatureNames::displayTruePrnFiles, AppSettings::PrnExtension()},
        {FeatureNames::importAndPrintTWXFiles, AppSettings::TWXExtension()},
        {FeatureNames::importAndPrintTWKFiles, AppSettings::TWKExtension()},
    };
    FileOperation::Names extensions;
    for (const auto &[feature, extension] : all)
        if (Features::GetInstance()->Exists(feature))
            extensions.push_back(extension);
    return extensions;
}
