#pragma once

#include "core/platform/MSDMonitor.h"
#include "engine/StringOperation.h"
#include "properties/Application.h"
#include "properties/JobHandler.h"
#include "property/PrinterModel.h"

/// How many bytes the printer's store and the USB volume hold, and how many are free.
class MemoryInfoInterface : public PrinterModel {
public:
    /// Nothing is measured before the first request or USB volume.
    static std::shared_ptr<MemoryInfoInterface>
    Create(const std::shared_ptr<PropertyManager> &manager,
           const std::shared_ptr<VOXLServerAgent> &client, MSDMonitor &monitor);

    void Refresh();

    Bound<UInt64Property> internalJobStoreFreeMemory =
        Bind(Application::General::InternalJobStoreFreeMemory);
    Bound<UInt64Property> internalJobStoreTotalMemory =
        Bind(Application::General::InternalJobStoreTotalMemory);
    Bound<UInt64Property> internalStoreFreeMemory =
        Bind(Application::General::InternalStoreFreeMemory);
    Bound<UInt64Property> internalStoreTotalMemory =
        Bind(Application::General::InternalStoreTotalMemory);
    Bound<UInt64Property> externalFreeMemory = Bind(Application::General::ExternalFreeMemory);
    Bound<UInt64Property> externalTotalMemory = Bind(Application::General::ExternalTotalMemory);
    Bound<BoolProperty> externalUSBAvailable =
        Bind(Application::PrintOperations::ExternalUSBAvailable,
             MSDMonitor::IsThere(AppSettings::ExternalStorage()));
    Bound<UInt32Property> currentStorageIndex =
        Bind(Application::General::CurrentStorageIndex); ///< 0: the internal store
    Bound<TriggerProperty> usbNotAvailableForExternalStorage = Bind(
        Application::General::UsbNotAvailableForExternalStorage, !externalUSBAvailable->GetValue());
    Bound<TriggerProperty> updateMemoryInfo = Bind(Application::General::UpdateMemoryInfo);
    Bound<StringProperty> internalPathToStoredJobs =
        Bind(JobHandler::PrintOperations::InternalPathToStoredJobs);
    Bound<StringProperty> externalPathToStoredJobs =
        Bind(JobHandler::PrintOperations::ExternalPathToStoredJobs,
             StringOperation::WStringToUtf8(AppSettings::GetDefaultExternalJobPath()));

private:
    using PrinterModel::PrinterModel;

    void SetInternalMemoryDetails();
    void SetExternalMemoryDetails();
    void ResetExternalMemoryDetails();
};
