#pragma once

#include "property/Mirror.h"
#include "mechanics/PrintSpeed.h"

/// The print speed for QML, in mils per second.
class KQPrintSpeed : public QObject {
    Q_OBJECT
    KQ_MIRROR(uint, currentSpeed, current, 0)
    KQ_MIRROR(uint, defaultSpeed, maximumRecommended, 0)
    KQ_MIRROR(uint, maxSpeed, maximumSupported, 0)

public:
    using QObject::QObject;

    static void ConnectModel(const std::shared_ptr<KQPrintSpeed> &facade,
                             const std::shared_ptr<PrintSpeed> &model);

private:
    ModelRef<PrintSpeed> model;
};
