#include "printer/MemoryInfoInterface.h"

#include "Names.h"
#include "constants/InternalJobPath.h"
#include "core/PrinterIF.h"
#include "engine/FileOperation.h"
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

MemoryInfoInterface::MemoryInfoInterface(const std::shared_ptr<PropertyManager> &manager,
                                         const std::shared_ptr<VOXLServerAgent> &client) {
    const PropertyBinder jobs(manager, client, ComponentIdentifiers::JobHandler,
                              PropertyGroups::PrintOperations);
    jobs.Bind(internalPathToStoredJobs, PropertyNames::InternalPathToStoredJobs,
              InternalJobPathDefault);
    jobs.Bind(externalPathToStoredJobs, PropertyNames::ExternalPathToStoredJobs,
              StringOperation::WStringToUtf8(AppSettings::GetDefaultExternalJobPath()));

    const bool usbAvailable = FileOperation::Exists(AppSettings::ExternalStorage());
    const OwnProperties general(manager, PropertyGroups::General);
    general.Add(internalJobStoreFreeMemory, AppPropertyNames::InternalJobStoreFreeMemory, 0);
    general.Add(internalJobStoreTotalMemory, AppPropertyNames::InternalJobStoreTotalMemory, 0);
    general.Add(internalStoreFreeMemory, AppPropertyNames::InternalStoreFreeMemory, 0);
    general.Add(internalStoreTotalMemory, AppPropertyNames::InternalStoreTotalMemory, 0);
    general.Add(externalFreeMemory, AppPropertyNames::ExternalFreeMemory, 0);
    general.Add(externalTotalMemory, AppPropertyNames::ExternalTotalMemory, 0);
    OwnProperties(manager, PropertyGroups::PrintOperations)
        .Add(externalUSBAvailable, AppPropertyNames::ExternalUSBAvailable, usbAvailable);
    general.Add(currentStorageIndex, AppPropertyNames::CurrentStorageIndex, 0);
    general.Add(usbNotAvailableForExternalStorage,
                AppPropertyNames::UsbNotAvailableForExternalStorage, !usbAvailable);
    general.Add(updateMemoryInfo, AppPropertyNames::UpdateMemoryInfo, false);
}

void MemoryInfoInterface::Refresh() {
    SetInternalMemoryDetails();
    SetExternalMemoryDetails();
}

/// What cannot be measured keeps its sizes.
static void Measure(const std::string &path, UInt64Property &free, UInt64Property &total) {
    std::uint64_t freeBytes = 0, totalBytes = 0;
    if (!PrinterIF::freeMemory(path, freeBytes, totalBytes))
        return;
    free.SetValue(freeBytes);
    total.SetValue(totalBytes);
}

void MemoryInfoInterface::SetInternalMemoryDetails() {
    for (const auto &size : {internalStoreFreeMemory, internalStoreTotalMemory,
                             internalJobStoreFreeMemory, internalJobStoreTotalMemory})
        size->SetValue(0);
    Measure(PlatformStrings::FilePaths::Store, *internalStoreFreeMemory, *internalStoreTotalMemory);
    Measure(internalPathToStoredJobs->GetValue(), *internalJobStoreFreeMemory,
            *internalJobStoreTotalMemory);
}

void MemoryInfoInterface::SetExternalMemoryDetails() {
    Measure(externalPathToStoredJobs->GetValue(), *externalFreeMemory, *externalTotalMemory);
}

void MemoryInfoInterface::ResetExternalMemoryDetails() {
    externalFreeMemory->SetValue(0);
    externalTotalMemory->SetValue(0);
}
