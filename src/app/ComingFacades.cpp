#include "app/ComingFacades.h"

#include "FeatureNames.h"

std::vector<ComingFacade> ComingFacades() {
    using namespace FeatureNames;
    return {
        {"KQAccessoryPartsInterface"},
        {"KQAnalyticsParser"},
        {"KQBookmarkInterface", bookmarkUserSettings, {"resetCurrentMediaBookmarkSettings"}},
        {"KQFontsPlugin"},
        {"KQGraphicsPlugin"},
        {"KQHaldenMediaInterface",
         haldenMediaSupport,
         {"mediaModeManual", "mediaModeSmart", "resetDefaults", "resetLabelSensorPosition",
          "smartLabelDirectThermal", "smartLabelManualRibbon", "smartLabelSmartRibbon"}},
        {"KQImportFontsPlugin"},
        {"KQImportGraphicsPlugin"},
        {"KQImportJobsPlugin"},
        {"KQImportJsonWJFilesPlugin"},
        {"KQImportLabelLibraryFilesPlugin"},
        {"KQImportWJFilesPlugin"},
        {"KQMaintenanceConfigParser"},
        {"KQManualPrintManager"},
        {"KQMirrorPrint"},
        {"KQNetworkInterface"},
        {"KQPeelAccessorySetup", plugAndPlayAccessory, {"suppressPeelSetupWalkthrough"}},
        {"KQPerfCutDepth", "", {"getCutDepthDefault", "setCutDepthDefault"}},
        {"KQPrintHelper"},
        {"KQPrintOptions"},
        {"KQPrintPositionInterface"},
        {"KQPrintQueueManager"},
        {"KQPrinterAccessoryMode",
         plugAndPlayAccessory,
         {"getDefaultBackfeedDelayMS", "isPerforatedCutterDetected",
          "resetDefaultsPrintModeSettings"}},
        {"KQRfidInterface", rfidEncoderSupport},
        {"KQScriptPrintOrientation"},
        {"KQStoredPrintJobsManager"},
        {"KQSuspendInterface",
         haldenMediaSupport,
         {"resumeMediaDetection", "resumeMotion", "suspendMediaDetection", "suspendMotion"}},
        {"KQWirelessNetworkInterface"},
        {"KQZPLInterface", zplScripting},
    };
}
