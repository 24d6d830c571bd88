#include "media/CartridgeInterfaceMono.h"

#include "properties/FirmwareDriver.h"

CartridgeInterfaceMono::CartridgeInterfaceMono(const std::shared_ptr<PropertyManager> &manager,
                                               const std::shared_ptr<VOXLServerAgent> &client)
    : CartridgeModel(manager, client) {
    namespace Ink = FirmwareDriver::InkPrinterProperties;
    inkPartNumber = Bind(Ink::InkPartNumberMono);
    inkRemainingPercent = Bind(Ink::InkRemainingPercentMono);
    inkSupplyIsInvalid = Bind(FirmwareDriver::Error::InkSupplyIsInvalidMono);
}
