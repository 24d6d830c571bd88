#pragma once

#include "media/CartridgeModel.h"
#include "property/Mirror.h"

/// What QML sees of either ink cartridge.
class KQCartridgeInterface : public QObject {
    Q_OBJECT
    KQ_MODEL(KQCartridgeInterface, CartridgeModel)
    KQ_MIRROR(uint, inkRemaining, inkRemainingPercent)
    KQ_MIRROR(QString, cartridgeName, inkPartNumber)
    KQ_MIRROR(bool, cartridgeIsInvalid, inkSupplyIsInvalid)

public:
    using QObject::QObject;
};
