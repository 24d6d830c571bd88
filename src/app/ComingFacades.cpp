#include "app/ComingFacades.h"

std::vector<ComingFacade> ComingFacades() {
    return {
        {"KQImportJsonWJFilesPlugin"},
        {"KQImportLabelLibraryFilesPlugin"},
        {"KQImportWJFilesPlugin"},
        {"KQManualPrintManager"},
    };
}
