#include "FeatureNames.h"
#include "core/Rows.h"
#include "printer/KQBluetoothInterface.h"
#include "media/KQCartridgeInterfaceCmy.h"
#include "media/KQCartridgeInterfaceMono.h"
#include "printer/KQDataPipelineManager.h"
#include "printer/KQDateTime.h"
#include "printer/KQGeneralInterface.h"
#include "jobs/queue/KQJobArrivalStatus.h"
#include "media/KQMediaInterface.h"
#include "printer/KQOSKeyboardLayout.h"
#include "mechanics/KQPrintHeadInfoInterface.h"
#include "mechanics/KQPrintSpeed.h"
#include "mechanics/KQPrintheadPressure.h"
#include "media/KQRibbonInterface.h"
#include "printer/KQScriptInterface.h"
#include "mechanics/KQSensorsInfoInterface.h"
#include "printer/KQUpgradeInterface.h"
#include "printer/KQVersionInterface.h"
#include "mechanics/KQWireInfoInterface.h"
#include "media/CartridgeInterfaceCmy.h"
#include "media/CartridgeInterfaceMono.h"
#include "media/MediaInterface.h"
#include "media/RibbonInterface.h"
#include "settings/KQPowerSaveMode.h"
#include "support/PrinterService.h"
#include "support/TestApplication.h"
#include "support/TestMain.h"

#include <QQmlProperty>

/// One property of a facade and the property of the printer behind it.
struct Pair {
    const char *shown;
    std::string name;
    QVariant byDefault{}; ///< without a printer; an invalid one stands for false, 0 and ""
    bool told = true;     ///< whether the page hears of a change by the printer
    /// Without it the value is kept locally, although every printer has the property.
    std::string feature{};
};

/// A facade that is bound to the printer, and one like it without a printer. Both are missing when
/// the printer lacks the model's feature.
struct Facades {
    QObject *connected = nullptr, *alone = nullptr;
};

Q_DECLARE_METATYPE(Pair)
Q_DECLARE_METATYPE(Facades)

static const std::string firmware = ComponentIdentifiers::FirmwareDriver;

/// Each value on its road from the printer to the pages and back. What the printer lacks the
/// application keeps to itself, and the printer is not asked for it.
class BoundModelsTest : public QObject {
    Q_OBJECT

    template <typename KQ, typename Make> Facades Bind(Make make) {
        const auto model = make(application->manager, application->client);
        if (!model)
            return {};
        const auto connected = MakeFacade<KQ>(), alone = MakeFacade<KQ>();
        KQ::ConnectModel(connected, model);
        KQ::ConnectModel(alone, make(TestApplication::MakeManager(), nullptr));
        facades.insert(facades.end(), {connected, alone});
        return {connected.get(), alone.get()};
    }
    template <typename KQ, typename Model> Facades Bind(const std::string &feature = Always) {
        if (feature != Always && !Features::GetInstance()->Exists(feature))
            return {};
        return Bind<KQ>([](const auto &manager, const std::shared_ptr<VOXLServerAgent> &client) {
            return MakeModel<Model>(manager, client);
        });
    }

    static void AddRows(const Facades &facades, const std::string &component,
                        const std::string &group, const std::vector<Pair> &pairs) {
        if (!facades.connected)
            return;
        for (const Pair &pair : pairs)
            QTest::addRow("%s.%s", facades.alone->metaObject()->className(), pair.shown)
                << facades << component << group << pair;
    }

    bool IsBound(const std::string &component, const std::string &group, const Pair &pair) const {
        if (!pair.feature.empty() && !Features::GetInstance()->Exists(pair.feature))
            return false;
        std::vector<std::string> offered;
        application->client->GetPropertyNamesInGroup(offered, component, group, 5000);
        return std::ranges::find(offered, pair.name) != offered.end();
    }

    static QVariant OtherThan(const QVariant &value) {
        if (value.typeId() == QMetaType::Bool)
            return !value.toBool();
        if (value.typeId() == QMetaType::QString)
            return value.toString() + "ż";
        QVariant other = value.toDouble() + 1;
        other.convert(value.metaType());
        return other;
    }

private slots:
    void initTestCase() {
        printer = std::make_unique<PrinterService>(qEnvironmentVariable("ZEKO_PRINTER").split(' '));
        application = std::make_unique<TestApplication>();
    }
    void cleanupTestCase() {
        QCOMPARE(printer->Log(), QByteArray());
        facades.clear();
        application.reset();
        printer.reset();
    }

    /// A block for each facade, sorted by name.
    void PageAndPrinterShareValue_data() {
        QTest::addColumn<Facades>("facades");
        QTest::addColumn<std::string>("component");
        QTest::addColumn<std::string>("group");
        QTest::addColumn<Pair>("pair");

        const auto bluetooth = Bind<KQBluetoothInterface, BluetoothInterface>();
        AddRows(bluetooth, ComponentIdentifiers::BluetoothDriver, PropertyGroups::Bluetooth,
                {{"bluetoothEnabled", PropertyNames::BluetoothEnabled},
                 {"bluetoothConnectionCount", PropertyNames::BluetoothConnectionCount},
                 {"isBluetoothSupported", PropertyNames::BluetoothSupported, true},
                 {"bluetoothMacAddress", PropertyNames::BluetoothMacAddress},
                 {"setBluetoothMacAddress", PropertyNames::SetBluetoothMacAddress},
                 {"bluetoothFirmwareVersion", PropertyNames::BluetoothModuleFWVersion}});
        AddRows(bluetooth, ComponentIdentifiers::BluetoothDriver, PropertyGroups::AnalyticsLifetime,
                {{"bluetoothLifetimeMaxConnectionsCount",
                  PropertyNames::BluetoothLifetimeMaxConnectionsCount}});
        AddRows(bluetooth, firmware, PropertyGroups::Bluetooth,
                {{"bluetoothPairRequest", PropertyNames::BluetoothPairRequest},
                 {"bluetoothPairResponse", PropertyNames::BluetoothPairResponse}});

        const auto colour = Bind<KQCartridgeInterfaceCmy, CartridgeInterfaceCmy>();
        AddRows(colour, firmware, PropertyGroups::InkPrinterProperties,
                {{"inkRemaining", PropertyNames::InkRemainingPercentCmy},
                 {"cartridgeName", PropertyNames::InkPartNumberCmy, "CMY"}});
        AddRows(colour, firmware, PropertyGroups::Error,
                {{"cartridgeIsInvalid", PropertyNames::InkSupplyIsInvalidCmy, true}});
        const auto black = Bind<KQCartridgeInterfaceMono, CartridgeInterfaceMono>();
        AddRows(black, firmware, PropertyGroups::InkPrinterProperties,
                {{"inkRemaining", PropertyNames::InkRemainingPercentMono},
                 {"cartridgeName", PropertyNames::InkPartNumberMono, "K"}});
        AddRows(black, firmware, PropertyGroups::Error,
                {{"cartridgeIsInvalid", PropertyNames::InkSupplyIsInvalidMono, true}});

        const auto clock = Bind<KQDateTime, DateTimeInterface>();
        AddRows(clock, ComponentIdentifiers::SystemManager, PropertyGroups::General,
                {{"currentTimeZone", PropertyNames::SystemTimeZone},
                 {"daylightSavingEnabled", PropertyNames::DaylightSavingEnabled, true}});

        AddRows(Bind<KQDataPipelineManager, DataPipelineManager>(FeatureNames::dataPipeline),
                ComponentIdentifiers::JobHandler, PropertyGroups::DataPipeline,
                {{"dataPipelineActive", PropertyNames::DataPipelineActive}});

        const auto general = Bind<KQGeneralInterface, GeneralInterface>();
        AddRows(general, firmware, PropertyGroups::General,
                {{"loadLabels", PropertyNames::LoadLabels, {}, false},
                 {"unloadMaterial", PropertyNames::UnloadMaterial},
                 {"feedLabel", PropertyNames::FeedLabel},
                 {"totalRastersPrinted", PropertyNames::LifeTimeRasters},
                 {"plcMode", PropertyNames::RemoteStartMode},
                 {"activateCutterUser", PropertyNames::ActivateCutterUser},
                 {"cutActive", PropertyNames::UserCutActive},
                 {"feedActive", PropertyNames::UserFeedActive},
                 {"unloadActive", PropertyNames::UserUnloadActive},
                 {"disableFeed", PropertyNames::DisableFeed, true},
                 {"disableUnload", PropertyNames::DisableUnload},
                 {"disableAutoAlign", PropertyNames::DisableAutoAlign},
                 {"disablePrintTestLabel", PropertyNames::DisablePrintTestLabel},
                 {"batteryShutdown", PropertyNames::BatteryShutdown},
                 {"disableCut", PropertyNames::DisableCut, true},
                 {"printerNetworkIndentifier", PropertyNames::PrinterNetworkIdentifier, "NOT-SET"},
                 {"enterCleaningMode", PropertyNames::EnterCleaningMode},
                 {"exitCleaningMode", PropertyNames::ExitCleaningMode},
                 {"cleaningMode", PropertyNames::CleaningMode},
                 {"enterCutterRepairMode", PropertyNames::EnterCutterRepairMode},
                 {"exitCutterRepairMode", PropertyNames::ExitCutterRepairMode},
                 {"systemSuspendActivated", PropertyNames::SuspendSystem},
                 {"lightbarUserDisable", PropertyNames::LightbarUserDisable},
                 {"lifetimeCuts", PropertyNames::LifeTimeCuts},
                 {"lifeTimePrintJobsCount", PropertyNames::LifeTimePrintJobsCount},
                 {"dotsPerInch", PropertyNames::DotsPerInch, 300, false},
                 {"warranty", PropertyNames::WarrantyStartDate, "NOT SET"}});
        AddRows(general, firmware, PropertyGroups::PrintEnergy,
                {{"userDensityAdjustment", PropertyNames::UserDensityAdjustment}});
        AddRows(general, firmware, PropertyGroups::ProductInfo,
                {{"printerSerialNumber", PropertyNames::PrinterSerialNumber, "NOT-SET"},
                 {"productName", PropertyNames::ProductName, "NOT-SET"}});
        AddRows(general, firmware, PropertyGroups::Battery,
                {{"batteryChargePercentage", PropertyNames::BatteryChargePercentage},
                 {"batteryACConnected", PropertyNames::BatteryACConnected},
                 {"batteryCharging", PropertyNames::BatteryCharging}});
        AddRows(general, firmware, PropertyGroups::Gpio,
                {{"externalIOBoardLEDIndicator", PropertyNames::IoBoardLEDIndicator}});
        AddRows(general, firmware, PropertyGroups::PrintOperations,
                {{"printJobComplete", PropertyNames::JobPrintingComplete},
                 {"printRegistrationInProgress", PropertyNames::PrintRegistrationInProgress}});
        AddRows(general, firmware, PropertyGroups::Error,
                {{"fatalError", PropertyNames::FatalError},
                 {"autoAlignFailure", PropertyNames::AutoAlignProcessError}});
        AddRows(general, ComponentIdentifiers::BluetoothDriver, PropertyGroups::Bluetooth,
                {{"inMfgMode", PropertyNames::InManufacturingMode}});
        AddRows(general, firmware, PropertyGroups::CalibrationRoutine,
                {{"autoAlignPrintheads", PropertyNames::AutoAlignPrintheads}});
        AddRows(general, firmware, PropertyGroups::Calibration,
                {{"autoAlignSuccess", PropertyNames::AutoAlignComplete}});
        AddRows(general, firmware, PropertyGroups::PrintheadControlSubSystem,
                {{"cleanPrinthead", PropertyNames::CleanPrinthead}});
        AddRows(general, firmware, PropertyGroups::PrintMaintenance,
                {{"disableCleanPrintheads", PropertyNames::DisableCleanPrintheads},
                 {"cleanPrintheadsSuccessful", PropertyNames::CleanPrintheadsSuccessful}});
        AddRows(general, ComponentIdentifiers::PrinterAnalytics, PropertyGroups::General,
                {{"deleteAnalyticsInfo", PropertyNames::DeleteAnalyticsInfo}});
        AddRows(general, ComponentIdentifiers::JobHandler, PropertyGroups::General,
                {{"isUsbConnected", PropertyNames::IsUsbConnected}});
        AddRows(
            general, ComponentIdentifiers::SystemManager, PropertyGroups::General,
            {{"usbMassStorageEnabled", PropertyNames::UsbMassStorageEnabled, true},
             {"adminPasswordEnabled", PropertyNames::AdminPasswordEnabled},
             {"protectSettingAbout", PropertyNames::ProtectSettingAbout, {}, false},
             {"protectSettingSystemConfiguration",
              PropertyNames::ProtectSettingSystemConfiguration,
              {},
              false},
             {"protectSettingPrintAdjustments",
              PropertyNames::ProtectSettingPrintAdjustments,
              {},
              false},
             {"protectSettingPrintQueue", PropertyNames::ProtectSettingPrintQueue, {}, false},
             {"protectSettingConnection", PropertyNames::ProtectSettingConnection, {}, false},
             {"protectSettingDisplay", PropertyNames::ProtectSettingDisplay, {}, false},
             {"protectSettingExternalHardware",
              PropertyNames::ProtectSettingExternalHardware,
              {},
              false},
             {"protectSettingMaintenance", PropertyNames::ProtectSettingMaintenance, {}, false},
             {"protectSettingDiagnostics", PropertyNames::ProtectSettingDiagnostics, {}, false},
             {"protectSettingNotifications", PropertyNames::ProtectSettingNotifications, {}, false},
             {"protectSettingZPL", PropertyNames::ProtectSettingZPL, {}, false},
             {"protectSettingRFID", PropertyNames::ProtectSettingRFID, {}, false},
             {"protectManageFiles", PropertyNames::ProtectManageFiles}});
        AddRows(general, firmware, PropertyGroups::AnalyticsLifetime,
                {{"lifetimeLabelsPrinted", PropertyNames::LifetimeLabelsPrinted},
                 {"lifetimeSwathsPrinted", PropertyNames::LifetimePrintSwathCount},
                 {"lifetimeSwathsPrintedEarlySync",
                  PropertyNames::LifetimePrintSwathCountWithEarlySync},
                 {"lifetimeFireOverflowError", PropertyNames::FireOverflowErrorLifetimeCount},
                 {"lifetimeFeetPrinted", PropertyNames::LifetimeFeetPrinted},
                 {"lifetimePrintheadLifts", PropertyNames::LifetimePHLifts}});
        AddRows(general, ComponentIdentifiers::UpgradeLauncher, PropertyGroups::UpgradeOperations,
                {{"upgradeDetected", PropertyNames::UpgradeInProgress}});

        AddRows(Bind<KQJobArrivalStatus, JobArrivalStatus>(), ComponentIdentifiers::JobHandler,
                PropertyGroups::PrintOperations,
                {{"receivingPrintJob", PropertyNames::ReceivingPrintJob}});

        const auto media = Bind<KQMediaInterface, MediaInterface>();
        AddRows(media, firmware, PropertyGroups::SubstratePrinterProperties,
                {{"mediaRemaining", PropertyNames::SubstrateRemainingPercent, 50},
                 {"mediaName", PropertyNames::SubstratePartNumber, "---"},
                 {"mediaWidth", PropertyNames::SubstrateWidth},
                 {"mediaHeight", PropertyNames::SubstrateHeight},
                 {"substrateLinerWidth", PropertyNames::SubstrateLinerWidth},
                 {"mediaColor", PropertyNames::SubstrateLabelColor, 0xFFFFFF},
                 {"substrateLinerThickness", PropertyNames::SubstrateLinerThickness},
                 {"substrateIsContinuous", PropertyNames::SubstrateIsContinuous, true},
                 {"substrateIsDirectThermal", PropertyNames::SubstrateIsDirectThermal}});
        AddRows(media, firmware, PropertyGroups::Error,
                {{"substrateIsInvalid", PropertyNames::SubstrateIsInvalid, true}});

        AddRows(
            Bind<KQOSKeyboardLayout, OSKeyboardLayout>(), ComponentIdentifiers::SystemManager,
            PropertyGroups::General,
            {{"currentOSLocalKeyboardLayout", PropertyNames::OSLocalKeyboardLayout, "QWERTYNA"}});

        const auto powerSave = Bind<KQPowerSaveMode, PowerSaveMode>();
        AddRows(powerSave, firmware, PropertyGroups::General,
                {{"sleepTimeAcPower", PropertyNames::SleepTimeOnAcPower},
                 {"sleepTimeBattery", PropertyNames::SleepTimeOnBatteryPower, 5},
                 {"autoShutdownBattery", PropertyNames::IdlePowerOffTimeout, 120}});

        const auto printHead = Bind<KQPrintHeadInfoInterface, PrintHeadInfoInterface>();
        AddRows(
            printHead, firmware, PropertyGroups::PrintEnergy,
            {{"printHeadResistorFactoryValue", PropertyNames::FactoryPrintheadResistanceValue,
              1130},
             {"printHeadResistorMinValue", PropertyNames::FactoryPrintheadResistanceValueMin, 1073},
             {"printHeadResistorMaxValue", PropertyNames::FactoryPrintheadResistanceValueMax,
              1187}});
        AddRows(printHead, firmware, PropertyGroups::General,
                {{"printHeadSerialNumber", PropertyNames::PrintHeadSerialNumber, "", false}});
        AddRows(printHead, firmware, PropertyGroups::PrintheadMemory,
                {{"printHeadSerialNumberMono", PropertyNames::PrintheadSerialNumberMono},
                 {"printHeadSerialNumberCmy", PropertyNames::PrintheadSerialNumberCmy}});
        AddRows(printHead, firmware, PropertyGroups::Gpio,
                {{"printHeadPower", PropertyNames::GpioPrintHeadPower}});
        AddRows(printHead, firmware, PropertyGroups::TrackOperation,
                {{"disablePrintheadLift", PropertyNames::DisablePrintheadLift, false, true,
                  FeatureNames::moveablePrinthead}});

        AddRows(Bind<KQPrintSpeed, PrintSpeed>(), firmware, PropertyGroups::General,
                {{"currentSpeed", PropertyNames::UserPrintSpeedInMilsPerSec, 3000},
                 {"defaultSpeed", PropertyNames::MaximumRecommendedSpeedInMilsPerSec, 3000},
                 {"maxSpeed", PropertyNames::MaximumSupportedPrintSpeedInMilsPerSec, 4000}});
        AddRows(Bind<KQPrintheadPressure, PrintheadPressure>(), firmware, PropertyGroups::General,
                {{"currentPressure", PropertyNames::UserPrintheadPressure, 60},
                 {"defaultPressure", PropertyNames::RecommendedPrintheadPressure, 60}});

        const auto ribbon = Bind<KQRibbonInterface, RibbonInterface>();
        AddRows(ribbon, firmware, PropertyGroups::RibbonPrinterProperties,
                {{"ribbonRemaining", PropertyNames::RibbonRemainingPercent, 50},
                 {"ribbonName", PropertyNames::RibbonPartNumber, "---"},
                 {"ribbonColor", PropertyNames::RibbonColor},
                 {"ribbonWNumber", PropertyNames::RibbonWNumber},
                 {"ribbonNimbitAvailable", PropertyNames::RibbonNimbitAvailable, true}});
        AddRows(ribbon, firmware, PropertyGroups::Error,
                {{"ribbonIsInvalid", PropertyNames::RibbonIsInvalid, true},
                 {"ribbonInvalidCRC", PropertyNames::RibbonInvalidCRC, true}});

        AddRows(Bind<KQScriptInterface, ScriptInterface>(), ComponentIdentifiers::JobHandler,
                PropertyGroups::General,
                {{"scriptPromptText", PropertyNames::ScriptPromptText},
                 {"scriptPromptValue", PropertyNames::ScriptPromptValue}});

        const auto sensors = Bind<KQSensorsInfoInterface, SensorsInfoInterface>();
        AddRows(sensors, firmware, PropertyGroups::Error,
                {{"headOpen", PropertyNames::HeadOpenError},
                 {"doorOpen", PropertyNames::DoorOpenError}});
        AddRows(
            sensors, firmware, PropertyGroups::General,
            {{"headDoorOpen", PropertyNames::HeadOpen},
             {"peelLabelTakenTofSensorBlocked", PropertyNames::PeelLabelTakenTofSensorBlocked}});
        AddRows(sensors, firmware, PropertyGroups::Gpio,
                {{"ribbonSensor", PropertyNames::RibbonStallSensor},
                 {"ribbonDirectionSensor", PropertyNames::RibbonDirSensor},
                 {"mediaSensor", PropertyNames::MediaSensor},
                 {"mediaSensorMoverHomeSensor", PropertyNames::MediaSensorMoverHomeSensor},
                 {"rewindFullSensor", PropertyNames::RewindFullSensor},
                 {"leadingEdgeSensor", PropertyNames::LeadingEdgeSensor},
                 {"cutterHomeSensor", PropertyNames::CutterHomeSensor},
                 {"cutterAwaySensor", PropertyNames::CutterAwaySensor},
                 {"accessoryPresentSensor", PropertyNames::PostPrintAccessoryPresent},
                 {"wiperSensor", PropertyNames::WiperSensor},
                 {"edgeNotchSensor", PropertyNames::EdgeNotchSensor},
                 {"centerNotchSensor", PropertyNames::CenterNotchSensor},
                 {"printHeadLiftSensor", PropertyNames::PrintheadLiftSensor},
                 {"printheadLiftSensor1", PropertyNames::PrintheadLiftSensor1},
                 {"printheadLiftSensor2", PropertyNames::PrintheadLiftSensor2},
                 {"ribbonOutSensor", PropertyNames::RibbonOut},
                 {"xyPinchSensor", PropertyNames::XYPinchSensor},
                 {"xyUnpinchSensor", PropertyNames::XYUnPinchSensor},
                 {"encoderLiftHomeSensor", PropertyNames::EncoderLiftHomeSensor},
                 {"crosswebHomeSensor", PropertyNames::XYCrosswebHomeSensor},
                 {"ribbonClutchSensor", PropertyNames::RibbonClutchSensor}});
        AddRows(sensors, firmware, PropertyGroups::SubstratePrinterProperties,
                {{"mediaTofSensorBlocked", PropertyNames::MediaTofSensorBlocked}});
        AddRows(sensors, firmware, PropertyGroups::Sensors,
                {{"endOfRollDetected", PropertyNames::EndOfRollDetected}});

        AddRows(Bind<KQUpgradeInterface, UpgradeInterface>(FeatureNames::linuxUpgrader),
                ComponentIdentifiers::UpgradeLauncher, PropertyGroups::UpgradeOperations,
                {{"upgradeStatusProperty", PropertyNames::UpgradeStatus},
                 {"upgradePercentageProperty", PropertyNames::UpgradePercentage},
                 {"upgradeCurrentStepProperty", PropertyNames::UpgradeCurrentStep},
                 {"upgradeTotalStepsProperty", PropertyNames::UpgradeTotalSteps},
                 {"upgradePackageVersion", PropertyNames::UpgradePackageVersion}});

        const auto versions = Bind<KQVersionInterface>([](const auto &manager, const auto &client) {
            return std::make_shared<VersionInterface>(manager, client, "1.2", "345");
        });
        AddRows(versions, firmware, PropertyGroups::ProductInfo,
                {{"productName", PropertyNames::ProductName, "ZEKO Printer", false},
                 {"firmwareVersion", PropertyNames::ComponentVersion, "---", false}});
        AddRows(versions, ComponentIdentifiers::PropertyServer, PropertyGroups::ProductInfo,
                {{"osVersion", PropertyNames::OSVersion, "---", false},
                 {"osBuildNumber", PropertyNames::OSBuildNumber, "---", false}});
        AddRows(versions, firmware, PropertyGroups::SubstratePrinterProperties,
                {{"wFileRevision", PropertyNames::FileRevisionW, "---"},
                 {"jFileRevision", PropertyNames::FileRevisionJ, "---"},
                 {"wjFileRevision", PropertyNames::WJFileRevision, "---"}});

        const auto wires = Bind<KQWireInfoInterface, WireInfoInterface>();
        AddRows(wires, firmware, PropertyGroups::General,
                {{"numberOfRevolutionsForWrap", PropertyNames::NumberOfRevolutionsForWrap, 4},
                 {"userFeedToWireAdjustmentInMils", PropertyNames::UserFeedToWireAdjustmentInMils},
                 {"totalCycles", PropertyNames::TotalCycles},
                 {"wireDiameter", PropertyNames::WireDiameter, 220},
                 {"defaultWireDiameter", PropertyNames::DefaultWireDiameter, 220},
                 {"maxWireDiameter", PropertyNames::MaxWireDiameter, 600},
                 {"minWireDiameter", PropertyNames::MinWireDiameter, 60},
                 {"startPrintOnlyCycle", PropertyNames::StartPrintOnlyCycle}});
        AddRows(wires, firmware, PropertyGroups::Calibration,
                {{"prepeelCount", PropertyNames::PrepeelCount, 2},
                 {"printHeadToWireDistanceInRasters",
                  PropertyNames::PrintheadToWireDistanceInRasters}});
        AddRows(wires, firmware, PropertyGroups::Motors,
                {{"enableWireTensioning", PropertyNames::EnableWireTensioning, true}});
        AddRows(wires, firmware, PropertyGroups::PrintOperations,
                {{"autoWireSizing", PropertyNames::AutoWireDiameterSizing, true}});
        AddRows(wires, firmware, PropertyGroups::Gpio,
                {{"servicePosition", PropertyNames::WrapperAsssemblyOpen}});
    }

    void PageAndPrinterShareValue() {
        QFETCH(Facades, facades);
        QFETCH(std::string, component);
        QFETCH(std::string, group);
        QFETCH(Pair, pair);
        const QQmlProperty shown(facades.connected, pair.shown);
        const QMetaType type = shown.propertyMetaType();
        const auto as = [type](QVariant value) {
            return value.convert(type) ? value : QVariant(type);
        };
        const auto received = [&] {
            application->WaitForPrinter();
            return printer->Received(component, group, pair.name);
        };
        QCOMPARE(facades.alone->property(pair.shown), as(pair.byDefault));

        if (IsBound(component, group, pair)) {
            // The printer may go on by itself: it takes back a command at once.
            const auto isShown = [&] {
                return shown.read() == as(printer->Get(component, group, pair.name));
            };
            QVERIFY(QTest::qWaitFor(isShown));
            QEventLoop told;
            shown.connectNotifySignal(&told, SLOT(quit()));
            QTimer::singleShot(5000, &told, [&told] { told.exit(1); });
            const QString changed = OtherThan(shown.read()).toString();
            QVERIFY(printer->Set(component, group, pair.name, changed.toStdString()));
            QVERIFY(!pair.told || told.exec() == 0);
            QVERIFY(QTest::qWaitFor(isShown));
            if (!shown.isWritable())
                return;

            // Another facade may have set it before.
            const auto earlier = received().size();
            const QVariant value = OtherThan(shown.read());
            QVERIFY(shown.write(value));
            QCOMPARE(received().size(), earlier + 1);
            QCOMPARE(as(received().last()), value);
        } else {
            QCOMPARE(shown.read(), as(pair.byDefault));
            const QVariant value = OtherThan(shown.read());
            QVERIFY(shown.write(value));
            QCOMPARE(shown.read(), value);
            QCOMPARE(received(), QStringList());
        }
    }

private:
    std::unique_ptr<PrinterService> printer;
    std::unique_ptr<TestApplication> application;
    std::vector<std::shared_ptr<QObject>> facades;
};

int main(int argc, char **argv) {
    if (qEnvironmentVariableIsSet("ZEKO_TEST")) {
        QGuiApplication application(argc, argv);
        BoundModelsTest test;
        return QTest::qExec(&test, argc, argv);
    }
    // The application reads its features once, so each printer takes a process.
    int failures = 0;
    for (const char *equipment : {"--profile full --feature inboardOutboardSensors",
                                  "--profile basic --without printSpeed"}) {
        qputenv("ZEKO_PRINTER", equipment);
        failures += RunInOwnRoot(argc, argv);
    }
    return failures;
}

#include "BoundModelsTest.moc"
