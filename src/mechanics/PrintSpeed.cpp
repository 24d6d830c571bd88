#include "mechanics/PrintSpeed.h"

#include "FeatureNames.h"
#include "Names.h"
#include "core/Features.h"

static constexpr unsigned PrintSpeedDefault = 3000;
static constexpr unsigned MaxPrintSpeedDefault = 4000;

PrintSpeed::PrintSpeed(const std::shared_ptr<PropertyManager> &manager,
                       const std::shared_ptr<VOXLServerAgent> &client) {
    const bool adjustable = Features::GetInstance()->Exists(FeatureNames::printSpeed);
    const PropertyBinder general(manager, client, ComponentIdentifiers::FirmwareDriver,
                                 PropertyGroups::General);
    const PropertyBinder maximum(manager, client, ComponentIdentifiers::FirmwareDriver,
                                 PropertyGroups::Maximum);

    general.Bind(current, PropertyNames::UserPrintSpeedInMilsPerSec, PrintSpeedDefault, adjustable);
    maximum.Bind(maximumRecommended, PropertyNames::MaximumRecommendedSpeedInMilsPerSec,
                 PrintSpeedDefault, adjustable);
    maximum.Bind(maximumSupported, PropertyNames::MaximumSupportedPrintSpeedInMilsPerSec,
                 MaxPrintSpeedDefault, adjustable);
}
