#pragma once

#include "properties/Application.h"
#include "property/PrinterModel.h"

class SettingsBatteryInterface : public PrinterModel {
public:
    using PrinterModel::PrinterModel;

    /// Whether the user is warned when the battery runs low.
    Bound<BoolProperty> isLowBatteryNotificationEnabled =
        Bind(Application::Battery::IsLowBatteryNotificationEnabled);
};
