#include "printer/KQMemoryInfoInterface.h"

void KQMemoryInfoInterface::ConnectModel(const std::shared_ptr<KQMemoryInfoInterface> &facade,
                                         const std::shared_ptr<MemoryInfoInterface> &model) {
    if (!facade || !model)
        return;
    facade->model.Set(model);
    Follow(facade, model->internalJobStoreFreeMemory,
           &KQMemoryInfoInterface::jobStoreInternalMemoryFreeChanged);
    Follow(facade, model->internalJobStoreTotalMemory,
           &KQMemoryInfoInterface::jobStoreInternalMemoryTotalChanged);
    Follow(facade, model->internalStoreFreeMemory,
           &KQMemoryInfoInterface::storeInternalMemoryFreeChanged);
    Follow(facade, model->internalStoreTotalMemory,
           &KQMemoryInfoInterface::storeInternalMemoryTotalChanged);
    Follow(facade, model->externalFreeMemory, &KQMemoryInfoInterface::externalMemoryFreeChanged);
    Follow(facade, model->externalTotalMemory, &KQMemoryInfoInterface::externalMemoryTotalChanged);
    Follow(facade, model->externalUSBAvailable,
           &KQMemoryInfoInterface::externalUSBAvailableChanged);
    Follow(facade, model->currentStorageIndex, &KQMemoryInfoInterface::currentStorageIndexChanged);
    Follow(facade, model->usbNotAvailableForExternalStorage,
           &KQMemoryInfoInterface::usbNotAvailableForExternalStorageChanged);
}

void KQMemoryInfoInterface::updateMemoryInfo() {
    if (const auto memory = model.Get())
        memory->Refresh();
}

#include "moc_KQMemoryInfoInterface.cpp"
