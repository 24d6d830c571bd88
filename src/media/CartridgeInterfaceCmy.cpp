#include "media/CartridgeInterfaceCmy.h"

#include "Names.h"

std::shared_ptr<CartridgeInterfaceCmy>
CartridgeInterfaceCmy::Create(const std::shared_ptr<PropertyManager> &manager,
                              const std::shared_ptr<VOXLServerAgent> &client) {
    const PropertyBinder ink(manager, client, ComponentIdentifiers::FirmwareDriver,
                             PropertyGroups::InkPrinterProperties);
    auto model = std::make_shared<CartridgeInterfaceCmy>();
    ink.Bind(model->inkPartNumber, PropertyNames::InkPartNumberCmy, "CMY");
    ink.Bind(model->inkRemainingPercent, PropertyNames::InkRemainingPercentCmy, 0);
    ink.In(PropertyGroups::Error)
        .Bind(model->inkSupplyIsInvalid, PropertyNames::InkSupplyIsInvalidCmy, true);
    return model;
}
