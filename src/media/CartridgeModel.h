#pragma once

#include "property/PrinterModel.h"

/// The colour or the black ink cartridge.
class CartridgeModel : public PrinterModel {
public:
    using PrinterModel::PrinterModel;
    virtual ~CartridgeModel() = default;

    Bound<StringProperty> inkPartNumber;
    Bound<UInt32Property> inkRemainingPercent;
    Bound<BoolProperty> inkSupplyIsInvalid;
};
