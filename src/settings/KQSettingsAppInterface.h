/*
 * Holds three flags of the ZPL offset page that QML both reads and writes. They are MEMBER
 * properties, so Qt's generated code stores a written value and emits the signal only when it
 * differs from the old one. No model stands behind them.
 */
#pragma once

#include <QObject>

/// What is open on the page for the ZPL offset. Its parts share it.
class KQSettingsAppInterface : public QObject {
    Q_OBJECT
    Q_PROPERTY(
        bool zplOffsetPageActive MEMBER zplOffsetPageActive NOTIFY zplOffsetPageActiveChanged)
    Q_PROPERTY(bool zplOffsetDropDownMenuActive MEMBER zplOffsetDropDownMenuActive NOTIFY
                   zplOffsetDropDownMenuActiveChanged)
    Q_PROPERTY(bool zplOffsetUnitsSelectionAreaActive MEMBER zplOffsetUnitsSelectionAreaActive
                   NOTIFY zplOffsetUnitsSelectionAreaActiveChanged)

public:
    using QObject::QObject;

signals:
    void zplOffsetPageActiveChanged(bool newValue);
    void zplOffsetDropDownMenuActiveChanged(bool newValue);
    void zplOffsetUnitsSelectionAreaActiveChanged(bool newValue);

private:
    bool zplOffsetPageActive = false;
    bool zplOffsetDropDownMenuActive = false;
    bool zplOffsetUnitsSelectionAreaActive = false;
};
