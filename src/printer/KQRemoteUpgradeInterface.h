#pragma once

#include "printer/RemoteUpgradeInterface.h"
#include "property/Mirror.h"

/// A file that somebody sends to the printer, for QML.
class KQRemoteUpgradeInterface : public QObject {
    Q_OBJECT
    KQ_MODEL(KQRemoteUpgradeInterface, RemoteUpgradeInterface)
    KQ_MIRROR(bool, fileTransferInProgress, transferInProgress)
    KQ_MIRROR(uint, fileTransferProgressPercentage, transferProgressPercentage)
    KQ_MIRROR(bool, fileTransferSucceeded, transferSucceeded)
    KQ_MIRROR(bool, fileTransferFailed, transferFailed)
    KQ_MIRROR(QString, fileTransferFileName, fileName)
    KQ_MIRROR(bool, fileTransferStatusChanged, statusChanged)
    /// Answers a change of fileTransferStatusChanged: the transfer waits for it.
    KQ_COMMAND(remoteUpgradeStatusChangeProcessed, RemoteUpgradeStatusChangeProcessed)

public:
    using QObject::QObject;
};
