/*
 * Checks how a Bluetooth address is requested from a web service and made from its answer. Each
 * test gets a local WebService, which records requests and gives the answer set in it, a facade
 * that is pointed at this service, and a model whose only bound property says whether the printer
 * is in production. The tests call the facade as a page would and compare the recorded requests,
 * the address, the error code and the signals.
 */
#include "printer/KQBtMacAddressHandler.h"
#include "support/TestApplication.h"
#include "support/TestMain.h"
#include "support/WebService.h"

#include <QNetworkReply>

class BtMacAddressTest : public QObject {
    Q_OBJECT

private slots:
    void init() {
        service = std::make_unique<WebService>();
        // The port is filled in before the path is added: arg replaces every %1 in a text, so it
        // would otherwise put the port in the path too. The places left in the path are filled for
        // each request, the first with "prod" or "dev".
        const QString url = QString("http://127.0.0.1:%1").arg(service->serverPort()) +
                            "/%1/api/assignaddress?serialnumber=%2&printer=%3";
        facade = MakeFacade<KQBtMacAddressHandler>("production");
        facade->SetService({url, "development", "02:00:5E"});
        struct Production : BtMacAddressHandler {
            Production() : BtMacAddressHandler(TestApplication::MakeManager(), nullptr) {
                isInProduction =
                    Bind(PropertyRow<BoolProperty>{"Sample", "Production", "InProduction", false});
            }
        };
        model = std::make_shared<Production>();
        KQBtMacAddressHandler::ConnectModel(facade, model);
    }
    void cleanup() {
        facade.reset();
        service.reset();
    }

    // The last six digits of the answer go behind the prefix, so "0123456789AB" ends in 67:89:AB,
    // and a short "12" is padded to 00:00:12. An answer that cannot be read leaves the address
    // empty but the error code 0; only a failed request sets a code.
    void AnswerBecomesAddress_data() {
        QTest::addColumn<QByteArray>("status");
        QTest::addColumn<QByteArray>("body");
        QTest::addColumn<QString>("address");
        QTest::addColumn<int>("error");
        const QByteArray fine = "200 OK";
        QTest::newRow("whole") << fine << QByteArray(R"({"macAddress":"0123456789AB"})")
                               << "02:00:5E:67:89:AB" << 0;
        QTest::newRow("short") << fine << QByteArray(R"({"macAddress":"12"})")
                               << "02:00:5E:00:00:12" << 0;
        QTest::newRow("no number") << fine << QByteArray(R"({"macAddress":"XYZ123"})") << "" << 0;
        QTest::newRow("no JSON") << fine << QByteArray("0123456789AB") << "" << 0;
        QTest::newRow("refused") << QByteArray("404 Not Found") << QByteArray() << ""
                                 << int(QNetworkReply::ContentNotFoundError);
    }
    void AnswerBecomesAddress() {
        QFETCH(QByteArray, status);
        QFETCH(QByteArray, body);
        QFETCH(QString, address);
        QFETCH(int, error);
        const QSignalSpy retrieved(facade.get(), &KQBtMacAddressHandler::macAddressRetrieved);
        const QSignalSpy failed(facade.get(), &KQBtMacAddressHandler::macAddressErrorOccurred);
        service->status = status;
        service->body = body;
        facade->getMacAddress("1", "K204");
        // This call comes while the first request is still under way and must be dropped, not
        // queued: the second request to arrive has to be the one for 3.
        facade->getMacAddress("2", "K204");
        // Whatever the answer was, the next request goes out after it.
        const auto next = [&] {
            // Calls are dropped until the first answer is in, so this is repeated until one gets
            // through.
            facade->getMacAddress("3", "K204");
            return service->requests.size() > 1;
        };
        QVERIFY(QTest::qWaitFor(next));
        QVERIFY(service->requests[1].contains("serialnumber=3"));
        QCOMPARE(facade->macAddress(), address);
        // Only whether there was a signal is compared, not how often, because the request for 3
        // gets the same answer and may signal again.
        QCOMPARE(retrieved.isEmpty(), address.isEmpty());
        QCOMPARE(facade->errorCode(), error);
        QCOMPARE(failed.isEmpty(), error == 0);
    }

    void ModeChoosesServiceAndKey_data() {
        QTest::addColumn<bool>("production");
        QTest::addColumn<QByteArray>("mode");
        QTest::addColumn<QByteArray>("key");
        QTest::newRow("production") << true << QByteArray("prod") << QByteArray("production");
        QTest::newRow("development") << false << QByteArray("dev") << QByteArray("development");
    }
    void ModeChoosesServiceAndKey() {
        QFETCH(bool, production);
        QFETCH(QByteArray, mode);
        QFETCH(QByteArray, key);
        model->isInProduction->SetValue(production);
        QCOMPARE(facade->property("isInProduction").toBool(), production);
        // A page changes only what is shown.
        facade->setProperty("isInProduction", !production);
        // Each of these characters would spoil the query if it were sent as it is: "&" must arrive
        // as %26, the blank as %20 and "%" as %25. The "%1" also shows whether the serial number
        // is mistaken for a place to fill in.
        facade->getMacAddress("1&2 %1", "K204");
        QTRY_COMPARE(service->requests.size(), 1);
        const QByteArray request = service->requests.first();
        QVERIFY(request.startsWith("POST /" + mode +
                                   "/api/assignaddress?serialnumber=1%262%20%251&printer=K204 "));
        // Names of HTTP headers may come in any case, so the whole request is lowered before the
        // search.
        QVERIFY(request.toLower().contains("x-functions-key: " + key + "\r\n"));
    }

private:
    std::unique_ptr<WebService> service;
    std::shared_ptr<BtMacAddressHandler> model;
    std::shared_ptr<KQBtMacAddressHandler> facade;
};

ZEKO_TEST_MAIN(QGuiApplication, BtMacAddressTest)
#include "BtMacAddressTest.moc"
