/*
 * Covers small helpers around the printer core: path checks, cut settings, free memory, stored
 * pages, app order, launch counts and debug zones. Tests that need properties build a manager over
 * an in-memory archive, so a stored value can be planted before the code under test creates the
 * property. Tests that need files write them below the test's root folder and let the helper read
 * them back.
 */
#include "PropertyGroups.h"
#include "PropertyNames.h"
#include "common/FileNames.h"
#include "common/RootPath.h"
#include "core/AppOrderParser.h"
#include "core/AppUsageDataCollector.h"
#include "core/PrinterIF.h"
#include "core/platform/DebugZones.h"
#include "engine/BoolProperty.h"
#include "engine/FileStream.h"
#include "engine/JSONPrintJob.h"
#include "support/TestFiles.h"
#include "support/TestMain.h"

#include <set>

// Stands in for stored settings. Values are looked up by name alone, whatever the group, and
// saving is ignored, so a test cannot change what a later load returns.
struct StoredValues : PropertyArchiverInterface {
    std::map<std::string, std::string> values;

    bool Load(const std::string &, const std::string &name, std::string &text) override {
        const auto found = values.find(name);
        // A missing name leaves the caller's text as it was; the return value tells the two cases
        // apart.
        if (found != values.end())
            text = found->second;
        return found != values.end();
    }
    void Save(const std::string &, const std::string &, const std::string &) override {}
};

class PrinterUtilitiesTest : public QObject {
    Q_OBJECT

    static std::shared_ptr<PropertyManager>
    Manager(std::map<std::string, std::string> values = {}) {
        // The archive is filled before the manager takes ownership of it, as it is out of reach
        // afterwards.
        auto archiver = std::make_unique<StoredValues>();
        archiver->values = std::move(values);
        return std::make_shared<DefaultPropertyManager>(std::make_shared<ThreadFactory>(0), 0,
                                                        std::move(archiver));
    }

private slots:
    void PlainFileName_data() {
        QTest::addColumn<QString>("name");
        QTest::addColumn<bool>("plain");

        for (const char *name : {"label.png", ".hidden", "..label", "...", "a b"})
            QTest::newRow(name) << name << true;
        for (const char *name : {"", ".", "..", "/", "a/b", "../a", "a/"})
            QTest::newRow(name) << name << false;
        // The explicit length 4 keeps the null character inside the name. Code that stopped at it
        // would see just two dots, so the name must be rejected as a whole.
        QTest::newRow("cut short") << QString::fromUtf8("..\0a", 4) << false;
    }

    void PlainFileName() {
        QFETCH(QString, name);
        QFETCH(bool, plain);
        QCOMPARE(IsPlainFileName(name.toStdString()), plain);
        QCOMPARE(IsPlainFileName(name.toStdWString()), plain);
    }

    void Volume_data() {
        QTest::addColumn<QString>("path");
        QTest::addColumn<QString>("volume");
        QTest::addColumn<bool>("on");

        QTest::newRow("itself") << "/media/usb1"
                                << "/media/usb1" << true;
        QTest::newRow("below") << "/media/usb1/a"
                               << "/media/usb1" << true;
        QTest::newRow("volume with slash") << "/media/usb1/a"
                                           << "/media/usb1/" << true;
        // The volume's text is a prefix of this path, yet usb10 is another folder: a match has to
        // end at a path separator or at the end of the path.
        QTest::newRow("neighbour") << "/media/usb10/a"
                                   << "/media/usb1" << false;
        QTest::newRow("above") << "/media"
                               << "/media/usb1" << false;
        QTest::newRow("no volume") << "/media"
                                   << "" << false;
    }

    void Volume() {
        QFETCH(QString, path);
        QFETCH(QString, volume);
        QTEST(IsOnVolume(path.toStdWString(), volume.toStdWString()), "on");
    }

    void CutSettingIsMadeOnceAndKeepsItsStoredValue() {
        const auto manager = Manager({{PropertyNames::CutAfterSetIntervalPagesPerforated, "7"}});
        // The perforated interval has a stored 7, which wins over the default, while the shear
        // interval has none and starts at 5.
        QCOMPARE(PrinterIF::GetCutAfterSetShear(manager)->GetValue(), 5u);
        QCOMPARE(PrinterIF::GetCutAfterSetPerforated(manager)->GetValue(), 7u);
        QCOMPARE(PrinterIF::GetEndOfJobCutType(manager)->GetValue(), 0u);
        // Compares pointers: a second call must return the existing property instead of making
        // another one.
        QCOMPARE(PrinterIF::GetCutAfterSetShear(manager), PrinterIF::GetCutAfterSetShear(manager));
    }

    void TimeTextsDiffer() {
        // A set drops duplicates, so 1000 entries mean that no text was repeated, even though the
        // calls follow each other faster than a coarse clock would advance.
        std::set<std::wstring> texts;
        for (int i = 0; i < 1000; ++i)
            texts.insert(PrinterIF::GetCurrentTimeString());
        QCOMPARE(texts.size(), 1000u);
    }

    void FreeMemoryOfMissingFolder() {
        // Starting at 1 makes an untouched result visible: the failed call must leave total alone,
        // and the successful one must raise it above 1.
        std::uint64_t free = 1, total = 1;
        QVERIFY(!PrinterIF::freeMemory(RootPath(std::string("/none")), free, total));
        QCOMPARE(total, 1u);
        QVERIFY(PrinterIF::freeMemory(RootPath(std::string("/")), free, total));
        QVERIFY(total > 1);
    }

    void PageOfStoredJob() {
        const std::wstring folder = RootPath(std::wstring(L"/job"));
        QVERIFY(FileOperation::MakeDirectory(folder));
        QVERIFY(!PrinterIF::GetPrintPage(folder, 3));
        auto page = std::make_unique<PrintPage>(0);
        page->SetJobId("job");
        JSONPrintJob job;
        job.AddPrintPage(std::move(page));
        FileStream file(folder + L"/3", FileStream::WRITE);
        QVERIFY(job.ExportData(file));
        // Closed before the page is read back through its path, so that nothing written is still
        // held by this stream.
        file.Close();
        QCOMPARE(PrinterIF::GetPrintPage(folder, 3)->GetJobId(), std::string("job"));
    }

    void AppOrder_data() {
        QTest::addColumn<QByteArray>("position");
        QTest::addColumn<int>("order");

        QTest::newRow("digit") << QByteArray(R"("7")") << 7;
        // Surrounding blanks and a leading zero are accepted, so this is 7, and with two numbers
        // the first one counts.
        QTest::newRow("blanks") << QByteArray(R"(" 07 ")") << 7;
        QTest::newRow("two numbers") << QByteArray(R"("1 2")") << 1;
        // The order is held in a signed 8-bit range, where 200 wraps to 200 - 256 = -56.
        QTest::newRow("narrowed") << QByteArray(R"("200")") << -56;
        // Text that is not a plain unsigned number gives 127, and so do a number too large to
        // parse and a JSON number without quotes.
        for (const char *unusable : {R"("")", R"(" ")", R"("-1")", R"("+1")", R"("1.5")", R"("1a")",
                                     R"("99999999999")", "7"})
            QTest::newRow(unusable) << QByteArray(unusable) << 127;
    }

    void AppOrder() {
        QFETCH(QByteArray, position);
        const QString folder = InRoot("/Apps");
        Write(folder + "/appsorder.json", "{\"Labels\":" + position + "}");
        // The first folder does not exist; the parser has to pass over it and still use the file
        // in the second.
        AppOrderParser parser({L"/none", folder.toStdWString()});
        QTEST(int(parser.GetOrder("Labels")), "order");
        // An app that the file does not mention gets the same 127 as one with an unusable
        // position.
        QCOMPARE(int(parser.GetOrder("Files")), 127);
    }

    void LaunchesAreCountedAcrossRestarts() {
        const auto manager = Manager({{PropertyNames::LifeTimeAppLaunchedCount, "12"}});
        const AppUsageDataCollector usage("Labels", manager);
        // Creating the collector takes over the stored 12 without adding a launch to it.
        QCOMPARE(usage.launchCount->GetValue(), 12u);
        QVERIFY(manager->GetProperty("Labels", PropertyGroups::AllAppsGroup));
    }

    void DebugZonesFollowTheirProperties() {
        const auto manager = Manager({{PropertyNames::DebugZoneUsb, "true"}});
        DebugZoneSetupHelper::ConnectDebugZones(manager);
        // Connecting alone does not bring in the stored value: the USB zone stays off although
        // "true" is stored for it, and turns on after SetupDebugZones.
        QVERIFY(debugZoneError && !debugZoneUsb);

        DebugZoneSetupHelper::SetupDebugZones(manager);
        QVERIFY(debugZoneError && debugZoneUsb);
        const auto zone =
            manager->GetProperty(PropertyNames::DebugZoneError, PropertyGroups::DebugZone);
        // Changing the property is enough to switch the zone; no further setup call is needed.
        QVERIFY(zone->SetValueFromString("false"));
        QVERIFY(!debugZoneError);
    }

    void SerialTextIsConsumed() {
        const auto manager = Manager();
        DebugZoneSetupHelper::SetupDebugZones(manager);
        const auto text =
            manager->GetProperty(PropertyNames::SerialDebugString, PropertyGroups::DebugZone);
        int notifications = 0;
        text->AddCallback([&](const auto &) { ++notifications; });
        QVERIFY(text->SetValueFromString("dump"));
        // The text is emptied while it is being set, so the same command can be given again.
        // Setting and emptying together reach this callback once, not twice.
        QCOMPARE(text->ToString(), std::string());
        QCOMPARE(notifications, 1);
    }
};

ZEKO_TEST_MAIN(QCoreApplication, PrinterUtilitiesTest)
#include "PrinterUtilitiesTest.moc"
