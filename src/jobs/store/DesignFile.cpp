#include "jobs/store/DesignFile.h"

#include "common/FileNames.h"
#include "engine/FileOperation.h"
#include "engine/JobFileSystemStrings.h"
#include "engine/JobMetaData.h"
#include "engine/StringOperation.h"
#include "engine/TimeUtilities.h"

#include <algorithm>

std::wstring DesignFileOf(const std::wstring &folder, const std::wstring &jobName) {
    return IsPlainFileName(jobName)
               ? FileOperation::AppendFileName(folder, jobName + PrintJobInfo::UDFFileExtension)
               : L"";
}

std::shared_ptr<PrintJobInfo> CopyDesignToPrint(const PrintJobInfo &job) {
    const std::wstring folder = FileOperation::AppendFileName(
        StringOperation::WStringFromUtf8(JobFileSystemStrings::InternalJobProcessingTempFolder),
        BeginningOf(job.jobName) + TimeUtilities::GetCurrentTimeStampWString(1));
    if (FileOperation::MakeDirectory(folder) &&
        JSONJobMetaData::WriteMetaData(folder, JSONJobMetaData::ReadMetaData(job.path)) &&
        FileOperation::CopyFile(DesignFileOf(job), DesignFileOf(folder, job.jobName)))
        return PrintJobInfo::Create(folder);
    FileOperation::DeleteDirectory(folder, true, {});
    return {};
}

std::vector<std::wstring> FindDuplicates(const std::wstring &folder) {
    const auto names = FileOperation::DirectoryListing(folder);
    const auto design = std::ranges::find_if(
        names, [](const auto &name) { return name.ends_with(PrintJobInfo::UDFFileExtension); });
    if (design == names.end())
        return {};
    const std::wstring store = FileOperation::GetDirectory(folder);
    std::vector<std::wstring> duplicates;
    for (const std::wstring &name : FileOperation::DirectoryListing(store)) {
        const std::wstring other = FileOperation::AppendFileName(store, name);
        if (other != folder && FileOperation::Exists(FileOperation::AppendFileName(other, *design)))
            duplicates.push_back(other);
    }
    return duplicates;
}
