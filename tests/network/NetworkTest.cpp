/*
 * Checks the wired network page and its controller against a PrinterService: what is sent, in
 * which order, and what the page shows afterwards. Connect starts the service with a profile and
 * stacks application, model and facade on it, and cleanup takes them down from the top. Changes
 * made on either side arrive later, so the tests wait with QTRY or WaitForPrinter before they
 * judge. The service's list of sets holds what the application wrote, not what a test put in
 * through Set.
 */
#include "ComponentIdentifiers.h"
#include "PropertyGroups.h"
#include "network/KQNetworkInterface.h"
#include "network/NetworkStatusChecker.h"
#include "network/ZEKONetworkController.h"
#include "support/PrinterService.h"
#include "support/TestApplication.h"
#include "support/TestMain.h"

static const std::string network = ComponentIdentifiers::NetworkConfigManager;
static const std::string adapter = PropertyGroups::Adapterdm0;

class NetworkTest : public QObject {
    Q_OBJECT

private slots:
    void PageLearnsWhatIsInForce_data() {
        QTest::addColumn<std::string>("outcome");
        QTest::addColumn<bool>("isConnected");
        QTest::addColumn<bool>("isError");
        QTest::newRow("applied") << std::string("success") << true << false;
        QTest::newRow("refused") << std::string("refusal") << true << true;
        QTest::newRow("silence") << std::string("silence") << true << false;
        QTest::newRow("silence without a link") << std::string("silence") << false << true;
    }
    void PageLearnsWhatIsInForce() {
        QFETCH(std::string, outcome);
        QFETCH(bool, isConnected);
        QFETCH(bool, isError);
        Connect("full");
        // Silence has to be waited out, so the pace is lowered for it. The pace is static and
        // outlasts the row, hence each row sets it.
        NetworkStatusChecker::pace = outcome == "silence" ? 0.002 : 1;
        QVERIFY(printer->SetOutcome(network, adapter, "SubmitConfig", outcome));
        QVERIFY(printer->Set(network, adapter, "IsConnected", isConnected ? "true" : "false"));
        QTRY_COMPARE(facade->isConnected(), isConnected);

        facade->setProperty("isDHCPEnabled", false);
        facade->setProperty("ipAddress", "192.0.2.77");
        facade->configureNetwork();
        QVERIFY(facade->configInProgress());
        QTRY_VERIFY(!facade->configInProgress());
        // A refusal is an error even with the link up. Silence is judged by the link: no error
        // while it is up, an error when it is down.
        QCOMPARE(model->configError->GetValue(), isError);
        QCOMPARE(facade->isConnected(), isConnected);
        const QString path = "NetworkConfigManager/Adapterdm0/";
        // Submitting comes last, when the settings it applies have arrived.
        QCOMPARE(printer->Sets().filter(path),
                 QStringList({path + "IsDHCPEnabled = false", path + "IpAddress = 192.0.2.77",
                              path + "SubmitConfig = true"}));
    }

    void PrinterWithoutAdapterIsNotAsked() {
        Connect("basic");
        QCOMPARE(facade->ipAddress(), "---");
        QCOMPARE(facade->rawPort(), 9100u);
        facade->configureNetwork();
        // Without this wait an empty list would prove nothing, as a request could still be on its
        // way.
        application->WaitForPrinter();
        QCOMPARE(printer->Sets(), QStringList());
    }

    void PrinterNameKeepsItsLetters() {
        Connect("full");
        // The ü takes two bytes in UTF-8, so widening byte by byte would give five characters
        // instead of four.
        QVERIFY(printer->Set(network, PropertyGroups::General, "HostName", "Büro"));
        const auto controller = ZEKONetworkController::Create(application->client);
        QTRY_COMPARE(controller->PrinterName(), L"Büro");
    }

    void FormerAddressComesBack() {
        Connect("full");
        const auto controller = ZEKONetworkController::Create(application->client);
        const auto cable = controller->GetNetwork();
        controller->RestoreSettings(); // nothing is saved yet
        // Kept as a separate string, because IPAddress gives the new address later on.
        const std::string former = cable->IPAddress();
        controller->SaveSettings();
        controller->RestoreSettings(); // nothing has changed
        QCOMPARE(printer->Sets(), QStringList());

        cable->SetDHCPStatus(false);
        cable->IPAddress("192.0.2.77");
        QVERIFY(cable->SubmitConfig());
        QTRY_COMPARE(cable->IPAddress(), "192.0.2.77");
        controller->RestoreSettings();
        QTRY_COMPARE(cable->IPAddress(), former);
    }

    // Runs after every test and reads the printer's log, so each test has to call Connect. The
    // users of the service go first, and the log is read while the service still exists.
    void cleanup() {
        facade.reset();
        model.reset();
        application.reset();
        QCOMPARE(printer->Log(), QByteArray());
        printer.reset();
    }

private:
    void Connect(const char *profile) {
        // The service comes before the application, whose client talks to it, and the facade is
        // tied to the model once both exist.
        printer = std::make_unique<PrinterService>(QStringList{"--profile", profile});
        application = std::make_unique<TestApplication>();
        model = NetworkInterface::Create(application->manager, application->client);
        facade = MakeFacade<KQNetworkInterface>();
        KQNetworkInterface::ConnectModel(facade, model);
    }

    std::unique_ptr<PrinterService> printer;
    std::unique_ptr<TestApplication> application;
    std::shared_ptr<NetworkInterface> model;
    std::shared_ptr<KQNetworkInterface> facade;
};

ZEKO_TEST_MAIN(QGuiApplication, NetworkTest)
#include "NetworkTest.moc"
