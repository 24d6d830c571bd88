#include "simulator/JobStream.h"

#include "common/FileNames.h"
#include "common/ReplaceFile.h"
#include "engine/DesignJob.h"
#include "engine/JSONPrintJob.h"
#include "engine/JobFileSystemStrings.h"
#include "engine/JobMetaData.h"
#include "engine/StringOperation.h"
#include "engine/TimeUtilities.h"
#include "simulator/LabelPicture.h"
#include "simulator/Log.h"

#include <algorithm>

JobStream::JobStream(const std::string &path) : file(path, FileStream::READ) {}

std::unique_ptr<JobStream> JobStream::Open(const std::string &file) {
    std::unique_ptr<JobStream> stream(new JobStream(file));
    JsonImporterExporter header;
    if (!header.ImportData(stream->file))
        return nullptr;
    stream->data = JSONJobMetaData(header).GetMetaData();
    stream->pages = stream->data.NumberOfPages;
    return stream;
}

bool JobStream::Begin(const std::string &parent) {
    // The same job may print twice; in the store it lies once. The application names some of its
    // jobs by the time alone.
    const std::string name =
        IsForStore() ? data.JobID : "stream " + TimeUtilities::GetCurrentTimeStampString(1);
    if (!IsPlainFileName(name)) {
        Log("a job stream names no folder: " + name);
        return false;
    }
    data.JobPath = parent + "/" + PrintEngine::Printing::NameIn(parent, name);
    if (FileOperation::Exists(Marker()))
        return false;
    data.PagesPerCopy = pages;
    data.NumberOfPages = pages * std::max(data.Copies, 1u);
    FileOperation::DeleteDirectory(data.JobPath, true, {}); // What an earlier try has left.
    // Without the folders above: in the place of a stick that is gone, the job would be lost.
    std::error_code failure;
    std::filesystem::create_directory(parent, failure);
    return (std::filesystem::create_directory(data.JobPath, failure) &&
            JSONJobMetaData::WriteMetaData(data.JobPath, data)) ||
           GiveUp("the job cannot be stored");
}

bool JobStream::Continue() {
    if (page == pages) {
        // As soon as it has its marker, the screen shows it as stored.
        const std::string marker = StringOperation::WStringToUtf8(Marker());
        if (!SyncVolume(data.JobPath) || !ReplaceFile(marker, "") || !SyncFile(marker))
            GiveUp("the job cannot be completed");
        return false;
    }
    const std::string name = "page " + std::to_string(page + 1) + " of " + std::to_string(pages);
    JSONPrintJob record;
    if (!record.ImportData(file))
        return GiveUp("the stream ends before " + name);
    FileStream pageFile(data.JobPath + "/" + std::to_string(page), FileStream::WRITE);
    if (!record.ExportData(pageFile))
        return GiveUp("cannot write " + name);
    PrintEngine::Printing::WriteThumbnail(PictureOf(record), data.JobPath, page);
    ++page;
    return true;
}

bool JobStream::GiveUp(const std::string &reason) const {
    FileOperation::DeleteDirectory(data.JobPath, true, {});
    Log(data.JobPath + ": " + reason);
    return false;
}

std::wstring JobStream::Marker() const {
    return StringOperation::WStringFromUtf8(data.JobPath) +
           JobFileSystemStrings::TransferDonePathName;
}
