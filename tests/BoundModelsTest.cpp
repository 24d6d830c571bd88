#include "FeatureNames.h"
#include "core/Rows.h"
#include "facades/KQDateTime.h"
#include "facades/KQPrintHeadInfoInterface.h"
#include "facades/KQSensorsInfoInterface.h"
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
    template <typename KQ, typename Model> Facades Bind() {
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
        QVariant other = value.toDouble() > 0 ? value.toDouble() - 1 : 1;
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

    void PageAndPrinterShareValue_data() {
        QTest::addColumn<Facades>("facades");
        QTest::addColumn<std::string>("component");
        QTest::addColumn<std::string>("group");
        QTest::addColumn<Pair>("pair");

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

        const auto clock = Bind<KQDateTime, DateTimeInterface>();
        AddRows(clock, ComponentIdentifiers::SystemManager, PropertyGroups::General,
                {{"currentTimeZone", PropertyNames::SystemTimeZone},
                 {"daylightSavingEnabled", PropertyNames::DaylightSavingEnabled, true}});

        const auto powerSave = Bind<KQPowerSaveMode, PowerSaveMode>();
        AddRows(powerSave, firmware, PropertyGroups::General,
                {{"sleepTimeAcPower", PropertyNames::SleepTimeOnAcPower},
                 {"sleepTimeBattery", PropertyNames::SleepTimeOnBatteryPower, 5},
                 {"autoShutdownBattery", PropertyNames::IdlePowerOffTimeout, 120}});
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
        QCOMPARE(facades.alone->property(pair.shown), as(pair.byDefault));

        QVariant value = as(pair.byDefault);
        const bool isBound = IsBound(component, group, pair);
        if (isBound) {
            value = as(printer->Get(component, group, pair.name));
            QCOMPARE(shown.read(), value);
            value = OtherThan(value);
            auto &events = QTestEventLoop::instance();
            shown.connectNotifySignal(&events, SLOT(exitLoop()));
            QVERIFY(printer->Set(component, group, pair.name, value.toString().toStdString()));
            if (pair.told) {
                events.enterLoop(5);
                QVERIFY(!events.timeout());
            }
        }
        QTRY_COMPARE(shown.read(), value);

        value = OtherThan(value);
        QVERIFY(shown.write(value));
        QCOMPARE(shown.read(), value);
        application->WaitForPrinter();
        QVariantList received;
        for (const QString &text : printer->Received(component, group, pair.name))
            received += as(text);
        QCOMPARE(received, isBound ? QVariantList{value} : QVariantList());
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
