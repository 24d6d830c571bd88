#include "mechanics/WireInfoInterface.h"

#include "FeatureNames.h"
#include "Names.h"
#include "core/Features.h"

static constexpr unsigned DefaultWireDiameter = 220;

std::shared_ptr<WireInfoInterface>
WireInfoInterface::Create(const std::shared_ptr<PropertyManager> &manager,
                          const std::shared_ptr<VOXLServerAgent> &client) {
    const auto *features = Features::GetInstance();
    if (!features->Exists(FeatureNames::wireWrapper) &&
        !features->Exists(FeatureNames::wireFlagger))
        return {};
    return std::shared_ptr<WireInfoInterface>(new WireInfoInterface(
        {manager, client, ComponentIdentifiers::FirmwareDriver, PropertyGroups::General}));
}

WireInfoInterface::WireInfoInterface(const PropertyBinder &general) {
    general.Bind(numberOfRevolutionsForWrap, PropertyNames::NumberOfRevolutionsForWrap, 4);
    general.Bind(userFeedToWireAdjustmentInMils, PropertyNames::UserFeedToWireAdjustmentInMils, 0);
    general.Bind(wireDiameter, PropertyNames::WireDiameter, DefaultWireDiameter);
    general.Bind(defaultWireDiameter, PropertyNames::DefaultWireDiameter, DefaultWireDiameter);
    general.Bind(maxWireDiameter, PropertyNames::MaxWireDiameter, 600);
    general.Bind(minWireDiameter, PropertyNames::MinWireDiameter, 60);
    general.Bind(totalCycles, PropertyNames::TotalCycles, 0);
    general.Bind(startPrintOnlyCycle, PropertyNames::StartPrintOnlyCycle, false);

    const auto calibration = general.In(PropertyGroups::Calibration);
    calibration.Bind(printheadToWireDistanceInRasters,
                     PropertyNames::PrintheadToWireDistanceInRasters, 0);
    calibration.Bind(prepeelCount, PropertyNames::PrepeelCount, 2);

    general.In(PropertyGroups::PrintOperations)
        .Bind(autoWireDiameterSizing, PropertyNames::AutoWireDiameterSizing, true);
    general.In(PropertyGroups::Motors)
        .Bind(enableWireTensioning, PropertyNames::EnableWireTensioning, true);
    general.In(PropertyGroups::Gpio)
        .Bind(wrapperAsssemblyOpen, PropertyNames::WrapperAsssemblyOpen, false);
}
