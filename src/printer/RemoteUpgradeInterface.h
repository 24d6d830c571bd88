#pragma once

#include "core/platform/FileTransferStatusMonitor.h"
#include "properties/Application.h"
#include "property/PrinterModel.h"

/// A file that somebody sends to the printer, mostly to upgrade it. Here it is only watched.
class RemoteUpgradeInterface : public PrinterModel {
public:
    RemoteUpgradeInterface(const std::shared_ptr<PropertyManager> &manager,
                           const std::shared_ptr<VOXLServerAgent> &client);

    /// Answers a toggle of statusChanged: the transfer waits for it.
    void RemoteUpgradeStatusChangeProcessed();

    Bound<BoolProperty> transferInProgress =
        Bind(Application::RemoteUpgrade::RemoteUpgradeTransferInProgress);
    Bound<UInt32Property> transferProgressPercentage =
        Bind(Application::RemoteUpgrade::RemoteUpgradeTransferProgressPercentage);
    Bound<BoolProperty> transferSucceeded =
        Bind(Application::RemoteUpgrade::RemoteUpgradeTransferSucceeded);
    Bound<BoolProperty> transferFailed =
        Bind(Application::RemoteUpgrade::RemoteUpgradeTransferFailed);
    Bound<StringProperty> fileName = Bind(Application::RemoteUpgrade::FileTransferFileName);
    Bound<BoolProperty> statusChanged =
        Bind(Application::RemoteUpgrade::RemoteUpgradeStatusChanged); ///< toggled at the start and
                                                                      ///< at each progress

private:
    void OnFileTransferStatusChanged();
    void UpdateFileTransferProgressPercentage();
    void ToggleFileTransferStatusChanged();
    void End(const Bound<BoolProperty> &result);

    FileTransferStatusMonitor monitor; ///< its thread uses all of the above
};
