#pragma once

#include "property/Mirror.h"
#include "media/CartridgeModel.h"

/// What QML sees of either ink cartridge.
class KQCartridgeInterface : public QObject {
    Q_OBJECT
    KQ_MIRROR(uint, inkRemaining, inkRemainingPercent, 0)
    KQ_MIRROR(QString, cartridgeName, inkPartNumber, "")
    KQ_MIRROR(bool, cartridgeIsInvalid, inkSupplyIsInvalid, false)

public:
    using QObject::QObject;

    static void ConnectModel(const std::shared_ptr<KQCartridgeInterface> &facade,
                             const std::shared_ptr<CartridgeModel> &model);

private:
    ModelRef<CartridgeModel> model;
};
