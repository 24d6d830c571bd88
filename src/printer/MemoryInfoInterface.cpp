#include "printer/MemoryInfoInterface.h"

#include "core/PrinterIF.h"
#include "engine/PlatformStrings.h"
#include "property/Watch.h"

std::shared_ptr<MemoryInfoInterface>
MemoryInfoInterface::Create(const std::shared_ptr<PropertyManager> &manager,
                            const std::shared_ptr<VOXLServerAgent> &client, MSDMonitor &monitor) {
    std::shared_ptr<MemoryInfoInterface> model(new MemoryInfoInterface(manager, client));
    monitor.RegisterDeviceNotificationCallback(
        [weakModel = std::weak_ptr(model)](const auto &, MSDMonitor::MSDStatus status) {
            const auto model = weakModel.lock();
            if (!model)
                return;
            const bool mounted = status == MSDMonitor::Mounted;
            if (mounted)
                model->SetExternalMemoryDetails();
            else
                model->ResetExternalMemoryDetails();
            model->externalUSBAvailable->SetValue(mounted);
        });
    Watch(model, model->updateMemoryInfo, &MemoryInfoInterface::Refresh);
    return model;
}

void MemoryInfoInterface::Refresh() {
    SetInternalMemoryDetails();
    SetExternalMemoryDetails();
}

/// What cannot be measured keeps its sizes.
static void Measure(const std::string &path, const Bound<UInt64Property> &free,
                    const Bound<UInt64Property> &total) {
    std::uint64_t freeBytes = 0, totalBytes = 0;
    if (!PrinterIF::freeMemory(path, freeBytes, totalBytes))
        return;
    free->SetValue(freeBytes);
    total->SetValue(totalBytes);
}

void MemoryInfoInterface::SetInternalMemoryDetails() {
    for (const auto &size : {internalStoreFreeMemory, internalStoreTotalMemory,
                             internalJobStoreFreeMemory, internalJobStoreTotalMemory})
        size->SetValue(0);
    Measure(PlatformStrings::FilePaths::Store, internalStoreFreeMemory, internalStoreTotalMemory);
    Measure(internalPathToStoredJobs->GetValue(), internalJobStoreFreeMemory,
            internalJobStoreTotalMemory);
}

void MemoryInfoInterface::SetExternalMemoryDetails() {
    Measure(externalPathToStoredJobs->GetValue(), externalFreeMemory, externalTotalMemory);
}

void MemoryInfoInterface::ResetExternalMemoryDetails() {
    externalFreeMemory->SetValue(0);
    externalTotalMemory->SetValue(0);
}
