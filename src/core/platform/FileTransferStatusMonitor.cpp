#include "core/platform/FileTransferStatusMonitor.h"

#include "ComponentIdentifiers.h"
#include "PropertyGroups.h"
#include "PropertyNames.h"
#include "property/NumberProperty.h"
#include "property/StringProperty.h"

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
    void Read(std::atomic<unsigned> &number, const std::string &name) const {
        unsigned value = number;
        if (agent &&
            agent->GetPropertyValue<UInt32Property>(value, ComponentIdentifiers::PropertyServer,
                                                    PropertyGroups::General, name, 3000))
            number = value;
    }

    void ReadFileName() {
        std::string name;
        if (!agent || !agent->GetPropertyValue<StringProperty>(
                          name, ComponentIdentifiers::PropertyServer, PropertyGroups::General,
                          PropertyNames::FileTransferFileName, 3000))
            return;
        const std::lock_guard lock(fileNameMutex);
        fileName = std::move(name);
    }

    void Acknowledge() const {
        if (changeProcessed)
            changeProcessed->Signal();
    }

    void Run();
};

void FileTransferStatusMonitor::State::Run() {
    while (statusChanged->Wait() && !stopped) {
        Read(status, PropertyNames::FileTransferStatus);
        if (status < Started || status > LastStatus)
            continue;
        if (status == Started) {
            Read(totalSize, PropertyNames::FileTransferTotalFileSizeInBytes);
            ReadFileName();
        }
        if (status == Started || status == Progress)
            Read(transferredSize, PropertyNames::FileTransferCompletedSizeInBytes);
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
