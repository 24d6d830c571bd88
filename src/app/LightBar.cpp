/*
 * Colours the printer's light bar by the severity of the message on the screen. While an upgrade
 * runs, the bar shows the error colour, and a severity that comes meanwhile is only remembered in
 * colorAfterUpgrade, to be lit at the end. Create starts the watch on the upgrade after
 * construction, as that needs the finished shared pointer.
 */
#include "app/LightBar.h"

#include "Names.h"
#include "app/KQMessagePresenter.h"
#include "property/Watch.h"

// As the printer numbers them.
static constexpr unsigned ErrorColor = 0, NormalColor = 1, WarningColor = 2;

std::shared_ptr<LightBar> LightBar::Create(const std::shared_ptr<PropertyManager> &manager,
                                           const std::shared_ptr<VOXLServerAgent> &client) {
    auto bar = std::make_shared<LightBar>(manager, client);
    Watch(bar, bar->upgradeInProgress, &LightBar::OnUpgradeChanged);
    return bar;
}

LightBar::LightBar(const std::shared_ptr<PropertyManager> &manager,
                   const std::shared_ptr<VOXLServerAgent> &client)
    : firmware(manager, client, ComponentIdentifiers::FirmwareDriver, PropertyGroups::General),
      colorAfterUpgrade(NormalColor) {
    firmware.Bind(color, PropertyNames::LightbarColor, NormalColor);
    // The upgrade flag belongs to another component than the bar, so it needs a binder of its own;
    // that one is used only here, while firmware is kept for sending.
    PropertyBinder(manager, client, ComponentIdentifiers::UpgradeLauncher,
                   PropertyGroups::UpgradeOperations)
        .Bind(upgradeInProgress, PropertyNames::UpgradeInProgress, false);
}

void LightBar::ShowSeverity(const std::string &severity) {
    static const std::map<std::string, unsigned> colors{
        {KQMessagePresenter::SeverityError, ErrorColor},
        {KQMessagePresenter::SeverityWarning, WarningColor},
        {KQMessagePresenter::SeverityQuestion, NormalColor},
        {KQMessagePresenter::SeverityInfo, NormalColor},
        {KQMessagePresenter::SeverityNone, NormalColor}};
    const auto found = colors.find(severity);
    // A text that isn't in the table leaves both the bar and the remembered colour as they are.
    if (found == colors.end())
        return;
    if (upgradeInProgress->GetValue())
        colorAfterUpgrade = found->second;
    else
        Light(found->second);
}

void LightBar::OnUpgradeChanged() {
    // The upgrade is over: what was lit before it, or was remembered since, comes back.
    if (!upgradeInProgress->GetValue())
        return Light(colorAfterUpgrade);
    const unsigned present = color->GetValue();
    // A bar at warning, 2, goes to error, 0, for the upgrade and back to 2 afterwards, unless
    // ShowSeverity stores another colour in between. This has to be saved before Light overwrites
    // it.
    colorAfterUpgrade = present == ErrorColor || present == WarningColor ? present : NormalColor;
    Light(ErrorColor);
}

void LightBar::Light(unsigned newColor) {
    color->SetValue(newColor);
    // Sent with each colour, so that a blinking begun earlier doesn't go on under the new one.
    firmware.Send(PropertyNames::LightbarBlinkEnable, false);
}
