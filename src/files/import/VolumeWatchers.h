#pragma once

#include "core/ModelRows.h"
#include "core/platform/MSDMonitor.h"

/// Tells a watcher which USB volumes come and go.
template <typename Watcher>
void FollowVolumes(const ModelSetup &setup, const std::shared_ptr<Watcher> &watcher) {
    setup.models.usbMonitor->RegisterDeviceNotificationCallback(
        [weak = std::weak_ptr(watcher)](const auto &volume, MSDMonitor::MSDStatus status) {
            if (const auto watcher = weak.lock())
                watcher->MSDNotificationCallback(volume, status);
        });
}

/// For the row of a watcher.
template <typename Watcher> auto MakeWatcher(std::shared_ptr<Watcher> PrinterModels::*member) {
    return [member](ModelSetup &setup) {
        setup.models.*member = Watcher::template Create<Watcher>(setup);
    };
}
