/*
 * Takes jobs from a socket, as a file name or as a Base64 script. An Upload writes what a sender
 * delivers to a file, and when the sender closes, Finish hands the file to Accept. Accept imports
 * a job stream page by page and leaves other files to Spool, which makes a spooler job of them. A
 * Base64 script goes to the print cycle directly. Finishing and importing run from the event loop,
 * not within the call that asks for them.
 */
#include "simulator/JobHandler.h"

#include "PropertyGroups.h"
#include "PropertyNames.h"
#include "common/ReplaceFile.h"
#include "engine/JobMetaData.h"
#include "engine/PlatformStrings.h"
#include "engine/StringOperation.h"
#include "engine/TimeUtilities.h"
#include "simulator/JobStream.h"
#include "simulator/Log.h"
#include "simulator/PrinterFiles.h"

#include <QFile>

#include <cerrno>
#include <fstream>
#include <unistd.h>

using namespace std::chrono_literals;
using namespace PropertyGroups;
using namespace PropertyNames;

/// The bytes of one sender, until it closes.
class JobHandler::Upload {
public:
    // The socket belongs to the upload from here on, and the destructor closes it. The end is told
    // once, because Receive switches the notifier off before it returns false.
    Upload(int socket, const std::string &path, std::function<void()> onEnd)
        : file(path), notifier(socket, QSocketNotifier::Read), target(path, std::ios::binary) {
        QObject::connect(&notifier, &QSocketNotifier::activated, &notifier,
                         [this, onEnd = std::move(onEnd)] {
                             if (!Receive())
                                 onEnd();
                         });
    }
    ~Upload() {
        // Off before the socket is closed, as a notifier must not watch a closed one.
        notifier.setEnabled(false);
        close(static_cast<int>(notifier.socket()));
    }

    const std::string file;

private:
    bool Receive() {
        char bytes[64 << 10];
        const ssize_t count = read(static_cast<int>(notifier.socket()), bytes, sizeof bytes);
        // Nothing to read just now, or a signal interrupted the call: the upload goes on. A count
        // of 0 is the sender's close, and other errors end the upload the same way.
        if (count < 0 && (errno == EAGAIN || errno == EINTR))
            return true;
        if (count <= 0) {
            notifier.setEnabled(false);
            // Writes out what is still buffered, so that the file is complete when Accept opens
            // it.
            target.close();
            return false;
        }
        target.write(bytes, count);
        return true;
    }

    QSocketNotifier notifier;
    std::ofstream target;
};

JobHandler::JobHandler(Component &handler, PrintCycle &printCycle)
    : jobHandler(handler), cycle(printCycle), server([this](int socket) {
          std::string file;
          do
              file = ReceivedPath("raw-" + std::to_string(++files));
          while (FileOperation::Exists(file)); // It may still wait in the queue.
          FileOperation::MakeDirectory(FileOperation::GetDirectory(file));
          uploads.push_back(std::make_unique<Upload>(socket, file, [this, file] { Finish(file); }));
          jobHandler.Set(PrintOperations, ReceivingPrintJob, true);
      }) {
    jobHandler.On(PrintOperations, ZPLCommandToProcess, [this] { PrintScript(); });
    jobHandler.On(PrintOperations, FileNameOfScriptToPrint,
                  [this] { Accept(jobHandler.Text(PrintOperations, FileNameOfScriptToPrint)); });
}

// Defined here because destroying the uploads needs the complete Upload class.
JobHandler::~JobHandler() = default;

bool JobHandler::Listen() {
    return server.Listen(
        StringOperation::WStringToUtf8(PlatformStrings::ComponentPaths::JobHandler));
}

/// The sender of a file has closed its connection.
void JobHandler::Finish(const std::string &file) {
    // Not at once: this runs within the upload.
    jobHandler.After(
        0ms,
        [this, file] {
            // Destroys the upload and thereby closes its socket. Other senders may still be at
            // work, so only the last one ends the receiving state.
            std::erase_if(uploads, [&](const auto &upload) { return upload->file == file; });
            if (uploads.empty())
                jobHandler.Set(PrintOperations, ReceivingPrintJob, false);
            Accept(file);
        },
        &imports);
}

void JobHandler::Receive(const std::string &file) {
    // Shows a file that is already there as being received for half a second, or longer if an
    // upload is still running by then.
    jobHandler.Set(PrintOperations, ReceivingPrintJob, true);
    jobHandler.After(
        500ms,
        [this, file] {
            jobHandler.Set(PrintOperations, ReceivingPrintJob, !uploads.empty());
            Accept(file);
        },
        &imports);
}

void JobHandler::Accept(const std::string &file) {
    // Shared, because each queued step of Import holds the stream for the next one; it goes when
    // the last step is done. If Begin returns false, nothing is imported.
    const std::shared_ptr<JobStream> stream = JobStream::Open(file);
    if (!stream)
        Spool(file);
    else if (stream->Begin(jobHandler.Text(
                 PrintOperations, stream->IsForStore() ? PathToStoredJobs : PathToSpooledJobs)))
        Import(stream);
}

/// Page by page, so that other clients have their turn.
void JobHandler::Import(const std::shared_ptr<JobStream> &stream) {
    // One Continue a turn, and another turn as long as it returns true.
    jobHandler.After(
        0ms,
        [this, stream] {
            if (stream->Continue())
                Import(stream);
        },
        &imports);
}

void JobHandler::PrintScript() {
    // Decoding is strict: a character that is not Base64 fails the whole text instead of being
    // skipped.
    const auto script = QByteArray::fromBase64Encoding(
        QByteArray::fromStdString(jobHandler.Text(PrintOperations, ZPLCommandToProcess)),
        QByteArray::AbortOnBase64DecodingErrors);
    if (!script)
        return Log("a script is no Base64 text");
    KeepReceived("script-" + std::to_string(++scripts) + ".zpl", (*script).toStdString());
    PrintTask task;
    task.script = *script;
    // The script is read here just to count its labels; the task carries the text itself.
    task.pages = cycle.Read(*script).Labels();
    cycle.Print(std::move(task));
}

/// Whatever is no job stream is taken for a script and printed through the spooler.
void JobHandler::Spool(const std::string &path) {
    QFile file(QString::fromStdString(path));
    if (!file.open(QIODevice::ReadOnly))
        return Log("cannot read the job " + path);
    JobMetaDataContainer data;
    data.JobName = data.DisplayName = FileOperation::GetFileName(path);
    data.JobTime = TimeUtilities::GetCurrentTimeStampString(1);
    data.JobSource = JobMetaDataContainer::ZPLSourceName;
    data.DisableSubstratePartMatch = true; // a script names no labels
    // The job points to the received file itself, not to a copy, so that file has to stay until it
    // has printed.
    data.JobPath = path;
    data.NumberOfPages = cycle.Read(file.readAll()).Labels();
    // The folder holds only the metadata. It is made after the script was synced, so a job found
    // in the queue has its script on the disk.
    const std::string folder =
        jobHandler.Text(PrintOperations, PathToSpooledJobs) + "/script " + data.JobTime;
    // What is in the queue prints, also after a power cut.
    if (!SyncFile(path) || !FileOperation::MakeDirectory(folder) ||
        !JSONJobMetaData::WriteMetaData(folder, data) || !SyncFile(folder))
        Log("cannot spool the job " + path);
}
