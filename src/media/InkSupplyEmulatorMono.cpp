#include "media/InkSupplyEmulatorMono.h"

#include "FeatureNames.h"
#include "Names.h"
#include "core/Features.h"

std::shared_ptr<CartridgeModel>
InkSupplyEmulatorMono::Create(const std::shared_ptr<PropertyManager> &manager,
                              const std::shared_ptr<VOXLServerAgent> &client) {
    const PropertyBinder ink(manager, client, ComponentIdentifiers::FirmwareDriver,
                             PropertyGroups::InkPrinterProperties);
    auto model = std::make_shared<CartridgeModel>();
    ink.Bind(model->inkPartNumber, PropertyNames::InkPartNumberMono, "K");
    ink.Bind(model->inkRemainingPercent, PropertyNames::InkRemainingPercentMono, 50);
    ink.In(PropertyGroups::Error)
        .Bind(model->inkSupplyIsInvalid, PropertyNames::InkSupplyIsInvalidMono,
              !Features::GetInstance()->Exists(FeatureNames::inkSupplyMemoryCellMono));
    return model;
}
