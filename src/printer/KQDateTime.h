#pragma once

#include "property/Mirror.h"
#include "printer/DateTimeInterface.h"

/// The printer's clock for QML.
class KQDateTime : public QObject {
    Q_OBJECT
    KQ_MIRROR(uint, currentTimeZone, systemTimeZone, 0)
    KQ_MIRROR(bool, daylightSavingEnabled, daylightSavingEnabled, false)

public:
    using QObject::QObject;

    static void ConnectModel(const std::shared_ptr<KQDateTime> &facade,
                             const std::shared_ptr<DateTimeInterface> &model);

public slots:
    /// Months count from 0.
    void setDateTime(ushort year, uchar month, uchar wDay, uchar day, uchar hour, uchar min,
                     uchar sec);

private:
    ModelRef<DateTimeInterface> model;
};
