#include "jobs/store/DesignFile.h"

#include "common/FileNames.h"
#include "engine/FileOperation.h"

std::wstring DesignFileOf(const std::wstring &folder, const std::wstring &jobName) {
    return IsPlainFileName(jobName)
               ? FileOperation::AppendFileName(folder, jobName + PrintJobInfo::UDFFileExtension)
               : L"";
}
