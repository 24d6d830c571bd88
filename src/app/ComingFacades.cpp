#include "app/ComingFacades.h"

#include "FeatureNames.h"

std::vector<ComingFacade> ComingFacades() {
    return {
        {"KQImportJsonWJFilesPlugin"},
        {"KQImportLabelLibraryFilesPlugin"},
        {"KQImportWJFilesPlugin"},
        {"KQManualPrintManager", FeatureNames::spooledPrintManager},
    };
}
