#pragma once

#include "properties/FirmwareDriver.h"
#include "property/PrinterModel.h"

/// Print speeds in mils per second.
class PrintSpeed : public PrinterModel {
public:
    using PrinterModel::PrinterModel;

    Bound<UInt32Property> current = Bind(FirmwareDriver::General::UserPrintSpeedInMilsPerSec);
    Bound<UInt32Property> maximumRecommended =
        Bind(FirmwareDriver::Maximum::MaximumRecommendedSpeedInMilsPerSec);
    Bound<UInt32Property> maximumSupported =
        Bind(FirmwareDriver::Maximum::MaximumSupportedPrintSpeedInMilsPerSec);
};
