#pragma once

#include "mechanics/WireInfoInterface.h"
#include "property/Mirror.h"

/// The wire accessories for QML.
class KQWireInfoInterface : public QObject {
    Q_OBJECT
    KQ_MODEL(KQWireInfoInterface, WireInfoInterface)
    KQ_MIRROR(uint, numberOfRevolutionsForWrap, numberOfRevolutionsForWrap)
    KQ_MIRROR(uint, prepeelCount, prepeelCount)
    KQ_MIRROR(int, printHeadToWireDistanceInRasters, printheadToWireDistanceInRasters)
    KQ_MIRROR(int, userFeedToWireAdjustmentInMils, userFeedToWireAdjustmentInMils)
    KQ_MIRROR(uint, totalCycles, totalCycles)
    KQ_MIRROR(bool, enableWireTensioning, enableWireTensioning)
    KQ_MIRROR(uint, wireDiameter, wireDiameter)
    KQ_MIRROR(bool, autoWireSizing, autoWireDiameterSizing)
    KQ_MIRROR(uint, defaultWireDiameter, defaultWireDiameter)
    KQ_MIRROR(uint, maxWireDiameter, maxWireDiameter)
    KQ_MIRROR(uint, minWireDiameter, minWireDiameter)
    KQ_MIRROR(bool, startPrintOnlyCycle, startPrintOnlyCycle)
    KQ_MIRROR(bool, servicePosition, wrapperAsssemblyOpen)

public:
    using QObject::QObject;
};
