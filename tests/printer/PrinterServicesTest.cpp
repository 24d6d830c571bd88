/*
 * Drives script prompts, the opening of an application by a remote client, and upgrades by command
 * or by file transfer. Each test connects one facade to a model on the application's manager and
 * client, lets the printer service set a property or play a scenario, and checks what the facade
 * shows. Where the page acts, the tests also look at what reached the printer service. Changes
 * cross between the two sides with a delay, hence the polling.
 */
#include "ComponentIdentifiers.h"
#include "PropertyGroups.h"
#include "PropertyNames.h"
#include "jobs/manual/KQRemoteControlInterface.h"
#include "printer/KQRemoteUpgradeInterface.h"
#include "printer/KQScriptInterface.h"
#include "printer/KQUpgradeInterface.h"
#include "support/PrinterService.h"
#include "support/TestApplication.h"
#include "support/TestMain.h"

static const std::string launcher = ComponentIdentifiers::UpgradeLauncher;
static const std::string upgrades = PropertyGroups::UpgradeOperations;

/// Scripts, remote clients and upgrades.
class PrinterServicesTest : public QObject {
    Q_OBJECT

private slots:
    void init() {
        printer = std::make_unique<PrinterService>();
        application = std::make_unique<TestApplication>();
    }
    void cleanup() {
        application.reset();
        printer.reset();
    }

    void PromptShowsSuggestedAnswer_data() {
        QTest::addColumn<QString>("value");
        QTest::addColumn<QString>("text");
        QTest::newRow("suggested") << "5"
                                   << "Quantity? [default: 5]";
        QTest::newRow("none") << ""
                              << "Quantity?";
    }
    // A suggested value of 5 is appended to the prompt as "[default: 5]"; with an empty value the
    // text stands alone.
    void PromptShowsSuggestedAnswer() {
        QFETCH(QString, value);
        QFETCH(QString, text);
        const auto facade = MakeFacade<KQScriptInterface>();
        KQScriptInterface::ConnectModel(
            facade, ScriptInterface::Create(application->manager, application->client));
        QVERIFY(printer->Play("prompt", {"text=Quantity?", "value=" + value.toStdString()}));
        QTRY_VERIFY(facade->isScriptPrompt());
        QTRY_COMPARE(facade->scriptPromptText(), text);

        // Writing the answer closes the prompt, though its text stays readable afterwards.
        facade->setProperty("scriptPromptValue", "7");
        QTRY_VERIFY(!facade->isScriptPrompt());
        // Lets values still on their way arrive, so that one sent twice would show below.
        application->WaitForPrinter();
        QCOMPARE(facade->scriptPromptText(), text);
        // The printer has to be sent the text once, with the suggestion in it, just as the page
        // shows it.
        QCOMPARE(printer->Received(ComponentIdentifiers::JobHandler, PropertyGroups::General,
                                   PropertyNames::ScriptPromptText),
                 QStringList{text});
    }

    void RemoteClientOpensApplication() {
        const auto facade = MakeFacade<KQRemoteControlInterface>();
        KQRemoteControlInterface::ConnectModel(
            facade,
            std::make_shared<RemoteControlInterface>(application->manager, application->client));
        application->WaitForPrinter();
        QVERIFY(printer->Set(ComponentIdentifiers::PerMainAndApps,
                             PropertyGroups::RemoteControlProtocol, PropertyNames::RemoteOpenApp,
                             "Settings"));
        QTRY_COMPARE(facade->remoteOpenApp(), "Settings");
    }

    void PageUpgradesFirmware() {
        const auto facade = MakeFacade<KQUpgradeInterface>();
        KQUpgradeInterface::ConnectModel(
            facade, std::make_shared<UpgradeInterface>(application->manager, application->client));
        QVERIFY(printer->Set(ComponentIdentifiers::FirmwareDriver, PropertyGroups::Error,
                             PropertyNames::BatteryTooLowToUpgrade, "true"));
        QTRY_VERIFY(facade->GetBatteryTooLowProperty());
        facade->setProperty("triggerFirmwareUpgradeProperty", true);
        // The trigger reads false again straight after the write; that the command went out shows
        // in the loop at the end.
        QVERIFY(!facade->property("triggerFirmwareUpgradeProperty").toBool());
        QTRY_COMPARE(facade->upgradeStatusProperty(), 1u);
        QCOMPARE(facade->upgradePercentageProperty(), 100u);

        // False is a value to be sent here, not the absence of a command: the loop expects it to
        // arrive as "false".
        facade->setProperty("exitFirmwareUpgradeProperty", false);
        facade->triggerSystemReboot();
        // Comparing with a list of one value also fails if a command has been sent twice by then.
        for (const auto &[command, value] :
             {std::pair(PropertyNames::TriggerFirmwareUpgrade, "true"),
              std::pair(PropertyNames::ExitFirmwareUpgrade, "false"),
              std::pair(PropertyNames::TriggerSystemReboot, "true")})
            QTRY_COMPARE(printer->Received(launcher, upgrades, command), QStringList{value});
    }

    /// The transfer waits until the page has seen each of its steps.
    void PageFollowsFileTransfer_data() {
        QTest::addColumn<bool>("succeeds");
        QTest::newRow("received") << true;
        QTest::newRow("broken off") << false;
    }
    void PageFollowsFileTransfer() {
        QFETCH(bool, succeeds);
        const auto facade = MakeFacade<KQRemoteUpgradeInterface>();
        KQRemoteUpgradeInterface::ConnectModel(
            facade,
            std::make_shared<RemoteUpgradeInterface>(application->manager, application->client));
        // What an earlier transfer left.
        facade->setProperty("fileTransferSucceeded", !succeeds);
        // Both flags are preset to the opposite of the coming result: in the "received" row failed
        // is true and succeeded false. The slot below then sees whether the new transfer has
        // cleared them.
        facade->setProperty("fileTransferFailed", succeeds);
        QList<uint> percentages;
        connect(facade.get(), &KQRemoteUpgradeInterface::fileTransferStatusChangedChanged, this,
                [&] {
                    QVERIFY(facade->fileTransferInProgress());
                    QVERIFY(!facade->fileTransferSucceeded() && !facade->fileTransferFailed());
                    percentages += facade->fileTransferProgressPercentage();
                    // Releases the next step; without it the list would stop at its first
                    // percentage.
                    facade->remoteUpgradeStatusChangeProcessed();
                });
        QVERIFY(printer->SetOutcome(ComponentIdentifiers::PropertyServer, PropertyGroups::General,
                                    PropertyNames::FileTransferStatus,
                                    succeeds ? "success" : "refusal"));
        QVERIFY(printer->Play("transfer", {"name=upgrade.bin", "size=200"}));
        // The steps are thirds rounded down, so one third gives 33 and two thirds give 66. The
        // transfer that is broken off passes the same four steps, so 100 percent does not mean
        // success; the flags below tell the result.
        QTRY_COMPARE(percentages, (QList<uint>{0, 33, 66, 100}));
        QTRY_VERIFY(!facade->fileTransferInProgress());
        QCOMPARE(facade->fileTransferSucceeded(), succeeds);
        QCOMPARE(facade->fileTransferFailed(), !succeeds);
        QCOMPARE(facade->fileTransferFileName(), "upgrade.bin");
    }

private:
    std::unique_ptr<PrinterService> printer;
    std::unique_ptr<TestApplication> application;
};

ZEKO_TEST_MAIN(QGuiApplication, PrinterServicesTest)
#include "PrinterServicesTest.moc"
