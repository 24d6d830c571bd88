#include "printer/KQRemoteUpgradeInterface.h"

void KQRemoteUpgradeInterface::ConnectModel(const std::shared_ptr<KQRemoteUpgradeInterface> &facade,
                                            const std::shared_ptr<RemoteUpgradeInterface> &model) {
    if (!facade || !model)
        return;
    facade->model.Set(model);
    Follow(facade, model->transferInProgress,
           &KQRemoteUpgradeInterface::fileTransferInProgressChanged);
    Follow(facade, model->transferProgressPercentage,
           &KQRemoteUpgradeInterface::fileTransferProgressPercentageChanged);
    Follow(facade, model->transferSucceeded,
           &KQRemoteUpgradeInterface::fileTransferSucceededChanged);
    Follow(facade, model->transferFailed, &KQRemoteUpgradeInterface::fileTransferFailedChanged);
    Follow(facade, model->fileName, &KQRemoteUpgradeInterface::fileTransferFileNameChanged);
    Follow(facade, model->statusChanged,
           &KQRemoteUpgradeInterface::fileTransferStatusChangedChanged);
}

void KQRemoteUpgradeInterface::remoteUpgradeStatusChangeProcessed() {
    if (const auto upgrade = model.Get())
        upgrade->RemoteUpgradeStatusChangeProcessed();
}

#include "moc_KQRemoteUpgradeInterface.cpp"
