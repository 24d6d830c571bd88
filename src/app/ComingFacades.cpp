#include "app/ComingFacades.h"

#include "FeatureNames.h"

std::vector<ComingFacade> ComingFacades() {
    using namespace FeatureNames;
    return {
        {"KQAccessoryPartsInterface"},
        {"KQAnalyticsParser"},
        {"KQFontsPlugin"},
        {"KQGraphicsPlugin"},
        {"KQImportFontsPlugin"},
        {"KQImportGraphicsPlugin"},
        {"KQImportJobsPlugin"},
        {"KQImportJsonWJFilesPlugin"},
        {"KQImportLabelLibraryFilesPlugin"},
        {"KQImportWJFilesPlugin"},
        {"KQMaintenanceConfigParser"},
        {"KQManualPrintManager"},
        {"KQNetworkInterface"},
        {"KQPeelAccessorySetup", plugAndPlayAccessory, {"suppressPeelSetupWalkthrough"}},
        {"KQPerfCutDepth", "", {"getCutDepthDefault", "setCutDepthDefault"}},
        {"KQPrintHelper"},
        {"KQPrintOptions"},
        {"KQPrintQueueManager"},
        {"KQPrinterAccessoryMode",
         plugAndPlayAccessory,
         {"getDefaultBackfeedDelayMS", "isPerforatedCutterDetected",
          "resetDefaultsPrintModeSettings"}},
        {"KQRfidInterface", rfidEncoderSupport},
        {"KQStoredPrintJobsManager"},
        {"KQWirelessNetworkInterface"},
        {"KQZPLInterface", zplScripting},
    };
}
