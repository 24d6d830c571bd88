/*
 * Names the one facade still to be built, for printers with spooledPrintManager.
 */
#include "app/ComingFacades.h"

#include "FeatureNames.h"

std::vector<ComingFacade> ComingFacades() {
    return {
        {"KQManualPrintManager", FeatureNames::spooledPrintManager},
    };
}
