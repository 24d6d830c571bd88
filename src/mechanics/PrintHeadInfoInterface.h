#pragma once

#include "property/PropertyBinder.h"

/// What the printer knows about its printheads. Resistances are in ohms.
class PrintHeadInfoInterface {
public:
    static std::shared_ptr<PrintHeadInfoInterface>
    Create(const std::shared_ptr<PropertyManager> &manager,
           const std::shared_ptr<VOXLServerAgent> &client);

    Bound<BoolProperty> gpioPrintHeadPower;
    Bound<UInt32Property> factoryPrintheadResistanceValue;
    Bound<UInt32Property> factoryPrintheadResistanceValueMin;
    Bound<UInt32Property> factoryPrintheadResistanceValueMax;
    Bound<StringProperty> printHeadSerialNumber;
    Bound<StringProperty> printheadSerialNumberMono;
    Bound<StringProperty> printheadSerialNumberCmy;
    Bound<BoolProperty> disablePrintheadLift;

private:
    explicit PrintHeadInfoInterface(const PropertyBinder &general);
};
