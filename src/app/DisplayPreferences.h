/*
 * Holds the display preferences as shared properties, which KQDisplayPreferences mirrors for QML.
 * They are ready after construction, apart from the resolution, which needs a call of
 * SetScreenResolution first.
 */
#pragma once

#include "property/PropertyBinder.h"

/// How the screen speaks and shows things. Most of it survives a restart.
class DisplayPreferences {
public:
    // Serves both as the start value of printerStatusDisplay and as the text that QML gets from
    // printerReadyText, so the two can't drift apart.
    static inline const std::string PrinterStatusDisplayReady = "ready";
    static inline const std::string PrinterStatusDisplayAlert = "alert";
    static inline const std::string LanguageDefaultEnglish = "english";
    static inline const std::string DefaultDateFormat = "MM/DD/YYYY";

    static std::shared_ptr<DisplayPreferences> Create(std::shared_ptr<PropertyManager> manager);
    // Public because Create uses std::make_shared, which can't reach a private constructor.
    explicit DisplayPreferences(std::shared_ptr<PropertyManager> manager);

    /// In pixels. Until then the model holds no resolution.
    void SetScreenResolution(unsigned width, unsigned height);

    std::shared_ptr<BoolProperty> fullPartName;
    // This and the height are null until SetScreenResolution has run, so check them or keep to
    // that order.
    std::shared_ptr<UInt32Property> screenResolutionWidth;
    std::shared_ptr<UInt32Property> screenResolutionHeight;
    std::shared_ptr<StringProperty> printerStatusDisplay;
    std::shared_ptr<UInt32Property> storedJobsUIView;
    std::shared_ptr<UInt32Property> measurementUnit;
    std::shared_ptr<BoolProperty> hourFormat24;
    std::shared_ptr<StringProperty> dateFormat;
    std::shared_ptr<BoolProperty> secretDevelopmentSettings;
    std::shared_ptr<StringProperty> language;
    std::shared_ptr<StringProperty> changePrinterLanguage;
    std::shared_ptr<BoolProperty> invertScreen;
    std::shared_ptr<StringProperty> virtualKeyboardLocales;
    std::shared_ptr<BoolProperty> showPlatenMismatchError;
    std::shared_ptr<BoolProperty> showRibbonWidthMismatchError;

private:
    // Kept as a member because SetScreenResolution adds to the group after construction.
    const OwnProperties preferences;
};
