#include "media/InkSupplyEmulatorCmy.h"

#include "FeatureNames.h"
#include "Names.h"
#include "core/Features.h"

std::shared_ptr<CartridgeModel>
InkSupplyEmulatorCmy::Create(const std::shared_ptr<PropertyManager> &manager,
                             const std::shared_ptr<VOXLServerAgent> &client) {
    const PropertyBinder ink(manager, client, ComponentIdentifiers::FirmwareDriver,
                             PropertyGroups::InkPrinterProperties);
    auto model = std::make_shared<CartridgeModel>();
    ink.Bind(model->inkPartNumber, PropertyNames::InkPartNumberCmy, "CMY");
    ink.Bind(model->inkRemainingPercent, PropertyNames::InkRemainingPercentCmy, 25);
    ink.In(PropertyGroups::Error)
        .Bind(model->inkSupplyIsInvalid, PropertyNames::InkSupplyIsInvalidCmy,
              !Features::GetInstance()->Exists(FeatureNames::inkSupplyMemoryCellCmy));
    return model;
}
