#pragma once

#include "properties/FirmwareDriver.h"
#include "properties/UpgradeLauncher.h"
#include "property/PrinterModel.h"

/// Tells from afar how severe the message on the screen is. An upgrade takes the bar over for its
/// time.
class LightBar : public PrinterModel {
public:
    static std::shared_ptr<LightBar> Create(const std::shared_ptr<PropertyManager> &manager,
                                            const std::shared_ptr<VOXLServerAgent> &client);
    using PrinterModel::PrinterModel;

    /// Takes a severity of the KQMessagePresenter; any other text changes nothing.
    void ShowSeverity(const std::string &severity);

private:
    void OnUpgradeChanged();
    void Light(unsigned newColor);

    // As the printer numbers them.
    static constexpr unsigned ErrorColor = 0, NormalColor = 1, WarningColor = 2;

    Bound<UInt32Property> color = Bind(FirmwareDriver::General::LightbarColor, NormalColor);
    Bound<BoolProperty> upgradeInProgress =
        Bind(UpgradeLauncher::UpgradeOperations::UpgradeInProgress);
    std::atomic<unsigned> colorAfterUpgrade = NormalColor;
};
