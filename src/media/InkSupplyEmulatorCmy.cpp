#include "media/InkSupplyEmulatorCmy.h"

#include "FeatureNames.h"
#include "properties/FirmwareDriver.h"

InkSupplyEmulatorCmy::InkSupplyEmulatorCmy(const std::shared_ptr<PropertyManager> &manager,
                                           const std::shared_ptr<VOXLServerAgent> &client)
    : CartridgeModel(manager, client) {
    namespace Ink = FirmwareDriver::InkPrinterProperties;
    inkPartNumber = Bind(Ink::InkPartNumberCmy);
    inkRemainingPercent = Bind(Ink::InkRemainingPercentCmy, 25);
    inkSupplyIsInvalid =
        Bind(FirmwareDriver::Error::InkSupplyIsInvalidCmy,
             !Features::GetInstance()->Exists(FeatureNames::inkSupplyMemoryCellCmy));
}
