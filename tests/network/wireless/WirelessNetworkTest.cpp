/*
 * Drives the facade of the wireless page against a PrinterService and looks at the settings sent,
 * the certificates, the end of a connect, the return to a former network and the radio switch.
 * Calls on the facade return while the work goes on, so the tests wait until the model is idle or
 * its list has changed before they read the printer's log. Each test starts from six networks
 * found and an idle model, and ends with a check that no task is left.
 */
#include "ComponentIdentifiers.h"
#include "PropertyGroups.h"
#include "network/wireless/KQWirelessNetworkInterface.h"
#include "network/wireless/ZEKOWirelessController.h"
#include "support/PrinterService.h"
#include "support/TestApplication.h"
#include "support/TestMain.h"

using Facade = KQWirelessNetworkInterface;
using Connect = std::function<void(Facade &, uint)>;
// Lets a std::function be a column of test data, which QFETCH takes out again by its type.
Q_DECLARE_METATYPE(Connect)

static const std::string network = ComponentIdentifiers::NetworkConfigManager;
static const std::string adapter = PropertyGroups::Adapterwlan0;
static constexpr char Key[] = "correct horse";
static constexpr auto WPA2 = KQNetworkConstants::WPA2, WPA2PSK = KQNetworkConstants::WPA2PSK;

/// From the page's command to what the printer gets, and back to what the page shows.
class WirelessNetworkTest : public QObject {
    Q_OBJECT

private slots:
    void init() {
        // The pace is static and the row about silence lowers it, so it is put back before each
        // test.
        NetworkStatusChecker::pace = 1;
        printer = std::make_unique<PrinterService>(QStringList{"--profile", "full"});
        application = std::make_unique<TestApplication>();
        facade = MakeFacade<Facade>();
        model =
            WirelessNetworkInterface::Create(ZEKOWirelessController::Create(application->client),
                                             application->manager, application->client);
        Facade::ConnectModel(facade, model);
        facade->wirelessNetworkRefresh();
        QTRY_COMPARE(model->NetworksCount(), 6u);
        QTRY_VERIFY(model->IsIdle());
    }
    void cleanup() {
        facade.reset();
        model.reset();
        // With the model gone its tasks must have ended. This is checked while the application,
        // whose manager and client the model was given, is still there.
        QCOMPARE(TaskQueue::Busy(), 0);
        application.reset();
        printer.reset();
    }

    void ConnectSendsSettingsInOrder_data() {
        QTest::addColumn<QString>("name");
        QTest::addColumn<Connect>("connect");
        QTest::addColumn<QString>("sent");
        const auto row = [](const char *title, const QString &name, const Connect &connect,
                            const QString &sent) {
            QTest::newRow(title) << name << connect << sent;
        };

        // The log shows keys and passwords as ***, so these rows prove that one was sent and at
        // which place, not its value. Each piece ends in a comma and a space, so pieces can be
        // joined in the order of sending.
        const QString key = "EncryptedKey = ***, ", personal = "IsEnterpriseNetwork = false, ";
        const QString isWPA2PSK = "Authentication = WPA2PSK, Encryption = AES, ";
        const QString isWEP = "Authentication = SHARED, Encryption = WEP, ";
        const QString byPassword =
            "EAPUserName = printer, EAPEncryptedPassword = ***, EAP = peap, "
            "CaCertFileName = , ClientCertFileName = , ClientKeyFileName = , "
            "IsEnterpriseNetwork = true, "
            "Authentication = WPA2, Encryption = AES, ";
        row(
            "open", "Guests", [](Facade &wifi, uint i) { wifi.connectToOpen(i); },
            personal + "Authentication = OPEN, Encryption = NONE, ");
        row(
            "key", "Warehouse", [](Facade &wifi, uint i) { wifi.connectToWPAWPA2(i, Key); },
            key + personal + isWPA2PSK);
        row(
            "WEP", "Old scale", [](Facade &wifi, uint i) { wifi.connectToWEP(i, 3, Key); },
            "WepKeyIndex = 3, " + key + personal + isWEP);
        row(
            "password", "Office",
            [](Facade &wifi, uint i) { wifi.connectToEnterprisePEAP(i, "printer", Key); },
            byPassword);
        // Typed by hand
        row(
            "name, open", "Guests",
            [](Facade &wifi, uint) { wifi.connectToOpen("Guests", KQNetworkConstants::NONE); },
            personal + "Authentication = NONE, Encryption = NONE, ");
        // Typed names leave the index unused, and the caller states the authentication: the open
        // row above sends NONE as given, where the list led to OPEN.
        row(
            "name, key", "Warehouse",
            [](Facade &wifi, uint) { wifi.connectToWPAWPA2("Warehouse", WPA2PSK, Key); },
            key + personal + isWPA2PSK);
        row(
            "name, WEP", "Old scale",
            [](Facade &wifi, uint) { wifi.connectToWEP("Old scale", 0, 3, Key); },
            "WepKeyIndex = 3, " + key + personal + isWEP);
        row(
            "name, password", "Office",
            [](Facade &wifi, uint) {
                wifi.connectToEnterprisePEAP("Office", WPA2, "printer", Key);
            },
            byPassword);
    }
    void ConnectSendsSettingsInOrder() {
        QFETCH(QString, name);
        QFETCH(Connect, connect);
        QFETCH(QString, sent);
        const auto before = printer->Sets().size();
        connect(*facade, RowOf(name));
        // The joined network moves to the top of the list. value(0) gives an empty string while
        // the list is empty, where at(0) would abort.
        QTRY_COMPARE(ShownNetworks().value(0), name);
        QTRY_VERIFY(model->IsIdle());
        QCOMPARE(facade->getCurrentNetworkIndex(), 0);
        QVERIFY(facade->wifiNetworkConnectSuccess());
        // The network that was connected is left first.
        const QString all =
            printer->Sets().mid(before).join(", ").remove("NetworkConfigManager/Adapterwlan0/");
        // For the open row the text begins with DisconnectWirelessNetwork = true,
        // IsEnterpriseNetwork = false, Authentication = OPEN, Encryption = NONE, SSID = Guests.
        // The submission follows the settings it applies, and whatever is sent after it is not
        // compared.
        QVERIFY2(
            all.startsWith("DisconnectWirelessNetwork = true, " + sent + "SSID = " + name +
                           ", SubmittedWirelessConfigStatus = true, SubmitWirelessConfig = true"),
            qPrintable(all));
    }

    void PrinterJoinsByCertificates() {
        const std::wstring folder = PlatformStrings::FilePaths::ExternalCertificateRoot;
        QDir().mkpath(QString::fromStdWString(folder));
        // Each file holds its own name, so none is empty. Neither notes.txt nor ._ca.crt, the kind
        // of side file macOS leaves on a stick, is offered, and the others come sorted by name.
        for (const char *name : {"ca.crt", "printer.pem", "printer.key", "notes.txt", "._ca.crt"}) {
            QFile file(QString::fromStdWString(folder) + "/" + name);
            QVERIFY(file.open(QFile::WriteOnly) && file.write(name) > 0);
        }
        QCOMPARE(facade->availableCertificates(),
                 QStringList({"ca.crt", "printer.key", "printer.pem"}));
        facade->connectToEnterpriseTLS(RowOf("Office"), "ca.crt", "printer.pem", "printer.key");
        QTRY_COMPARE(ShownNetworks().value(0), "Office");
        // The printer is told fixed names, not those on the stick.
        QCOMPARE(printer->Received(network, adapter, "CaCertFileName").last(), "CACertificate.cer");
        QCOMPARE(printer->Received(network, adapter, "ClientKeyFileName").last(), "PrivateKey.key");

        // With its stick gone a certificate is missing, and not left out.
        QVERIFY(QDir(QString::fromStdWString(folder)).removeRecursively());
        facade->connectToEnterpriseTLS("Office", WPA2, "new.crt", "printer.pem", "printer.key");
        QTRY_VERIFY(model->IsIdle());
        // A certificate that cannot be found is still sent by its name, and the connect fails.
        QCOMPARE(printer->Received(network, adapter, "CaCertFileName").last(), "new.crt");
        QVERIFY(!facade->wifiNetworkConnectSuccess());

        // A file of that name in the store's place of another is no way out of the store.
        facade->connectToEnterpriseTLS("Office", WPA2, "../cipher.key", "printer.pem",
                                       "printer.key");
        QTRY_VERIFY(model->IsIdle());
        // A name that leads to another folder arrives empty, unlike new.crt, which is merely
        // missing.
        QCOMPARE(printer->Received(network, adapter, "CaCertFileName").last(), "");
    }

    void PageLearnsHowConnectEnded_data() {
        QTest::addColumn<QString>("key");
        QTest::addColumn<std::string>("outcome");
        QTest::addColumn<bool>("isConnected");
        QTest::newRow("joined") << Key << std::string("success") << true;
        QTest::newRow("wrong key") << "incorrect" << std::string("success") << false;
        QTest::newRow("refused") << Key << std::string("refusal") << false;
        QTest::newRow("silence") << Key << std::string("silence") << false;
    }
    void PageLearnsHowConnectEnded() {
        QFETCH(QString, key);
        QFETCH(std::string, outcome);
        QFETCH(bool, isConnected);
        QVERIFY(printer->SetOutcome(network, adapter, "SubmitWirelessConfig", outcome));
        if (outcome == "silence")
            NetworkStatusChecker::pace = 0.002;
        const uint row = RowOf("Warehouse");
        // Shared, because the callback stays with the model after this function returns, and
        // atomic, so that it may be counted on another thread. The callback holds configError as a
        // plain pointer, since a shared one would let the object keep itself alive.
        const auto errors = std::make_shared<std::atomic<int>>();
        model->configError->AddCallback([errors, error = model->configError.get()](const auto &) {
            *errors += error->GetValue();
        });
        // The second time is told like the first.
        for (int count = 1; count <= 2; ++count) {
            facade->connectToWPAWPA2(row, key);
            // The row counts as connecting as soon as the call returns, and -1 then says that the
            // attempt has ended.
            QCOMPARE(facade->getCurrentConnectingNetwork(), int(row));
            QTRY_COMPARE(facade->getCurrentConnectingNetwork(), -1);
            QCOMPARE(facade->wifiNetworkConnectSuccess(), isConnected);
            QCOMPARE(facade->getCurrentNetworkIndex(), isConnected ? 0 : -1);
            // Each true adds one, so failures give 1 and then 2. An error that simply stayed set
            // from the first attempt would leave the sum at 1.
            QCOMPARE(errors->load(), isConnected ? 0 : count);
        }
    }

    /// By what only the printer still knows: the key, or the password and who it belongs to.
    void FormerNetworkIsJoinedAgain_data() {
        QTest::addColumn<QString>("name");
        QTest::addColumn<Connect>("connect");
        const auto row = [](const QString &name, const Connect &connect) {
            QTest::newRow(qPrintable(name)) << name << connect;
        };
        row("Warehouse", [](Facade &wifi, uint i) { wifi.connectToWPAWPA2(i, Key); });
        row("Old scale", [](Facade &wifi, uint i) { wifi.connectToWEP(i, 3, Key); });
        row("Office",
            [](Facade &wifi, uint i) { wifi.connectToEnterprisePEAP(i, "printer", Key); });
    }
    void FormerNetworkIsJoinedAgain() {
        QFETCH(QString, name);
        QFETCH(Connect, connect);
        // Returns what the printer received while the work ran. Disconnects are dropped, because
        // leaving another network is not part of the settings compared.
        const auto sentBy = [this](const auto &work) {
            const auto before = printer->Sets().size();
            work();
            QStringList sent = printer->Sets().mid(before);
            sent.removeIf([](const QString &set) { return set.contains("Disconnect"); });
            return sent;
        };
        const QStringList first = sentBy([&] {
            connect(*facade, RowOf(name));
            QTRY_VERIFY(model->IsIdle());
        });
        // Saved while the network is still joined, before Guests takes its place.
        model->SaveSettings();
        facade->connectToOpen(RowOf("Guests"));
        QTRY_VERIFY(model->IsIdle());
        QCOMPARE(QString::fromStdString(model->GetCurrentNetwork()->SSID()), "Guests");
        // RestoreSettings has finished when it returns, so the checks follow without waiting.
        // Equal lists do not prove the right key, which the log hides, but IsConnected does, as a
        // wrong key ends without a connection.
        const QStringList again = sentBy([&] { model->RestoreSettings(); });
        QCOMPARE(QString::fromStdString(model->GetCurrentNetwork()->SSID()), name);
        QVERIFY(model->GetCurrentNetwork()->IsConnected());
        QCOMPARE(again, first);
    }

    void RadioIsSwitched() {
        facade->connectToOpen(RowOf("Guests"));
        QTRY_VERIFY(model->IsIdle());
        QCOMPARE(facade->getCurrentNetworkIndex(), 0);

        facade->setWirelessStationEnable(false);
        QTRY_VERIFY(model->IsIdle());
        QVERIFY(!facade->getWirelessStationEnable());
        QCOMPARE(ShownNetworks(), QStringList());

        facade->setWirelessStationEnable(true);
        // Switching on brings the six networks back without a refresh from the page.
        QTRY_COMPARE(model->NetworksCount(), 6u);
        QVERIFY(facade->getWirelessStationEnable());
    }

    void ConnectUnderWayEndsWithModel() {
        // Silence at the normal pace keeps the connect waiting for an answer. The test goes on
        // only when the submission has reached the printer, so the model is destroyed in the
        // middle of that wait.
        QVERIFY(printer->SetOutcome(network, adapter, "SubmitWirelessConfig", "silence"));
        facade->connectToOpen(RowOf("Guests"));
        QVERIFY(facade->processingWifiRequest());
        QTRY_VERIFY(!printer->Received(network, adapter, "SubmitWirelessConfig").isEmpty());
        QElapsedTimer time;
        time.start();
        facade.reset();
        model.reset();
        // The wait must break off within a second, and cleanup then checks that no task outlived
        // the model.
        QVERIFY(time.elapsed() < 1000);
    }

private:
    QStringList ShownNetworks() const {
        QStringList names;
        for (unsigned i = 0; i < model->NetworksCount(); ++i)
            names += QString::fromStdString(model->SsidAt(i));
        return names;
    }
    uint RowOf(const QString &name) const { return model->FindIndex(name.toStdString()); }

    // Members are destroyed from the last to the first, so facade and model go before the
    // application and the printer even if cleanup stops early.
    std::unique_ptr<PrinterService> printer;
    std::unique_ptr<TestApplication> application;
    std::shared_ptr<Facade> facade;
    std::shared_ptr<WirelessNetworkInterface> model;
};

ZEKO_TEST_MAIN(QGuiApplication, WirelessNetworkTest)
#include "WirelessNetworkTest.moc"
