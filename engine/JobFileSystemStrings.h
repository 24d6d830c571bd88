#pragma once

#include <string>

/// Names in the folders of print jobs, and where these folders lie.
namespace JobFileSystemStrings {
/// To be appended directly to a job's folder.
extern const std::wstring MetaDataPathName;
extern const std::wstring TransferDonePathName;
/// In front of a page's number in the name of its file.
extern const std::wstring LabelPrefix;

/// Together the folder that the printer service prints from.
extern const std::string PathToSpooledJobsRoot;
extern const std::string SpooledJobsFolderName;
extern const std::string InternalJobProcessingTempFolder;
extern const std::string Temp;

/// Parts of a path below which a volume keeps jobs.
extern const std::string ExternalPathToStoredJobsOption1;
extern const std::string ExternalPathToStoredJobsOption2;
} // namespace JobFileSystemStrings
