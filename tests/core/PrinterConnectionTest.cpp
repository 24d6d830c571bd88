/*
 * Runs a client connection and a file transfer monitor against a printer service living in the
 * same test. Connect succeeds only while a service object exists; GetServerAgent then hands out
 * the client used to read and subscribe to properties. Values travel both ways between service and
 * client. Transfer changes arrive as property values plus two named system events, one announcing
 * a change and one answering it.
 */
#include "ComponentIdentifierStrings.h"
#include "ComponentIdentifiers.h"
#include "PropertyGroups.h"
#include "PropertyNames.h"
#include "core/VOXLIF.h"
#include "core/platform/FileTransferStatusMonitor.h"
#include "engine/PlatformStrings.h"
#include "property/AppSettings.h"
#include "property/NumberProperty.h"
#include "support/PrinterService.h"
#include "support/TestMain.h"

using PlatformStrings::ComponentPaths::PropertyServer;

class PrinterConnectionTest : public QObject {
    Q_OBJECT

    const std::string firmware = ComponentIdentifiers::FirmwareDriver;
    const std::string application = ComponentIdentifiers::PerMainAndApps;

    // Members are built from top to bottom because the connection needs the other two, and are
    // destroyed in reverse, so the connection goes first.
    struct Application {
        std::shared_ptr<ThreadFactory> threads = std::make_shared<ThreadFactory>(0);
        std::shared_ptr<PublishingPropertyManager> properties =
            std::make_shared<PublishingPropertyManager>(threads, 0, 0, "", "");
        VOXLIF connection{threads, properties};
    };

private slots:
    void initTestCase() {
        AppSettings *settings = AppSettings::GetInstance();
        settings->SetComponentName(AppSettings::GetComponentNamePerMain());
        settings->SetComponentIdentifier(application);
        settings->SetComponentIdentifierString(ComponentIdentifierStrings::PerMainAndApps);
    }

    void NoPrinterService() {
        Application app;
        app.connection.Disconnect();
        // Without a service both ways of connecting return false and leave no client behind.
        // Neither Disconnect before them nor DummyConnect after them needs a connection.
        QVERIFY(!app.connection.Connect(PropertyServer));
        QVERIFY(!app.connection.Connect(std::unique_ptr<Stream>()));
        QVERIFY(!app.connection.GetServerAgent());
        app.connection.DummyConnect();
    }

    void BothSidesSeeEachOther() {
        PrinterService service;
        Application app;
        QVERIFY(app.connection.Connect(PropertyServer));
        // An empty stream is refused on a live connection too, and the client fetched next still
        // works, so the refused call does not tear the connection down.
        QVERIFY(!app.connection.Connect(std::unique_ptr<Stream>()));

        const auto client = app.connection.GetServerAgent();
        const auto dots =
            client
                ->SubscribeToProperty<UInt32Property>(firmware, PropertyGroups::General,
                                                      PropertyNames::DotsPerInch, 3000)
                .lock();
        QVERIFY(dots);
        QVERIFY(service.Set(firmware, PropertyGroups::General, PropertyNames::DotsPerInch, "600"));
        QTRY_COMPARE(dots->GetValue(), 600u);
        QVERIFY(service.WaitFor(application, PropertyGroups::DebugZone,
                                PropertyNames::DebugZoneError, "true"));
    }

    void LostServiceIsConnectedAnew() {
        Application app;
        auto service = std::make_unique<PrinterService>();
        QVERIFY(app.connection.Connect(PropertyServer));
        const auto client = app.connection.GetServerAgent();
        service.reset();
        QTRY_VERIFY(!client->HasTransport());
        // Losing the transport does not drop the client: the same object is handed out until a
        // Connect fails, and then there is none. Whoever keeps a client has to fetch it again
        // after reconnecting.
        QCOMPARE(app.connection.GetServerAgent(), client);
        QVERIFY(!app.connection.Connect(PropertyServer));
        QVERIFY(!app.connection.GetServerAgent());

        service = std::make_unique<PrinterService>();
        QVERIFY(app.connection.Connect(PropertyServer));
        unsigned dots = 0;
        QVERIFY(app.connection.GetServerAgent()->GetPropertyValue<UInt32Property>(
            dots, firmware, PropertyGroups::General, PropertyNames::DotsPerInch, 3000));
    }

    void FollowsFileTransfer_data() {
        QTest::addColumn<bool>("withCallback");
        QTest::newRow("answered by the owner") << true;
        QTest::newRow("answered at once") << false;
    }

    void FollowsFileTransfer() {
        QFETCH(bool, withCallback);
        PrinterService service;
        Application app;
        QVERIFY(app.connection.Connect(PropertyServer));
        const auto statusChanged =
            EventFactory::GetSharedOSSimpleEvent(OSEventName::TransferStatusChanged);
        const auto changeProcessed =
            EventFactory::GetSharedOSSimpleEvent(OSEventName::TransferChangeProcessed);

        // Declared before the monitor so that it is destroyed after it, since the callback refers
        // to it.
        std::atomic<int> changes = 0;
        FileTransferStatusMonitor monitor(app.connection.GetServerAgent(),
                                          withCallback ? [&] { ++changes; }
                                                       : std::function<void()>());
        monitor.Start();
        // The status is written after the name and sizes and the event is signalled last, so the
        // monitor is not woken before the new values have been set.
        const auto report = [&](const std::string &status, const std::string &size) {
            const std::string &server = ComponentIdentifiers::PropertyServer;
            const std::string &general = PropertyGroups::General;
            service.Set(server, general, PropertyNames::FileTransferFileName, "upgrade.bin");
            service.Set(server, general, PropertyNames::FileTransferTotalFileSizeInBytes, "100");
            service.Set(server, general, PropertyNames::FileTransferCompletedSizeInBytes, size);
            service.Set(server, general, PropertyNames::FileTransferStatus, status);
            statusChanged->Signal();
        };

        report("1", "0");
        if (withCallback) {
            QTRY_COMPARE(changes, 1);
            // With a callback the answer is held back until the owner calls
            // FileTransferStatusChangeProcessed; without one the monitor gives it by itself.
            QVERIFY(!changeProcessed->Wait(0));
            monitor.FileTransferStatusChangeProcessed();
        }
        QVERIFY(changeProcessed->Wait(5000));
        QCOMPARE(monitor.GetFileTransferFileName(), std::string("upgrade.bin"));
        QCOMPARE(monitor.GetFileTransferTotalSizeInBytes(), 100u);

        // Status 9 must not stop the monitor: the following report, status 2 with 40 bytes, still
        // gets through and is what the getters return.
        report("9", "30"); // none of its states
        report("2", "40");
        QTRY_COMPARE(monitor.GetTransferredSizeInBytes(), 40u);
        QCOMPARE(monitor.GetFileTransferStatus(), 2u);
    }
};

ZEKO_TEST_MAIN(QCoreApplication, PrinterConnectionTest)
#include "PrinterConnectionTest.moc"
