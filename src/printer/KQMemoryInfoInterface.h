#pragma once

#include "property/Mirror.h"
#include "printer/MemoryInfoInterface.h"

/// The printer's memory for QML, in bytes.
class KQMemoryInfoInterface : public QObject {
    Q_OBJECT
    KQ_MIRROR(qulonglong, jobStoreInternalMemoryFree, internalJobStoreFreeMemory, 0)
    KQ_MIRROR(qulonglong, jobStoreInternalMemoryTotal, internalJobStoreTotalMemory, 0)
    KQ_MIRROR(qulonglong, storeInternalMemoryFree, internalStoreFreeMemory, 0)
    KQ_MIRROR(qulonglong, storeInternalMemoryTotal, internalStoreTotalMemory, 0)
    KQ_MIRROR(qulonglong, externalMemoryFree, externalFreeMemory, 0)
    KQ_MIRROR(qulonglong, externalMemoryTotal, externalTotalMemory, 0)
    KQ_MIRROR(bool, externalUSBAvailable, externalUSBAvailable, false)
    KQ_MIRROR(uint, currentStorageIndex, currentStorageIndex, 0)
    KQ_MIRROR(bool, usbNotAvailableForExternalStorage, usbNotAvailableForExternalStorage, false)

public:
    using QObject::QObject;

    static void ConnectModel(const std::shared_ptr<KQMemoryInfoInterface> &facade,
                             const std::shared_ptr<MemoryInfoInterface> &model);

public slots:
    void updateMemoryInfo();

private:
    ModelRef<MemoryInfoInterface> model;
};
