#include "media/InkSupplyEmulatorMono.h"

#include "FeatureNames.h"
#include "properties/FirmwareDriver.h"

InkSupplyEmulatorMono::InkSupplyEmulatorMono(const std::shared_ptr<PropertyManager> &manager,
                                             const std::shared_ptr<VOXLServerAgent> &client)
    : CartridgeModel(manager, client) {
    namespace Ink = FirmwareDriver::InkPrinterProperties;
    inkPartNumber = Bind(Ink::InkPartNumberMono);
    inkRemainingPercent = Bind(Ink::InkRemainingPercentMono, 50);
    inkSupplyIsInvalid =
        Bind(FirmwareDriver::Error::InkSupplyIsInvalidMono,
             !Features::GetInstance()->Exists(FeatureNames::inkSupplyMemoryCellMono));
}
