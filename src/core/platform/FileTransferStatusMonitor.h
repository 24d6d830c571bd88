#pragma once

#include "core/platform/Worker.h"
#include "engine/VOXLServerAgent.h"

/// Follows a file that the printer service receives.
class FileTransferStatusMonitor {
public:
    /// The callback runs on the monitor's thread at each change. The printer service goes on once
    /// FileTransferStatusChangeProcessed() has answered it; without a callback that happens at
    /// once.
    FileTransferStatusMonitor(std::shared_ptr<VOXLServerAgent> agent,
                              std::function<void()> callback);
    ~FileTransferStatusMonitor();

    /// Nothing is reported before.
    void Start();

    unsigned GetFileTransferStatus() const;
    unsigned GetFileTransferTotalSizeInBytes() const;
    unsigned GetTransferredSizeInBytes() const;
    std::string GetFileTransferFileName() const;

    void FileTransferStatusChangeProcessed();

private:
    struct State;

    const std::shared_ptr<State> state;
    Worker worker;
};
