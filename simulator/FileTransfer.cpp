/*
 * Plays a file transfer in steps 0 to 4: the start, three reports of progress and the outcome.
 * Each step sets the properties first and signals afterwards, then a timer looks for the answer
 * that leads to the next step.
 */
#include "simulator/FileTransfer.h"

#include "PropertyGroups.h"
#include "PropertyNames.h"

#include <algorithm>

using namespace std::chrono_literals;
using namespace PropertyGroups;
using namespace PropertyNames;

static constexpr int ProgressReports = 3, LastStep = ProgressReports + 1;

/// Signals that an earlier transfer left say nothing about this one.
static void TakeBack(const std::shared_ptr<OSSimpleEvent> &event) {
    while (event && event->Wait(0)) {
    }
}

FileTransfer::FileTransfer(Component &propertyServer)
    : server(propertyServer),
      changed(EventFactory::GetSharedOSSimpleEvent(OSEventName::TransferStatusChanged)),
      processed(EventFactory::GetSharedOSSimpleEvent(OSEventName::TransferChangeProcessed)) {
    TakeBack(changed);
    TakeBack(processed);
    QObject::connect(&timer, &QTimer::timeout, &timer, [this] { LookForAnswer(); });
}

void FileTransfer::Start(const std::string &name, std::uint32_t size) {
    server.Set(General, FileTransferFileName, name);
    server.Set(General, FileTransferTotalFileSizeInBytes, size);
    step = 0;
    // A late answer to an earlier transfer would otherwise count as the answer to this start.
    TakeBack(processed);
    Report();
}

void FileTransfer::Report() {
    static constexpr int Started = 1, InProgress = 2, Succeeded = 3, Failed = 4;
    const bool succeeds = server.Succeeds(General, FileTransferStatus);
    const long long size = server.Number(General, FileTransferTotalFileSizeInBytes);
    // With 3000 bytes the steps report 0, 1000, 2000, 3000 and again 3000, since the outcome adds
    // no progress.
    server.Set(General, FileTransferCompletedSizeInBytes,
               size * std::min(step, ProgressReports) / ProgressReports);
    server.Set(General, FileTransferStatus,
               step == 0         ? Started
               : step < LastStep ? InProgress
               : succeeds        ? Succeeded
                                 : Failed);
    // Without both events there is no answer to look for, so no timer starts.
    if (!changed || !processed)
        return;
    changed->Signal();
    looks = 0;
    if (step < LastStep)
        timer.start(10ms);
    else
        timer.stop();
}

/// An event of another process cannot wake the loop, so it is looked for while a transfer runs.
void FileTransfer::LookForAnswer() {
    // 200 looks, 10 ms apart, are about two seconds; after that the next step comes without an
    // answer.
    static constexpr int MostLooks = 200;
    if (!processed->Wait(0) && ++looks < MostLooks)
        return;
    ++step;
    Report();
}
