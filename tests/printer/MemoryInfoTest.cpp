/*
 * Checks the memory figures that a page reads through its facade, for the store and for a USB
 * volume that comes and goes. Each test gets its own monitor, printer service and application, and
 * the facade is connected to a model made from the application and the monitor. The figures arrive
 * some time after they are asked for, so the tests poll for the first one and compare the others
 * directly.
 */
#include "AppPropertyNames.h"
#include "ComponentIdentifiers.h"
#include "PropertyGroups.h"
#include "printer/KQMemoryInfoInterface.h"
#include "support/PrinterService.h"
#include "support/TestApplication.h"
#include "support/TestMain.h"

class MemoryInfoTest : public QObject {
    Q_OBJECT

private slots:
    void init() {
        monitor = MSDMonitor::Create(AppSettings::USBVolume1());
        printer = std::make_unique<PrinterService>();
        application = std::make_unique<TestApplication>();
        facade = MakeFacade<KQMemoryInfoInterface>();
        KQMemoryInfoInterface::ConnectModel(
            facade,
            MemoryInfoInterface::Create(application->manager, application->client, *monitor));
        // Started once the model is connected, so the model is there before the monitor's thread
        // begins to run.
        monitor->StartThread();
        application->WaitForPrinter();
    }
    void cleanup() {
        // The application goes before the printer service it talks to. Left to the order of the
        // members, the monitor would go last instead of first.
        monitor.reset();
        facade.reset();
        application.reset();
        printer.reset();
        // Leaves no volume behind for the next test.
        QDir(InRoot("/media")).removeRecursively();
    }

    void StoreIsMeasuredOnRequest_data() {
        QTest::addColumn<bool>("byPage");
        QTest::newRow("page") << true;
        QTest::newRow("printer service") << false;
    }
    void StoreIsMeasuredOnRequest() {
        QFETCH(bool, byPage);
        QCOMPARE(facade->storeInternalMemoryTotal(), 0u);
        if (byPage)
            facade->updateMemoryInfo();
        else
            QVERIFY(printer->Set(ComponentIdentifiers::PerMainAndApps, PropertyGroups::General,
                                 AppPropertyNames::UpdateMemoryInfo, "true"));
        const qulonglong total = std::filesystem::space(PlatformStrings::FilePaths::Store).capacity;
        QTRY_COMPARE(facade->jobStoreInternalMemoryTotal(), total);
        QCOMPARE(facade->storeInternalMemoryTotal(), total);
        // Free space can change while the test runs, so it is only required to be above zero.
        QVERIFY(facade->storeInternalMemoryFree() > 0 && facade->jobStoreInternalMemoryFree() > 0);
        QCOMPARE(facade->externalMemoryTotal(), 0u);
    }

    void VolumeIsMeasuredWhileItIsThere() {
        QVERIFY(!facade->externalUSBAvailable());
        QVERIFY(QDir().mkpath(InRoot("/media/stick/JobStore")));
        PlugIn();
        QTRY_VERIFY(facade->externalUSBAvailable());
        QVERIFY(facade->externalMemoryFree() > 0 && facade->externalMemoryTotal() > 0);
        PullOut();
        QTRY_VERIFY(!facade->externalUSBAvailable());
        QCOMPARE(facade->externalMemoryFree() + facade->externalMemoryTotal(), 0u);
    }

private:
    std::unique_ptr<MSDMonitor> monitor;
    std::unique_ptr<PrinterService> printer;
    std::unique_ptr<TestApplication> application;
    std::shared_ptr<KQMemoryInfoInterface> facade;
};

ZEKO_TEST_MAIN(QGuiApplication, MemoryInfoTest)
#include "MemoryInfoTest.moc"
