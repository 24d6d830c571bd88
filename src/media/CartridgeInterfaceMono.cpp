#include "media/CartridgeInterfaceMono.h"

#include "Names.h"

std::shared_ptr<CartridgeInterfaceMono>
CartridgeInterfaceMono::Create(const std::shared_ptr<PropertyManager> &manager,
                               const std::shared_ptr<VOXLServerAgent> &client) {
    const PropertyBinder ink(manager, client, ComponentIdentifiers::FirmwareDriver,
                             PropertyGroups::InkPrinterProperties);
    auto model = std::make_shared<CartridgeInterfaceMono>();
    ink.Bind(model->inkPartNumber, PropertyNames::InkPartNumberMono, "K");
    ink.Bind(model->inkRemainingPercent, PropertyNames::InkRemainingPercentMono, 0);
    ink.In(PropertyGroups::Error)
        .Bind(model->inkSupplyIsInvalid, PropertyNames::InkSupplyIsInvalidMono, true);
    return model;
}
