#include "mechanics/PrintHeadInfoInterface.h"

#include "FeatureNames.h"
#include "Names.h"
#include "core/Features.h"

static constexpr unsigned PrintheadResistorDefault = 1130;
static constexpr unsigned PrintheadResistorMinimum = 1073;
static constexpr unsigned PrintheadResistorMaximum = 1187;

std::shared_ptr<PrintHeadInfoInterface>
PrintHeadInfoInterface::Create(const std::shared_ptr<PropertyManager> &manager,
                               const std::shared_ptr<VOXLServerAgent> &client) {
    return std::shared_ptr<PrintHeadInfoInterface>(new PrintHeadInfoInterface(
        {manager, client, ComponentIdentifiers::FirmwareDriver, PropertyGroups::General}));
}

PrintHeadInfoInterface::PrintHeadInfoInterface(const PropertyBinder &general) {
    const bool moveable = Features::GetInstance()->Exists(FeatureNames::moveablePrinthead);
    const bool inkjet = Features::GetInstance()->Exists(FeatureNames::inkjet);

    general.Bind(printHeadSerialNumber, PropertyNames::PrintHeadSerialNumber, "", moveable);
    general.In(PropertyGroups::Gpio)
        .Bind(gpioPrintHeadPower, PropertyNames::GpioPrintHeadPower, false);
    general.In(PropertyGroups::TrackOperation)
        .Bind(disablePrintheadLift, PropertyNames::DisablePrintheadLift, false, moveable);

    const auto energy = general.In(PropertyGroups::PrintEnergy);
    energy.Bind(factoryPrintheadResistanceValue, PropertyNames::FactoryPrintheadResistanceValue,
                PrintheadResistorDefault, moveable);
    energy.Bind(factoryPrintheadResistanceValueMin,
                PropertyNames::FactoryPrintheadResistanceValueMin, PrintheadResistorMinimum,
                moveable);
    energy.Bind(factoryPrintheadResistanceValueMax,
                PropertyNames::FactoryPrintheadResistanceValueMax, PrintheadResistorMaximum,
                moveable);

    const auto memory = general.In(PropertyGroups::PrintheadMemory);
    memory.Bind(printheadSerialNumberMono, PropertyNames::PrintheadSerialNumberMono, "", inkjet);
    memory.Bind(printheadSerialNumberCmy, PropertyNames::PrintheadSerialNumberCmy, "", inkjet);
}
