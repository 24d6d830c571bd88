#include "simulator/FileTransfer.h"

#include "Names.h"

#include <QTimer>

#include <algorithm>

using namespace std::chrono_literals;
using namespace PropertyGroups;
using namespace PropertyNames;

static constexpr int ProgressReports = 3, LastStep = ProgressReports + 1;

FileTransfer::FileTransfer(Component &propertyServer)
    : server(propertyServer),
      changed(EventFactory::GetSharedOSSimpleEvent(OSEventName::TransferStatusChanged)),
      processed(EventFactory::GetSharedOSSimpleEvent(OSEventName::TransferChangeProcessed)) {
    // Signals of an earlier run say nothing about this one.
    for (const auto &event : {changed, processed})
        while (event && event->Wait(0)) {
        }
}

void FileTransfer::Start(const std::string &name, std::uint32_t size) {
    transfer = std::make_unique<QObject>();
    server.Set(General, FileTransferFileName, name);
    server.Set(General, FileTransferTotalFileSizeInBytes, size);
    Report(0);
}

void FileTransfer::Report(int step) {
    static constexpr int Started = 1, InProgress = 2, Succeeded = 3, Failed = 4;
    const bool succeeds = server.Succeeds(General, FileTransferStatus);
    const auto size = server.Number(General, FileTransferTotalFileSizeInBytes);
    server.Set(General, FileTransferCompletedSizeInBytes,
               size * std::min(step, ProgressReports) / ProgressReports);
    server.Set(General, FileTransferStatus,
               step == 0         ? Started
               : step < LastStep ? InProgress
               : succeeds        ? Succeeded
                                 : Failed);
    if (!changed || !processed)
        return;
    changed->Signal();
    if (step < LastStep)
        Await(step, 200);
}

/// An event of another process cannot wake the loop, so it is looked for as long as it may take.
void FileTransfer::Await(int step, int looks) {
    QTimer::singleShot(10ms, transfer.get(), [=, this] {
        if (processed->Wait(0) || looks == 1)
            Report(step + 1);
        else
            Await(step, looks - 1);
    });
}
