#include "media/KQCartridgeInterface.h"

void KQCartridgeInterface::ConnectModel(const std::shared_ptr<KQCartridgeInterface> &facade,
                                        const std::shared_ptr<CartridgeModel> &model) {
    if (!facade || !model)
        return;
    facade->model.Set(model);
    Follow(facade, model->inkRemainingPercent, &KQCartridgeInterface::inkRemainingChanged);
    Follow(facade, model->inkPartNumber, &KQCartridgeInterface::cartridgeNameChanged);
    Follow(facade, model->inkSupplyIsInvalid, &KQCartridgeInterface::cartridgeIsInvalidChanged);
}

#include "moc_KQCartridgeInterface.cpp"
