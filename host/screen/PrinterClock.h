#pragma once

#include "engine/TimeUtilities.h"
#include "property/Mirror.h"
#include "property/PrinterModel.h"

struct ClockModel : PrinterModel {
    using PrinterModel::PrinterModel;

    Bound<Int32Property> secondsAhead =
        Bind(PropertyRow<Int32Property>{"Simulator", "Clock", "SecondsAhead", 0});
};

/// How far the printer's clock is ahead of this machine's, for QML. A printer has one clock; a
/// simulated printer leaves that of its machine alone.
class PrinterClock : public QObject {
    Q_OBJECT
    KQ_MODEL(PrinterClock, ClockModel)
    KQ_FOLLOW(secondsAhead, SetClock)
    KQ_MIRROR_READ(int, secondsAhead, secondsAhead)

public:
    using QObject::QObject;

private:
    /// What this program writes down shows the same time.
    void SetClock(int seconds) { TimeUtilities::secondsAhead = seconds; }
};
