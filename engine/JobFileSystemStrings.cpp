/*
 * Holds the texts from which the paths of job folders are put together. RootPrefix() and
 * RootPath() run while the program's globals are set up, so globals of other files must not build
 * on them.
 */
#include "engine/JobFileSystemStrings.h"

#include "common/RootPath.h"

namespace JobFileSystemStrings {
const std::wstring MetaDataPathName = L"/MetaData.json";
const std::wstring TransferDonePathName = L"/TransferDone";
const std::wstring LabelPrefix;

const std::string PathToSpooledJobsRoot = RootPrefix();
const std::string SpooledJobsFolderName = "/JobStore";
const std::string InternalJobProcessingTempFolder = RootPath(std::string("/Store/JobProcessing"));
const std::string Temp = RootPath(std::string("/Store/tmp"));

const std::string ExternalPathToStoredJobsOption1 = "/JobStore";
const std::string ExternalPathToStoredJobsOption2 = "/DeletedJobs";
} // namespace JobFileSystemStrings
