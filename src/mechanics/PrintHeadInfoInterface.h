#pragma once

#include "FeatureNames.h"
#include "properties/FirmwareDriver.h"
#include "property/PrinterModel.h"

/// What the printer knows about its printheads. Resistances are in ohms.
class PrintHeadInfoInterface : public PrinterModel {
public:
    using PrinterModel::PrinterModel;

    Bound<BoolProperty> gpioPrintHeadPower = Bind(FirmwareDriver::Gpio::GpioPrintHeadPower);
    Bound<UInt32Property> factoryPrintheadResistanceValue =
        Bind(FirmwareDriver::PrintEnergy::FactoryPrintheadResistanceValue);
    Bound<UInt32Property> factoryPrintheadResistanceValueMin =
        Bind(FirmwareDriver::PrintEnergy::FactoryPrintheadResistanceValueMin);
    Bound<UInt32Property> factoryPrintheadResistanceValueMax =
        Bind(FirmwareDriver::PrintEnergy::FactoryPrintheadResistanceValueMax);
    Bound<StringProperty> printHeadSerialNumber =
        Bind(FirmwareDriver::General::PrintHeadSerialNumber);
    Bound<StringProperty> printheadSerialNumberMono =
        Bind(FirmwareDriver::PrintheadMemory::PrintheadSerialNumberMono);
    Bound<StringProperty> printheadSerialNumberCmy =
        Bind(FirmwareDriver::PrintheadMemory::PrintheadSerialNumberCmy);
    Bound<BoolProperty> disablePrintheadLift =
        Bind(FirmwareDriver::TrackOperation::DisablePrintheadLift.Needs(
            FeatureNames::moveablePrinthead));
};
