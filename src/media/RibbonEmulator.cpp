/*
 * Binds the ribbon members to the same driver properties as RibbonInterface, but gives its own
 * part number and validity along with them. The W number stays unbound, so code that serves both
 * kinds of ribbon cannot count on it.
 */
#include "media/RibbonEmulator.h"

#include "FeatureNames.h"
#include "properties/FirmwareDriver.h"

RibbonEmulator::RibbonEmulator(const std::shared_ptr<PropertyManager> &manager,
                               const std::shared_ptr<VOXLServerAgent> &client)
    : RibbonModel(manager, client) {
    namespace Ribbon = FirmwareDriver::RibbonPrinterProperties;
    namespace Error = FirmwareDriver::Error;
    ribbonPartNumber = Bind(Ribbon::RibbonPartNumber, "RIBBON-4");
    ribbonRemainingPercent = Bind(Ribbon::RibbonRemainingPercent);
    ribbonColor = Bind(Ribbon::RibbonColor);
    // True when the memory cell feature does not exist, false when it does.
    ribbonIsInvalid = Bind(Error::RibbonIsInvalid,
                           !Features::GetInstance()->Exists(FeatureNames::ribbonMemoryCell));
    ribbonInvalidCRC = Bind(Error::RibbonInvalidCRC, true);
    ribbonNimbitAvailable = Bind(Ribbon::RibbonNimbitAvailable);
}
