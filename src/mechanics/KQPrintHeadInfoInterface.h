#pragma once

#include "mechanics/PrintHeadInfoInterface.h"
#include "property/Mirror.h"

/// The printheads for QML.
class KQPrintHeadInfoInterface : public QObject {
    Q_OBJECT
    KQ_MODEL(KQPrintHeadInfoInterface, PrintHeadInfoInterface)
    KQ_MIRROR(uint, printHeadResistorFactoryValue, factoryPrintheadResistanceValue)
    KQ_MIRROR(uint, printHeadResistorMinValue, factoryPrintheadResistanceValueMin)
    KQ_MIRROR(uint, printHeadResistorMaxValue, factoryPrintheadResistanceValueMax)
    KQ_MIRROR(bool, printHeadPower, gpioPrintHeadPower)
    KQ_MIRROR(QString, printHeadSerialNumber, printHeadSerialNumber)
    KQ_MIRROR(QString, printHeadSerialNumberMono, printheadSerialNumberMono)
    KQ_MIRROR(QString, printHeadSerialNumberCmy, printheadSerialNumberCmy)
    KQ_MIRROR(bool, disablePrintheadLift, disablePrintheadLift)

public:
    using QObject::QObject;
};
