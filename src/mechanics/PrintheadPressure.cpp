#include "mechanics/PrintheadPressure.h"

#include "FeatureNames.h"
#include "Names.h"
#include "core/Features.h"

static constexpr unsigned PrintheadPressureDefaultValue = 60;

PrintheadPressure::PrintheadPressure(const std::shared_ptr<PropertyManager> &manager,
                                     const std::shared_ptr<VOXLServerAgent> &client) {
    const bool adjustable =
        Features::GetInstance()->Exists(FeatureNames::printheadPressureSettings);
    const PropertyBinder general(manager, client, ComponentIdentifiers::FirmwareDriver,
                                 PropertyGroups::General);

    general.Bind(current, PropertyNames::UserPrintheadPressure, PrintheadPressureDefaultValue,
                 adjustable);
    general.Bind(recommended, PropertyNames::RecommendedPrintheadPressure,
                 PrintheadPressureDefaultValue, adjustable);
}
