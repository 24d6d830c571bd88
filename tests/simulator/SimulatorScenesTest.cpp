/*
 * Plays named scenes on a simulated printer service and checks the properties, events and files
 * that result. Each test makes its own PrinterService and drives it with Play, Set or SetOutcome,
 * passing scene parameters as "key=value" texts. Results are read back as texts through Get,
 * through a ServiceClient that follows changes, or from files below the test's root folder. Where
 * a result may come later than the call that causes it, the test waits or polls instead of
 * comparing at once.
 */
#include "ComponentIdentifiers.h"
#include "PropertyGroups.h"
#include "PropertyNames.h"
#include "engine/Events.h"
#include "engine/FileOperation.h"
#include "support/PrinterService.h"
#include "support/TestMain.h"

#include <QJsonArray>
#include <QJsonDocument>

using namespace ComponentIdentifiers;
using namespace PropertyGroups;
using namespace PropertyNames;

// QtTest runs the private slots as tests. A slot ending in _data only fills the rows for the test
// of the same name, which then runs once per row with a fresh printer.
class SimulatorScenesTest : public QObject {
    Q_OBJECT

private slots:
    /// The application takes the label's size over when the mode changes.
    void NewRollTellsItsSizeBeforeItsMode() {
        PrinterService printer;
        ServiceClient listener("listener");
        QVERIFY(listener.Connect());
        // All five properties are followed before the scene starts, so that its first change,
        // HeadOpen=true, is already in the listener's sequence.
        listener.Follow(FirmwareDriver, General, HeadOpen);
        listener.Follow(FirmwareDriver, Error, MediaDetectionInvalid);
        for (const std::string &name : {SubstrateWidth, SubstrateMode, MediaTofSensorBlocked})
            listener.Follow(FirmwareDriver, SubstratePrinterProperties, name);
        QVERIFY(printer.Play("new-roll", {"mode=3", "width=2000"}));
        // The order is the point here, not just the final values: the mode drops to 0, the width
        // becomes 2000, and only then does the mode become 3. Swapping the last two in the scene
        // would fail this loop.
        for (const char *expected :
             {"HeadOpen=true", "MediaDetectionInvalid=true", "MediaTofSensorBlocked=false",
              "SubstrateMode=0", "SubstrateWidth=2000", "MediaTofSensorBlocked=true",
              "SubstrateMode=3", "HeadOpen=false", "MediaDetectionInvalid=false"}) {
            // If no change arrives, a default Change stands in, so the comparison fails with a
            // readable text instead of an empty optional being read.
            const auto change = listener.NextChange().value_or(ServiceClient::Change());
            QCOMPARE(change.name + "=" + change.value, std::string(expected));
        }
        // Play returns false for an unknown scene, an unknown parameter name, a width that is no
        // number and an unknown error name. The misspelt "widht" is intended.
        QVERIFY(!printer.Play("new-moon"));
        QVERIFY(!printer.Play("new-roll", {"widht=2000"}));
        QVERIFY(!printer.Play("new-roll", {"width=wide"}));
        QVERIFY(!printer.Play("error", {"name=Moon"}));
    }

    void AccessoryTellsItsKind_data() {
        QTest::addColumn<QString>("cutter");
        QTest::addColumn<QString>("isPeelModule");

        // The row's name is the accessory type itself. Types 1 and 3 share the cutter value 1 and
        // differ only in the peel module, so both properties have to be checked.
        QTest::newRow("1") << "1"
                           << "false";
        QTest::newRow("3") << "1"
                           << "true";
        QTest::newRow("4") << "3"
                           << "false";
    }

    void AccessoryTellsItsKind() {
        QFETCH(QString, cutter);
        QFETCH(QString, isPeelModule);
        PrinterService printer;
        // The row's name becomes the parameter, row "3" giving "type=3"; renaming a row therefore
        // changes what is tested.
        QVERIFY(printer.Play("accessory", {std::string("type=") + QTest::currentDataTag()}));
        const auto get = [&](const std::string &name) {
            return printer.Get(FirmwareDriver, AccessoryProperties, name);
        };
        QCOMPARE(get(PostPrintAccessoryType), QTest::currentDataTag());
        QCOMPARE(get(EndCutterSubType), cutter);
        QCOMPARE(get(PeelAccessoryDeviceInitialized), isPeelModule);
    }

    void StickShowsFolder() {
        PrinterService printer;
        const std::string folder = RootPath(std::string("/photos"));
        const std::string stick = RootPath(std::string("/media/usb1"));
        FileOperation::MakeDirectory(folder + "/JobStore");
        // The stick's path already exists as an empty directory, which must not hinder the scene.
        // After "no-stick" the path is gone altogether.
        FileOperation::MakeDirectory(stick);
        QVERIFY(printer.Play("stick", {"folder=" + folder}));
        QVERIFY(FileOperation::IsDirectory(stick + "/JobStore"));
        QVERIFY(printer.Play("no-stick"));
        // Taking the stick away must remove only its own path; JobStore in the folder it showed
        // has to survive.
        QVERIFY(!FileOperation::Exists(stick) && FileOperation::IsDirectory(folder + "/JobStore"));
        QVERIFY(!printer.Play("stick", {"folder=" + folder + "/none"}));
        QVERIFY(!FileOperation::Exists(stick));
    }

    void TransferWaitsForApplication_data() {
        QTest::addColumn<std::string>("outcome");
        QTest::addColumn<QStringList>("reports");

        // Each report is the status and the bytes completed. A size of 90 arrives in steps of 30,
        // and both outcomes reach 90 bytes; only the last status tells them apart, 3 for success
        // and 4 for refusal.
        QTest::newRow("success") << std::string("success")
                                 << QStringList{"1 0", "2 30", "2 60", "2 90", "3 90"};
        QTest::newRow("refusal") << std::string("refusal")
                                 << QStringList{"1 0", "2 30", "2 60", "2 90", "4 90"};
    }

    void TransferWaitsForApplication() {
        QFETCH(std::string, outcome);
        QFETCH(QStringList, reports);
        PrinterService printer;
        const auto changed =
            EventFactory::GetSharedOSSimpleEvent(OSEventName::TransferStatusChanged);
        const auto processed =
            EventFactory::GetSharedOSSimpleEvent(OSEventName::TransferChangeProcessed);
        printer.SetOutcome(PropertyServer, General, FileTransferStatus, outcome);
        QVERIFY(printer.Play("transfer", {"name=update.bin", "size=90"}));
        QStringList seen;
        // Five seconds without an event end the loop, so a stalled transfer leaves a shorter list
        // that fails the comparison rather than hanging the test.
        while (seen.size() < reports.size() && changed->Wait(5000)) {
            // Both values are read before the change is signalled as processed. Signalled first,
            // the scene could move on and "2 60" be read in place of "2 30".
            seen += printer.Get(PropertyServer, General, FileTransferStatus) + " " +
                    printer.Get(PropertyServer, General, FileTransferCompletedSizeInBytes);
            processed->Signal();
        }
        QCOMPARE(seen, reports);
    }

    void ServiceComesBackWithItsValues() {
        PrinterService printer;
        QVERIFY(printer.Set(JobHandler, General, SubstrateCutPosition, "4"));
        QVERIFY(printer.Play("restart"));
        ServiceClient client("client");
        // Connecting is retried, as the service may not be back yet when the scene returns.
        QTRY_VERIFY(client.Connect());
        QCOMPARE(client.Get(JobHandler, General, SubstrateCutPosition), "4");
    }

    void SettingsOutliveThePrinter() {
        const std::string state = RootPath(std::string("/run/state.json"));
        {
            // The inner block ends the first printer before the second one starts, so the values
            // read later must have outlived it. The quotes in the password check that such
            // characters come back unharmed.
            PrinterService printer;
            printer.Set(SystemManager, General, ClearTextAdminPassword, "hush \"1\"");
            printer.Set(JobHandler, General, SubstrateCutPosition, "4");
            printer.Set(FirmwareDriver, General, LoadLabels, "true");
            // Day and month come first: 5:3:2031 must appear as 20310305 in the log that the
            // second printer writes.
            printer.Set(SystemManager, General, SetSystemDateTime, "5:3:2031:9:7:0");
            // Set on the firmware driver, this name is read back below as the network manager's
            // HostName.
            printer.Set(FirmwareDriver, General, PrinterNetworkIdentifier, "line-7");
            printer.Set(NetworkConfigManager, Adapterdm0, IsDHCPEnabled, "false");
            printer.Set(NetworkConfigManager, Adapterdm0, IpAddress, "198.51.100.7");
            printer.Set(NetworkConfigManager, Adapterwlan0, DisconnectWirelessNetwork, "true");
        }
        // The state holds a password in clear text, so neither the group nor others may read the
        // file.
        QCOMPARE(QFile::permissions(QString::fromStdString(state)) &
                     (QFile::ReadGroup | QFile::ReadOther),
                 QFile::Permissions());
        PrinterService printer;
        QCOMPARE(printer.Get(SystemManager, General, ClearTextAdminPassword), "hush \"1\"");
        QCOMPARE(printer.Get(JobHandler, General, SubstrateCutPosition), "4");
        QCOMPARE(printer.Get(NetworkConfigManager, General, HostName), "line-7");
        QCOMPARE(printer.Get(NetworkConfigManager, Adapterdm0, IsDHCPEnabled), "false");
        QCOMPARE(printer.Get(NetworkConfigManager, Adapterdm0, IpAddress), "198.51.100.7");
        QCOMPARE(printer.Get(NetworkConfigManager, Adapterwlan0, IsConnected), "false");
        QCOMPARE(printer.Get(FirmwareDriver, General, LoadLabels), "false"); // ended with it
        // What the printer writes down has its time.
        const QString log = printer.Get(PrinterAnalytics, General, AnalyticsLogFileName);
        QVERIFY(printer.Play("error", {"name=RibbonStallError"}));
        QTRY_VERIFY(Read(log).contains("20310305"));
    }

    void DamagedStateIsPutAside_data() {
        QTest::addColumn<QByteArray>("content");

        // One row is broken JSON that ends inside a key, the other is valid JSON whose top level
        // is an array. Both must be treated as damaged.
        QTest::newRow("cut") << QByteArray("{\n\"SystemManager/General/ClearText");
        QTest::newRow("no object") << QByteArray("[1]");
    }

    void DamagedStateIsPutAside() {
        QFETCH(QByteArray, content);
        const QString state = InRoot("/run/state.json");
        {
            // The first printer of a test begins without a state.
            const PrinterService before;
        }
        // The file must be written after the first printer is gone and before the second starts,
        // since only a later printer of the same test reads an existing state.
        Write(state, content);
        PrinterService printer;
        QCOMPARE(printer.Get(SystemManager, General, ClearTextAdminPassword), "");
        QCOMPARE(Read(state + ".damaged"), content);
    }

    void ErrorLogsAreUnpackedAndDeleted() {
        PrinterService printer;
        const std::string folder = RootPath(std::string("/Store/Analytics"));
        const auto count = [&](const std::string &place, const wchar_t *extension) {
            return FileOperation::DirectoryListing(folder + place, extension).size();
        };
        const auto order = [&](const std::string &command) {
            return printer.Set(PrinterAnalytics, General, command, "true");
        };
        QCOMPARE(count("", L"json"), 3u);
        QVERIFY(order(DecompressAnalyticsLog));
        // Read without waiting, so unpacking has to be finished when Set returns. Deleting
        // everything, further down, is waited for until its property falls back to "false".
        QCOMPARE(printer.Get(PrinterAnalytics, General, DecompressingAnalyticsLogDone), "true");
        QCOMPARE(count("/Archived", L"json"), 2u);
        QVERIFY(order(DeleteDecompressedAnalyticsLog));
        QCOMPARE(printer.Get(PrinterAnalytics, General, DeleteDecompressedAnalyticsLog), "false");
        QCOMPARE(count("/Archived", L"json"), 0u);
        QVERIFY(order(DeleteAnalyticsInfo));
        QVERIFY(printer.WaitFor(PrinterAnalytics, General, DeleteAnalyticsInfo, "false"));
        // Sizes cannot be negative, so a sum of 0 proves that both the logs and the packed
        // archives are gone.
        QCOMPARE(count("", L"json") + count("/Archived", L"lz4"), 0u);
    }

    void ErrorsAreWrittenDown() {
        PrinterService printer;
        // Reads the file anew at each call. A log that is only half written does not parse and
        // counts as empty, which the polling below simply tries again.
        const auto logged = [] {
            const QByteArray log = Read(InRoot("/Store/Analytics/log.json"));
            return QJsonDocument::fromJson(log)["properties"].toArray();
        };
        const auto before = logged().size();
        printer.Play("error", {"name=" + DoorOpenError});
        QTRY_COMPARE(logged().size(), before + 1);
        QCOMPARE(logged().last()["name"].toString().toStdString(), DoorOpenError);
        printer.Play("old-errors", {"count=1000"});
        // One error from before plus 1000 old ones makes 1001. There is no polling here, so the
        // scene must have written them all when Play returns.
        QCOMPARE(logged().size(), before + 1001);
    }

    void SilentComponentIsNotReady() {
        PrinterService printer;
        // The outcome acts on the property at once, with no scene played, and setting "success"
        // again undoes it.
        QVERIFY(printer.SetOutcome(PrintSpooler, General, ComponentInitialized, "silence"));
        QCOMPARE(printer.Get(PrintSpooler, General, ComponentInitialized), "false");
        QVERIFY(printer.SetOutcome(PrintSpooler, General, ComponentInitialized, "success"));
        QCOMPARE(printer.Get(PrintSpooler, General, ComponentInitialized), "true");
    }
};

// The class with Q_OBJECT is defined in a source file, so its generated .moc has to be included
// after it.
ZEKO_TEST_MAIN(QCoreApplication, SimulatorScenesTest)
#include "SimulatorScenesTest.moc"
