#include "mechanics/KQPrintSpeed.h"

void KQPrintSpeed::ConnectModel(const std::shared_ptr<KQPrintSpeed> &facade,
                                const std::shared_ptr<PrintSpeed> &model) {
    if (!facade || !model)
        return;
    facade->model.Set(model);
    Follow(facade, model->current, &KQPrintSpeed::currentSpeedChanged);
    Follow(facade, model->maximumRecommended, &KQPrintSpeed::defaultSpeedChanged);
    Follow(facade, model->maximumSupported, &KQPrintSpeed::maxSpeedChanged);
}

#include "moc_KQPrintSpeed.cpp"
