#pragma once

#include "FeatureNames.h"
#include "properties/Application.h"
#include "properties/FirmwareDriver.h"
#include "property/PrinterModel.h"

/// What the printer knows about its printheads. Resistances are in ohms.
class PrintHeadInfoInterface : public PrinterModel {
public:
    PrintHeadInfoInterface(const std::shared_ptr<PropertyManager> &manager,
                           const std::shared_ptr<VOXLServerAgent> &client)
        : PrinterModel(manager, client) {
        // A screen that ended meanwhile could not give it back.
        GiveBackPower();
    }

    /// The printheads tell who they are only while they have power.
    void BorrowPower() const {
        // Others have switched it on, and go on using it.
        const bool isOn = gpioPrintHeadPower->GetValue();
        powerIsBorrowed->SetValue(!isOn);
        if (!isOn)
            gpioPrintHeadPower->SetValue(true);
    }
    void GiveBackPower() const {
        if (!powerIsBorrowed->GetValue())
            return;
        gpioPrintHeadPower->SetValue(false);
        if (IsConnected())
            powerIsBorrowed->SetValue(false);
    }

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

private:
    /// The next start finds it too.
    const Bound<BoolProperty> powerIsBorrowed =
        Bind(Application::General::PrintheadPowerIsBorrowed);
};
