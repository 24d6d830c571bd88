#pragma once

#include "properties/FirmwareDriver.h"
#include "property/PrinterModel.h"

/// How hard the printhead presses on the label: 40 low, 60 medium, 80 high.
class PrintheadPressure : public PrinterModel {
public:
    using PrinterModel::PrinterModel;

    Bound<UInt32Property> current = Bind(FirmwareDriver::General::UserPrintheadPressure);
    Bound<UInt32Property> recommended = Bind(FirmwareDriver::General::RecommendedPrintheadPressure);
};
