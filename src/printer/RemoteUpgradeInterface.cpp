#include "printer/RemoteUpgradeInterface.h"

RemoteUpgradeInterface::RemoteUpgradeInterface(const std::shared_ptr<PropertyManager> &manager,
                                               const std::shared_ptr<VOXLServerAgent> &client)
    : PrinterModel(manager, client), monitor(client, [this] { OnFileTransferStatusChanged(); }) {
    monitor.Start();
}

void RemoteUpgradeInterface::RemoteUpgradeStatusChangeProcessed() {
    monitor.FileTransferStatusChangeProcessed();
}

void RemoteUpgradeInterface::OnFileTransferStatusChanged() {
    enum { Started = 1, Progress, Succeeded, Failed };
    switch (monitor.GetFileTransferStatus()) {
    case Started:
        fileName->SetValue(monitor.GetFileTransferFileName());
        UpdateFileTransferProgressPercentage();
        transferSucceeded->SetValue(false);
        transferFailed->SetValue(false);
        transferInProgress->SetValue(true);
        ToggleFileTransferStatusChanged();
        break;
    case Progress:
        UpdateFileTransferProgressPercentage();
        ToggleFileTransferStatusChanged();
        break;
    case Succeeded:
        End(transferSucceeded);
        break;
    case Failed:
        End(transferFailed);
        break;
    default:
        break;
    }
}

void RemoteUpgradeInterface::UpdateFileTransferProgressPercentage() {
    const std::uint64_t transferred = monitor.GetTransferredSizeInBytes();
    if (const unsigned total = monitor.GetFileTransferTotalSizeInBytes())
        transferProgressPercentage->SetValue(static_cast<unsigned>(transferred * 100 / total));
}

void RemoteUpgradeInterface::ToggleFileTransferStatusChanged() {
    statusChanged->SetValue(!statusChanged->GetValue());
}

void RemoteUpgradeInterface::End(const Bound<BoolProperty> &result) {
    result->SetValue(true);
    transferInProgress->SetValue(false);
    RemoteUpgradeStatusChangeProcessed();
}
