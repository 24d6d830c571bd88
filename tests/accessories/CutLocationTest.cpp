/*
 * Checks KQCutLocation, the facade a page uses, together with its CutLocation model and a
 * PrinterService. The menu index and the printer's cut position are numbered differently, so the
 * tables check the translation both ways: from the printer to the value property, and from the
 * property to the signal and the printer. The last test checks that row counts outlive the
 * application.
 */
#include "ComponentIdentifiers.h"
#include "PropertyGroups.h"
#include "PropertyNames.h"
#include "accessories/KQCutLocation.h"
#include "support/PrinterService.h"
#include "support/TestApplication.h"
#include "support/TestMain.h"

static const std::string jobs = ComponentIdentifiers::JobHandler;
static const std::string general = PropertyGroups::General;
static const std::string cutPosition = PropertyNames::SubstrateCutPosition;

class CutLocationTest : public QObject {
    Q_OBJECT

private slots:
    void init() {
        // The service has to exist before the application that connects to it. The cleanup goes
        // the other way round, from the facade down to the printer.
        printer = std::make_unique<PrinterService>();
        application = std::make_unique<TestApplication>();
        facade = MakeFacade<KQCutLocation>();
    }
    void cleanup() {
        facade.reset();
        application.reset();
        printer.reset();
    }

    void MenuShowsPosition_data() {
        QTest::addColumn<QString>("position");
        QTest::addColumn<uint>("index");
        QTest::newRow("end of label") << "0" << 0u;
        QTest::newRow("end of job") << "1" << 1u;
        // From here on index and position part: position 2 is index 3, and position 4 is index 2.
        QTest::newRow("never") << "2" << 3u;
        // Position 3 has no entry of its own in the menu and is shown as index 1, like the end of
        // job.
        QTest::newRow("as the print file says") << "3" << 1u;
        QTest::newRow("after a set") << "4" << 2u;
        QTest::newRow("after a set, both cuts") << "5" << 4u;
    }
    void MenuShowsPosition() {
        QFETCH(QString, position);
        QFETCH(uint, index);
        printer->Set(jobs, general, cutPosition, position.toStdString());
        Connect();
        QCOMPARE(facade->property("value").toUInt(), index);
    }

    void PageChoosesPosition_data() {
        QTest::addColumn<uint>("index");
        QTest::addColumn<QStringList>("received");
        QTest::addColumn<QList<uint>>("signalled");
        QTest::newRow("end of label") << 0u << QStringList{"0"} << QList<uint>{0};
        // Index 1 is what the menu already stands at, so choosing it gives neither a signal nor a
        // message.
        QTest::newRow("the present one") << 1u << QStringList() << QList<uint>();
        QTest::newRow("after a set") << 2u << QStringList{"4"} << QList<uint>{4};
        QTest::newRow("never") << 3u << QStringList{"2"} << QList<uint>{2};
        QTest::newRow("after a set, both cuts") << 4u << QStringList{"5"} << QList<uint>{5};
        // The largest uint stands for the position without a menu entry and is sent as 3. Index 5,
        // below, matches nothing and is ignored.
        QTest::newRow("as the print file says") << -1u << QStringList{"3"} << QList<uint>{3};
        QTest::newRow("unknown") << 5u << QStringList() << QList<uint>();
    }
    void PageChoosesPosition() {
        QFETCH(uint, index);
        QFETCH(QStringList, received);
        QFETCH(QList<uint>, signalled);
        QList<uint> told;
        Connect();
        connect(facade.get(), &KQCutLocation::valueChanged,
                [&](uint position) { told += position; });
        facade->setProperty("value", index);
        // The signal comes while the property is being set, so it can be compared at once. The
        // printer's side needs the wait that follows.
        QCOMPARE(told, signalled);
        application->WaitForPrinter();
        QCOMPARE(printer->Received(jobs, general, cutPosition), received);
    }

    void RowsSurviveRestart() {
        Connect();
        facade->setProperty("cutAfterSetValueShear", 7);
        // The facade goes before the application whose manager its model uses. The printer keeps
        // running; the 7 has to be found again by the new application, while the perforated rows,
        // not touched here, stay at 1.
        facade.reset();
        application.reset();
        application = std::make_unique<TestApplication>();
        facade = MakeFacade<KQCutLocation>();
        Connect();
        QCOMPARE(facade->cutAfterSetValueShear(), 7u);
        QCOMPARE(facade->cutAfterSetValuePerforated(), 1u);
    }

private:
    void Connect() {
        KQCutLocation::ConnectModel(
            facade, std::make_shared<CutLocation>(application->manager, application->client));
    }

    std::unique_ptr<PrinterService> printer;
    std::unique_ptr<TestApplication> application;
    std::shared_ptr<KQCutLocation> facade;
};

ZEKO_TEST_MAIN(QGuiApplication, CutLocationTest)
#include "CutLocationTest.moc"
