#include "FeatureNames.h"
#include "core/ModelRows.h"
#include "mechanics/AnalogSensorsInfoInterface.h"
#include "printer/BluetoothInterface.h"
#include "media/CartridgeInterfaceCmy.h"
#include "media/CartridgeInterfaceMono.h"
#include "printer/DataPipelineManager.h"
#include "printer/DateTimeInterface.h"
#include "printer/GeneralInterface.h"
#include "media/InkSupplyEmulatorCmy.h"
#include "media/InkSupplyEmulatorMono.h"
#include "jobs/queue/JobArrivalStatus.h"
#include "media/MediaEmulator.h"
#include "media/MediaInterface.h"
#include "printer/MemoryInfoInterface.h"
#include "mechanics/PrintHeadInfoInterface.h"
#include "printer/RemoteUpgradeInterface.h"
#include "media/RibbonEmulator.h"
#include "media/RibbonInterface.h"
#include "printer/ScriptInterface.h"
#include "mechanics/SensorsInfoInterface.h"
#include "printer/UpgradeInterface.h"
#include "mechanics/WireInfoInterface.h"

template <typename Media, typename Ribbon, typename InkCmy, typename InkMono>
static void MakeSupplies(ModelSetup &setup) {
    setup.models.media = Media::Create(setup.manager, setup.client);
    setup.models.ribbon = Ribbon::Create(setup.manager, setup.client);
    setup.models.inkCmy = InkCmy::Create(setup.manager, setup.client);
    setup.models.inkMono = InkMono::Create(setup.manager, setup.client);
}

static void AddSupplies(ModelSetup &setup) {
    if (setup.emulateSupplies)
        MakeSupplies<MediaEmulator, RibbonEmulator, InkSupplyEmulatorCmy, InkSupplyEmulatorMono>(
            setup);
    else
        MakeSupplies<MediaInterface, RibbonInterface, CartridgeInterfaceCmy,
                     CartridgeInterfaceMono>(setup);
}

static void AddMemoryInfo(ModelSetup &setup) {
    setup.models.memoryInfo =
        MemoryInfoInterface::Create(setup.manager, setup.client, *setup.models.usbMonitor);
}

Rows<ModelSetup> StateModels() {
    return {
        {1, Always, AddSupplies},
        {2, Always, Make(&PrinterModels::dateTime)},
        {3, Always, Make(&PrinterModels::general)},
        {4, Always, AddMemoryInfo},
        {5, FeatureNames::linuxUpgrader, Make(&PrinterModels::upgrade)},
        {14, Always, Make(&PrinterModels::bluetooth)},
        {15, Always, Make(&PrinterModels::script)},
        {16, Always, Make(&PrinterModels::jobArrival)},
        {17, Always, Make(&PrinterModels::printHead)},
        {17, Always, Make(&PrinterModels::sensors)},
        {17, Always, Make(&PrinterModels::wires)},
        {18, Always, Make(&PrinterModels::analogSensors)},
        {24, Always, Make(&PrinterModels::remoteUpgrade)},
        {28, FeatureNames::dataPipeline, Make(&PrinterModels::dataPipeline)},
    };
}
