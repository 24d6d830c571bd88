/*
 * Checks the facade of the analog sensor page against a printer service that the test controls.
 * Values set on the service must come out as properties of the facade, and refresh requests must
 * reach the service only while monitoring is on. Every test gets a fresh service, application and
 * facade, joined by a model built on the application's manager and client.
 */
#include "ComponentIdentifiers.h"
#include "PropertyGroups.h"
#include "PropertyNames.h"
#include "mechanics/KQAnalogSensorsInfoInterface.h"
#include "support/PrinterService.h"
#include "support/TestApplication.h"
#include "support/TestMain.h"

// Component, group and name together address the property through which fresh readings are
// requested. The tests use this triple both to make the request fail and to count how often it
// arrived.
static const std::string firmware = ComponentIdentifiers::FirmwareDriver;
static const std::string general = PropertyGroups::General;
static const std::string refresh = PropertyNames::TriggerAdcValueRefresh;

class AnalogSensorsTest : public QObject {
    Q_OBJECT

private slots:
    // Qt Test calls this before every test function and cleanup after it, so no reading or request
    // count carries over. The service is created ahead of the application.
    void init() {
        printer =
            std::make_unique<PrinterService>(QStringList{"--feature", "inboardOutboardSensors"});
        application = std::make_unique<TestApplication>();
        facade = MakeFacade<KQAnalogSensorsInfoInterface>();
        KQAnalogSensorsInfoInterface::ConnectModel(
            facade, std::make_shared<AnalogSensorsInfoInterface>(application->manager,
                                                                 application->client));
    }
    // Releases in the opposite order to init. The printer may already be null here, as
    // ReadingsThatFailShowZero drops it early, and resetting it again does nothing.
    void cleanup() {
        facade.reset();
        application.reset();
        printer.reset();
    }

    void PageShowsReadings() {
        struct Reading {
            // Name of a Qt property on the facade, looked up at run time. A misspelt name yields
            // an invalid QVariant, which converts to 0 and so never matches an expected value.
            const char *shown;
            std::string group, name;
        };
        const std::vector<Reading> readings{
            {"ambientTemperature", PropertyGroups::Sensors,
             PropertyNames::ThermistorAmbientTemperature},
            {"gapSensor", PropertyGroups::Sensors, PropertyNames::GapSensor},
            {"centerNotchAnalogSensor", PropertyGroups::Sensors,
             PropertyNames::CenterNotchAnalogSensor},
            {"edgeNotchAnalogSensor", PropertyGroups::Sensors,
             PropertyNames::EdgeNotchAnalogSensor},
            {"leadingEdgeAnalogSensor", PropertyGroups::Sensors,
             PropertyNames::LeadingEdgeAnalogSensor},
            {"mediaAnalogSensor", PropertyGroups::Sensors, PropertyNames::MediaAnalogSensor},
            {"printHeadTemp", PropertyGroups::Sensors, PropertyNames::PrintHeadTemp},
            {"printHeadVoltage", PropertyGroups::Sensors, PropertyNames::PrintHeadVoltage},
            {"batteryVoltage", PropertyGroups::Sensors, PropertyNames::BatteryVoltage},
            {"inboardValue", PropertyGroups::Sensors, PropertyNames::InboardSensor},
            {"outboardValue", PropertyGroups::Sensors, PropertyNames::OutboardSensor},
            {"inboardGapSensorValue", PropertyGroups::Sensors, PropertyNames::InboardGapSensor},
            {"inboardNotchSensorValue", PropertyGroups::Sensors,
             PropertyNames::InboardEdgeNotchSensor},
            {"outboardGapSensorValue", PropertyGroups::Sensors, PropertyNames::OutboardGapSensor},
            {"outboardNotchSensorValue", PropertyGroups::Sensors,
             PropertyNames::OutboardEdgeNotchSensor},
            {"printHeadVoltageAdcValue", PropertyGroups::Sensors,
             PropertyNames::PrintHeadVoltageAdc},
            {"printHeadTemperatureMonoValue", PropertyGroups::PrintheadControlSubSystem,
             PropertyNames::PrintheadTemperature},
            {"printHeadTemperatureCmyValue", PropertyGroups::PrintheadControlSubSystem,
             PropertyNames::PrintheadTemperatureCmy},
        };
        // A refresh that fails leaves the readings as they are set here.
        QVERIFY(printer->SetOutcome(firmware, general, refresh, "refusal"));
        // Every reading gets its own number, counted from 1, so crossed wires show up: gapSensor
        // must read 2 and printHeadTemperatureCmyValue 18. Zero is left out because it is also
        // what a missing property gives.
        for (std::size_t i = 0; i < readings.size(); ++i)
            QVERIFY(
                printer->Set(firmware, readings[i].group, readings[i].name, std::to_string(i + 1)));
        facade->startMonitoringSensors();
        for (std::size_t i = 0; i < readings.size(); ++i)
            QTRY_COMPARE(facade->property(readings[i].shown).toUInt(), i + 1);
    }

    void PrinterIsAskedOnlyWhilePageLooks() {
        // Counts afresh at each call, so later checks see requests that came in meanwhile.
        const auto asked = [this] { return printer->Received(firmware, general, refresh).size(); };
        application->WaitForPrinter();
        QCOMPARE(asked(), 0);
        // Two starts are followed by a single stop, which must be enough to end the requests.
        facade->startMonitoringSensors();
        facade->startMonitoringSensors();
        QTRY_VERIFY(asked() >= 2);
        facade->stopMonitoringSensors();
        // One more round may be on its way.
        const auto last = asked() + 1;
        // The wait ends early once the count passes the allowance, and the test then fails. With 2
        // requests at the stop, a third is tolerated and a fourth is not.
        QVERIFY(!QTest::qWaitFor([&] { return asked() > last; }, 1200));
    }

    void ReadingsThatFailShowZero() {
        facade->startMonitoringSensors();
        // Waiting for a reading above zero first makes sure that the zero below is a change and
        // not just the initial value.
        QTRY_VERIFY(facade->gapSensor() > 0);
        printer.reset();
        QTRY_COMPARE(facade->gapSensor(), 0u);
    }

private:
    std::unique_ptr<PrinterService> printer;
    std::unique_ptr<TestApplication> application;
    std::shared_ptr<KQAnalogSensorsInfoInterface> facade;
};

ZEKO_TEST_MAIN(QGuiApplication, AnalogSensorsTest)
#include "AnalogSensorsTest.moc"
