#pragma once

#include "accessories/CutLocation.h"
#include "property/Mirror.h"

/// The cutter's settings for QML.
class KQCutLocation : public QObject {
    Q_OBJECT
    KQ_MODEL(KQCutLocation, CutLocation)
    Q_PROPERTY(uint value READ GetCutSetting WRITE SetCutSetting NOTIFY valueChanged)
    KQ_FOLLOW(position, valueChanged)
    KQ_MIRROR(uint, cutAfterSetValueShear, fullCutRows)
    KQ_MIRROR(uint, cutAfterSetValuePerforated, perforationCutRows)
    KQ_MIRROR(uint, endOfJobCutType, endOfJobCutType)
    KQ_MIRROR(uint, cutAfterSetCutType, cutAfterSetCutType)

public:
    using QObject::QObject;

    /// The index in the menu of cut positions.
    uint GetCutSetting() const;
    void SetCutSetting(uint index) const;

    Q_INVOKABLE bool allowCutPrintFileSettings() const { return false; }

signals:
    /// Carries the printer's number, not the index.
    void valueChanged(uint position);
};
