#include "FeatureNames.h"
#include "app/FacadeRows.h"
#include "mechanics/KQAnalogSensorsInfoInterface.h"
#include "printer/KQBluetoothInterface.h"
#include "media/KQCartridgeInterfaceCmy.h"
#include "media/KQCartridgeInterfaceMono.h"
#include "printer/KQDataPipelineManager.h"
#include "printer/KQDateTime.h"
#include "printer/KQGeneralInterface.h"
#include "jobs/queue/KQJobArrivalStatus.h"
#include "media/KQMediaInterface.h"
#include "printer/KQMemoryInfoInterface.h"
#include "mechanics/KQPrintHeadInfoInterface.h"
#include "jobs/queue/KQPrintingPreferences.h"
#include "printer/KQRemoteControlInterface.h"
#include "printer/KQRemoteUpgradeInterface.h"
#include "media/KQRibbonInterface.h"
#include "printer/KQScriptInterface.h"
#include "mechanics/KQSensorsInfoInterface.h"
#include "printer/KQUpgradeInterface.h"
#include "printer/KQVersionInterface.h"
#include "mechanics/KQWireInfoInterface.h"

static void AddPrintingPreferences(AppFacades &facades) {
    facades.Add(KQPrintingPreferences::Create(facades.printer->GetPrintingPreferences(), nullptr));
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

Rows<AppFacades> PrinterFacades() {
    return {
        {0, Always, AddPrintingPreferences},
        {1, Always, Facade<KQDateTime>(&VOXLPrinter::GetDateTimeInterface)},
        {2, Always, Facade<KQMediaInterface>(&VOXLPrinter::GetMediaModel)},
        {3, Always, Facade<KQRibbonInterface>(&VOXLPrinter::GetRibbonModel)},
        {4, Always, Facade<KQCartridgeInterfaceCmy>(&VOXLPrinter::GetInkCmyModel)},
        {5, Always, Facade<KQCartridgeInterfaceMono>(&VOXLPrinter::GetInkMonoModel)},
        {6, Always, Facade<KQGeneralInterface>(&VOXLPrinter::GetGeneralInterface)},
        {9, Always, Facade<KQMemoryInfoInterface>(&VOXLPrinter::GetMemoryInfoInterface)},
        {11, Always, AddVersions},
        {12, Always, Facade<KQRemoteControlInterface>(&VOXLPrinter::GetRemoteControlInterface)},
        {13, Always, Facade<KQBluetoothInterface>(&VOXLPrinter::GetBluetoothInterface)},
        {14, Always, Facade<KQScriptInterface>(&VOXLPrinter::GetScriptInterface)},
        {16, Always, Facade<KQJobArrivalStatus>(&VOXLPrinter::GetJobArrivalStatus)},
        {17, Always, Facade<KQPrintHeadInfoInterface>(&VOXLPrinter::GetPrintHeadInfoInterface)},
        {18, Always, Facade<KQSensorsInfoInterface>(&VOXLPrinter::GetSensorsInfoInterface)},
        {19, Always,
         Facade<KQAnalogSensorsInfoInterface>(&VOXLPrinter::GetAnalogSensorsInfoInterface)},
        {20, Always, Facade<KQWireInfoInterface>(&VOXLPrinter::GetWireInfoInterface)},
        {29, FeatureNames::linuxUpgrader,
         Facade<KQUpgradeInterface>(&VOXLPrinter::GetUpgradeInterface)},
        {34, Always, Facade<KQRemoteUpgradeInterface>(&VOXLPrinter::GetRemoteUpgradeInterface)},
        {38, FeatureNames::dataPipeline,
         Facade<KQDataPipelineManager>(&VOXLPrinter::GetDataPipelineManager)},
    };
}
