#include "media/RibbonEmulator.h"

#include "FeatureNames.h"
#include "Names.h"
#include "core/Features.h"

std::shared_ptr<RibbonModel>
RibbonEmulator::Create(const std::shared_ptr<PropertyManager> &manager,
                       const std::shared_ptr<VOXLServerAgent> &client) {
    const PropertyBinder ribbon(manager, client, ComponentIdentifiers::FirmwareDriver,
                                PropertyGroups::RibbonPrinterProperties);
    const auto error = ribbon.In(PropertyGroups::Error);
    auto model = std::make_shared<RibbonModel>();
    ribbon.Bind(model->ribbonPartNumber, PropertyNames::RibbonPartNumber, "RIBBON-4");
    ribbon.Bind(model->ribbonRemainingPercent, PropertyNames::RibbonRemainingPercent, 50);
    ribbon.Bind(model->ribbonColor, PropertyNames::RibbonColor, 0);
    error.Bind(model->ribbonIsInvalid, PropertyNames::RibbonIsInvalid,
               !Features::GetInstance()->Exists(FeatureNames::ribbonMemoryCell));
    error.Bind(model->ribbonInvalidCRC, PropertyNames::RibbonInvalidCRC, true);
    ribbon.Bind(model->ribbonNimbitAvailable, PropertyNames::RibbonNimbitAvailable, true);
    return model;
}
