#pragma once

#include "media/RibbonModel.h"
#include "property/Mirror.h"

/// The ribbon for QML.
class KQRibbonInterface : public QObject {
    Q_OBJECT
    KQ_MODEL(KQRibbonInterface, RibbonModel)
    KQ_MIRROR(uint, ribbonRemaining, ribbonRemainingPercent)
    KQ_MIRROR(QString, ribbonName, ribbonPartNumber)
    KQ_MIRROR(uint, ribbonColor, ribbonColor)
    KQ_MIRROR(uint, ribbonWNumber, ribbonWNumber)
    KQ_MIRROR(bool, ribbonIsInvalid, ribbonIsInvalid)
    KQ_MIRROR(bool, ribbonInvalidCRC, ribbonInvalidCRC)
    KQ_MIRROR(bool, ribbonNimbitAvailable, ribbonNimbitAvailable)

public:
    using QObject::QObject;
};
