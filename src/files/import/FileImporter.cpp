/*
 * Imports a list of files on a task queue and reports progress and failure through shared
 * properties. ImportFiles posts the task, ImportAll goes through the list, and ImportFile picks
 * the way for each file: a copy on the disk or a job sent to the printer. Both ways take their
 * bytes from Read, which also moves the progress on. The byte counters start anew with each list.
 */
#include "files/import/FileImporter.h"

#include "common/OpenRegular.h"
#include "common/ReplaceFile.h"
#include "core/sockets/NetworkManager.h"
#include "engine/FileOperation.h"
#include "engine/PlatformStrings.h"
#include "engine/StringOperation.h"
#include "files/DeletedFiles.h"

#include <QDebug>
#include <QFile>

FileImporter::FileImporter(std::shared_ptr<UInt32Property> percentDone,
                           std::shared_ptr<BoolProperty> inProgress,
                           std::shared_ptr<BoolProperty> importError,
                           std::shared_ptr<ReadOnlyAggregateBoolProperty> anyImport)
    : percentDone(std::move(percentDone)), inProgress(std::move(inProgress)),
      importError(std::move(importError)), anyImport(std::move(anyImport)) {
    // Makes anyImport cover this importer as well, so that others can tell that it works.
    this->anyImport->Register(this->inProgress);
}

void FileImporter::ImportFiles(std::vector<ImportFileDetails> files) {
    if (inProgress->GetValue())
        return;
    // Set before the task is posted, not inside it, so that a further call returns even while the
    // task still waits.
    inProgress->SetValue(true);
    tasks.Post([this, files = std::move(files)] {
        importError->SetValue(false);
        percentDone->SetValue(0);
        if (ImportAll(files)) {
            SetComplete();
        } else {
            importError->SetValue(true);
            percentDone->SetValue(0);
        }
        inProgress->SetValue(false);
    });
}

bool FileImporter::ImportAll(const std::vector<ImportFileDetails> &files) {
    totalBytes = importedBytes = 0;
    for (const ImportFileDetails &file : files)
        totalBytes += file.size;
    // An empty list counts as a failure. Advance also divides by this total, so it must not be
    // zero.
    if (totalBytes == 0)
        return false;

    bool addedToQueue = false;
    std::shared_ptr<BoolProperty> added;
    std::uint64_t end = 0;
    for (const ImportFileDetails &file : files) {
        if (!ImportFile(file))
            return false;
        if (file.step && !file.step->Process(addedToQueue)) {
            FileOperation::DeleteFile(file.destination);
            return false;
        }
        if (file.step)
            added = file.added;
        end += file.size;
        // Brings the count to the end of this file. After a copy of 300 bytes this adds 0; for a
        // file of 300 bytes without a destination, whose step told nothing, it adds 300.
        Advance(end - importedBytes); // what was neither copied nor told by the step
    }
    if (addedToQueue && added)
        added->SetValue(true);
    return true;
}

// Stops at 99, as steps may still be running; 100 comes from SetComplete. With 400 bytes in total,
// 300 give 30000 / 400 = 75, and 400 give 39600 / 400 = 99. The sum is taken from the atomic
// addition itself, so each caller counts with its own result.
void FileImporter::Advance(std::uint64_t bytes) {
    const std::uint64_t imported = importedBytes += bytes;
    percentDone->SetValue(
        static_cast<std::uint32_t>(std::min(99 * totalBytes, 100 * imported) / totalBytes));
}

// Without a destination there is nothing to copy, and the file's step does all the work.
bool FileImporter::ImportFile(const ImportFileDetails &file) {
    if (file.destination.empty())
        return true;
    return file.destination == PlatformStrings::ComponentPaths::JobHandler ? SendJob(file)
                                                                           : CopyFile(file);
}

// Writes under another name in the destination's own folder and renames the copy once it is whole,
// so a broken copy never stands under the final name. The flush belongs to the check, because
// buffered bytes may fail only then.
bool FileImporter::CopyFile(const ImportFileDetails &file) {
    // If the screen ends in the middle, the next start clears the copy away.
    const std::wstring path =
        DeletedFiles::NameFor(file.destination, FileOperation::GetDirectory(file.destination), L"");
    QFile copy(QString::fromStdWString(path));
    const bool isWhole =
        copy.open(QIODevice::WriteOnly) &&
        Read(file, [&](const QByteArray &piece) { return copy.write(piece) == piece.size(); }) &&
        copy.flush();
    if (copy.error() != QFile::NoError)
        qWarning().noquote() << "Cannot write" << copy.fileName() + ":" << copy.errorString();
    copy.close();
    if (isWhole && FileOperation::RenameFile(path, file.destination) &&
        SyncFile(FilePath(file.destination).path))
        return true;
    FileOperation::DeleteFile(path);
    return false;
}

bool FileImporter::Read(const ImportFileDetails &file,
                        const std::function<bool(const QByteArray &)> &write) {
    // About a hundredth of the list, but between 8 KiB and 1 MiB: a total of 50,000,000 bytes
    // gives pieces of 500,000, and one of 100,000 gives pieces of 8192.
    const auto pieceSize = std::clamp<std::uint64_t>(totalBytes / 100, 8 << 10, 1 << 20);
    QFile source(QString::fromStdWString(file.source));
    if (!OpenRegular(source, QIODevice::ReadOnly | QIODevice::Unbuffered))
        return false;
    std::uint64_t copied = 0;
    QByteArray piece;
    while (!(piece = source.read(static_cast<qint64>(pieceSize))).isEmpty()) {
        if (!write(piece))
            return false;
        copied += static_cast<std::uint64_t>(piece.size());
        Advance(static_cast<std::uint64_t>(piece.size()));
    }
    // An empty piece means the end or a read error alike; the comparison of sizes tells them
    // apart. An empty source fails too.
    return copied > 0 && copied == file.size;
}

// Sends the job and changes the first "Print" type to "Store" on the way. The stop callback is
// declared after the socket and so is destroyed before it; its destructor waits for a running
// callback, which therefore still finds the socket.
bool FileImporter::SendJob(const ImportFileDetails &file) {
    const auto jobHandler =
        NetworkManager().GetNewLocalClientSocket(StringOperation::WStringToUtf8(file.destination));
    if (!jobHandler)
        return false;
    // A printer that hangs does not hold up the end of the program.
    const std::stop_callback end(tasks.Stopping(), [&] { jobHandler->Close(); });
    const auto send = [&](const QByteArray &bytes) {
        const int size = static_cast<int>(bytes.size());
        return jobHandler->Write(reinterpret_cast<const unsigned char *>(bytes.data()), size) ==
               size;
    };

    // A job that says "Print" would be printed at once.
    const QByteArray print = "Type\":\"Print\"", store = "Type\":\"Store\"";
    QByteArray waiting; // the text may go on in the next piece
    bool isForStore = false;
    return Read(file,
                [&](const QByteArray &piece) {
                    // After the one replacement the pieces go out unchanged, and waiting is empty
                    // by then.
                    if (isForStore)
                        return send(piece);
                    waiting += piece;
                    const qsizetype place = waiting.indexOf(print);
                    isForStore = place >= 0;
                    if (isForStore)
                        waiting.replace(place, print.size(), store);
                    // The text has 13 bytes, so the last 12 are held back, as they may be its
                    // beginning. Of 100 bytes without it, 88 are sent. What is still held at the
                    // end of the file goes out with the last send.
                    const qsizetype ready =
                        isForStore ? waiting.size()
                                   : std::max<qsizetype>(0, waiting.size() - print.size() + 1);
                    const bool isSent = send(waiting.left(ready));
                    waiting.remove(0, ready);
                    return isSent;
                }) &&
           send(waiting);
}

void FileImporter::SetComplete() { percentDone->SetValue(100); }
