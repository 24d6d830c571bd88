#include "media/KQRibbonInterface.h"

void KQRibbonInterface::ConnectModel(const std::shared_ptr<KQRibbonInterface> &facade,
                                     const std::shared_ptr<RibbonModel> &model) {
    if (!facade || !model)
        return;
    facade->model.Set(model);
    Follow(facade, model->ribbonRemainingPercent, &KQRibbonInterface::ribbonRemainingChanged);
    Follow(facade, model->ribbonPartNumber, &KQRibbonInterface::ribbonNameChanged);
    Follow(facade, model->ribbonColor, &KQRibbonInterface::ribbonColorChanged);
    Follow(facade, model->ribbonWNumber, &KQRibbonInterface::ribbonWNumberChanged);
    Follow(facade, model->ribbonIsInvalid, &KQRibbonInterface::ribbonIsInvalidChanged);
    Follow(facade, model->ribbonInvalidCRC, &KQRibbonInterface::ribbonInvalidCRCChanged);
    Follow(facade, model->ribbonNimbitAvailable, &KQRibbonInterface::ribbonNimbitAvailableChanged);
}

#include "moc_KQRibbonInterface.cpp"
