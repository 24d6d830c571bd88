/*
 * Registers the display preferences as properties of one group, each with its start value. Those
 * marked Archived are kept in the preference file and survive a restart; the others begin anew
 * each time. The constructor adds everything except the screen's width and height, which
 * SetScreenResolution adds once the screen has been measured.
 */
#include "app/DisplayPreferences.h"

#include "Names.h"

std::shared_ptr<DisplayPreferences>
DisplayPreferences::Create(std::shared_ptr<PropertyManager> manager) {
    return std::make_shared<DisplayPreferences>(std::move(manager));
}

DisplayPreferences::DisplayPreferences(std::shared_ptr<PropertyManager> manager)
    : preferences(std::move(manager), PropertyGroups::DisplayPreferences) {
    using enum Registration;
    const bool development = !AppSettings::IsShipBuild();

    // Not archived, so that each start begins as ready and an alert from the last run doesn't come
    // back.
    preferences.Add(printerStatusDisplay, AppPropertyNames::PrinterStatusDisplay,
                    PrinterStatusDisplayReady);
    preferences.Add(fullPartName, AppPropertyNames::FullPartName, true, Archived);
    preferences.Add(storedJobsUIView, AppPropertyNames::StoredJobsUIView, 0, Archived);
    preferences.Add(measurementUnit, PropertyNames::MeasurementUnit, 0, Archived);
    preferences.Add(hourFormat24, AppPropertyNames::HourFormat24, false, Archived);
    preferences.Add(dateFormat, AppPropertyNames::DateFormat, DefaultDateFormat, Archived);
    // Not archived either: each start takes it from the kind of build, true in development and
    // false in a ship build, whatever was set before.
    preferences.Add(secretDevelopmentSettings, AppPropertyNames::SecretDevelopmentSettings,
                    development);
    preferences.Add(language, PropertyNames::Language, LanguageDefaultEnglish, Archived);
    preferences.Add(invertScreen, AppPropertyNames::InvertScreen, false, Archived);
    preferences.Add(virtualKeyboardLocales, AppPropertyNames::VirtualKeyboardLocales, "en_US",
                    Archived);
    preferences.Add(changePrinterLanguage, PropertyNames::ChangePrinterLanguage, "");
    preferences.Add(showPlatenMismatchError, AppPropertyNames::ShowPlatenMismatchError, false,
                    Archived);
    // Starts as true, unlike the platen's flag above. A value kept in the preference file takes
    // the place of either default.
    preferences.Add(showRibbonWidthMismatchError, AppPropertyNames::ShowRibbonWidthMismatchError,
                    true, Archived);
}

void DisplayPreferences::SetScreenResolution(unsigned width, unsigned height) {
    // Add has to come before SetValue, as the pointer is null until then. With 800 in the
    // preference file and a measured width of 1280, Add alone would leave the 800.
    preferences.Add(screenResolutionWidth, AppPropertyNames::ScreenResolutionWidth, width,
                    Registration::Archived);
    preferences.Add(screenResolutionHeight, AppPropertyNames::ScreenResolutionHeight, height,
                    Registration::Archived);
    // What an earlier screen left in the preference file doesn't count.
    screenResolutionWidth->SetValue(width);
    screenResolutionHeight->SetValue(height);
}
