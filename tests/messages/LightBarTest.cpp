/*
 * Checks which colours reach the printer's light bar, by running a LightBar against a
 * PrinterService and reading back what the service received. Severities come in through
 * ShowSeverity, while an upgrade is announced by a property set on the printer's side. Values
 * given to Set do not appear among the received ones, so the colours in the lists were sent by the
 * bar. The printer is declared before the application and the bar and thus outlives both.
 */
#include "messages/LightBar.h"
#include "ComponentIdentifiers.h"
#include "PropertyGroups.h"
#include "PropertyNames.h"
#include "support/PrinterService.h"
#include "support/TestApplication.h"
#include "support/TestMain.h"

class LightBarTest : public QObject {
    Q_OBJECT

    static QStringList Colors(const PrinterService &printer) {
        return printer.Received(ComponentIdentifiers::FirmwareDriver, PropertyGroups::General,
                                PropertyNames::LightbarColor);
    }

    static bool SetUpgrading(PrinterService &printer, const char *upgrading) {
        return printer.Set(ComponentIdentifiers::UpgradeLauncher, PropertyGroups::UpgradeOperations,
                           PropertyNames::UpgradeInProgress, upgrading);
    }

private slots:
    void ShowsHowSevereAMessageIs() {
        const PrinterService printer;
        TestApplication application;
        const auto bar = LightBar::Create(application.manager, application.client);
        // Error gives 0, Warning 2, Question and the empty word 1. The lower-case error at the end
        // sends nothing, so six calls leave five colours.
        for (const char *severity : {"Error", "Warning", "Question", "Warning", "", "error"})
            bar->ShowSeverity(severity);
        application.WaitForPrinter();
        QCOMPARE(Colors(printer), QStringList({"0", "2", "1", "2", "1"}));
        QCOMPARE(printer.Received(ComponentIdentifiers::FirmwareDriver, PropertyGroups::General,
                                  PropertyNames::LightbarBlinkEnable),
                 QStringList(5, "false"));
    }

    void UpgradeTakesTheBar_data() {
        QTest::addColumn<QString>("before");
        QTest::addColumn<QString>("toldMeanwhile");
        QTest::addColumn<QString>("after");
        QTest::newRow("warning stays") << "2"
                                       << "unknown"
                                       << "2";
        QTest::newRow("warning ends") << "2"
                                      << "Info"
                                      << "1";
        QTest::newRow("error comes") << "1"
                                     << "Error"
                                     << "0";
        // 5 is none of the colours that severities give here, and the bar does not bring it back
        // but sends 1.
        QTest::newRow("colour of the printer's own") << "5"
                                                     << "unknown"
                                                     << "1";
    }
    void UpgradeTakesTheBar() {
        QFETCH(QString, before);
        QFETCH(QString, toldMeanwhile);
        QFETCH(QString, after);
        PrinterService printer;
        TestApplication application;
        const auto bar = LightBar::Create(application.manager, application.client);
        QVERIFY(printer.Set(ComponentIdentifiers::FirmwareDriver, PropertyGroups::General,
                            PropertyNames::LightbarColor, before.toStdString()));
        QVERIFY(SetUpgrading(printer, "true"));
        // The 0 must have arrived before the severity is told, or the severity might not fall
        // within the upgrade. It is held back until the end: with Info the list grows from 0 to 0,
        // 1, and with Error the 0 is sent a second time.
        QTRY_COMPARE(Colors(printer), QStringList{"0"});
        bar->ShowSeverity(toldMeanwhile.toStdString());
        QVERIFY(SetUpgrading(printer, "false"));
        QTRY_COMPARE(Colors(printer), QStringList({"0", after}));
    }

    void UpgradeThatRanBeforeTheStartLeavesNoError() {
        PrinterService printer;
        QVERIFY(SetUpgrading(printer, "true"));
        TestApplication application;
        const auto bar = LightBar::Create(application.manager, application.client);
        QVERIFY(SetUpgrading(printer, "false"));
        // The exact list shows that no 0 was sent before the 1, although the upgrade was still
        // running when the bar was created.
        QTRY_COMPARE(Colors(printer), QStringList{"1"});
    }
};

ZEKO_TEST_MAIN(QGuiApplication, LightBarTest)
#include "LightBarTest.moc"
