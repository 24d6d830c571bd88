#include "core/platform/FileTransferStatusMonitor.h"

#include "properties/PropertyServer.h"
#include "property/AskPrinter.h"

namespace Transfer = PropertyServer::General;

static constexpr unsigned PatienceMS = 3000;

enum TransferStatus { Started = 1, Progress = 2, LastStatus = 4 };

struct FileTransferStatusMonitor::State {
    const std::shared_ptr<VOXLServerAgent> agent;
    const std::function<void()> callback;
    const std::shared_ptr<OSSimpleEvent> statusChanged =
        EventFactory::GetSharedOSSimpleEvent(OSEventName::TransferStatusChanged);
    const std::shared_ptr<OSSimpleEvent> changeProcessed =
        EventFactory::GetSharedOSSimpleEvent(OSEventName::TransferChangeProcessed);
    std::atomic<bool> stopped = false;

    std::atomic<unsigned> status = 0;
    std::atomic<unsigned> totalSize = 0;
    std::atomic<unsigned> transferredSize = 0;
    mutable std::mutex fileNameMutex{};
    std::string fileName{};

    /// What cannot be read keeps its last value.
    void Read(std::atomic<unsigned> &number, const PropertyRow<UInt32Property> &row) const {
        if (const auto value = AskPrinter(agent, row, PatienceMS))
            number = *value;
    }

    void ReadFileName() {
        const auto name = AskPrinter(agent, Transfer::FileTransferFileName, PatienceMS);
        const std::lock_guard lock(fileNameMutex);
        fileName = name.value_or(fileName);
    }

    void Acknowledge() const {
        if (changeProcessed)
            changeProcessed->Signal();
    }

    void Run();
};

void FileTransferStatusMonitor::State::Run() {
    while (statusChanged->Wait() && !stopped) {
        Read(status, Transfer::FileTransferStatus);
        if (status < Started || status > LastStatus)
            continue;
        if (status == Started) {
            Read(totalSize, Transfer::FileTransferTotalFileSizeInBytes);
            ReadFileName();
        }
        if (status == Started || status == Progress)
            Read(transferredSize, Transfer::FileTransferCompletedSizeInBytes);
        if (callback)
            callback();
        else
            Acknowledge();
    }
}

FileTransferStatusMonitor::FileTransferStatusMonitor(std::shared_ptr<VOXLServerAgent> agent,
                                                     std::function<void()> callback)
    : state(new State{std::move(agent), std::move(callback)}), worker(7) {}

FileTransferStatusMonitor::~FileTransferStatusMonitor() {
    state->stopped = true;
    if (state->statusChanged)
        state->statusChanged->Signal();
}

void FileTransferStatusMonitor::Start() {
    if (state->statusChanged)
        worker.Start([state = state] { state->Run(); }, "FileTransferStatusMonitorThread");
}

unsigned FileTransferStatusMonitor::GetFileTransferStatus() const { return state->status; }

unsigned FileTransferStatusMonitor::GetFileTransferTotalSizeInBytes() const {
    return state->totalSize;
}

unsigned FileTransferStatusMonitor::GetTransferredSizeInBytes() const {
    return state->transferredSize;
}

std::string FileTransferStatusMonitor::GetFileTransferFileName() const {
    const std::lock_guard lock(state->fileNameMutex);
    return state->fileName;
}

void FileTransferStatusMonitor::FileTransferStatusChangeProcessed() { state->Acknowledge(); }
