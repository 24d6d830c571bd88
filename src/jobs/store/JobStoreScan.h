#pragma once

#include "engine/FileOperation.h"
#include "jobs/store/PrintJobInfo.h"

#include <vector>

/// Which folders and files are jobs.
namespace JobStoreScan {
using Jobs = std::vector<std::shared_ptr<PrintJobInfo>>;

/// Whether a job's folder is complete. Its marker is written last and deleted first.
bool IsComplete(const std::wstring &folder);

/// Whether the system began to write or to delete a job there. On a stick people have folders of
/// their own. The record is there first.
bool IsRest(const std::wstring &folder);
/// Makes a folder a job, once all of it is on its disk. False when it does not get there.
bool Complete(const std::wstring &folder);

/// The complete folders of a store, by name.
Jobs FindJobs(const std::wstring &store);
/// The others, that which changed last at the end.
FileOperation::Names FindIncomplete(const std::wstring &store);
/// When something was last written into a job's folder.
std::filesystem::file_time_type LastChange(const std::wstring &folder);
/// The files with these extensions below a volume's folder, apart from those that the system keeps
/// there itself.
Jobs FindSingleFiles(const std::wstring &root, const FileOperation::Names &extensions);
/// The scripts that are kept on the printer.
Jobs FindZPLFormats();

/// The extensions of the single files that this printer takes.
FileOperation::Names SingleFileExtensions();
} // namespace JobStoreScan
