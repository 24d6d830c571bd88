#include "app/ComingFacades.h"

#include "FeatureNames.h"

std::vector<ComingFacade> ComingFacades() {
    using namespace FeatureNames;
    return {
        {"KQImportJsonWJFilesPlugin"},
        {"KQImportLabelLibraryFilesPlugin"},
        {"KQImportWJFilesPlugin"},
        {"KQManualPrintManager"},
        {"KQRfidInterface", rfidEncoderSupport},
    };
}
