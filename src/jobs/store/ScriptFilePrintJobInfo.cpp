#include "jobs/store/ScriptFilePrintJobInfo.h"

#include "engine/FileOperation.h"
#include "engine/StringOperation.h"
#include "engine/UdfSerializer.h"

#include <fstream>

std::shared_ptr<ScriptFilePrintJobInfo> ScriptFilePrintJobInfo::Create(const std::wstring &file,
                                                                       bool &isReadable) {
    auto job = std::make_shared<ScriptFilePrintJobInfo>(file);
    isReadable = job->ReadMetaData(file);
    job->ReadCurrentLabelData();
    return job;
}

void ScriptFilePrintJobInfo::ReadCurrentLabelData() {
    labelWidth = 0;
    labelHeight = 0;
}

bool ScriptFilePrintJobInfo::ReadMetaData(const std::wstring &file) {
    const std::wstring fileName = FileOperation::GetFileName(file);
    path = file;
    SetName(FileOperation::GetFileNameWithoutExtension(fileName));
    creationTime = FileOperation::GetFileTime(file, 0);
    size = FileOperation::GetFileSize(file);

    jobSource = StringOperation::WStringToUtf8(FileOperation::GetFileExtension(fileName));
    for (char &letter : jobSource)
        if (letter >= 'a' && letter <= 'z')
            letter = static_cast<char>(letter - 'a' + 'A');
    if (path.find(L"SavedZPLFormats") != path.npos)
        jobSource = JobMetaDataContainer::ZPLSourceName;
    else if (jobSource == JPLExtension)
        jobSource = JPLSourceName;
    else if (jobSource == UDFExtension) {
        std::ifstream design(FilePath(file).path, std::ios::binary);
        if (!design)
            return false;
        jobSource = PrintEngine::UDF::UdfSerializer::GetHeaderDataValue(
                        design, "WasPrintEngineValidated") == "True"
                        ? ValidatedUDFSourceName
                        : UDFSourceName;
    }
    return true;
}
