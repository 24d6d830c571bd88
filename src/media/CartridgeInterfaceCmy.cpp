#include "media/CartridgeInterfaceCmy.h"

#include "properties/FirmwareDriver.h"

CartridgeInterfaceCmy::CartridgeInterfaceCmy(const std::shared_ptr<PropertyManager> &manager,
                                             const std::shared_ptr<VOXLServerAgent> &client)
    : CartridgeModel(manager, client) {
    namespace Ink = FirmwareDriver::InkPrinterProperties;
    inkPartNumber = Bind(Ink::InkPartNumberCmy);
    inkRemainingPercent = Bind(Ink::InkRemainingPercentCmy);
    inkSupplyIsInvalid = Bind(FirmwareDriver::Error::InkSupplyIsInvalidCmy);
}
