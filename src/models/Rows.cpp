#include "core/ModelRows.h"
#include "models/GeneralInterface.h"

Rows<ModelSetup> StateModels() {
    return {
        {3, Always, Make(&PrinterModels::general)},
    };
}
