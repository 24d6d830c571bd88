#pragma once

#include "mechanics/PrintheadPressure.h"
#include "property/Mirror.h"

/// The printhead pressure for QML.
class KQPrintheadPressure : public QObject {
    Q_OBJECT
    KQ_MODEL(KQPrintheadPressure, PrintheadPressure)
    KQ_MIRROR(uint, currentPressure, current)
    KQ_MIRROR(uint, defaultPressure, recommended)

public:
    using QObject::QObject;

    Q_INVOKABLE uint printheadPressureLow() const { return 40; }
    Q_INVOKABLE uint printheadPressureMedium() const { return 60; }
    Q_INVOKABLE uint printheadPressureHigh() const { return 80; }
};
