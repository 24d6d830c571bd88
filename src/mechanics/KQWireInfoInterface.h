#pragma once

#include "property/Mirror.h"
#include "mechanics/WireInfoInterface.h"

/// The wire accessories for QML.
class KQWireInfoInterface : public QObject {
    Q_OBJECT
    KQ_MIRROR(uint, numberOfRevolutionsForWrap, numberOfRevolutionsForWrap, 0)
    KQ_MIRROR(uint, prepeelCount, prepeelCount, 0)
    KQ_MIRROR(int, printHeadToWireDistanceInRasters, printheadToWireDistanceInRasters, 0)
    KQ_MIRROR(int, userFeedToWireAdjustmentInMils, userFeedToWireAdjustmentInMils, 0)
    KQ_MIRROR(uint, totalCycles, totalCycles, 0)
    KQ_MIRROR(bool, enableWireTensioning, enableWireTensioning, false)
    KQ_MIRROR(uint, wireDiameter, wireDiameter, 0)
    KQ_MIRROR(bool, autoWireSizing, autoWireDiameterSizing, false)
    KQ_MIRROR(uint, defaultWireDiameter, defaultWireDiameter, 0)
    KQ_MIRROR(uint, maxWireDiameter, maxWireDiameter, 0)
    KQ_MIRROR(uint, minWireDiameter, minWireDiameter, 0)
    KQ_MIRROR(bool, startPrintOnlyCycle, startPrintOnlyCycle, false)
    KQ_MIRROR(bool, servicePosition, wrapperAsssemblyOpen, false)

public:
    using QObject::QObject;

    static void ConnectModel(const std::shared_ptr<KQWireInfoInterface> &facade,
                             const std::shared_ptr<WireInfoInterface> &model);

private:
    ModelRef<WireInfoInterface> model;
};
