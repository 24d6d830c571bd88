#pragma once

#include "property/Mirror.h"
#include "mechanics/PrintHeadInfoInterface.h"

/// The printheads for QML. A new printHeadSerialNumber is not told, only read.
class KQPrintHeadInfoInterface : public QObject {
    Q_OBJECT
    KQ_MIRROR(uint, printHeadResistorFactoryValue, factoryPrintheadResistanceValue, 0)
    KQ_MIRROR(uint, printHeadResistorMinValue, factoryPrintheadResistanceValueMin, 0)
    KQ_MIRROR(uint, printHeadResistorMaxValue, factoryPrintheadResistanceValueMax, 0)
    KQ_MIRROR(bool, printHeadPower, gpioPrintHeadPower, false)
    KQ_MIRROR(QString, printHeadSerialNumber, printHeadSerialNumber, "")
    KQ_MIRROR(QString, printHeadSerialNumberMono, printheadSerialNumberMono, "")
    KQ_MIRROR(QString, printHeadSerialNumberCmy, printheadSerialNumberCmy, "")
    KQ_MIRROR(bool, disablePrintheadLift, disablePrintheadLift, false)

public:
    using QObject::QObject;

    static void ConnectModel(const std::shared_ptr<KQPrintHeadInfoInterface> &facade,
                             const std::shared_ptr<PrintHeadInfoInterface> &model);

private:
    ModelRef<PrintHeadInfoInterface> model;
};
