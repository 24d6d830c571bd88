#include "mechanics/KQPrintheadPressure.h"

void KQPrintheadPressure::ConnectModel(const std::shared_ptr<KQPrintheadPressure> &facade,
                                       const std::shared_ptr<PrintheadPressure> &model) {
    if (!facade || !model)
        return;
    facade->model.Set(model);
    Follow(facade, model->current, &KQPrintheadPressure::currentPressureChanged);
    Follow(facade, model->recommended, &KQPrintheadPressure::defaultPressureChanged);
}

#include "moc_KQPrintheadPressure.cpp"
