#pragma once

#include "property/PropertyBinder.h"

/// The colour or the black ink cartridge.
class CartridgeModel {
public:
    virtual ~CartridgeModel() = default;

    Bound<StringProperty> inkPartNumber;
    Bound<UInt32Property> inkRemainingPercent;
    Bound<BoolProperty> inkSupplyIsInvalid;
};
