#pragma once

#include "property/Mirror.h"
#include "printer/RemoteUpgradeInterface.h"

/// A file that somebody sends to the printer, for QML.
class KQRemoteUpgradeInterface : public QObject {
    Q_OBJECT
    KQ_MIRROR(bool, fileTransferInProgress, transferInProgress, false)
    KQ_MIRROR(uint, fileTransferProgressPercentage, transferProgressPercentage, 0)
    KQ_MIRROR(bool, fileTransferSucceeded, transferSucceeded, false)
    KQ_MIRROR(bool, fileTransferFailed, transferFailed, false)
    KQ_MIRROR(QString, fileTransferFileName, fileName, "")
    KQ_MIRROR(bool, fileTransferStatusChanged, statusChanged, false)

public:
    using QObject::QObject;

    static void ConnectModel(const std::shared_ptr<KQRemoteUpgradeInterface> &facade,
                             const std::shared_ptr<RemoteUpgradeInterface> &model);

public slots:
    /// Answers a change of fileTransferStatusChanged: the transfer waits for it.
    void remoteUpgradeStatusChangeProcessed();

private:
    ModelRef<RemoteUpgradeInterface> model;
};
