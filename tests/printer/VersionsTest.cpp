/*
 * Checks the application's own versions, the list of component versions, and the data revision for
 * the resolution that is not in use. One printer service, application and facade serve the whole
 * class, so properties and files set by one test or row are still there for the next. The rows
 * about resolutions therefore set both properties they depend on anew.
 */
#include "ComponentIdentifiers.h"
#include "PropertyGroups.h"
#include "PropertyNames.h"
#include "printer/KQVersionInterface.h"
#include "support/PrinterService.h"
#include "support/TestApplication.h"
#include "support/TestMain.h"

static const std::string firmware = ComponentIdentifiers::FirmwareDriver;
static const std::string general = PropertyGroups::General;

class VersionsTest : public QObject {
    Q_OBJECT

private slots:
    void initTestCase() {
        printer = std::make_unique<PrinterService>();
        application = std::make_unique<TestApplication>();
        // Written before the model is made, so it is there whenever the model reads it. Version
        // 4.7 and build 12 are joined to the "4.7.12" checked below.
        Write(InRoot("/boot/fpga_version.ini"),
              "FpgaVersion = \"4.7\"\nFpgaBuildNumber = \"12\"\n");
        KQVersionInterface::ConnectModel(
            facade, std::make_shared<VersionInterface>(application->manager, application->client,
                                                       "1.2", "345"));
    }
    void cleanupTestCase() {
        facade.reset();
        application.reset();
        printer.reset();
    }

    void PageShowsOwnVersions() {
        QCOMPARE(facade->appVersion(), "1.2");
        QCOMPARE(facade->printEngineVersion(), "1.2");
        QCOMPARE(facade->qtBuildNumber(), "345");
        QCOMPARE(facade->qtCommonBuildNumber(), "345");
        QCOMPARE(facade->qtVersion(), QT_VERSION_STR);
        QCOMPARE(facade->fpgaVersion(), "4.7.12");
    }

    void PageListsComponents() {
        printer->Set(firmware, PropertyGroups::ProductInfo, PropertyNames::ComponentVersion, "2.5");
        const QVariantList versions = facade->getComponentVersions();
        QVERIFY(versions.contains("Firmware Driver: 2.5"));
        // This test sets no version for the Job Handler, yet it has to be listed with one.
        QVERIFY(versions.contains("Job Handler: 1.0.0.0"));
    }

    void SupplyDataOfOtherResolution_data() {
        QTest::addColumn<QString>("dpi");
        QTest::addColumn<QString>("inUse");
        QTest::addColumn<uint>("otherDpi");
        QTest::addColumn<QString>("revision");
        QTest::newRow("300") << "300"
                             << "300WJ.json" << 600u << "17";
        // A resolution of 203 is handled like 600: the other one is 300, and the revision 16 comes
        // from 300WJ.json in place of 600WJ.json.
        QTest::newRow("neither") << "203"
                                 << "600WJ.json" << 300u << "16";
        // The counterpart would be other-600WJ.json, which the test does not write, so the
        // revision is "0".
        QTest::newRow("not installed") << "300"
                                       << "other-300WJ.json" << 600u << "0";
        QTest::newRow("600") << "600"
                             << "600WJ.json" << 300u << "16";
        // The name holds no resolution that could be exchanged, so no other file is found.
        QTest::newRow("of no resolution") << "300"
                                          << "WJ.json" << 600u << "0";
    }
    void SupplyDataOfOtherResolution() {
        QFETCH(QString, dpi);
        QFETCH(QString, inUse);
        QFETCH(uint, otherDpi);
        QFETCH(QString, revision);
        Write(InRoot("/Store/300WJ.json"), R"({"header": {"dataRevision": 16}})");
        Write(InRoot("/Store/600WJ.json"), R"({"header": {"dataRevision": 17}})");
        printer->Set(firmware, general, PropertyNames::DotsPerInch, dpi.toStdString());
        printer->Set(firmware, general, PropertyNames::WJFileName,
                     RootPath("/Store/" + inUse.toStdString()));
        // The two properties are set one after the other and arrive later, so the results are
        // polled; at first they may still reflect the row before.
        QTRY_COMPARE(facade->getInactiveDpi(), otherDpi);
        QTRY_COMPARE(facade->getInactiveWJFileRevison(), revision);
    }

private:
    std::unique_ptr<PrinterService> printer;
    std::unique_ptr<TestApplication> application;
    std::shared_ptr<KQVersionInterface> facade = MakeFacade<KQVersionInterface>();
};

ZEKO_TEST_MAIN(QGuiApplication, VersionsTest)
#include "VersionsTest.moc"
