/*
 * Gives a power-save model to its QML facade and ties each of the three times to the signal that
 * reports it; a null facade or model leaves everything untouched.
 */
#include "settings/KQPowerSaveMode.h"

void KQPowerSaveMode::ConnectModel(const std::shared_ptr<KQPowerSaveMode> &facade,
                                   const std::shared_ptr<PowerSaveMode> &model) {
    if (!facade || !model)
        return;
    facade->model.Set(model);
    Follow(facade, model->sleepTimeOnAcPower, &KQPowerSaveMode::sleepTimeAcPowerChanged);
    Follow(facade, model->sleepTimeOnBatteryPower, &KQPowerSaveMode::sleepTimeBatteryChanged);
    Follow(facade, model->idlePowerOffTimeout, &KQPowerSaveMode::autoShutdownBatteryChanged);
}

#include "moc_KQPowerSaveMode.cpp"
