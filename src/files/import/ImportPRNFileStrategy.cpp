#include "files/import/ImportPRNFileStrategy.h"

#include "common/FileNames.h"
#include "common/OpenRegular.h"
#include "core/platform/Parallel.h"
#include "engine/FileStream.h"
#include "engine/JobMetaData.h"
#include "engine/StringOperation.h"
#include "engine/TimeUtilities.h"
#include "jobs/store/JobStoreScan.h"

#include <QFile>
#include <QtEndian>

#include <algorithm>
#include <fcntl.h>
#include <sys/sendfile.h>
#include <unistd.h>

/// An identifier, the length of its text, the text.
struct ImportPRNFileStrategy::StreamRecord {
    off_t text;
    quint32 length;
};

/// What the identifier of page files is, and how long every identifier is.
static const JsonImporterExporter &Form() {
    static const JsonImporterExporter form;
    return form;
}

bool ImportPRNFileStrategy::FindRecord(QFile &stream, off_t place, StreamRecord &record) {
    const off_t length = place + Form().GetIdentifierLengthBytes();
    record.text = length + static_cast<off_t>(sizeof record.length);
    const auto read = pread(stream.handle(), &record.length, sizeof record.length, length);
    record.length = qFromLittleEndian(record.length);
    // A copy that was broken off may have its full length, but zeros at its end.
    char last = 0;
    return read == sizeof record.length &&
           pread(stream.handle(), &last, 1, record.text + record.length - 1) == 1 && last != 0;
}

bool ImportPRNFileStrategy::CopyRecord(QFile &stream, const StreamRecord &record,
                                       const std::wstring &path) {
    QFile page(QString::fromStdWString(path));
    const quint32 length = qToLittleEndian(record.length);
    const QByteArray head = QByteArray(reinterpret_cast<const char *>(Form().GetIdentifier()),
                                       Form().GetIdentifierLengthBytes()) +
                            QByteArray(reinterpret_cast<const char *>(&length), sizeof length);
    if (!page.open(QIODevice::WriteOnly | QIODevice::Unbuffered) || page.write(head) != head.size())
        return false;
    off_t place = record.text;
    const off_t end = record.text + record.length;
    while (place < end)
        if (sendfile(page.handle(), stream.handle(), &place, end - place) <= 0)
            return false;
    // Begins to bring it onto the disk, while the others are copied.
    sync_file_range(page.handle(), 0, 0, SYNC_FILE_RANGE_WRITE);
    return true;
}

std::wstring ImportPRNFileStrategy::Unpack() {
    FileStream headerStream(file, FileStream::READ);
    JsonImporterExporter header;
    QFile stream(QString::fromStdWString(file));
    StreamRecord record{};
    if (!header.ImportData(headerStream) || !OpenRegular(stream) || !FindRecord(stream, 0, record))
        return {};
    JobMetaDataContainer data = JSONJobMetaData(header).GetMetaData();
    data.JobType = JobMetaDataContainer::JobTypeStore;
    std::vector<StreamRecord> pages;
    while (pages.size() < data.NumberOfPages) {
        if (!FindRecord(stream, record.text + record.length, record))
            return {};
        pages.push_back(record);
    }
    if (!IsPlainFileName(data.JobID))
        return {};
    // A stream counts its pages, a stored job its labels.
    data.PagesPerCopy = data.NumberOfPages;
    data.NumberOfPages *= std::max(data.Copies, 1u);

    // In the store it lies once. Each print has a folder of its own, which goes with it.
    std::wstring name = StringOperation::WStringFromUtf8(data.JobID);
    if (addToQueue)
        name = BeginningOf(name) + TimeUtilities::GetCurrentTimeStampWString(1);
    std::wstring folder = FileOperation::AppendFileName(destination, name);
    if (JobStoreScan::IsComplete(folder))
        return folder;
    // With all that an interrupted import has left, and with nothing that is a person's.
    FileOperation::DeleteDirectory(folder, JobStoreScan::IsRest(folder), {});
    if (FileOperation::Exists(folder))
        return {};
    if (FileOperation::MakeDirectory(folder) && JSONJobMetaData::WriteMetaData(folder, data) &&
        CopyPages(stream, pages, folder) && JobStoreScan::Complete(folder))
        return folder;
    FileOperation::DeleteDirectory(folder, true, {});
    return {};
}

bool ImportPRNFileStrategy::CopyPages(QFile &stream, const std::vector<StreamRecord> &pages,
                                      const std::wstring &folder) const {
    static constexpr std::size_t PagesPerThread = 20;
    std::atomic<bool> isWhole = true;
    ForEachInParallel(pages.size(), PagesPerThread, [&](std::size_t page) {
        if (!isWhole)
            return;
        if (!CopyRecord(stream, pages[page], folder + L"/" + std::to_wstring(page)))
            isWhole = false;
        advance(pages[page].length);
    });
    return isWhole;
}

bool ImportPRNFileStrategy::Process(bool &addedToQueue) {
    const std::wstring folder = Unpack();
    if (addToQueue && !folder.empty()) {
        queue->AddJob(PrintJobInfo::Create(folder));
        addedToQueue = true;
    }
    return !folder.empty();
}
