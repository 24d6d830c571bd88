#pragma once

#include "mechanics/PrintSpeed.h"
#include "property/Mirror.h"

/// The print speed for QML, in mils per second.
class KQPrintSpeed : public QObject {
    Q_OBJECT
    KQ_MODEL(KQPrintSpeed, PrintSpeed)
    KQ_MIRROR(uint, currentSpeed, current)
    KQ_MIRROR(uint, defaultSpeed, maximumRecommended)
    KQ_MIRROR(uint, maxSpeed, maximumSupported)

public:
    using QObject::QObject;
};
