#pragma once

#include "files/import/ImportFileDetails.h"
#include "jobs/queue/PrintQueue.h"

#include <QFile>

/// Makes a job's folder of a print stream, straight from where the file lies. The folder gets its
/// marker last, so it is a job as a whole or not at all.
class ImportPRNFileStrategy : public ImportFileStrategy {
public:
    /// Tells on any thread how many more bytes are unpacked.
    using Advance = std::function<void(std::uint64_t bytes)>;

    ImportPRNFileStrategy(std::wstring file, std::wstring destination,
                          std::shared_ptr<PrintQueue> queue, bool addToQueue, Advance advance)
        : file(std::move(file)), destination(std::move(destination)), queue(std::move(queue)),
          addToQueue(addToQueue), advance(std::move(advance)) {}

    /// True also for a job that is there already.
    bool Process(bool &addedToQueue) override;

private:
    struct StreamRecord;

    /// False when the stream does not hold the whole record.
    static bool FindRecord(QFile &stream, off_t place, StreamRecord &record);
    /// Writes a record into a file of its own, as it is but for the identifier of such files.
    static bool CopyRecord(QFile &stream, const StreamRecord &record, const std::wstring &path);
    bool CopyPages(QFile &stream, const std::vector<StreamRecord> &pages,
                   const std::wstring &folder) const;
    /// The job's folder; empty when the stream is damaged or has no room.
    std::wstring Unpack();

    const std::wstring file;
    const std::wstring destination;
    const std::shared_ptr<PrintQueue> queue;
    const bool addToQueue;
    const Advance advance;
};
