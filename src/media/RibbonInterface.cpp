/*
 * Ties every member of RibbonModel to a driver property, so that code holding the base class reads
 * the printer's own ribbon.
 */
#include "media/RibbonInterface.h"

#include "properties/FirmwareDriver.h"

RibbonInterface::RibbonInterface(const std::shared_ptr<PropertyManager> &manager,
                                 const std::shared_ptr<VOXLServerAgent> &client)
    : RibbonModel(manager, client) {
    namespace Ribbon = FirmwareDriver::RibbonPrinterProperties;
    namespace Error = FirmwareDriver::Error;
    ribbonPartNumber = Bind(Ribbon::RibbonPartNumber);
    ribbonRemainingPercent = Bind(Ribbon::RibbonRemainingPercent);
    ribbonColor = Bind(Ribbon::RibbonColor);
    // Bound here but not in RibbonEmulator; shared code has to allow for its absence.
    ribbonWNumber = Bind(Ribbon::RibbonWNumber);
    ribbonIsInvalid = Bind(Error::RibbonIsInvalid);
    ribbonInvalidCRC = Bind(Error::RibbonInvalidCRC, true);
    ribbonNimbitAvailable = Bind(Ribbon::RibbonNimbitAvailable);
}
