#pragma once

#include "core/platform/FileTransferStatusMonitor.h"
#include "property/PropertyBinder.h"

/// A file that somebody sends to the printer, mostly to upgrade it. Here it is only watched.
class RemoteUpgradeInterface {
public:
    RemoteUpgradeInterface(const std::shared_ptr<PropertyManager> &manager,
                           const std::shared_ptr<VOXLServerAgent> &client);

    /// Answers a toggle of statusChanged: the transfer waits for it.
    void RemoteUpgradeStatusChangeProcessed();

    std::shared_ptr<BoolProperty> transferInProgress;
    std::shared_ptr<UInt32Property> transferProgressPercentage;
    std::shared_ptr<BoolProperty> transferSucceeded;
    std::shared_ptr<BoolProperty> transferFailed;
    std::shared_ptr<StringProperty> fileName;
    std::shared_ptr<BoolProperty> statusChanged; ///< toggled at the start and at each progress

private:
    void OnFileTransferStatusChanged();
    void UpdateFileTransferProgressPercentage();
    void ToggleFileTransferStatusChanged();
    void End(BoolProperty &result);

    FileTransferStatusMonitor monitor; ///< its thread uses all of the above
};
