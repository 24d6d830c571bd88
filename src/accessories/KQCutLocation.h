#pragma once

#include "property/Mirror.h"
#include "accessories/CutLocation.h"

/// The cutter's settings for QML.
class KQCutLocation : public QObject {
    Q_OBJECT
    Q_PROPERTY(uint value READ GetCutSetting WRITE SetCutSetting NOTIFY valueChanged)
    KQ_MIRROR(uint, cutAfterSetValueShear, fullCutRows, 0)
    KQ_MIRROR(uint, cutAfterSetValuePerforated, perforationCutRows, 0)
    KQ_MIRROR(uint, endOfJobCutType, endOfJobCutType, 0)
    KQ_MIRROR(uint, cutAfterSetCutType, cutAfterSetCutType, 0)

public:
    using QObject::QObject;

    static void ConnectModel(const std::shared_ptr<KQCutLocation> &facade,
                             const std::shared_ptr<CutLocation> &model);

    /// The index in the menu of cut positions.
    uint GetCutSetting() const;
    void SetCutSetting(uint index) const;

    Q_INVOKABLE bool allowCutPrintFileSettings() const { return false; }

signals:
    /// Carries the printer's number, not the index.
    void valueChanged(uint position);

private:
    ModelRef<CutLocation> model;
};
