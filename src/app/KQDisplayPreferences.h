/*
 * Offers the display preferences to QML as properties that read and follow those of the model.
 * Each mirror line gives the type, the name for QML, the model's property and the value used while
 * there is no model. The two names can differ, as with showFullPartName and fullPartName, so a
 * renaming on one side has to be matched in the right column.
 */
#pragma once

#include "property/Mirror.h"
#include "app/DisplayPreferences.h"

/// The display preferences for QML.
class KQDisplayPreferences : public QObject {
    Q_OBJECT
    KQ_MIRROR(bool, showFullPartName, fullPartName, false)
    KQ_MIRROR(uint, screenResolutionWidth, screenResolutionWidth, 0)
    KQ_MIRROR(uint, screenResolutionHeight, screenResolutionHeight, 0)
    KQ_MIRROR(QString, printerStatusDisplay, printerStatusDisplay, " ")
    KQ_MIRROR(QString, virtualKeyboardLocales, virtualKeyboardLocales, " ")
    KQ_MIRROR(uint, storedJobsUIView, storedJobsUIView, 0)
    KQ_MIRROR(uint, measurementUnit, measurementUnit, 0)
    KQ_MIRROR(bool, hourFormat24, hourFormat24, false)
    KQ_MIRROR(bool, secretDevelopmentSettings, secretDevelopmentSettings, false)
    KQ_MIRROR(bool, invertScreen, invertScreen, false)
    KQ_MIRROR(QString, changePrinterLanguage, changePrinterLanguage, " ")
    KQ_MIRROR(bool, showPlatenRollerMismatchError, showPlatenMismatchError, false)
    KQ_MIRROR(bool, showRibbonWidthMismatchError, showRibbonWidthMismatchError, false)
    Q_PROPERTY(
        bool readyToUpdateDisplay READ readyToUpdateDisplay NOTIFY readyToUpdateDisplayChanged)

public:
    // Make the facade with this and not with the constructor alone, which doesn't connect the
    // model's changes to the signals.
    static std::shared_ptr<KQDisplayPreferences>
    Create(const std::shared_ptr<DisplayPreferences> &model, QObject *parent);
    /// Measures the screen for the model.
    KQDisplayPreferences(const std::shared_ptr<DisplayPreferences> &model, QObject *parent);

    bool readyToUpdateDisplay() const { return false; }
    // Lets pages compare printerStatusDisplay with the model's own text instead of repeating it.
    Q_INVOKABLE QString printerReadyText() const;

signals:
    void readyToUpdateDisplayChanged();

private:
    ModelRef<DisplayPreferences> model;
};
