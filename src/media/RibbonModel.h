#pragma once

#include "property/PrinterModel.h"

/// The ribbon in the printer. An emulated one has no W number.
class RibbonModel : public PrinterModel {
public:
    using PrinterModel::PrinterModel;
    virtual ~RibbonModel() = default;

    Bound<StringProperty> ribbonPartNumber;
    Bound<UInt32Property> ribbonColor;
    Bound<UInt32Property> ribbonWNumber; ///< names the ribbon in the supply data
    Bound<UInt32Property> ribbonRemainingPercent;
    Bound<BoolProperty> ribbonIsInvalid;
    Bound<BoolProperty> ribbonInvalidCRC;
    Bound<BoolProperty> ribbonNimbitAvailable; ///< it carries a readable memory chip
};
