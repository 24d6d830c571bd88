#pragma once

#include "property/Mirror.h"
#include "mechanics/PrintheadPressure.h"

/// The printhead pressure for QML.
class KQPrintheadPressure : public QObject {
    Q_OBJECT
    KQ_MIRROR(uint, currentPressure, current, 0)
    KQ_MIRROR(uint, defaultPressure, recommended, 0)

public:
    using QObject::QObject;

    static void ConnectModel(const std::shared_ptr<KQPrintheadPressure> &facade,
                             const std::shared_ptr<PrintheadPressure> &model);

    Q_INVOKABLE uint printheadPressureLow() const { return 40; }
    Q_INVOKABLE uint printheadPressureMedium() const { return 60; }
    Q_INVOKABLE uint printheadPressureHigh() const { return 80; }

private:
    ModelRef<PrintheadPressure> model;
};
