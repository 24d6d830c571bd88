#include "media/RibbonInterface.h"

#include "Names.h"

std::shared_ptr<RibbonInterface>
RibbonInterface::Create(const std::shared_ptr<PropertyManager> &manager,
                        const std::shared_ptr<VOXLServerAgent> &client) {
    const PropertyBinder ribbon(manager, client, ComponentIdentifiers::FirmwareDriver,
                                PropertyGroups::RibbonPrinterProperties);
    const auto error = ribbon.In(PropertyGroups::Error);
    auto model = std::make_shared<RibbonInterface>();
    ribbon.Bind(model->ribbonPartNumber, PropertyNames::RibbonPartNumber, "---");
    ribbon.Bind(model->ribbonRemainingPercent, PropertyNames::RibbonRemainingPercent, 50);
    ribbon.Bind(model->ribbonColor, PropertyNames::RibbonColor, 0);
    ribbon.Bind(model->ribbonWNumber, PropertyNames::RibbonWNumber, 0);
    error.Bind(model->ribbonIsInvalid, PropertyNames::RibbonIsInvalid, true);
    error.Bind(model->ribbonInvalidCRC, PropertyNames::RibbonInvalidCRC, true);
    ribbon.Bind(model->ribbonNimbitAvailable, PropertyNames::RibbonNimbitAvailable, true);
    return model;
}
