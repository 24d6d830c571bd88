/*
 * Runs the reading and showing of RFID tags, once against a simulated printer and otherwise with
 * job states that the test sets by hand. Setting rfidReadAndShowInProgress starts a run. The run
 * drops what the tag file held before, and ends when the job is printed, fails or is refused. The
 * lines of the tag file then become the records of the facade, and the file is removed. The tests
 * share this file under the test root, so what one leaves there is seen by the next.
 */
#include "ComponentIdentifiers.h"
#include "PropertyGroups.h"
#include "PropertyNames.h"
#include "engine/JobFileSystemStrings.h"
#include "engine/PostPrintOperationHelper.h"
#include "rfid/KQRfidReadShowInterface.h"
#include "support/NotingClient.h"
#include "support/PrinterService.h"
#include "support/TestApplication.h"
#include "support/TestMain.h"

#include <QDirIterator>

class RfidReadShowInterfaceTest : public QObject {
    Q_OBJECT

    static void WriteTags(const QByteArray &lines) {
        // QFile creates a missing file when it appends, but not a missing folder.
        QDir().mkpath(InRoot("/Store"));
        QFile file(TagFile());
        // Appending lets a test write lines before and during a run, as a printer would. A QVERIFY
        // that fails here returns from this helper alone, and the calling test goes on.
        QVERIFY(file.open(QFile::Append));
        file.write(lines);
    }
    static QString TagFile() { return InRoot("/Store/RfidTagData.csv"); }

private slots:
    // Runs before each test function and each data row, so no records or settings pass from one to
    // the next through the facade.
    void init() { facade = MakeFacade<KQRfidReadShowInterface>(); }
    void cleanup() { facade.reset(); }

    void PrinterReadsTagsOfAllLabels() {
        // Begins as true, so that the test fails if the callback below never runs.
        bool isJobSeen = true;
        PrinterService printer({"--profile", "full"});
        TestApplication application;
        KQRfidReadShowInterface::ConnectModel(
            facade, RfidReadShowInterface::Create(application.manager, application.client));
        const auto style =
            OwnProperty(application.manager, Application::PrintingPreferences::PrintStyle);
        // A style other than 0 gives the run something to switch away from, and to restore at the
        // end.
        style->SetValue(1);
        // The printer takes its time to switch, and must not see the job before.
        style->AddCallback([&](const auto &) {
            // Looks at the moment of the switch: a file anywhere below the job store would mean
            // that the job was sent too early.
            QDirIterator jobs(InRoot("/JobStore"), QDir::Files, QDirIterator::Subdirectories);
            isJobSeen = jobs.hasNext();
        });
        // The job tears its labels off, also where the user peels each by hand.
        printer.Set(ComponentIdentifiers::JobHandler, PropertyGroups::PrintOperations,
                    PropertyNames::UserPostPrintOperation,
                    PostPrintOperationHelper::SetPostPrintOperation(
                        PostPrintOperationType::PeelWithManualNext, false));

        // Count and fields are set before the flag that starts the run. The record checked below
        // has to show both chosen fields and the third of three labels.
        facade->setProperty("readAndShowNumLabels", 3);
        facade->setProperty("readAndShowTagId", true);
        facade->setProperty("readAndShowKillPwd", true);
        facade->setProperty("rfidReadAndShowInProgress", true);
        // When the setter returns, the style is already 0 and the callback has run, so neither
        // check has to wait.
        QCOMPARE(style->GetValue(), 0u);
        QVERIFY(!isJobSeen);
        QTRY_VERIFY(!facade->rfidReadAndShowInProgress());
        QCOMPARE(facade->readAndShowNumOfRecords(), 3u);
        // Records are counted from 0 but numbered from 1 in their text, so index 2 begins with
        // "Rfid Tag Sequence: 3".
        const QString last = facade->getReadAndShowRecord(2);
        QVERIFY2(
            QRegularExpression("^Rfid Tag Sequence: 3\nEPC: [0-9A-F]{24}\nTag Id: [0-9A-F]{24}\n"
                               "Kill Password: [0-9A-F]{8}\n$")
                .match(last)
                .hasMatch(),
            qPrintable(last));
        // With three records, index 3 is one past the end and gives an empty text instead of
        // failing.
        QCOMPARE(facade->getReadAndShowRecord(3), "");
        QVERIFY(!QFile::exists(TagFile()));

        // The style is restored once per run. The first pass brings back 1 and then sets 2; the
        // second finds nothing more to restore and has to leave the 2 alone.
        for (int i = 0; i < 2; ++i) {
            facade->resetOriginalPrintStyle();
            QCOMPARE(style->GetValue(), i ? 2u : 1u);
            style->SetValue(2);
        }
        style->SetValue(0); // with any other, each run begins with a wait
    }

    /// Also when the printer never began: the user has refused the job.
    void RunEndsWithJob_data() {
        QTest::addColumn<QString>("status");
        QTest::addColumn<bool>("ends");
        // This status keeps the run going, while an empty one, coming after "Print Pending", ends
        // it as done.
        QTest::newRow("printing") << "Printing" << false;
        QTest::newRow("error") << "Print Error" << true;
        QTest::newRow("done") << "" << true;
        // This is no status of the printer. The test body takes it as the sign to set
        // RfidUndetectedCloseJob, and the job status stays at "Print Pending".
        QTest::newRow("refused") << "refused" << true;
    }
    void RunEndsWithJob() {
        QFETCH(QString, status);
        QFETCH(bool, ends);
        const auto manager = TestApplication::MakeManager();
        // There is no client here, so the test plays the printer by setting properties of the
        // manager.
        KQRfidReadShowInterface::ConnectModel(facade,
                                              RfidReadShowInterface::Create(manager, nullptr));
        const auto printing = std::dynamic_pointer_cast<StringProperty>(
            manager->GetProperty(GenerateEmulatingProperty(ComponentIdentifiers::FirmwareDriver,
                                                           PropertyNames::PrintJobStatus),
                                 PropertyGroups::PrintOperations));
        // The job is pending before the run begins, so the next status counts as a change from
        // waiting.
        printing->SetValue("Print Pending");
        // Written before the start, this line must not become a record. If it did, there would be
        // three instead of two below.
        WriteTags("EPC,of a former run\n");

        facade->setProperty("rfidReadAndShowInProgress", true);
        // Names and values alternate. The first line gives EPC and Other, and "odd" is dropped
        // because no value follows it. The empty line and "alone" hold no pair and give no record,
        // so "EPC,12" is the second and last one.
        WriteTags("EPC,Unknown,Other,a,odd\n\nalone\nEPC,12\n");
        if (status == "refused")
            OwnProperty(manager, Application::RfidEncoderOperations::RfidUndetectedCloseJob)
                ->SetValue(true);
        else
            printing->SetValue(status.toStdString());
        QCOMPARE(facade->rfidReadAndShowInProgress(), !ends);
        // While the run goes on, the lines already in the file are not yet shown and the file
        // stays.
        QCOMPARE(facade->readAndShowNumOfRecords(), ends ? 2u : 0u);
        QCOMPARE(QFile::exists(TagFile()), !ends);
        if (ends)
            QCOMPARE(facade->getReadAndShowRecordRaw(0),
                     "Rfid Tag Sequence: 1\nEPC: Unknown\nOther: a\n");
    }

    /// The printer holds a failed job until it is cancelled. Others are left to their users.
    void OnlyOwnFailureIsCancelled_data() {
        QTest::addColumn<QStringList>("statuses");
        QTest::addColumn<bool>("isCancelled");
        QTest::newRow("printing") << QStringList{"Printing"} << true;
        QTest::newRow("run ended by the error") << QStringList{"Printing", "Print Error"} << true;
        // The empty status ends the run well, so the "Printing" after it belongs to another job,
        // whose error must not be cancelled from here.
        QTest::newRow("run ended well") << QStringList{"Printing", "", "Printing"} << false;
        // Without any status the test does not start a run either.
        QTest::newRow("no run") << QStringList() << false;
    }
    void OnlyOwnFailureIsCancelled() {
        QFETCH(QStringList, statuses);
        QVERIFY(QDir().mkpath(QString::fromStdString(JobFileSystemStrings::PathToSpooledJobsRoot +
                                                     JobFileSystemStrings::SpooledJobsFolderName)));
        const auto manager = TestApplication::MakeManager();
        const auto client = std::make_shared<NotingClient>(manager);
        const auto model = RfidReadShowInterface::Create(manager, client);
        if (!statuses.isEmpty())
            model->inProgress->SetValue(true);
        // The statuses go in one by one and the error comes last, so the model must still know by
        // then whether the failed job is its own.
        for (const QString &status : statuses)
            OwnProperty(manager, FirmwareDriver::PrintOperations::PrintJobStatus)
                ->SetValue(status.toStdString());
        model->printJobError->SetValue(true);
        QTEST(client->Sent("FirmwareDriver/PrintOperations/CancelPrinting").toBool(),
              "isCancelled");
    }

    void CollectorWritesWhatIsRead() {
        // Records are added to what the file holds, so an old file would spoil the count below.
        RfidTagDataCollector::DeleteFile();
        RfidTagDataCollector collector;
        // Ending a record without any field writes nothing and does not even create the file.
        collector.EndOfRecord();
        QVERIFY(!QFile::exists(TagFile()));
        // One collector writes both records. Ending the first has to begin a new one, or "0B"
        // would not be found as a second record.
        for (const char *epc : {"0A", "0B"}) {
            collector.SetEPC(epc);
            collector.SetAfiCode("7");
            collector.EndOfRecord();
        }
        const RfidTagDataCollector::TagRecord second{{"EPC", "0B"}, {"Afi Code", "7"}};
        QCOMPARE(RfidTagDataCollector::ReadFile().size(), 2u);
        QCOMPARE(RfidTagDataCollector::ReadFile().at(1), second);
    }

private:
    std::shared_ptr<KQRfidReadShowInterface> facade;
};

ZEKO_TEST_MAIN(QGuiApplication, RfidReadShowInterfaceTest)
#include "RfidReadShowInterfaceTest.moc"
