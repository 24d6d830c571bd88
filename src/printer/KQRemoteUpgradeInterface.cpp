#include "printer/KQRemoteUpgradeInterface.h"

void KQRemoteUpgradeInterface::remoteUpgradeStatusChangeProcessed() {
    if (const auto upgrade = model.Get())
        upgrade->RemoteUpgradeStatusChangeProcessed();
}

#include "moc_KQRemoteUpgradeInterface.cpp"
