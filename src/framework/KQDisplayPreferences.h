#pragma once

#include "framework/DisplayPreferences.h"
#include "property/Mirror.h"

/// The display preferences for QML.
class KQDisplayPreferences : public QObject {
    Q_OBJECT
    KQ_MODEL(KQDisplayPreferences, DisplayPreferences)
    KQ_MIRROR(bool, showFullPartName, fullPartName)
    KQ_MIRROR(uint, screenResolutionWidth, screenResolutionWidth)
    KQ_MIRROR(uint, screenResolutionHeight, screenResolutionHeight)
    KQ_MIRROR(QString, printerStatusDisplay, printerStatusDisplay, " ")
    KQ_MIRROR(QString, virtualKeyboardLocales, virtualKeyboardLocales, " ")
    KQ_MIRROR(uint, storedJobsUIView, storedJobsUIView)
    KQ_MIRROR(uint, measurementUnit, measurementUnit)
    KQ_MIRROR(bool, hourFormat24, hourFormat24)
    KQ_MIRROR(bool, secretDevelopmentSettings, secretDevelopmentSettings)
    KQ_MIRROR(bool, invertScreen, invertScreen)
    KQ_MIRROR(QString, changePrinterLanguage, changePrinterLanguage, " ")
    KQ_MIRROR_READ(bool, settingsProtected, settingsProtected)
    KQ_MIRROR(bool, showPlatenRollerMismatchError, showPlatenMismatchError)
    KQ_MIRROR(bool, showRibbonWidthMismatchError, showRibbonWidthMismatchError)
    Q_PROPERTY(
        bool readyToUpdateDisplay READ readyToUpdateDisplay NOTIFY readyToUpdateDisplayChanged)

public:
    using QObject::QObject;

    /// Measures the screen for the model.
    static std::shared_ptr<KQDisplayPreferences>
    Create(const std::shared_ptr<DisplayPreferences> &model, QObject *parent);

    bool readyToUpdateDisplay() const { return false; }
    Q_INVOKABLE QString printerReadyText() const;

signals:
    void readyToUpdateDisplayChanged();
};
