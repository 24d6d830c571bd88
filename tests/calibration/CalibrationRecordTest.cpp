/*
 * Runs the calibration values store against a test printer service and checks the JSON record it
 * keeps: its entries, its survival of damage and failed writes, and when verification passes.
 * Tests set printer properties, wait in Set until the client knows them, store values by place
 * number and read the file back with Entries. Printer and application live for the whole run,
 * while cleanup deletes the files after each test. Printer values therefore carry over from one
 * test to the next, but records do not.
 */
#include "calibration/CalibrationValuesStore.h"
#include "engine/FileOperation.h"
#include "engine/FileStream.h"
#include "support/PrinterService.h"
#include "support/TestApplication.h"
#include "support/TestMain.h"

/// What manufacturing has recorded is never lost, and only what was compared passes.
class CalibrationRecordTest : public QObject {
    Q_OBJECT

    enum Place { SerialNumber = 0, XOffset = 10, GapDistanceIn300 = 19, Compensation = 45 };
    static constexpr char Firmware[] = "FirmwareDriver", Calibration[] = "Calibration";

    static std::string File() { return RootPath(std::string("/boot/bin/mfgcalibration.json")); }
    // The tests take the presence of this copy as the sign of a passed verification, so a test
    // that expects a later failure deletes it in between.
    static std::string Copy() {
        return RootPath(std::string("/Storage_Card/Store/mfgcalibration.json"));
    }
    // One opening brace is a cut-off object that no parser accepts. Its length of one byte is
    // checked later in the file that was put aside.
    static void Damage() { FileStream(File(), FileStream::WRITE).Write({'{'}); }

    std::shared_ptr<CalibrationValuesStore> Open() const {
        return CalibrationValuesStore::Create(application->manager, application->client);
    }
    /// In the order of the file: name, type, value, test.
    QStringList Entries() const {
        // The file is parsed afresh rather than asked of a store, so a value held only in memory
        // does not show up here.
        JsonImporterExporter file;
        FileStream stream(File(), FileStream::READ);
        if (!file.ImportData(stream))
            return {"unreadable"};
        QStringList entries;
        for (const auto &entry : (*file.FindTag("Properties")).GetArray())
            entries += QString("%1 %2 %3 %4")
                           .arg(entry["Name"].GetString(), entry["Type"].GetString(),
                                entry["Value"].GetString(), entry["Test"].GetString());
        return entries;
    }
    /// Returns once the application knows.
    void Set(const std::string &group, const std::string &name, const std::string &value) {
        // A failed check returns from this helper only, and the calling test goes on. Note that
        // the printer takes group before name, the client name before group.
        QVERIFY(printer->Set(Firmware, group, name, value));
        // The value reaches the client with a delay, so this polls and lets events run. A property
        // the client does not hold ends the wait at once, as there is no old value that could be
        // stored by mistake.
        QTRY_VERIFY([&] {
            const auto held =
                application->client->GetExternalProperty<Property>(Firmware, name, group).lock();
            return !held || held->ToString() == value;
        }());
    }
    void SetStatus(const std::string &in300, const std::string &in600) {
        Set(Calibration, "CalibrationPropertiesOverallStatusIn300DPI", in300);
        Set(Calibration, "CalibrationPropertiesOverallStatusIn600DPI", in600);
    }

private slots:
    void initTestCase() {
        for (const char *folder : {"/boot/bin", "/Storage_Card/Store"})
            QVERIFY(FileOperation::MakeDirectory(RootPath(std::string(folder))));
        // The printer service is there before the application starts and goes after it, so
        // cleanupTestCase takes them down in reverse order.
        printer = std::make_unique<PrinterService>();
        application = std::make_unique<TestApplication>();
    }
    void cleanup() {
        // Few tests leave all three files, so the results of the deletions are not looked at.
        for (const std::string &file : {File(), File() + ".damaged", Copy()})
            FileOperation::DeleteFile(file);
    }
    void cleanupTestCase() {
        application.reset();
        // Does nothing if NothingPassesWithoutPrinter has already ended the service.
        printer.reset();
    }

    void ValuesBecomeEntries() {
        const auto store = Open();
        // A letter outside ASCII and a space must reach the file unchanged.
        Set("ProductInfo", "PrinterSerialNumber", "Ä 7");
        Set("TrackOperation", "ApplyOnTheFlyPositionCompensation", "true");
        Set(Calibration, "XOffsetAdj", "-80");
        // The places -1 and 49 must leave no entry: six calls give four entries.
        for (const int place :
             {int(SerialNumber), int(XOffset), int(GapDistanceIn300), int(Compensation), -1, 49})
            store->StoreCalibrationValue(place, "Sensors");
        // Text is recorded as type 2, numbers as 1 and booleans as 3, with true written as 1. A
        // value for 300 DPI gets its resolution behind the test name. The 900 is what the printer
        // holds from the start, so this has to run before VerificationCompares sets that property
        // to 40.
        QCOMPARE(Entries(),
                 (QStringList{"PrinterSerialNumber 2 Ä 7 Sensors", "XOffsetAdj 1 -80 Sensors",
                              "PrintHeadToGapDistanceIn300DPI 1 900 Sensors (300)",
                              "ApplyOnTheFlyPositionCompensation 3 1 Sensors"}));

        Set(Calibration, "XOffsetAdj", "5");
        // Storing a place again replaces the value where it stands, but the entry keeps the name
        // of its first test: "Sensors" stays and "Later" is dropped.
        store->StoreCalibrationValue(XOffset, "Later");
        QCOMPARE(Entries()[1], "XOffsetAdj 1 5 Sensors");
        QStringList members;
        // Index 1 is XOffsetAdj, because the serial number comes first. The order of the members
        // is part of the check.
        for (const auto &member : (*store->FindTag("Properties"))[1].GetObject())
            members += member.name.GetString();
        QCOMPARE(members, (QStringList{"Component", "Name", "NameString", "Group", "Type", "Value",
                                       "Test"}));
    }

    void ApplicationsShareRecord() {
        // Both stores are open before the first write, so each must take in what the other has put
        // into the file. If they wrote only their own memory, the second call would drop XOffset
        // and the third Compensation, leaving two entries instead of three.
        const auto one = Open(), other = Open();
        one->StoreCalibrationValue(XOffset, "One");
        other->StoreCalibrationValue(Compensation, "Other");
        one->StoreCalibrationValue(SerialNumber, "One");
        QCOMPARE(Entries().size(), 3);
    }

    void DamagedRecordFailsAndStays() {
        Damage();
        SetStatus("1", "1");
        // An announced message counts once and fails the test if it does not come, so opening and
        // verifying each need their own line.
        QTest::ignoreMessage(QtWarningMsg, QRegularExpression("Cannot read .*"));
        const auto store = Open();
        QTest::ignoreMessage(QtWarningMsg, QRegularExpression("Cannot read .*"));
        // Both overall statuses are good here, yet an unreadable record alone fails the
        // verification and is named by its path.
        QCOMPARE(store->VerifyCalibrationValues(), QStringList(QString::fromStdString(File())));
        QVERIFY(!FileOperation::Exists(Copy()));

        QTest::ignoreMessage(QtWarningMsg, QRegularExpression("Cannot read .*"));
        // Storing moves the damaged file aside and starts a new record with this one entry. The
        // single byte in the ".damaged" file shows that the old content was kept, and verification
        // passes from then on.
        store->StoreCalibrationValue(Compensation, "Sensors");
        QCOMPARE(Entries().size(), 1);
        QCOMPARE(FileOperation::GetFileSize(File() + ".damaged"), 1u);
        QCOMPARE(store->VerifyCalibrationValues(), QStringList());
        QVERIFY(FileOperation::Exists(Copy()));
    }

    void UnwrittenValueFailsUntilWritten() {
        SetStatus("1", "1");
        const auto store = Open();
        const std::string folder = FileOperation::GetDirectory(File());
        // With its folder renamed the record cannot be written, whatever rights the test runs
        // with.
        QVERIFY(FileOperation::RenameFile(folder, folder + ".away"));
        QTest::ignoreMessage(QtWarningMsg, QRegularExpression("Cannot write .*"));
        store->StoreCalibrationValue(Compensation, "Sensors");
        QTest::ignoreMessage(QtWarningMsg, QRegularExpression("Cannot write .*"));
        // Verification tries to write the pending value again, which brings the second warning,
        // and names the file as the failure.
        QCOMPARE(store->VerifyCalibrationValues(), QStringList(QString::fromStdString(File())));
        QVERIFY(FileOperation::RenameFile(folder + ".away", folder));
        // Once the folder is back, the same call writes the value that the store still held. It is
        // not stored a second time, yet the record has its entry.
        QCOMPARE(store->VerifyCalibrationValues(), QStringList());
        QCOMPARE(Entries().size(), 1);
    }

    void VerificationCompares_data() {
        QTest::addColumn<QString>("resolution");
        QTest::addColumn<QString>("in300");
        QTest::addColumn<QString>("in600");
        QTest::addColumn<bool>("changed");
        QTest::addColumn<QStringList>("failures");
        QTest::addColumn<QString>("verdict");

        // The placeholder takes the resolution: 300 gives "Calibration Properties Overall Status
        // In300 DPI".
        const QString status = "Calibration Properties Overall Status In%1 DPI";
        QTest::newRow("all well") << "300"
                                  << "1"
                                  << "1" << false << QStringList() << "Passed";
        // Both statuses are reported, but the one for the printer's own resolution decides. At 300
        // DPI a bad status for 600 is listed and the verdict is still "Passed".
        QTest::newRow("one resolution") << "300"
                                        << "1"
                                        << "0" << false << QStringList{status.arg(600)} << "Passed";
        QTest::newRow("neither") << "300"
                                 << "0"
                                 << "0" << false << QStringList{status.arg(300), status.arg(600)}
                                 << "Failed";
        QTest::newRow("changed") << "300"
                                 << "1"
                                 << "1" << true << QStringList{"Distances (300)"} << "Failed";
        // The same change from 40 to 41 goes unreported at 600 DPI, because a value for 300 DPI is
        // not compared there.
        QTest::newRow("changed for the other resolution")
            << "600"
            << "1"
            << "1" << true << QStringList() << "Passed";
    }
    void VerificationCompares() {
        QFETCH(QString, resolution);
        QFETCH(QString, in300);
        QFETCH(QString, in600);
        QFETCH(bool, changed);
        QFETCH(QStringList, failures);
        QFETCH(QString, verdict);
        const char *distance = "PrintHeadToGapDistanceIn300DPI";
        // The order matters: 40 is on the printer when the value is stored, and only then does 41
        // replace it, so the record and the printer differ.
        Set(Calibration, distance, "40");
        Set("General", "DotsPerInch", resolution.toStdString());
        SetStatus(in300.toStdString(), in600.toStdString());
        const auto store = Open();
        store->StoreCalibrationValue(GapDistanceIn300, "Distances");
        if (changed)
            Set(Calibration, distance, "41");
        QCOMPARE(store->VerifyCalibrationValues(), failures);
        QCOMPARE(FileOperation::Exists(Copy()), verdict == "Passed");
        // The verdict is sent to the printer as a property, so the test waits before it looks at
        // the last one set. Behind " = " stands "Passed" or "Failed".
        application->WaitForPrinter();
        QCOMPARE(printer->Sets().last().section(" = ", 1), verdict);
    }

    /// The last test: the printer goes.
    void NothingPassesWithoutPrinter() {
        SetStatus("1", "1");
        const auto store = Open();
        // A first pass proves that the later failures come from the missing printer alone.
        QCOMPARE(store->VerifyCalibrationValues(), QStringList());
        FileOperation::DeleteFile(Copy());
        printer.reset();
        // The client notices the loss with a delay; verifying earlier could still compare with the
        // values of a live connection.
        QTRY_VERIFY(!application->client->HasTransport());
        QCOMPARE(store->VerifyCalibrationValues().size(), 2);
        // A value can be recorded without a printer but not compared, so its test is then the one
        // failure listed.
        store->StoreCalibrationValue(Compensation, "Sensors");
        QCOMPARE(store->VerifyCalibrationValues(), QStringList("Sensors"));
        QVERIFY(!FileOperation::Exists(Copy()));
    }

private:
    std::unique_ptr<PrinterService> printer;
    std::unique_ptr<TestApplication> application;
};

ZEKO_TEST_MAIN(QCoreApplication, CalibrationRecordTest)
#include "CalibrationRecordTest.moc"
