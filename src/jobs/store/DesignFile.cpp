#include "jobs/store/DesignFile.h"

#include "common/FileNames.h"
#include "engine/FileOperation.h"

#include <algorithm>

bool IsTemplate(const PrintJobInfo &job) {
    return job.jobSource == JobMetaDataContainer::TWKSourceName;
}

bool IsDesign(const PrintJobInfo &job) {
    using Data = JobMetaDataContainer;
    return job.jobSource == Data::UDFSourceName || job.jobSource == Data::ValidatedUDFSourceName ||
           IsTemplate(job);
}

std::wstring DesignFileOf(const std::wstring &folder, const std::wstring &jobName) {
    return IsPlainFileName(jobName)
               ? FileOperation::AppendFileName(folder, jobName + PrintJobInfo::UDFFileExtension)
               : L"";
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
