#pragma once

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
    KQ_MIRROR_READ(int, secondsAhead, secondsAhead)

public:
    using QObject::QObject;
};
