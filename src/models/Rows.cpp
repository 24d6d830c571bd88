#include "core/ModelRows.h"
#include "models/AnalogSensorsInfoInterface.h"
#include "models/GeneralInterface.h"
#include "models/JobArrivalStatus.h"
#include "models/MemoryInfoInterface.h"
#include "models/PrintHeadInfoInterface.h"
#include "models/SensorsInfoInterface.h"
#include "models/WireInfoInterface.h"

static void AddMemoryInfo(ModelSetup &setup) {
    setup.models.memoryInfo =
        MemoryInfoInterface::Create(setup.manager, setup.client, *setup.models.usbMonitor);
}

Rows<ModelSetup> StateModels() {
    return {
        {3, Always, Make(&PrinterModels::general)},
        {4, Always, AddMemoryInfo},
        {16, Always, Make(&PrinterModels::jobArrival)},
        {17, Always, Make(&PrinterModels::printHead)},
        {17, Always, Make(&PrinterModels::sensors)},
        {17, Always, Make(&PrinterModels::wires)},
        {18, Always, Make(&PrinterModels::analogSensors)},
    };
}
