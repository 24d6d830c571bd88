#pragma once

#include "printer/DateTimeInterface.h"
#include "property/Mirror.h"

/// The printer's clock for QML.
class KQDateTime : public QObject {
    Q_OBJECT
    KQ_MODEL(KQDateTime, DateTimeInterface)
    KQ_MIRROR(uint, currentTimeZone, systemTimeZone)
    KQ_MIRROR(bool, daylightSavingEnabled, daylightSavingEnabled)

public:
    using QObject::QObject;

public slots:
    /// Months count from 0.
    void setDateTime(ushort year, uchar month, uchar wDay, uchar day, uchar hour, uchar min,
                     uchar sec);
};
