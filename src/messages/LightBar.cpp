/*
 * Chooses the colour of the light bar from the severity on the screen and from a running upgrade.
 * While an upgrade runs, ShowSeverity merely stores its colour, and OnUpgradeChanged lights it at
 * the end.
 */
#include "messages/LightBar.h"

#include "messages/KQMessagePresenter.h"
#include "property/Watch.h"

std::shared_ptr<LightBar> LightBar::Create(const std::shared_ptr<PropertyManager> &manager,
                                           const std::shared_ptr<VOXLServerAgent> &client) {
    auto bar = std::make_shared<LightBar>(manager, client);
    // Attached after construction, since Watch is given the shared pointer.
    Watch(bar, bar->upgradeInProgress, &LightBar::OnUpgradeChanged);
    return bar;
}

void LightBar::ShowSeverity(const std::string &severity) {
    static const std::map<std::string, unsigned> colors{
        {KQMessagePresenter::SeverityError, ErrorColor},
        {KQMessagePresenter::SeverityWarning, WarningColor},
        {KQMessagePresenter::SeverityQuestion, NormalColor},
        {KQMessagePresenter::SeverityInfo, NormalColor},
        {KQMessagePresenter::SeverityNone, NormalColor}};
    const auto found = colors.find(severity);
    if (found == colors.end())
        return;
    if (upgradeInProgress->GetValue())
        colorAfterUpgrade = found->second;
    else
        Light(found->second);
}

void LightBar::OnUpgradeChanged() {
    if (!upgradeInProgress->GetValue())
        return Light(colorAfterUpgrade);
    const unsigned present = color->GetValue();
    // Keeps an error or warning colour for later; any other value becomes NormalColor. With 2 on
    // the bar, the upgrade shows 0 and then returns to 2, unless ShowSeverity stored another
    // colour meanwhile.
    colorAfterUpgrade = present == ErrorColor || present == WarningColor ? present : NormalColor;
    Light(ErrorColor);
}

void LightBar::Light(unsigned newColor) {
    color->SetValue(newColor);
    // Sent with every colour, so a blinking bar does not go on blinking in the new one.
    Send(FirmwareDriver::General::LightbarBlinkEnable, false);
}
