#include "FeatureNames.h"
#include "Subjects.h"
#include "printer/KQBluetoothInterface.h"
#include "printer/KQDataPipelineManager.h"
#include "printer/KQDateTime.h"
#include "printer/KQGeneralInterface.h"
#include "printer/KQMemoryInfoInterface.h"
#include "printer/KQOSKeyboardLayout.h"
#include "printer/KQRemoteUpgradeInterface.h"
#include "printer/KQScriptInterface.h"
#include "printer/KQUpgradeInterface.h"
#include "printer/KQVersionInterface.h"

static void AddMemoryInfo(ModelSetup &setup) {
    setup.models.memoryInfo =
        MemoryInfoInterface::Create(setup.manager, setup.client, *setup.models.usbMonitor);
}

static void AddVersions(AppFacades &facades) {
    const auto versions = MakeFacade<KQVersionInterface>();
    facades.Add(versions);
    facades.OnConnect([versions, version = facades.version,
                       buildNumber = facades.buildNumber](const auto &manager, const auto &client) {
        KQVersionInterface::ConnectModel(
            versions, std::make_shared<VersionInterface>(manager, client, version, buildNumber));
    });
}

Subject PrinterState() {
    return {
        .models =
            {
                {ModelStep::DateTime, Always, Make(&PrinterModels::dateTime)},
                {ModelStep::General, Always, Make(&PrinterModels::general)},
                {ModelStep::MemoryInfo, Always, AddMemoryInfo},
                {ModelStep::Upgrade, FeatureNames::linuxUpgrader, Make(&PrinterModels::upgrade)},
                {ModelStep::Bluetooth, FeatureNames::bluetooth, Make(&PrinterModels::bluetooth)},
                {ModelStep::Script, FeatureNames::scripting, Make(&PrinterModels::script)},
                {ModelStep::RemoteUpgrade, Always, Make(&PrinterModels::remoteUpgrade)},
                {ModelStep::DataPipeline, FeatureNames::dataPipeline,
                 Make(&PrinterModels::dataPipeline)},
            },
        .facades =
            {
                {FacadeStep::DateTime, Always,
                 Facade<KQDateTime>(&VOXLPrinter::GetDateTimeInterface)},
                {FacadeStep::General, Always,
                 Facade<KQGeneralInterface>(&VOXLPrinter::GetGeneralInterface)},
                {FacadeStep::MemoryInfo, Always,
                 Facade<KQMemoryInfoInterface>(&VOXLPrinter::GetMemoryInfoInterface)},
                {FacadeStep::Versions, Always, AddVersions},
                {FacadeStep::Bluetooth, Always,
                 Facade<KQBluetoothInterface>(&VOXLPrinter::GetBluetoothInterface)},
                {FacadeStep::Script, Always,
                 Facade<KQScriptInterface>(&VOXLPrinter::GetScriptInterface)},
                {FacadeStep::Upgrade, FeatureNames::linuxUpgrader,
                 Facade<KQUpgradeInterface>(&VOXLPrinter::GetUpgradeInterface)},
                {FacadeStep::RemoteUpgrade, Always,
                 Facade<KQRemoteUpgradeInterface>(&VOXLPrinter::GetRemoteUpgradeInterface)},
                {FacadeStep::DataPipeline, FeatureNames::dataPipeline,
                 Facade<KQDataPipelineManager>(&VOXLPrinter::GetDataPipelineManager)},
            },
        .settings =
            {
                {SettingsStep::KeyboardLayout, Always,
                 Pair<KQOSKeyboardLayout, OSKeyboardLayout>()},
            },
    };
}
