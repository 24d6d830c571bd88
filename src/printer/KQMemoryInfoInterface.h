#pragma once

#include "printer/MemoryInfoInterface.h"
#include "property/Mirror.h"

/// The printer's memory for QML, in bytes.
class KQMemoryInfoInterface : public QObject {
    Q_OBJECT
    KQ_MODEL(KQMemoryInfoInterface, MemoryInfoInterface)
    KQ_MIRROR(qulonglong, jobStoreInternalMemoryFree, internalJobStoreFreeMemory)
    KQ_MIRROR(qulonglong, jobStoreInternalMemoryTotal, internalJobStoreTotalMemory)
    KQ_MIRROR(qulonglong, storeInternalMemoryFree, internalStoreFreeMemory)
    KQ_MIRROR(qulonglong, storeInternalMemoryTotal, internalStoreTotalMemory)
    KQ_MIRROR(qulonglong, externalMemoryFree, externalFreeMemory)
    KQ_MIRROR(qulonglong, externalMemoryTotal, externalTotalMemory)
    KQ_MIRROR(bool, externalUSBAvailable, externalUSBAvailable)
    KQ_MIRROR(uint, currentStorageIndex, currentStorageIndex)
    KQ_MIRROR(bool, usbNotAvailableForExternalStorage, usbNotAvailableForExternalStorage)
    KQ_COMMAND(updateMemoryInfo, Refresh)

public:
    using QObject::QObject;
};
