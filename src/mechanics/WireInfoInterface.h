#pragma once

#include "properties/FirmwareDriver.h"
#include "property/PrinterModel.h"

/// The wire wrapper and the wire flagger. Lengths are in mils.
class WireInfoInterface : public PrinterModel {
public:
    using PrinterModel::PrinterModel;

    Bound<UInt32Property> numberOfRevolutionsForWrap =
        Bind(FirmwareDriver::General::NumberOfRevolutionsForWrap);
    Bound<UInt32Property> prepeelCount = Bind(FirmwareDriver::Calibration::PrepeelCount);
    Bound<Int32Property> printheadToWireDistanceInRasters =
        Bind(FirmwareDriver::Calibration::PrintheadToWireDistanceInRasters);
    Bound<Int32Property> userFeedToWireAdjustmentInMils =
        Bind(FirmwareDriver::General::UserFeedToWireAdjustmentInMils);
    Bound<UInt32Property> wireDiameter = Bind(FirmwareDriver::General::WireDiameter);
    Bound<BoolProperty> autoWireDiameterSizing =
        Bind(FirmwareDriver::PrintOperations::AutoWireDiameterSizing);
    Bound<UInt32Property> defaultWireDiameter = Bind(FirmwareDriver::General::DefaultWireDiameter);
    Bound<UInt32Property> maxWireDiameter = Bind(FirmwareDriver::General::MaxWireDiameter);
    Bound<UInt32Property> minWireDiameter = Bind(FirmwareDriver::General::MinWireDiameter);
    Bound<BoolProperty> enableWireTensioning = Bind(FirmwareDriver::Motors::EnableWireTensioning);
    Bound<UInt32Property> totalCycles = Bind(FirmwareDriver::General::TotalCycles);
    Bound<BoolProperty> startPrintOnlyCycle = Bind(FirmwareDriver::General::StartPrintOnlyCycle);
    Bound<BoolProperty> wrapperAsssemblyOpen = Bind(FirmwareDriver::Gpio::WrapperAsssemblyOpen);
};
