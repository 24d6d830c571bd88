#pragma once

#include "core/platform/MSDMonitor.h"
#include "property/PropertyBinder.h"
#include "property/TriggerProperty.h"

/// How many bytes the printer's store and the USB volume hold, and how many are free.
class MemoryInfoInterface {
public:
    /// Nothing is measured before the first request or USB volume.
    static std::shared_ptr<MemoryInfoInterface>
    Create(const std::shared_ptr<PropertyManager> &manager,
           const std::shared_ptr<VOXLServerAgent> &client, MSDMonitor &monitor);

    void Refresh();

    std::shared_ptr<UInt64Property> internalJobStoreFreeMemory;
    std::shared_ptr<UInt64Property> internalJobStoreTotalMemory;
    std::shared_ptr<UInt64Property> internalStoreFreeMemory;
    std::shared_ptr<UInt64Property> internalStoreTotalMemory;
    std::shared_ptr<UInt64Property> externalFreeMemory;
    std::shared_ptr<UInt64Property> externalTotalMemory;
    std::shared_ptr<BoolProperty> externalUSBAvailable;
    std::shared_ptr<UInt32Property> currentStorageIndex; ///< 0: the internal store
    std::shared_ptr<TriggerProperty> usbNotAvailableForExternalStorage;
    std::shared_ptr<TriggerProperty> updateMemoryInfo;
    Bound<StringProperty> internalPathToStoredJobs;
    Bound<StringProperty> externalPathToStoredJobs;

private:
    MemoryInfoInterface(const std::shared_ptr<PropertyManager> &manager,
                        const std::shared_ptr<VOXLServerAgent> &client);

    void SetInternalMemoryDetails();
    void SetExternalMemoryDetails();
    void ResetExternalMemoryDetails();
};
