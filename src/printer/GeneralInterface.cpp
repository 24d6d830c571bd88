#include "printer/GeneralInterface.h"

#include "engine/OSAbstractions.h"
#include "property/Watch.h"

#include <QRegularExpression>

static constexpr int DarkestBacklight = 10000;

std::shared_ptr<GeneralInterface>
GeneralInterface::Create(const std::shared_ptr<PropertyManager> &manager,
                         const std::shared_ptr<VOXLServerAgent> &client) {
    std::shared_ptr<GeneralInterface> model(new GeneralInterface(manager, client));
    Watch(model, model->printerHeadOpenError, &GeneralInterface::UpdateHeadOpenError);
    Watch(model, model->lcdBacklightBrightness, &GeneralInterface::UpdateUserScreenIntensity);
    Watch(model, model->lcdDefaultBacklightBrightness,
          &GeneralInterface::UpdateUserNominalScreenIntensity);
    Watch(model, model->userScreenIntensity, &GeneralInterface::UpdateBacklight);
    Watch(model, model->adminPasswordEnabled, &GeneralInterface::UpdateSettingsProtected);
    model->UpdateHeadOpenError();
    model->UpdateSettingsProtected();
    model->UpdateUserScreenIntensity();
    model->UpdateUserNominalScreenIntensity();
    return model;
}

unsigned GeneralInterface::IntensityOfBacklight(int backlight) {
    return static_cast<unsigned>(DarkestBacklight - std::clamp(backlight, 0, DarkestBacklight)) /
           100;
}

int GeneralInterface::BacklightOfIntensity(unsigned percent) {
    return DarkestBacklight - 100 * static_cast<int>(std::min(percent, 100u));
}

bool GeneralInterface::IsPasswordValid(const QString &password) {
    static const QRegularExpression rule("\\A(?=.*[a-zA-Z])(?=.*[0-9]).{8,12}\\z");
    return rule.match(password).hasMatch();
}

void GeneralInterface::UpdateUserScreenIntensity() {
    userScreenIntensity->SetValue(IntensityOfBacklight(lcdBacklightBrightness->GetValue()));
}

void GeneralInterface::UpdateUserNominalScreenIntensity() {
    userNominalScreenIntensity->SetValue(
        IntensityOfBacklight(lcdDefaultBacklightBrightness->GetValue()));
}

void GeneralInterface::UpdateBacklight() {
    lcdBacklightBrightness->SetValue(BacklightOfIntensity(userScreenIntensity->GetValue()));
}

void GeneralInterface::UpdateHeadOpenError() {
    headOpenError->SetValue(printerHeadOpenError->GetValue());
}

void GeneralInterface::UpdateSettingsProtected() {
    settingsProtected->SetValue(adminPasswordEnabled->GetValue());
}

bool GeneralInterface::NimbitReadInProgress() const {
    return !headOpenError->GetValue() && !nimbitRead->GetValue();
}

void GeneralInterface::RestartSystem() {
    GetOSAbstractionsFactory()->GetSystemControl()->Restart();
}
