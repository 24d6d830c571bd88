#pragma once

#include "property/Mirror.h"
#include "media/RibbonModel.h"

/// The ribbon for QML.
class KQRibbonInterface : public QObject {
    Q_OBJECT
    KQ_MIRROR(uint, ribbonRemaining, ribbonRemainingPercent, 0)
    KQ_MIRROR(QString, ribbonName, ribbonPartNumber, "")
    KQ_MIRROR(uint, ribbonColor, ribbonColor, 0)
    KQ_MIRROR(uint, ribbonWNumber, ribbonWNumber, 0)
    KQ_MIRROR(bool, ribbonIsInvalid, ribbonIsInvalid, false)
    KQ_MIRROR(bool, ribbonInvalidCRC, ribbonInvalidCRC, false)
    KQ_MIRROR(bool, ribbonNimbitAvailable, ribbonNimbitAvailable, false)

public:
    using QObject::QObject;

    static void ConnectModel(const std::shared_ptr<KQRibbonInterface> &facade,
                             const std::shared_ptr<RibbonModel> &model);

private:
    ModelRef<RibbonModel> model;
};
