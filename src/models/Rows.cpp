#include "core/ModelRows.h"
#include "models/GeneralInterface.h"
#include "models/JobArrivalStatus.h"
#include "models/WireInfoInterface.h"

Rows<ModelSetup> StateModels() {
    return {
        {3, Always, Make(&PrinterModels::general)},
        {16, Always, Make(&PrinterModels::jobArrival)},
        {17, Always, Make(&PrinterModels::wires)},
    };
}
