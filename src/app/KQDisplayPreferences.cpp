/*
 * Builds the QML facade of the display preferences and ties it to the model, so that a change to a
 * followed property raises the facade's signal and QML reads it anew. The constructor measures the
 * screen before Create begins to follow, since that is what makes the model's resolution
 * properties.
 */
#include "app/KQDisplayPreferences.h"

#include <QGuiApplication>
#include <QScreen>

std::shared_ptr<KQDisplayPreferences>
KQDisplayPreferences::Create(const std::shared_ptr<DisplayPreferences> &model, QObject *parent) {
    auto facade = MakeFacade<KQDisplayPreferences>(model, parent);
    // Without a model there is nothing to follow; the facade is still returned, and QML reads the
    // defaults given in its mirrors.
    if (!model)
        return facade;
    // The constructor has made the two resolution properties through SetScreenResolution, so these
    // calls mustn't move ahead of MakeFacade.
    Follow(facade, model->screenResolutionHeight,
           &KQDisplayPreferences::screenResolutionHeightChanged);
    Follow(facade, model->screenResolutionWidth,
           &KQDisplayPreferences::screenResolutionWidthChanged);
    Follow(facade, model->printerStatusDisplay, &KQDisplayPreferences::printerStatusDisplayChanged);
    Follow(facade, model->hourFormat24, &KQDisplayPreferences::hourFormat24Changed);
    Follow(facade, model->secretDevelopmentSettings,
           &KQDisplayPreferences::secretDevelopmentSettingsChanged);
    Follow(facade, model->virtualKeyboardLocales,
           &KQDisplayPreferences::virtualKeyboardLocalesChanged);
    Follow(facade, model->changePrinterLanguage,
           &KQDisplayPreferences::changePrinterLanguageChanged);
    Follow(facade, model->showPlatenMismatchError,
           &KQDisplayPreferences::showPlatenRollerMismatchErrorChanged);
    Follow(facade, model->showRibbonWidthMismatchError,
           &KQDisplayPreferences::showRibbonWidthMismatchErrorChanged);
    return facade;
}

KQDisplayPreferences::KQDisplayPreferences(const std::shared_ptr<DisplayPreferences> &newModel,
                                           QObject *parent)
    : QObject(parent) {
    model.Set(newModel);
    const auto screens = QGuiApplication::screens();
    // With no model or no screen, nothing is measured and no resolution is set.
    if (!newModel || screens.isEmpty())
        return;
    // The first screen counts if there are several. Qt gives its size in device-independent
    // pixels: a width of 1600 at a pixel ratio of 2 is 800 here.
    const QSize size = screens.first()->geometry().size();
    newModel->SetScreenResolution(size.width(), size.height());
}

QString KQDisplayPreferences::printerReadyText() const {
    return QString::fromStdString(DisplayPreferences::PrinterStatusDisplayReady);
}

#include "moc_KQDisplayPreferences.cpp"
