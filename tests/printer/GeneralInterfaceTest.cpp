/*
 * Checks the general facade against a running printer service, in both directions: what a page
 * sets must reach the printer, and what the printer sets must show in the facade. Changes travel
 * between the two with a delay, so most results are waited for. Service, application and facade
 * are made anew for each test, in this order, and released in reverse.
 */
#include "ComponentIdentifiers.h"
#include "PropertyGroups.h"
#include "PropertyNames.h"
#include "printer/KQGeneralInterface.h"
#include "support/PrinterService.h"
#include "support/TestApplication.h"
#include "support/TestMain.h"

static const std::string firmware = ComponentIdentifiers::FirmwareDriver;
static const std::string general = PropertyGroups::General;
static const std::string backlight = PropertyNames::LcdBacklightBrightness;

class GeneralInterfaceTest : public QObject {
    Q_OBJECT

private slots:
    void init() {
        printer = std::make_unique<PrinterService>();
        application = std::make_unique<TestApplication>();
        facade = MakeFacade<KQGeneralInterface>();
        KQGeneralInterface::ConnectModel(
            facade, GeneralInterface::Create(application->manager, application->client));
    }
    void cleanup() {
        facade.reset();
        application.reset();
        printer.reset();
    }

    // The printer counts backwards in hundredths of a percent: 0 is brightest, 10000 is dark, so
    // 2500 shows as 75. A user's 150 is cut to 100. The printer's 2050 would be 79.5 percent; it
    // shows as 79, and the value that belongs to 79, 2100, is written back.
    void BrightnessFollowsUserAndPrinter_data() {
        QTest::addColumn<bool>("byUser");
        QTest::addColumn<int>("set");
        QTest::addColumn<uint>("percent");
        QTest::addColumn<QString>("backlight");

        QTest::newRow("brightest") << true << 100 << 100u << "0";
        QTest::newRow("beyond") << true << 150 << 100u << "0";
        QTest::newRow("printer") << false << 2500 << 75u << "2500";
        QTest::newRow("printer, rounded") << false << 2050 << 79u << "2100";
        QTest::newRow("printer, darkest") << false << 10000 << 0u << "10000";
    }
    void BrightnessFollowsUserAndPrinter() {
        QFETCH(bool, byUser);
        QFETCH(int, set);
        QFETCH(uint, percent);
        QFETCH(QString, backlight);
        // No row expects 80, so the wait below cannot succeed on the starting value.
        QCOMPARE(facade->userScreenIntensity(), 80u);
        if (byUser)
            facade->setProperty("userScreenIntensity", set);
        else
            printer->Set(firmware, general, ::backlight, std::to_string(set));
        // The local backlight is the expected value and hides the property name of the same name,
        // hence the "::" in front of the latter.
        QTRY_COMPARE(facade->userScreenIntensity(), percent);
        QTRY_COMPARE(printer->Get(firmware, general, ::backlight), backlight);
    }

    void ChipIsReadOnlyUnderClosedHead() {
        // Updated only by the signal from here on, like a binding on a page, so a change without a
        // signal fails too.
        bool shown = facade->nimBitReadInProgress();
        connect(facade.get(), &KQGeneralInterface::nimBitReadInProgressChanged, this,
                [&] { shown = facade->nimBitReadInProgress(); });
        const auto setOpen = [&](const char *isOpen) {
            printer->Set(firmware, PropertyGroups::Error, PropertyNames::HeadOpenError, isOpen);
        };
        const auto setRead = [&](const char *isRead) {
            printer->Set(firmware, general, PropertyNames::NimbitRead, isRead);
        };
        setOpen("false");
        setRead("false");
        QTRY_VERIFY(shown);
        setRead("true");
        QTRY_VERIFY(!shown);
        setRead("false");
        QTRY_VERIFY(shown);
        // The chip is still unread here, so it is the open head alone that must end the reading.
        setOpen("true");
        QTRY_VERIFY(!shown);
    }

    void PasswordIsComparedButNotRead() {
        int told = 0;
        connect(facade.get(), &KQGeneralInterface::adminPasswordChanged, this, [&] { ++told; });
        QVERIFY(!facade->isAdminPasswordSet());
        // As long as no password is set, the empty one matches.
        QVERIFY(facade->verifyAdminPassword(""));

        // The umlaut shows that the text reaches the printer undamaged, and the check with a small
        // first letter that case counts.
        facade->setAdminPassword("Schlüssel1");
        QVERIFY(told > 0);
        QVERIFY(facade->isAdminPasswordSet());
        QVERIFY(facade->verifyAdminPassword("Schlüssel1"));
        QVERIFY(!facade->verifyAdminPassword("schlüssel1"));
        QVERIFY(printer->WaitFor(ComponentIdentifiers::SystemManager, general,
                                 PropertyNames::ClearTextAdminPassword, "Schlüssel1"));

        // Setting an empty password removes it.
        facade->setAdminPassword("");
        QVERIFY(!facade->isAdminPasswordSet());
    }

private:
    std::unique_ptr<PrinterService> printer;
    std::unique_ptr<TestApplication> application;
    std::shared_ptr<KQGeneralInterface> facade;
};

ZEKO_TEST_MAIN(QGuiApplication, GeneralInterfaceTest)
#include "GeneralInterfaceTest.moc"
