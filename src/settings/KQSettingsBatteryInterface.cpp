#include "settings/KQSettingsBatteryInterface.h"

void KQSettingsBatteryInterface::ConnectModel(
    const std::shared_ptr<KQSettingsBatteryInterface> &facade,
    const std::shared_ptr<SettingsBatteryInterface> &model) {
    if (!facade || !model)
        return;
    facade->model.Set(model);
    const bool enabled = model->isLowBatteryNotificationEnabled->GetValue();
    facade->lowBatteryPowerToggleActive = enabled;
    emit facade->lowBatteryPowerToggleActiveChanged(enabled);
}

#include "moc_KQSettingsBatteryInterface.cpp"
