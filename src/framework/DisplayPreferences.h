/*
 * Gathers the display settings into one model over a property manager, each member tied by Bind to
 * a property name of the application. Nearly all are bound while the object is constructed. The
 * screen's width and height wait for SetScreenResolution, which has to be called before they are
 * used.
 */
#pragma once

#include "properties/Application.h"
#include "property/PrinterModel.h"

/// How the screen speaks and shows things. Most of it survives a restart.
class DisplayPreferences : public PrinterModel {
public:
    static inline const std::string PrinterStatusDisplayReady = "ready";
    static inline const std::string PrinterStatusDisplayAlert = "alert";
    static inline const std::string LanguageDefaultEnglish = "english";
    static inline const std::string DefaultDateFormat = "MM/DD/YYYY";

    static std::shared_ptr<DisplayPreferences> Create(std::shared_ptr<PropertyManager> manager) {
        return std::make_shared<DisplayPreferences>(std::move(manager));
    }
    // The base class is constructed before the members below, so it already has the manager when
    // their Bind calls run. The parameter itself has been moved from and must not be used again.
    explicit DisplayPreferences(std::shared_ptr<PropertyManager> manager)
        : PrinterModel(std::move(manager), nullptr) {}

    /// In pixels. Until then the model holds no resolution.
    void SetScreenResolution(unsigned width, unsigned height);

    Bound<BoolProperty> fullPartName = Bind(Application::DisplayPreferences::FullPartName);
    // Not bound here, because the size comes from the caller. SetScreenResolution passes it to
    // Bind and then sets it, so both members have to be bound there together.
    Bound<UInt32Property> screenResolutionWidth;
    Bound<UInt32Property> screenResolutionHeight;
    Bound<StringProperty> printerStatusDisplay =
        Bind(Application::DisplayPreferences::PrinterStatusDisplay);
    Bound<UInt32Property> storedJobsUIView =
        Bind(Application::DisplayPreferences::StoredJobsUIView);
    Bound<UInt32Property> measurementUnit = Bind(Application::DisplayPreferences::MeasurementUnit);
    Bound<BoolProperty> hourFormat24 = Bind(Application::DisplayPreferences::HourFormat24);
    Bound<StringProperty> dateFormat = Bind(Application::DisplayPreferences::DateFormat);
    // The second argument is the value to start from: true in a development build, false in a ship
    // build.
    Bound<BoolProperty> secretDevelopmentSettings = Bind(
        Application::DisplayPreferences::SecretDevelopmentSettings, !AppSettings::IsShipBuild());
    Bound<StringProperty> language = Bind(Application::DisplayPreferences::Language);
    Bound<StringProperty> changePrinterLanguage =
        Bind(Application::DisplayPreferences::ChangePrinterLanguage);
    Bound<BoolProperty> invertScreen = Bind(Application::DisplayPreferences::InvertScreen);
    Bound<StringProperty> virtualKeyboardLocales =
        Bind(Application::DisplayPreferences::VirtualKeyboardLocales);
    Bound<BoolProperty> settingsProtected =
        Bind(Application::DisplayPreferences::SettingsProtected);
    Bound<BoolProperty> showPlatenMismatchError =
        Bind(Application::DisplayPreferences::ShowPlatenMismatchError);
    Bound<BoolProperty> showRibbonWidthMismatchError =
        Bind(Application::DisplayPreferences::ShowRibbonWidthMismatchError);
};
