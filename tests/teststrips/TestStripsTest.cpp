/*
 * Checks the ZPL that the test strips send and the texts that their page shows. Some tests build a
 * Printer, whose models and facades share one property manager and a client that notes what is
 * sent; they set properties, print through a facade and read the job back with Sent(). Others
 * start a PrinterService and let a TestApplication talk to it, so that subscriptions and their
 * timing count too. Several tests follow one rule: a strip switches the emulated resolution to
 * 300, and the earlier value comes back when the job is complete.
 */
#include "FeatureNames.h"
#include "media/MediaInterface.h"
#include "network/wireless/WirelessNetworkInterface.h"
#include "support/Folders.h"
#include "support/NotingClient.h"
#include "support/PrinterService.h"
#include "support/TestApplication.h"
#include "support/TestMain.h"
#include "teststrips/KQDeviceListTestStrip.h"
#include "teststrips/KQPixelArrayTestStrip.h"
#include "teststrips/KQPrinterConfigurationTestStrip.h"
#include "teststrips/ZPLPrintJobInterface.h"

/// A printer that the application plays itself, and its strips.
struct Printer {
    // The members are built before this body runs, so client, media and sender exist when the
    // thread starts. Each facade then gets a model on that same manager and client, so one
    // property set by a test reaches all three strips.
    Printer() {
        manager->StartThread();
        KQPrinterConfigurationTestStrip::ConnectModel(
            configuration, PrinterConfigurationTestStrip::Create(
                               manager, client, media,
                               std::make_shared<PrintPositionInterface>(manager, client), sender));
        KQDeviceListTestStrip::ConnectModel(
            devices, std::make_shared<DeviceListTestStrip>(manager, client, media, sender));
        KQPixelArrayTestStrip::ConnectModel(
            dots, std::make_shared<PixelArrayTestStrip>(manager, client, media, sender));
    }

    // The type identity keeps the value out of template deduction: P comes from the row alone, and
    // a plain 300 or a string literal converts to the type of the property.
    template <typename P> void Set(PropertyRow<P> row, std::type_identity_t<ValueOf<P>> value) {
        OwnProperty(manager, row)->SetValue(std::move(value));
    }

    /// The job that was sent last, a line for each line of the strip.
    QString Sent() const {
        // The client gives the last value sent to this path, so a test that prints several strips
        // has to read after each one.
        const QByteArray job =
            client->Sent("JobHandler/PrintOperations/ZPLCommandToProcess").toByteArray();
        // A line of the strip starts at x = 50, while its value stands further right, as at
        // ^FO600, and so stays on the same line. The time of printing changes with each run and
        // becomes DATE, or no stored strip could match.
        return QString::fromUtf8(QByteArray::fromBase64(job))
            .replace("^FO50,", "\n^FO50,")
            .replace(QRegularExpression(R"(\d\d/\d\d/\d{4} \d\d:\d\d:\d\d)"), "DATE");
    }

    // Members are built in this order and the later ones take the earlier ones, so manager has to
    // stay first and client second.
    const std::shared_ptr<PublishingPropertyManager> manager = TestApplication::MakeManager();
    const std::shared_ptr<NotingClient> client = std::make_shared<NotingClient>(manager);
    const std::shared_ptr<MediaInterface> media = MediaInterface::Create(manager, client);
    const std::shared_ptr<ZPLPrintJobInterface> sender =
        ZPLPrintJobInterface::Create(manager, client);
    const std::shared_ptr<KQPrinterConfigurationTestStrip> configuration =
        MakeFacade<KQPrinterConfigurationTestStrip>();
    const std::shared_ptr<KQDeviceListTestStrip> devices = MakeFacade<KQDeviceListTestStrip>();
    const std::shared_ptr<KQPixelArrayTestStrip> dots = MakeFacade<KQPixelArrayTestStrip>();
};

using Setting = std::function<void(Printer &)>;

/// A language in which every text stands in angle brackets.
class Brackets : public QTranslator {
public:
    // A null string for other contexts makes Qt go on to its next translator or the source text,
    // so only the strip messages get brackets.
    QString translate(const char *context, const char *text, const char *, int) const override {
        return qstrcmp(context, "TestStripMessage") ? QString() : QString("<%1>").arg(text);
    }
    // A translator without a loaded file counts as empty, and installTranslator() would then
    // return false and fail the tests that verify it.
    bool isEmpty() const override { return false; }
};

// The full set of values, which SetManual and SetLow take as their base. A value changed here can
// therefore alter all three stored strips and the tests that use these settings.
static void SetInches(Printer &printer) {
    namespace Own = Application;
    namespace Labels = FirmwareDriver::SubstratePrinterProperties;
    namespace Wired = NetworkConfigManager::Adapterdm0;
    namespace Wireless = NetworkConfigManager::Adapterwlan0;
    printer.Set(FirmwareDriver::ProductInfo::ProductName, "ZEKO Printer");
    printer.Set(FirmwareDriver::ProductInfo::PrinterSerialNumber, "SN0001234");
    printer.Set(FirmwareDriver::ProductInfo::ComponentVersion, "1.0.0.0");
    printer.Set(FirmwareDriver::General::DotsPerInch, 300);

    printer.Set(FirmwareDriver::General::UserPrintSpeedInMilsPerSec, 4000);
    printer.Set(FirmwareDriver::General::UserXOffsetInMils, 150);
    printer.Set(FirmwareDriver::General::UserYOffsetInMils, -100);
    printer.Set(Own::PrinterAccessoryOperations::BackfeedDelayInMs, 200);
    printer.Set(Own::PrintingPreferences::PrintOnDemandToggle, true);
    printer.Set(FirmwareDriver::General::UserPrintheadPressure, 60);
    // This goes through the facade rather than a property, so it needs the model that the
    // constructor of Printer connected.
    printer.configuration->setPrintheadAutoLiftDisabled(true);
    printer.Set(Own::PollingList::PrintHeadTemp, 31);
    printer.Set(Own::PollingList::PrintHeadVoltage, 24.1);

    printer.Set(Labels::SubstrateMode, 2);
    printer.Set(Labels::SubstrateHeight, 24000);
    // At 300 dots per inch 1999 mils are 599.7 dots, so this width does not end on a whole dot.
    printer.Set(Labels::ZplLabelWidthInMils, 1999);
    printer.Set(Labels::SubstrateIsGapSensed, true);
    printer.Set(Labels::SubstrateRemainingPercent, 80);
    printer.Set(Labels::SubstratePartNumber, "LABEL-4X6");
    printer.Set(FirmwareDriver::RibbonPrinterProperties::RibbonMode, 2);
    printer.Set(FirmwareDriver::RibbonPrinterProperties::RibbonRemainingPercent, 70);
    printer.Set(FirmwareDriver::RibbonPrinterProperties::RibbonPartNumber, "RIBBON-BLACK-4");
    printer.Set(FirmwareDriver::AccessoryProperties::PostPrintAccessoryType, 0);
    printer.Set(Own::PrinterAccessoryOperations::UserTearOffAdjustmentInMils, 150);
    printer.Set(Own::PrinterAccessoryOperations::UserCutOffAdjustmentInMils, -100);

    // The circumflex and the tilde are the usual ZPL command prefixes, so this name shows whether
    // a text is kept from turning into commands.
    printer.Set(NetworkConfigManager::General::HostName, "desk^~_1");
    printer.Set(Wired::IsDHCPEnabled, false);
    printer.Set(Wired::IsConnected, true);
    // The wired, wireless and Bluetooth addresses differ from each other, so a line that took the
    // value of the wrong adapter would not match the stored strip.
    printer.Set(Wired::IpAddress, "192.0.2.20");
    printer.Set(Wired::SubnetMask, "255.255.255.0");
    printer.Set(Wired::Gateway, "192.0.2.1");
    printer.Set(Wired::MacAddress, "02:00:00:00:00:10");
    printer.Set(Wireless::EnableWirelessNetwork, true);
    printer.Set(Wireless::IpAddress, "192.0.2.21");
    printer.Set(Wireless::SubnetMask, "255.255.255.0");
    printer.Set(Wireless::Gateway, "192.0.2.1");
    printer.Set(Wireless::MacAddress, "02:00:00:00:00:20");
    printer.Set(BluetoothDriver::Bluetooth::BluetoothSupported, true);
    printer.Set(BluetoothDriver::Bluetooth::BluetoothEnabled, true);
    printer.Set(BluetoothDriver::Bluetooth::BluetoothMacAddress, "02:00:00:00:00:30");

    printer.Set(Own::PrintOperations::ShowWrongLabelWarning, true); // the page never showed it
    printer.Set(Own::HaldenMediaOperations::DoNotShowNewLabelRollDetected, true);
    printer.Set(Own::DisplayPreferences::ShowPlatenMismatchError, true);
    printer.Set(Own::DisplayPreferences::ShowRibbonWidthMismatchError, true);
    printer.Set(Own::DisplayPreferences::Language, "korean"); // strips are English
    printer.Set(Own::DisplayPreferences::VirtualKeyboardLocales, "en,de,fr");
    printer.Set(Own::DisplayPreferences::MeasurementUnit, 0);
    printer.Set(Own::DisplayPreferences::DateFormat, "MM/DD/YYYY");
    printer.Set(Own::DisplayPreferences::HourFormat24, false);
    printer.Set(SystemManager::General::SystemTimeZone, 12);
    printer.Set(Own::DisplayPreferences::UserScreenIntensity, 80);
    printer.Set(FirmwareDriver::General::SleepTimeOnAcPower, 10);
    printer.Set(Own::SubstratePrinterProperties::HaldenLabelWidthInMils, 4000);
    printer.Set(Own::SubstratePrinterProperties::HaldenLabelHeightInMils, 150);
    // It differs from the 300 that a strip is printed at, so ResolutionComesBack can tell the kept
    // value from the temporary one.
    printer.Set(ZplHost::PrintOperations::ZPLEmulatedDpi, 203);
    printer.Set(JobHandler::PrintOperations::InternalPathToStoredJobs, "/Store/JobStore");
    // Both paths agree here. SetManual moves only this one, so the stored strips cover equal and
    // different paths.
    printer.Set(JobHandler::PrintOperations::PathToStoredJobs, "/Store/JobStore");
    printer.Set(SystemManager::General::AdminPasswordEnabled, true);
    printer.Set(FirmwareDriver::General::PrintheadMaintenanceReminderInterval, 50);
    printer.Set(FirmwareDriver::General::CutterMaintenanceReminderInterval, 20);
    printer.Set(FirmwareDriver::AnalyticsLifetime::LifetimeFeetPrinted, 1.5);
    printer.Set(FirmwareDriver::AnalyticsLifetime::LifetimeLabelsPrinted, 2500);
    printer.Set(FirmwareDriver::General::LifeTimePrintJobsCount, 85);
    printer.Set(FirmwareDriver::General::LifeTimeCuts, 640);
}

/// Manual endless labels in millimetres, a perforating cutter, and nothing connected.
static void SetManual(Printer &printer) {
    namespace Labels = FirmwareDriver::SubstratePrinterProperties;
    // This has to come first, since the calls below overwrite some of its values. What they leave
    // alone still holds, such as the speed of 4000 and the head temperature of 31.
    SetInches(printer);
    // The last letter does not fit.
    printer.Set(FirmwareDriver::ProductInfo::ComponentVersion,
                "1.0.0.0-build-1234567890-abcdefghijklmnż");
    printer.Set(FirmwareDriver::General::DotsPerInch, 600);
    printer.Set(FirmwareDriver::General::UserPrintheadPressure, 50);
    printer.Set(Labels::SubstrateMode, 3);
    printer.Set(Labels::SubstrateHeight, 5000);
    printer.Set(Labels::HaldenLabelRollType, 0);
    printer.Set(Labels::HaldenLabelThermalPrintingMethod, 0);
    printer.Set(Labels::SubstratePartNumber, "MANUAL");
    printer.Set(FirmwareDriver::RibbonPrinterProperties::RibbonMode, 0);
    printer.Set(FirmwareDriver::AccessoryProperties::PostPrintAccessoryType, 4);
    printer.Set(FirmwareDriver::AccessoryProperties::EndCutterSubType, 0x103);
    printer.Set(JobHandler::General::SubstrateCutPosition, 0x10001);
    printer.Set(Application::PrintOperations::EndOfJobCutType, 1);
    printer.Set(NetworkConfigManager::Adapterdm0::MacAddress, "");
    printer.Set(NetworkConfigManager::Adapterdm0::IsConnected, false);
    printer.Set(NetworkConfigManager::Adapterwlan0::MacAddress, "");
    printer.Set(NetworkConfigManager::Adapterwlan0::EnableWirelessNetwork, false);
    printer.Set(BluetoothDriver::Bluetooth::BluetoothEnabled, false);
    printer.Set(Application::DisplayPreferences::VirtualKeyboardLocales, "en,de,fr,es");
    printer.Set(Application::DisplayPreferences::MeasurementUnit, 1);
    printer.Set(Application::DisplayPreferences::HourFormat24, true);
    printer.Set(SystemManager::General::SystemTimeZone, 17);
    // PageShowsTheUsersLanguage expects this zero to read as Never and not as a time.
    printer.Set(FirmwareDriver::General::SleepTimeOnAcPower, 0);
    printer.Set(JobHandler::PrintOperations::PathToStoredJobs, "/HardDisk/JobStore");
}

/// Labels on which a strip takes many pages, and a cutter behind the last.
static void SetLow(Printer &printer) {
    SetInches(printer);
    // The base has 24000, so a page holds less than a thirteenth of that height and the strip has
    // to be split much more often.
    printer.Set(FirmwareDriver::SubstratePrinterProperties::SubstrateHeight, 1800);
    printer.Set(FirmwareDriver::AccessoryProperties::PostPrintAccessoryType, 1);
    printer.Set(FirmwareDriver::AccessoryProperties::EndCutterSubType, 2);
    printer.Set(JobHandler::General::SubstrateCutPosition, 2);
}

class TestStripsTest : public QObject {
    Q_OBJECT

private slots:
    // Qt Test runs this once before the first test function, so the feature file is in place
    // before any model is made. The file is closed when the function returns.
    void initTestCase() {
        const QString folder = qEnvironmentVariable("ZEKO_ROOT") + "/boot/SystemFeatures";
        QVERIFY(QDir().mkpath(folder));
        QFile file(folder + "/systemfeatures.json");
        QVERIFY(file.open(QIODevice::WriteOnly));
        file.write(QString(R"({"features": ["%1"]})")
                       .arg(QString::fromStdString(FeatureNames::haldenMediaSupport))
                       .toUtf8());
    }

    /// What the printer gets, to the letter: the settings, the devices and the dots.
    void StripsArePrinted_data() {
        QTest::addColumn<Setting>("set");
        // The column holds a Setting, and Qt Test checks the type of what is streamed in, so the
        // bare function has to be wrapped.
        QTest::newRow("inches") << Setting(SetInches);
        QTest::newRow("manual") << Setting(SetManual);
        QTest::newRow("low") << Setting(SetLow);
    }
    void StripsArePrinted() {
        QFETCH(Setting, set);
        // The stored strips are compared with this translator installed, so a strip text that went
        // through translation would show up in brackets. Its destructor takes it out of the
        // application again, and later tests see plain texts.
        Brackets brackets;
        QVERIFY(QCoreApplication::installTranslator(&brackets));
        Printer printer;
        set(printer);
        QStringList sent;
        // The order of the three strips is the order of their parts in the stored file.
        printer.configuration->printStatus();
        sent += printer.Sent();
        printer.devices->printDeviceList();
        sent += printer.Sent();
        printer.dots->printPixelArray();
        sent += printer.Sent();

        // The name of the data row is also the name of the file, so "low" is compared with low.zpl
        // and a new row needs a file of its own.
        QFile file(InProject(QString("tests/teststrips/%1.zpl").arg(QTest::currentDataTag())));
        QVERIFY(file.open(QIODevice::ReadOnly));
        // Split into lines, a mismatch is reported by the index of the first line that differs
        // instead of as one long text.
        QCOMPARE((sent.join('\n') + '\n').split('\n'),
                 QString::fromUtf8(file.readAll()).split('\n'));
    }

    void AbsurdWidthIsCutShort() {
        Printer printer;
        // This is the largest unsigned 32-bit number, so working out dots from it in 32 bits would
        // overflow.
        printer.Set(FirmwareDriver::SubstratePrinterProperties::ZplLabelWidthInMils, 4294967295U);
        printer.dots->printPixelArray();
        // The box is 32000 dots wide, a fixed limit that no longer follows the label.
        QVERIFY(printer.Sent().contains("^GB32000,,1^FS"));
    }

    void TextsAreNoCommands() {
        Printer printer;
        // The two command prefixes become characters that also occur in the serial number below.
        printer.Set(ZplHost::PrintOperations::ZPLFormatCharacter, "_");
        printer.Set(ZplHost::PrintOperations::ZPLControlCharacter, "-");
        printer.Set(FirmwareDriver::ProductInfo::PrinterSerialNumber, "SN_1-2");
        printer.devices->printDeviceList();
        QVERIFY(printer.Sent().contains(R"(_FH\_FDSerial Number: SN\5F1\2D2_FS)"));
    }

    void PageShowsTheUsersLanguage() {
        Brackets brackets;
        QVERIFY(QCoreApplication::installTranslator(&brackets));
        Printer printer;
        SetManual(printer);
        KQPrinterConfigurationTestStrip &strip = *printer.configuration;
        QCOMPARE(strip.getStringPrintheadPressure(), "<Printhead Presssure>");
        // 4000 mils are 4 inches, and 4 times 25.4 is 101.60; the unit follows from
        // MeasurementUnit 1.
        QCOMPARE(strip.getPrintSpeed(), "101.60 mm/s");
        // SetInches left 80 percent here, but with the manual settings the page shows dashes
        // instead of a number.
        QCOMPARE(strip.getMediaRemaining(), "--- %");
        QCOMPARE(strip.getCutPosition(), "<End Of Job - Perf Cut>");
        QCOMPARE(strip.getPowerSaveMode(), "<Never>");
        QCOMPARE(strip.getTPHTemperature(), "31 ºC");
        // The page shows the version whole, with the last letter that does not fit on the strip.
        QCOMPARE(strip.getFirmwareVersion(), "1.0.0.0-build-1234567890-abcdefghijklmnż");
        QCOMPARE(printer.devices->getBluetooth(), "<Support>/<Not Active>");
        QCOMPARE(printer.devices->getStringWifi(), "<Wi-FI>");

        // The strip has what the page showed last.
        QCOMPARE(strip.getWrongLabel(), "<On>");
        // No getter is called between this change and the printing, so the strip still says On, as
        // read above.
        printer.Set(Application::PrintOperations::ShowWrongLabelWarning, false);
        strip.printStatus();
        // The same texts stand here without brackets although the translator is installed: only
        // the page is translated.
        QVERIFY(printer.Sent().contains("FDWrong Label^FS^FO600,3890^FDOn^FS"));
    }

    /// Each strip is printed at 300 dpi. The second one begins before the first is done.
    void ResolutionComesBack() {
        Printer printer;
        SetInches(printer);
        const auto dpi = OwnProperty(printer.manager, ZplHost::PrintOperations::ZPLEmulatedDpi);
        // Plays the printer's report about the job. Processing events lets work queued for this
        // thread run before the next check.
        const auto complete = [&](bool value) {
            printer.Set(FirmwareDriver::PrintOperations::JobPrintingComplete, value);
            QCoreApplication::processEvents();
        };
        printer.dots->printPixelArray();
        complete(false);
        // Now the resolution is already 300. Had this start stored the current value again, the
        // original 203 would be lost.
        printer.devices->printDeviceList();
        QCOMPARE(dpi->GetValue(), 300u);
        // The next start would find it there.
        const auto kept =
            OwnProperty(printer.manager, Application::PrintOperations::ZplDpiBeforeStrip);
        QCOMPARE(kept->GetValue(), 203u);
        // The page goes on showing the user's 203, not the 300 that lasts only for the strip.
        QCOMPARE(printer.configuration->getZplDpi(), "203");
        complete(true);
        // Zero means that nothing waits to be put back.
        QCOMPARE(kept->GetValue(), 0u);
        QCOMPARE(dpi->GetValue(), 203u);
        // A later job that is no strip must leave the user's new choice alone: with nothing kept,
        // its end changes nothing.
        dpi->SetValue(600);
        complete(false);
        complete(true);
        QCOMPARE(dpi->GetValue(), 600u);
    }

    /// It never got it, so the next start has to.
    void ResolutionOfALostPrinterIsKept() {
        const auto manager = TestApplication::MakeManager();
        manager->StartThread();
        OwnProperty(manager, ZplHost::PrintOperations::ZPLEmulatedDpi)->SetValue(203);
        // The test holds no reference to the sender and never reports a finished job, so nothing
        // here puts the 203 back.
        ZPLPrintJobInterface::Create(manager, std::make_shared<NotingClient>(manager))->Launch("");
        const auto kept = OwnProperty(manager, Application::PrintOperations::ZplDpiBeforeStrip);
        QCOMPARE(kept->GetValue(), 203u);
        // Back to zero, the state in which nothing is waiting, so that this value is not left
        // behind.
        kept->SetValue(0);
    }

    /// Nobody has to open the page first.
    void AdaptersAreKnownFromTheStart_data() {
        QTest::addColumn<QString>("ethernet");
        QTest::addColumn<QString>("wifi");
        QTest::newRow("full") << "Support/100baseTx/Active"
                              << "Support/Active";
        QTest::newRow("basic") << "Not Support"
                               << "Not Support";
    }
    void AdaptersAreKnownFromTheStart() {
        QFETCH(QString, ethernet);
        QFETCH(QString, wifi);
        // The row name is passed on as the profile of the service. The service is declared before
        // the application and so outlives it.
        PrinterService service({"--profile", QTest::currentDataTag()});
        TestApplication application;
        const auto &manager = application.manager;
        const auto &client = application.client;
        const auto wired = NetworkInterface::Create(manager, client);
        const auto wireless = WirelessNetworkInterface::Create(nullptr, manager, client);
        const auto devices = MakeFacade<KQDeviceListTestStrip>();
        // Media and sender may be null here because the test only reads adapter texts and prints
        // nothing.
        KQDeviceListTestStrip::ConnectModel(
            devices, std::make_shared<DeviceListTestStrip>(manager, client, nullptr, nullptr));
        QCOMPARE(devices->getEthernet(), ethernet);
        QCOMPARE(devices->getWifi(), wifi);
    }

    /// What no other model holds is asked for when the pages are shown, unless the printer lacks
    /// it.
    void LooksUpAndPrints() {
        PrinterService service({"--without", "printheadPressureSettings"});
        // The value has to be there before the application connects, since it is what the strip
        // must give back at the end.
        QVERIFY(service.Set("ZplHost", "PrintOperations", "ZPLEmulatedDpi", "203"));
        TestApplication application;
        const auto facade = MakeFacade<KQPrinterConfigurationTestStrip>();
        QSignalSpy lookedUp(facade.get(), &KQPrinterConfigurationTestStrip::lookedUp);
        auto sender = ZPLPrintJobInterface::Create(application.manager, application.client);
        KQPrinterConfigurationTestStrip::ConnectModel(
            facade, PrinterConfigurationTestStrip::Create(application.manager, application.client,
                                                          nullptr, nullptr, sender));
        facade->lookUp();
        // The lookup answers later through its signal, so the getters below are read only after it
        // has come, and it must come once.
        QTRY_COMPARE(lookedUp.size(), 1);
        QCOMPARE(facade->getHostName(), "desk-printer");
        QCOMPARE(facade->getDefaultStorage(), "Internal");

        facade->printStatus();
        QVERIFY(
            service.WaitFor("FirmwareDriver", "PrintOperations", "JobPrintingComplete", "true"));
        // The whole history of the property counts: 300 for the strip, then the 203 set above once
        // the job is complete.
        QTRY_COMPARE(service.Received("ZplHost", "PrintOperations", "ZPLEmulatedDpi"),
                     QStringList({"300", "203"}));
        QCOMPARE(service.Log(), QByteArray());
    }

    /// The printer offers it a while after its start, and the settings wait for it.
    void FindsTheResolutionOfALateHost() {
        constexpr auto dpi = ZplHost::PrintOperations::ZPLEmulatedDpi;
        PrinterService service;
        QVERIFY(service.SetOutcome(dpi.component, dpi.group, dpi.name, "silence"));
        TestApplication application;
        auto &patience = *AppSettings::GetInstance();
        // The service stays silent about this property, so a short wait keeps the creation of the
        // sender from holding up the test. The settings object is shared, hence the longer wait is
        // set again right after.
        patience.ExternalPropertySubscriptionTimeoutMS(100);
        const auto sender = ZPLPrintJobInterface::Create(application.manager, application.client);
        patience.ExternalPropertySubscriptionTimeoutMS(3000);
        QVERIFY(service.SetOutcome(dpi.component, dpi.group, dpi.name, "success"));
        // Now the service answers, so the property turns up after the sender was made without it.
        application.client->SubscribeToProperty<UInt32Property>(dpi.component, dpi.group, dpi.name,
                                                                3000);
        sender->Launch("");
        application.WaitForPrinter();
        // The 300 arrives although the sender had found no such property when it was created.
        QCOMPARE(service.Received(dpi.component, dpi.group, dpi.name), QStringList("300"));
    }

    void NothingHappensWithoutPrinter() {
        // No model is connected: printing and looking up must do nothing, values are empty, and
        // fixed texts are still there.
        KQPrinterConfigurationTestStrip strip;
        strip.printStatus();
        strip.lookUp();
        QCOMPARE(strip.getPrintSpeed(), "");
        QCOMPARE(strip.getStringOn(), "On");
    }
};

ZEKO_TEST_MAIN(QCoreApplication, TestStripsTest)
#include "TestStripsTest.moc"
