/*
 * Runs a simulated printer and gives it jobs through the spool folder, the local socket of the job
 * handler, or properties that carry a script or a design request. Results are read back as
 * property changes in their order, as values waited for, and as files in the store or among the
 * printed images. The lifetime of a PrinterService is one run of the printer: tests of a restart
 * end one in a block and create the next on the same folders. A listener has to follow its
 * properties before the job is spooled, or it misses the first changes.
 */
#include "ComponentIdentifiers.h"
#include "PropertyGroups.h"
#include "PropertyNames.h"
#include "engine/FileStream.h"
#include "engine/JSONPrintJob.h"
#include "engine/JobMetaData.h"
#include "engine/PlatformStrings.h"
#include "engine/PostPrintOperationHelper.h"
#include "engine/PrintProcess.h"
#include "engine/StringOperation.h"
#include "media/WJJsonReader.h"
#include "property/NumberProperty.h"
#include "property/TriggerProperty.h"
#include "support/PrinterService.h"
#include "support/TestApplication.h"
#include "support/TestFiles.h"
#include "support/TestMain.h"

#include <QRegularExpression>
#include <QtEndian>

#include <fstream>

using namespace ComponentIdentifiers;
using namespace PropertyGroups;
using namespace PropertyNames;

// The queue is made of the folders here, while the metadata of a job points to its files in the
// store. Tests remove one or the other on purpose: without its files a running job ends in an
// error.
static const std::string spoolFolder = RootPath(std::string("/JobStore"));
static const std::string store = RootPath(std::string("/Store/JobStore"));

// The tests take 2500 as the lifetime label count before the first label, so "2501" means that one
// label has been printed.
class SimulatorJobsTest : public QObject {
    Q_OBJECT

    /// As the application does it: the spool folder names the job in the store.
    static void Spool(const std::string &name, std::uint32_t pages, std::uint32_t style = 0,
                      bool hasTags = false) {
        // Only metadata and empty folders are written, no pages; a test that needs a page file
        // creates it. A failed check in here returns from this helper alone, so the test fails but
        // still runs on.
        JobMetaDataContainer data;
        data.JobName = name;
        data.JobPath = store + "/" + name;
        data.NumberOfPages = pages;
        data.PrintStyle = style;
        data.HasRfidOperations = hasTags;
        data.SubstratePart = "LABEL-4X6";
        // The store folder comes first, so that the path in the metadata exists by the time the
        // printer finds the folder in the spool.
        FileOperation::MakeDirectory(data.JobPath);
        FileOperation::MakeDirectory(spoolFolder + "/" + name);
        // The printer may be done with the job before its folder is on the disk.
        QVERIFY(JSONJobMetaData::WriteMetaData(spoolFolder + "/" + name, data) ||
                !FileOperation::Exists(spoolFolder + "/" + name));
    }

    /// As the network brings it.
    static void Send(const QByteArray &bytes) {
        const int socket = ConnectLocalSocket(
            StringOperation::WStringToUtf8(PlatformStrings::ComponentPaths::JobHandler));
        // The bytes have to go out in one call, since a short write is not continued. Closing then
        // ends the stream, which is how a job that announced more pages than it sent gets cut off.
        QCOMPARE(write(socket, bytes.data(), bytes.size()), bytes.size());
        close(socket);
    }

    /// A job as other programs send it, with one page of those that it tells.
    static void SendStream(const QByteArray &type, const QByteArray &id, int pages) {
        // A record is 16 filler bytes, the length of the JSON in four bytes with the lowest first,
        // and the JSON itself. The page record below has 27 bytes of JSON, so its length reads 1B
        // 00 00 00 and the whole record takes 47 bytes.
        const auto record = [](const QByteArray &json) {
            QByteArray length(4, '\0');
            qToLittleEndian(static_cast<quint32>(json.size()), length.data());
            return QByteArray(16, 'i') + length + json;
        };
        // The header announces the given number of pages, but a single page record with number 0
        // follows. With pages = 2 the stream therefore ends too early.
        Send(record(R"({"JobID":")" + id + R"(","JobName":"Test","JobType":")" + type +
                    R"(","NumberOfPages":)" + QByteArray::number(pages) + "}") +
             record(R"({"PageNumber":0,"Pages":{}})"));
    }

    /// The next changes of the followed properties, as "PrintJobStatus=Printing" and so on.
    static QStringList Next(ServiceClient &listener, int count) {
        // When no further change comes, the list is returned short, so the caller's comparison
        // shows what did arrive.
        QStringList changes;
        while (changes.size() < count) {
            const auto change = listener.NextChange();
            if (!change)
                break;
            changes += QString::fromStdString(change->name + "=" + change->value);
        }
        return changes;
    }

private slots:
    /// A new printer has no jobs left from the one before.
    void init() {
        // Qt Test calls this before each test function and also before each data row, so rows do
        // not see the jobs of one another. Both folders have to go: a job left in the spool would
        // be printed by the next printer.
        for (const std::string &folder : {spoolFolder, store})
            FileOperation::DeleteDirectory(folder, true, {});
    }

    void JobPrintsPageByPage() {
        PrinterService printer;
        ServiceClient listener("listener");
        QVERIFY(listener.Connect());
        for (const std::string &name : {HasProcessingJob, JobPrintingComplete, PrintJobStatus,
                                        CurrentPrintingPageNumber, CurrentPagePrinted})
            listener.Follow(FirmwareDriver, PrintOperations, name);
        // This is followed on the same connection as the others, so the list below also fixes
        // where the queue count changes among the print events.
        listener.Follow(PrintSpooler, General, TotalJobsQueued);
        Spool("two", 2);
        // Each of the two labels sets CurrentPagePrinted to true and back to false. The page
        // number starts at 0 and is reported just once, as 1, between them. At the end the status
        // is cleared and the job released before the queue count falls to 0.
        QCOMPARE(
            Next(listener, 14),
            QStringList({"TotalJobsQueued=1", "HasProcessingJob=true", "JobPrintingComplete=false",
                         "PrintJobStatus=Printing", "CurrentPagePrinted=true",
                         "CurrentPagePrinted=false", "CurrentPrintingPageNumber=1",
                         "CurrentPagePrinted=true", "CurrentPagePrinted=false",
                         "JobPrintingComplete=true", "PrintJobStatus=Print Complete",
                         "PrintJobStatus=", "HasProcessingJob=false", "TotalJobsQueued=0"}));
    }

    void JobOnDemandPausesAfterEachLabelButTheLast() {
        PrinterService printer;
        ServiceClient listener("listener");
        QVERIFY(listener.Connect());
        listener.Follow(FirmwareDriver, PrintOperations, PrintJobStatus);
        listener.Follow(FirmwareDriver, PrintOperations, CurrentPrintingPageNumber);
        // Print style 1 makes the job stop after a label; with the default of 0 a job runs
        // through. The page number is already 1 in the pause, which is the index of the label to
        // come.
        Spool("three", 3, 1);
        QCOMPARE(Next(listener, 3),
                 QStringList({"PrintJobStatus=Printing", "PrintJobStatus=Print Paused",
                              "CurrentPrintingPageNumber=1"}));
        // A design is drawn meanwhile, and this job has files of an earlier print.
        QVERIFY(FileStream(store + "/three/3", FileStream::WRITE).Good());
        // The page file has been created just before, so it exists when the printer is told of the
        // page.
        printer.Set(PrintSpooler, PrintOperations, AddPageToPrint, "3");
        printer.Set(PrintSpooler, PrintOperations, ResumePrintingPageRange, "2");
        // The page number goes from 1 to 2 and the job completes, with no further "Print Paused"
        // among the changes, not even after the last label.
        QCOMPARE(Next(listener, 4),
                 QStringList({"PrintJobStatus=Printing", "CurrentPrintingPageNumber=2",
                              "PrintJobStatus=Print Complete", "PrintJobStatus="}));
    }

    void JobIsStopped_data() {
        QTest::addColumn<std::string>("command");
        QTest::addColumn<QStringList>("statuses");

        // A canceled job also clears its status at the end, which is the empty last entry. The
        // other rows end in a state that stays.
        QTest::newRow("cancel") << CancelPrinting
                                << QStringList{"Print Canceling", "Print Canceled", ""};
        QTest::newRow("pause") << PausePrinting << QStringList{"Print Pausing", "Print Paused"};
        QTest::newRow("head open") << HeadOpenError << QStringList{"Print Error"};
        QTest::newRow("low power") << LowPowerError << QStringList{"Print Error Low Power"};
    }

    void JobIsStopped() {
        QFETCH(std::string, command);
        QFETCH(QStringList, statuses);
        PrinterService printer;
        ServiceClient listener("listener");
        QVERIFY(listener.Connect());
        listener.Follow(FirmwareDriver, PrintOperations, PrintJobStatus);
        // With 1000 pages the job is still printing when the command arrives.
        Spool("long", 1000);
        QCOMPARE(Next(listener, 1), QStringList("PrintJobStatus=Printing"));
        // The name of the property picks its group: one that ends in "Error" is set in the group
        // Error, any other in PrintOperations. A new row has to fit this rule.
        const bool isError = QString::fromStdString(command).endsWith("Error");
        printer.Set(FirmwareDriver, isError ? Error : PrintOperations, command, "true");
        // The pattern "^" matches the start of each string, the empty one too, so "" becomes
        // "PrintJobStatus=", the form in which Next() reports a change.
        QCOMPARE(Next(listener, static_cast<int>(statuses.size())),
                 statuses.replaceInStrings(QRegularExpression("^"), "PrintJobStatus="));
    }

    void JobThatNobodyCanResumeGoesOnAlone() {
        Spool("from the network", 1000);
        // Opens or closes the head and waits for the status that has to follow. No resume command
        // is sent in this test, so "Printing" after closing shows that the job went on by itself.
        const auto open = [](PrinterService &printer, const char *isOpen, const char *status) {
            printer.Set(FirmwareDriver, Error, HeadOpenError, isOpen);
            return printer.WaitFor(FirmwareDriver, PrintOperations, PrintJobStatus, status);
        };
        const QStringList basic{"--profile", "basic"};
        {
            // The block ends this printer while its head is open, so the next one starts with a
            // job that was stopped by an error.
            PrinterService printer(basic);
            QVERIFY(open(printer, "true", "Print Error"));
        }
        PrinterService printer(basic);
        // The first closing is that after a restart, the next pair repeats it within one run. Both
        // ways have to lead back to printing.
        QVERIFY(open(printer, "false", "Printing"));
        QVERIFY(open(printer, "true", "Print Error"));
        QVERIFY(open(printer, "false", "Printing"));
    }

    void PauseBetweenTwoTagsHolds() {
        PrinterService printer({"--pace", "1"});
        ServiceClient listener("listener");
        QVERIFY(listener.Connect());
        listener.Follow(FirmwareDriver, PrintOperations, CurrentPagePrinted);
        // The last argument marks the job as one with tags, so each label also has an RFID step.
        Spool("tags", 1000, 0, true);
        // The change to true comes when a label is done, so the pause below is asked for between
        // two labels and not in the middle of one.
        QCOMPARE(Next(listener, 1), QStringList("CurrentPagePrinted=true"));
        printer.Set(FirmwareDriver, PrintOperations, PausePrinting, "true");
        QVERIFY(printer.WaitFor(FirmwareDriver, PrintOperations, PrintJobStatus, "Print Paused"));
    }

    /// Else the application waits for a second look at a list that is suddenly empty.
    void SpoolerTellsHowAJobEnded() {
        PrinterService printer({"--pace", "1"});
        Spool("one", 1);
        // Both counts are needed in this order: "0" alone would already hold before the printer
        // has found the job.
        for (const char *jobs : {"1", "0"})
            QVERIFY(printer.WaitFor(PrintSpooler, General, TotalJobsQueued, jobs));
        // The entry "Job 1" can still be read after the queue is empty, with the final status of
        // its job.
        QCOMPARE(printer.Get(PrintSpooler, "Job 1", ExternalPrintJobStatus), "Print Complete");
    }

    void QueueOutlivesThePrinter() {
        // Each name ends in the time of its job.
        Spool("second 20260102030405000", 1);
        // The times differ by milliseconds: 30404999 comes before 30405000 and 30405006. The job
        // with the earliest time is spooled last and its name sorts last, so neither the order of
        // arrival nor that of the alphabet gives the expected queue.
        Spool("third 20260102030405006", 1);
        Spool("z first 20260102030404999", 1000);
        const auto jobs = [](PrinterService &printer) {
            QStringList names;
            // The section from field 0 to the last but one drops the time, so "z first
            // 20260102030404999" becomes "z first".
            for (const char *job : {"Job 1", "Job 2", "Job 3"})
                names += printer.Get(PrintSpooler, job, PrintJobName).section(' ', 0, -2);
            return names;
        };
        const QStringList inOrder{"z first", "second", "third"};
        // The earliest job has 1000 pages, so it is still printing at this page and the other two
        // keep their places behind it.
        const std::string reached = "7";
        {
            PrinterService printer;
            QCOMPARE(jobs(printer), inOrder);
            QVERIFY(printer.WaitFor(FirmwareDriver, PrintOperations, CurrentPrintingPageNumber,
                                    reached));
        }
        // The second printer has to find the same queue from the folders. Its page may be higher
        // than 7, since the first one could print on between the wait and its end, but not lower.
        PrinterService printer;
        QCOMPARE(jobs(printer), inOrder);
        QVERIFY(printer.Get(FirmwareDriver, PrintOperations, CurrentPrintingPageNumber).toInt() >=
                std::stoi(reached));
    }

    /// The application that wants to be asked may have ended, as the printer may have.
    void HeldJobWaitsForTheApplication() {
        const auto &check = CheckPrinterHasCorrectMediaBeforePrint;
        // The temporary printer lives for this statement alone. The setting thus comes from a run
        // that has ended, and the next printer has to know it still.
        PrinterService().Set(PrintSpooler, PrintOperations, check, "true");
        PrinterService printer;
        Spool("held", 1);
        QVERIFY(printer.WaitFor(PrintSpooler, General, TotalJobsQueued, "1"));
        // The job is in the queue but has not begun, as nobody has answered whether it may print.
        QCOMPARE(printer.Get(FirmwareDriver, PrintOperations, PrintJobStatus), "");
        // Without the check the held job needs no answer and prints.
        printer.Set(PrintSpooler, PrintOperations, check, "false");
        QVERIFY(printer.WaitFor(PrintSpooler, General, TotalJobsQueued, "0"));
    }

    void ScriptsFromBeforeAndAfterARestartPrint() {
        const auto &check = CheckPrinterHasCorrectMediaBeforePrint;
        PrinterService().Set(PrintSpooler, PrintOperations, check, "true");
        // Each round is a printer run of its own. The second one has to count 2 jobs, which it
        // does only if the script from the first round has outlived the restart.
        for (const char *jobs : {"1", "2"}) {
            PrinterService printer;
            // The round number becomes the length of the label: "1" gives ^LL100 and "2" gives
            // ^LL200, so the printed images tell the two scripts apart.
            Send(QByteArray("^XA^LL") + jobs + "00^FDa^FS^XZ");
            QVERIFY(printer.WaitFor(PrintSpooler, General, TotalJobsQueued, jobs));
        }
        PrinterService printer;
        printer.Set(PrintSpooler, PrintOperations, check, "false");
        QVERIFY(printer.WaitFor(PrintSpooler, General, TotalJobsQueued, "0"));
        // Image 1 is 100 dots high and image 2 is 200, so the scripts have printed in the order in
        // which they came, the one from the oldest run first.
        for (const int label : {1, 2})
            QCOMPARE(QImage(InRoot("/run/printed/%1.png").arg(label)).height(), label * 100);
    }

    void PausedJobStaysPausedOverARestart() {
        Spool("long", 1000);
        const auto waitForPause = [](PrinterService &printer) {
            return printer.WaitFor(FirmwareDriver, PrintOperations, PrintJobStatus, "Print Paused");
        };
        const auto page = [](PrinterService &printer) {
            return printer.Get(FirmwareDriver, PrintOperations, CurrentPrintingPageNumber).toInt();
        };
        int reached = 0;
        {
            PrinterService printer;
            QVERIFY(
                printer.WaitFor(FirmwareDriver, PrintOperations, CurrentPrintingPageNumber, "3"));
            // Waiting for page 3 first gives the pause a place that differs from the start of the
            // job, so that losing it over the restart would show.
            printer.Set(FirmwareDriver, PrintOperations, PausePrinting, "true");
            QVERIFY(waitForPause(printer));
            // The page is read after the pause has been reported. Read earlier it could still
            // grow, and the exact comparison after the restart would fail.
            reached = page(printer);
        }
        {
            PrinterService printer;
            QVERIFY(waitForPause(printer));
            // Equality is right here, unlike in the test of the queue: a paused printer prints
            // nothing between the reading and its end.
            QCOMPARE(page(printer), reached);
        }
        // The same job, ordered anew, is another one: the pause holds it at its first label.
        FileOperation::DeleteDirectory(spoolFolder + "/long", true, {});
        // The metadata still says "long" for name and path, and the move changes the name of the
        // spool folder alone. That makes it another job, so page 0 is expected and not the page
        // reached before. No printer runs meanwhile, so none sees the first name.
        Spool("long", 1);
        FileOperation::MoveDirectory(spoolFolder + "/long", spoolFolder + "/long again");
        PrinterService printer;
        QVERIFY(waitForPause(printer));
        QCOMPARE(page(printer), 0);
    }

    /// Else nobody could stop forty wrong labels that are a job each.
    void PausedPrinterBeginsNoJob() {
        const auto printed = [](PrinterService &printer) {
            return printer.Get(FirmwareDriver, AnalyticsLifetime, LifetimeLabelsPrinted).toInt();
        };
        const auto waitForPause = [](PrinterService &printer) {
            return printer.WaitFor(FirmwareDriver, PrintOperations, PrintJobStatus, "Print Paused");
        };
        static constexpr int Jobs = 40;
        // The numbers run from 10 to 49, all with two digits, so the names sort in the same order
        // as the numbers. The jobs are in the spool before the printer starts.
        for (int job = 10; job < 10 + Jobs; ++job)
            Spool("short " + std::to_string(job), 1);
        PrinterService printer;
        printer.Set(FirmwareDriver, PrintOperations, PausePrinting, "true");
        QVERIFY(waitForPause(printer));
        // Some jobs may be done before the pause takes hold, so the later values are derived from
        // this one. A value of 2503 would mean that three of the forty have printed.
        const int before = printed(printer);
        // At least one job has to be left, or there would be nothing for the pause to hold.
        QVERIFY(before < 2500 + Jobs);
        // The page of a job that has not printed its label: the pause is reported at the start of
        // a job.
        QCOMPARE(printer.Get(FirmwareDriver, PrintOperations, CurrentPrintingPageNumber), "0");
        // A closed job leaves the pause to the next one.
        const auto first = "Job " + std::to_string(before - 2500 + 1);
        // Finished jobs keep their numbers. With 2503 printed, the first one waiting is "Job 4",
        // and canceling it takes the queue from 37 to 2540 - 2503 - 1 = 36.
        printer.Set(PrintSpooler, PrintOperations, CancelPrintJob, first);
        QVERIFY(printer.WaitFor(PrintSpooler, General, TotalJobsQueued,
                                std::to_string(2500 + Jobs - before - 1)));
        QVERIFY(waitForPause(printer));
        // The pause was reported again for the next job, and that one has not printed either.
        QCOMPARE(printed(printer), before);
        printer.Set(PrintSpooler, PrintOperations, ResumePrintingPageRange, "0:0");
        QVERIFY(printer.WaitFor(PrintSpooler, General, TotalJobsQueued, "0"));
        // The canceled job is the one label that is missing: 2500 + 40 - 1 = 2539.
        QCOMPARE(printed(printer), 2500 + Jobs - 1);

        // Nobody is there to resume what comes later.
        printer.Set(FirmwareDriver, PrintOperations, PausePrinting, "true");
        // This pause was set while the queue was empty. The job that comes afterwards prints all
        // the same and brings the count to 2540.
        Spool("later", 1);
        QVERIFY(printer.WaitFor(FirmwareDriver, AnalyticsLifetime, LifetimeLabelsPrinted,
                                std::to_string(2500 + Jobs)));
    }

    void NothingPrintsWhileHandsAreInside_data() {
        using namespace std::string_literals;
        QTest::addColumn<std::string>("group");
        QTest::addColumn<std::string>("mode");
        QTest::addColumn<std::string>("held");
        QTest::addColumn<std::string>("free");

        // The suffix s makes the values std::string, the type of the columns. Qt Test would store
        // a plain literal as a QString, and fetching it would then fail.
        QTest::newRow("cutter") << General << EnterCutterRepairMode << "true"s
                                << "false"s;
        QTest::newRow("load position") << General << LoadLabels << "true"s
                                       << "false"s;
        QTest::newRow("labels") << TrackOperation << RequestMotionSuspension << "true"s
                                << "false"s;
        // Here the meaning is turned round: "false" holds the labels and "true" lets them go. The
        // next row uses numbers instead, so the test has to take both values from its row.
        QTest::newRow("not measured") << PrintOperations << ReadyForHaldenPrinting << "false"s
                                      << "true"s;
        QTest::newRow("set-up") << AccessoryProperties << AccessoryPreparingState << "0"s
                                << "4"s;
    }

    void NothingPrintsWhileHandsAreInside() {
        QFETCH(std::string, group);
        QFETCH(std::string, mode);
        QFETCH(std::string, held);
        QFETCH(std::string, free);
        PrinterService printer;
        QVERIFY(printer.Play("accessory", {"type=2"}));
        printer.Set(FirmwareDriver, group, mode, held);
        // Motion suspension is a request that the printer confirms, and the job may be spooled
        // only after that. The rows of other groups have nothing to wait for and pass at once.
        QVERIFY(group != TrackOperation ||
                printer.WaitFor(FirmwareDriver, group, MotionSuspended, "true"));
        Spool("waiting", 1);
        // The job does begin and reports "Printing"; it is the label that is held back.
        QVERIFY(printer.WaitFor(FirmwareDriver, PrintOperations, PrintJobStatus, "Printing"));
        static constexpr int LongerThanALabel = 100;
        QTest::qWait(LongerThanALabel);
        // That nothing happens can only be shown by waiting. The time has to be longer than a
        // label takes at this pace, or the check would hold for a printer that does not wait.
        QCOMPARE(printer.Get(FirmwareDriver, AnalyticsLifetime, LifetimeLabelsPrinted), "2500");
        // Whoever does not want to go on with the labels can still stop the job.
        printer.Set(FirmwareDriver, PrintOperations, PausePrinting, "true");
        QVERIFY(printer.WaitFor(FirmwareDriver, PrintOperations, PrintJobStatus, "Print Paused"));
        // Resuming leaves the block in force: the status goes back to "Printing", but the one
        // label comes only after the mode has been set free.
        printer.Set(PrintSpooler, PrintOperations, ResumePrintingPageRange, "0:0");
        QVERIFY(printer.WaitFor(FirmwareDriver, PrintOperations, PrintJobStatus, "Printing"));
        printer.Set(FirmwareDriver, group, mode, free);
        QVERIFY(printer.WaitFor(FirmwareDriver, AnalyticsLifetime, LifetimeLabelsPrinted, "2501"));
    }

    void LabelUnderWayWaitsForHandsToo() {
        PrinterService printer({"--pace", "0.3"});
        const auto printed = [&] {
            return printer.Get(FirmwareDriver, AnalyticsLifetime, LifetimeLabelsPrinted);
        };
        Spool("long", 1000);
        // Page 1 means that the first label is done and the second is under way, or about to be,
        // when the mode is set.
        QVERIFY(printer.WaitFor(FirmwareDriver, PrintOperations, CurrentPrintingPageNumber, "1"));
        printer.Set(FirmwareDriver, General, EnterCutterRepairMode, "true");
        // Read after the mode is on, so a label that was finished until then is counted in. The
        // one under way must not add to it during the wait.
        const QString before = printed();
        static constexpr int LongerThanALabel = 200;
        QTest::qWait(LongerThanALabel);
        QCOMPARE(printed(), before);
    }

    void LabelsPeeledByHandWaitForEachPress() {
        PrinterService printer;
        // The operation goes to the job handler and holds for the jobs that follow, so it has to
        // be set before they are spooled.
        printer.Set(JobHandler, PrintOperations, UserPostPrintOperation,
                    PostPrintOperationHelper::SetPostPrintOperation(
                        PostPrintOperationType::PeelWithManualNext, false));
        Spool("from the network 1", 2);
        Spool("from the network 2", 1);
        // The two jobs have 2 + 1 labels. The stop after 2502 lies between the jobs, so the wait
        // for a press also has to hold there. The third label gets no press in this loop, and the
        // queue still empties.
        for (const char *printed : {"2501", "2502"}) {
            QVERIFY(
                printer.WaitFor(FirmwareDriver, AnalyticsLifetime, LifetimeLabelsPrinted, printed));
            QVERIFY(
                printer.WaitFor(FirmwareDriver, PrintOperations, PrintJobStatus, "Print Paused"));
            // The count is read again in the pause: had the printer run on without a press, it
            // would be higher by now.
            QCOMPARE(printer.Get(FirmwareDriver, AnalyticsLifetime, LifetimeLabelsPrinted),
                     printed);
            printer.Set(FirmwareDriver, PrintOperations, CompleteCurrentLabelAndProceedNextLabel,
                        "true");
        }
        QVERIFY(printer.WaitFor(PrintSpooler, General, TotalJobsQueued, "0"));
    }

    void DeletedJobStopsPrinting() {
        PrinterService printer;
        Spool("gone", 1000);
        QVERIFY(printer.WaitFor(FirmwareDriver, PrintOperations, PrintJobStatus, "Printing"));
        // The files in the store go while the spool folder stays, so the job is still in the queue
        // and fails for want of its files.
        FileOperation::DeleteDirectory(store + "/gone", true, {});
        QVERIFY(printer.WaitFor(FirmwareDriver, PrintOperations, PrintJobStatus, "Print Error"));
    }

    void QueueIsReordered() {
        PrinterService printer;
        // Each entry is the name and the queue position of a job, as in "b 1". The label "Job 2"
        // stays with its job; a move changes the position alone.
        const auto jobs = [&] {
            QStringList names;
            for (const char *job : {"Job 1", "Job 2", "Job 3"})
                names += printer.Get(PrintSpooler, job, PrintJobName) + " " +
                         printer.Get(PrintSpooler, job, PrintJobQueuePosition);
            return names;
        };
        // These names carry no time, so each job has to be counted before the next is spooled,
        // which fixes the order. The expected count comes from the letter: 'a' gives 1 and 'c'
        // gives 3.
        for (const char *name : {"a", "b", "c"}) {
            Spool(name, 1000);
            QVERIFY(printer.WaitFor(PrintSpooler, General, TotalJobsQueued,
                                    std::to_string(name[0] - 'a' + 1)));
        }
        QCOMPARE(jobs(), QStringList({"a 0", "b 1", "c 2"}));
        printer.Set(PrintSpooler, PrintOperations, PrintQueueMoveJobUp, "Job 3");
        // "Job 3" changes places with the job before it, so c goes from 2 to 1 and b from 1 to 2.
        QCOMPARE(jobs(), QStringList({"a 0", "b 2", "c 1"}));
        // The command reads as empty once it has been carried out.
        QCOMPARE(printer.Get(PrintSpooler, PrintOperations, PrintQueueMoveJobUp), "");
        printer.Set(PrintSpooler, PrintOperations, CancelPrintJob, "Job 1");
        QVERIFY(printer.WaitFor(PrintSpooler, General, TotalJobsQueued, "2"));
        // With the first job gone, those behind it move up: c goes from 1 to 0.
        QCOMPARE(printer.Get(PrintSpooler, "Job 3", PrintJobQueuePosition), "0");
        QVERIFY(!FileOperation::Exists(spoolFolder + "/a"));
        printer.Set(PrintSpooler, PrintOperations, CancelAllPrintJobs, "true");
        QVERIFY(printer.WaitFor(PrintSpooler, General, TotalJobsQueued, "0"));
    }

    void CanceledJobLeavesTheScriptBeforeIt() {
        PrinterService printer;
        // A script travels in the property as Base64. This one asks for 1000 labels, so it is not
        // done before the pause comes.
        QVERIFY(printer.Set(JobHandler, PrintOperations, ZPLCommandToProcess,
                            QByteArray("^XA^PQ1000^FDa^FS^XZ").toBase64().toStdString()));
        printer.Set(FirmwareDriver, PrintOperations, PausePrintingNow, "true");
        Spool("behind", 1);
        // The script is not counted in the queue, so the job behind it is the single entry and has
        // the name "Job 1".
        QVERIFY(printer.WaitFor(PrintSpooler, General, TotalJobsQueued, "1"));
        printer.Set(PrintSpooler, PrintOperations, CancelPrintJob, "Job 1");
        QVERIFY(printer.WaitFor(PrintSpooler, General, TotalJobsQueued, "0"));
        // The status still belongs to the script: canceling the queued job has not ended the pause
        // in front of it.
        QCOMPARE(printer.Get(FirmwareDriver, PrintOperations, PrintJobStatus), "Print Paused");
    }

    /// The application is asked for each job, and a refused one never prints.
    void ApplicationRejectsJob() {
        PrinterService printer;
        TestApplication application;
        const auto question = std::make_shared<TriggerProperty>(false, CanSendCurrentJobToPrint, "",
                                                                PrintOperations, "");
        const auto part = std::make_shared<StringProperty>("", CurrentPrintJobSubstratePartNumber,
                                                           "", PrintOperations, "");
        // The callback and the test share both values, and the callback need not run on the thread
        // of the test.
        std::atomic<int> asked = 0;
        std::atomic<bool> answers = true;
        // A question counts only if the part number of the job is there when it arrives. The count
        // of 1 below thus shows both that the job was asked for once and that its part was sent
        // before the question.
        question->AddCallback([&](const std::shared_ptr<Property> &) {
            if (part->GetValue() == "LABEL-4X6")
                ++asked;
            if (answers)
                application.client->SetRemotePropertyValue(
                    PrintSpooler, PrintOperations, CanSendCurrentJobToPrintResponse, "false");
        });
        // Both properties are registered before the printer is waited for and the check is
        // switched on, so that the first question finds its callback.
        application.manager->RegisterProperty(part);
        application.manager->RegisterProperty(question);
        application.WaitForPrinter();
        printer.Set(PrintSpooler, PrintOperations, CheckPrinterHasCorrectMediaBeforePrint, "true");
        Spool("wrong", 1);
        // The refusal removes the job from the spool folder. The label count is read after that,
        // when the job can no longer print.
        QTRY_VERIFY(!FileOperation::Exists(spoolFolder + "/wrong"));
        QCOMPARE(asked.load(), 1);
        QCOMPARE(printer.Get(FirmwareDriver, AnalyticsLifetime, LifetimeLabelsPrinted), "2500");

        // Without the check its question needs no answer any more.
        answers = false;
        Spool("held", 1);
        // The second question has been asked and gets no answer, so the job is held when the check
        // is switched off.
        QTRY_COMPARE(asked.load(), 2);
        printer.Set(PrintSpooler, PrintOperations, CheckPrinterHasCorrectMediaBeforePrint, "false");
        QVERIFY(printer.WaitFor(FirmwareDriver, AnalyticsLifetime, LifetimeLabelsPrinted, "2501"));
    }

    /// A format that only changes settings prints nothing.
    void EachScriptIsAJob() {
        PrinterService printer;
        ServiceClient listener("listener");
        QVERIFY(listener.Connect());
        listener.Follow(FirmwareDriver, PrintOperations, JobPrintingComplete);
        // The JSON before the first format is a header and prints nothing. The formats give no
        // label, one label and two labels, so one script makes 3, and sending it twice brings the
        // count from 2500 to 2506.
        const std::string script = R"({"SessionId":255,"Command":1}^XA^CI28^XZ^XA^LL900^CFD,80)"
                                   "^FO50,50^FDStrip^FS^FO50,200^GB1100,,3^FS^XZ"
                                   "^XA^PQ2^FO9,9^FDTwo^FS^XZ";
        const std::string text = QByteArray::fromStdString(script).toBase64().toStdString();
        for (int i = 0; i < 2; ++i)
            QVERIFY(printer.Set(JobHandler, PrintOperations, ZPLCommandToProcess, text));
        // There is one pair of changes for each script and not for each format in it, so two
        // scripts make four changes.
        QCOMPARE(
            Next(listener, 4).join(' '),
            QString("JobPrintingComplete=false JobPrintingComplete=true ").repeated(2).trimmed());
        QCOMPARE(printer.Get(FirmwareDriver, AnalyticsLifetime, LifetimeLabelsPrinted), "2506");
        const QImage strip(InRoot("/run/printed/1.png"));
        // The height is the ^LL900 of the second format. As this is image 1, the format with
        // settings alone has left no image.
        QCOMPARE(strip.size(), QSize(1200, 900));
        // The box starts at 50,200, is 1100 wide and 3 thick. Its last column is 50 + 1100 - 1 =
        // 1149 and its last row 200 + 3 - 1 = 202, so this dot is black and the one below it is
        // white.
        QCOMPARE(strip.pixelColor(1149, 202), QColor(Qt::black));
        QCOMPARE(strip.pixelColor(1149, 203), QColor(Qt::white));
        // The second script has been kept byte for byte, with its header.
        QCOMPARE(Read(InRoot("/run/received/script-2.zpl")).toStdString(), script);
    }

    void StreamIsStoredOrPrinted_data() {
        QTest::addColumn<QByteArray>("type");
        QTest::addColumn<QByteArray>("id");
        QTest::addColumn<int>("pages");
        QTest::addColumn<QString>("labelsPrinted");
        QTest::addColumn<QByteArray>("log");

        QTest::newRow("store") << QByteArray("Store") << QByteArray("abc") << 1 << "2500"
                               << QByteArray();
        QTest::newRow("print") << QByteArray("Print") << QByteArray("abc") << 1 << "2501"
                               << QByteArray();
        // Two pages are announced and one is sent, so the transfer breaks off before the second
        // and leaves nothing in the store.
        QTest::newRow("page missing") << QByteArray("Store") << QByteArray("abc") << 2 << "2500"
                                      << QByteArray("before page 2 of 2");
        QTest::newRow("outside the store") << QByteArray("Store") << QByteArray("../abc") << 1
                                           << "2500" << QByteArray("names no folder");
        // The id becomes the name of a folder, and 300 characters are more than the 255 bytes that
        // common file systems take for a name.
        QTest::newRow("no room") << QByteArray("Store") << QByteArray(300, 'a') << 1 << "2500"
                                 << QByteArray("cannot be stored");
    }

    void StreamIsStoredOrPrinted() {
        QFETCH(QByteArray, type);
        QFETCH(QByteArray, id);
        QFETCH(int, pages);
        QFETCH(QString, labelsPrinted);
        QFETCH(QByteArray, log);
        PrinterService printer;
        SendStream(type, id, pages);
        // The count, the log and the marker are waited for with retries, since the stream is
        // handled after the sender has closed its socket.
        QTRY_VERIFY(printer.Log().contains(log));
        QTRY_COMPARE(printer.Get(FirmwareDriver, AnalyticsLifetime, LifetimeLabelsPrinted),
                     labelsPrinted);
        // A row that names a log text expects a failure, so a job is stored only in a "Store" row
        // without one.
        const bool stored = type == "Store" && log.isEmpty();
        QTRY_COMPARE(FileOperation::Exists(store + "/abc/TransferDone"), stored);
        // A stored job of one page makes four entries in the recursive listing. In the other rows
        // the store has to stay empty, without even a folder that was begun.
        QCOMPARE(FileOperation::GetFullPathRecursiveDirectoryListing(store).size(),
                 stored ? 4u : 0u);
    }

    /// What lies in the place of a stick that is gone, the next one hides.
    void StreamGoesToTheStickAlone() {
        PrinterService printer;
        const std::string stick = StringOperation::WStringToUtf8(PlatformStrings::Devices::UsbPath);
        // No stick is plugged in yet, so this path leads to a place that does not exist.
        printer.Set(JobHandler, PrintOperations, PathToStoredJobs, stick + "/JobStore");
        SendStream("Store", "abc", 1);
        QTRY_VERIFY(printer.Log().contains("cannot be stored"));
        // The folder must not be created in place of the stick either.
        QVERIFY(!FileOperation::Exists(stick));

        // A stick refuses some characters.
        PlugIn();
        SendStream("Store", "Order: 5", 1);
        // The colon in the expected name is a different character that looks like one. An ordinary
        // colon typed here would not match the folder.
        QTRY_VERIFY(FileOperation::Exists(stick + "/JobStore/Order꞉ 5/TransferDone"));
        PullOut();
    }

    /// The application asks for one label when a design arrives and for all when it is printed.
    void DesignBecomesJob() {
        PrinterService printer;
        TestApplication application;
        // Creates a property of the application under the given name and registers it, so that the
        // printer's values arrive in it. The returned pointer is used both to send requests and to
        // read answers.
        const auto text = [&](const std::string &name) {
            const auto property =
                std::make_shared<StringProperty>("", name, "", PrintOperations, "");
            application.manager->RegisterEventProperty(property);
            return property;
        };
        const auto flag = [&](const std::string &name) {
            const auto property =
                std::make_shared<BoolProperty>(false, name, "", PrintOperations, "");
            application.manager->RegisterEventProperty(property);
            return property;
        };
        const auto firstPage = text(TWXPrintOptionsAndPathToRenderFirstPage);
        const auto wholeJob = text(TWXPrintOptionsAndPathToRenderWholeJob);
        const auto folder = text(TWXReturnJobFolderName);
        const auto firstDone = flag(TWXRenderFirstPageDone);
        const auto wholeDone = flag(TWXRenderWholeJobDone);
        // The page starts at 9, which no design here reaches, so the 2 expected later must have
        // been written by the printer.
        const auto nextPage =
            std::make_shared<UInt32Property>(9, TWXNextPageUpdated, "", PrintOperations, "");
        application.manager->RegisterEventProperty(nextPage);
        std::atomic<int> answers = 0;
        // Counts each answer and sets the flag back, so that the next answer is a change again.
        // Setting it back calls this callback once more, which the check for false ends without
        // counting.
        wholeDone->AddCallback([&](const std::shared_ptr<Property> &) {
            if (!wholeDone->GetValue())
                return;
            ++answers;
            wholeDone->SetValue(false);
        });

        PrintEngine::UDF::Design design;
        design.labels.resize(3);
        QVERIFY(design.Save(RootPath(std::string("/Store/Shelf.TWX"))));
        // The text is built by the shared handler from its current options and the path, so the
        // options have to be set there before this is called.
        const auto request = [](const std::string &path) {
            return PrintEngine::Printing::PrintProcessHandler::GetInstance()
                ->GetPrintOptionsAndPathAsJsonString(path);
        };
        const auto printed = PrintEngine::Printing::PrintProcessHandler::GetInstance();
        PrintEngine::Printing::PrintJobOptions options;
        options.SetPrintCopies(2);
        options.SetWasResetFromPrinter(true);
        printed->SetPrintOptions(options);
        firstPage->SetValue(request(RootPath(std::string("/Store/Shelf.TWX"))));
        printed->ResetWasSetFromPrinter();
        QTRY_VERIFY(firstDone->GetValue());
        const std::string job = folder->GetValue();
        QVERIFY(job.starts_with(store + "/Shelf"));
        // The first request draws label 0 alone, which is all the application needs to show the
        // design.
        QVERIFY(FileOperation::Exists(job + "/0") && !FileOperation::Exists(job + "/1"));
        // The count is already that of the whole job: 3 labels times 2 copies, though one label is
        // drawn so far.
        QCOMPARE(JSONJobMetaData::ReadMetaData(job).NumberOfPages, 6u);
        QCOMPARE(PrintEngine::UDF::Design::Load(job + "/Shelf.TWXP")->options.GetPrintCopies(), 2u);
        // Set back by hand, so that the next wait for this flag does not succeed on the old
        // answer.
        firstDone->SetValue(false);

        // Two requests in a row, of which the second fails at once: still one answer for each.
        auto record = JSONJobMetaData::ReadMetaData(job);
        // Makes the job look as if it had been printed up to page 5. Drawing it anew has to bring
        // this back to 0, or printing would start in the middle.
        record.CurrentPage = 5;
        QVERIFY(JSONJobMetaData::UpdateMetaData(job, record));
        // One copy instead of two: the page count has to fall from 6 to 3 x 1 = 3, so the options
        // of the new request win over those stored with the job.
        options.SetPrintCopies(1);
        printed->SetPrintOptions(options);
        wholeJob->SetValue(request(job + "/Shelf.TWXP"));
        wholeJob->SetValue(request(job + "/missing.TWXP"));
        printed->ResetWasSetFromPrinter();
        QTRY_COMPARE(answers.load(), 2);
        record = JSONJobMetaData::ReadMetaData(job);
        QCOMPARE(record.NumberOfPages, 3u);
        QCOMPARE(record.CurrentPage, 0u);
        // The index of the last of the three labels, counted from 0.
        QCOMPARE(nextPage->GetValue(), 2u);
        QVERIFY(FileOperation::Exists(job + "/2") &&
                FileOperation::Exists(job + "/2.thumbnail.bmp"));

        // A job that is to print at once has all its labels with the first answer.
        const auto prints = flag(PrintTWXJobAfterImport);
        prints->SetValue(true);
        // The value is emptied first, so that the following request is a change even if its text
        // equals the one before.
        firstPage->SetValue("");
        firstPage->SetValue(request(RootPath(std::string("/Store/Shelf.TWX"))));
        QTRY_VERIFY(firstDone->GetValue());
        // A job that prints at once gets its folder directly under /Store and not in the job store
        // like the one above.
        QVERIFY(folder->GetValue().starts_with(RootPath(std::string("/Store/Shelf2"))));
        QVERIFY(FileOperation::Exists(folder->GetValue() + "/2"));

        // What cannot be printed makes no job.
        const auto error =
            std::make_shared<UInt32Property>(11, TWXReturnErrorCode, "", PrintOperations, "");
        // The code starts at 11, which none of the cases below expects, so the first comparison
        // cannot pass on the starting value.
        application.manager->RegisterEventProperty(error);
        std::ofstream(RootPath(std::string("/Store/Foreign.TWX"))) << "Foreign";
        // This height is too large to be printed and gives code 10 below. It is set to 1 after
        // saving, so that the next designs fail or succeed by their font alone.
        design.GetActiveRegion().height = 1e6;
        QVERIFY(design.Save(RootPath(std::string("/Store/Huge.TWX"))));
        design.GetActiveRegion().height = 1;
        for (const std::string family : {"Arial", "Moto Sans Modi"}) {
            design.labels.front() = {std::make_shared<PrintEngine::UDF::TextItem>(
                PrintEngine::TalvoConvertHelper::Point{}, PrintEngine::UDF::UdfFont(family, 12),
                "A")};
            QVERIFY(design.Save(RootPath("/Store/" + family + ".TWX")));
        }
        // Clears the last answer and the last request before it sends the new one; without this,
        // the wait could end on the answer to the file before.
        const auto print = [&](const std::string &file) {
            firstDone->SetValue(false);
            firstPage->SetValue("");
            firstPage->SetValue(request(RootPath("/Store/" + file + ".TWX")));
            QTRY_VERIFY(firstDone->GetValue());
        };
        // For the name of its design there is no room.
        const std::string longName(250, 'x');
        // 250 characters and ".TWX" make 254, which still fits the common limit of 255 bytes for a
        // name, so the design can be copied there. A longer name made from it does not fit.
        FileOperation::CopyFile(RootPath(std::string("/Store/Shelf.TWX")),
                                RootPath("/Store/" + longName + ".TWX"));
        // Code 0 has to come with a folder name and each other code with an empty one, so the
        // application can tell by either whether there is a job.
        for (const auto &[file, code] : {std::pair<std::string, unsigned>("Foreign", 2),
                                         {"Huge", 10},
                                         {"Arial", 0},
                                         {"Moto Sans Modi", 1},
                                         {longName, 3}}) {
            print(file);
            QCOMPARE(error->GetValue(), code);
            QCOMPARE(folder->GetValue().empty(), code != 0);
        }
        // Nor does a stored one print in other fonts, once they are gone.
        error->SetValue(0);
        firstDone->SetValue(false);
        wholeJob->SetValue(request(RootPath(std::string("/Store/Moto Sans Modi.TWX"))));
        // A request that fails is answered too, which makes this the third answer after the two
        // above.
        QTRY_COMPARE(answers.load(), 3);
        QCOMPARE(error->GetValue(), 1u);

        // The user imports the font.
        const auto wide = [](const QString &name) -> QByteArray {
            return QStringEncoder(QStringEncoder::Utf16BE).encode(name);
        };
        // Names in the font file are stored as UTF-16 with the high byte first, so the search text
        // has to be encoded the same way. Old and new name both have nine characters: the tables
        // keep their size and the offsets in the file stay right.
        Write(InRoot("/Store/fonts/modi.ttf"),
              Read("/usr/share/fonts/truetype/noto/NotoSansModi-Regular.ttf")
                  .replace(wide("Noto Sans"), wide("Moto Sans")));
        print("Moto Sans Modi");
        // The same design that gave code 1 now prints: the imported font is found without a
        // restart of the printer.
        QCOMPARE(error->GetValue(), 0u);

        // A stick refuses some characters. Two names stay two.
        PlugIn();
        // With the flag off, jobs go to the place for stored jobs again, which is what the two
        // rounds below compare.
        prints->SetValue(false);
        FileOperation::CopyFile(RootPath(std::string("/Store/Shelf.TWX")),
                                RootPath(std::string("/Store/A <5\": ?.TWX")));
        // The first round stores in the normal job store and keeps the name as it is. The second
        // stores on the stick, where look-alike characters take the place of those that it
        // refuses.
        for (const auto &[place, name] : {std::pair<std::string, std::string>(store, "A <5\": ?"),
                                          {RootPath(std::string("/media/stick")), "A ‹5″꞉ ʔ"}}) {
            print("A <5\": ?");
            const std::string job = FileOperation::GetFileName(folder->GetValue());
            QVERIFY(job.starts_with(name));
            QVERIFY(FileOperation::Exists(place + "/" + job + "/" + name + ".TWXP"));
            // The path is changed at the end of a round, so it takes effect in the second one.
            printer.Set(JobHandler, PrintOperations, PathToStoredJobs,
                        RootPath(std::string("/media/usb1")));
        }
        PullOut();
    }

    /// Only once: who deletes them does not want them again.
    void NewPrinterHasSomeJobs() {
        const auto prepare = [] {
            // The call returns when the process has ended, so the listing after it is complete.
            QProcess::execute(InBuild("bin/printer-simulator"), {"--prepare"});
            return FileOperation::EnumerateDirectories(store);
        };
        const auto jobs = prepare();
        QCOMPARE(jobs.size(), 6u);
        for (const std::wstring &job : jobs)
            QVERIFY(FileOperation::Exists(job + L"/TransferDone") &&
                    FileOperation::Exists(job + L"/0.thumbnail.bmp"));
        FileOperation::DeleteDirectory(jobs.front(), true, {});
        // Five and not six: a second preparation does not bring the deleted job back.
        QCOMPARE(prepare().size(), 5u);

        // Where manufacturing values and supply data lie.
        for (const char *file : {"/Store/300WJ.json", "/Store/600WJ.json"})
            QVERIFY(WJJsonReader(RootPath(std::string(file)), WJJsonReader::Everything).IsLoaded());
        for (const char *folder : {"/boot/bin", "/Storage_Card/Store", "/Store/Config"})
            QVERIFY(FileOperation::IsDirectory(RootPath(std::string(folder))));
    }

    /// As a run of "read and show" does it: one page for three labels, complete with its marker.
    void TagsAreReadIntoTheirFile() {
        PrinterService printer;
        const std::string folder = spoolFolder + "/tags";
        FileOperation::MakeDirectory(folder);
        JobMetaDataContainer data;
        // Unlike in Spool(), the job path is the spool folder itself, so the page and the marker
        // are written next to the metadata.
        data.JobPath = folder;
        // Three copies of one page make three labels, and the single page file is used for each of
        // them.
        data.NumberOfPages = data.Copies = 3;
        data.PagesPerCopy = 1;
        data.HasRfidOperations = true;
        QVERIFY(JSONJobMetaData::WriteMetaData(folder, data));

        RfidOperation operation;
        operation.SetCommand(RfidCommand::Read);
        operation.SetLocation(RfidLocation::Epc);
        auto page = std::make_unique<PrintPage>(0);
        page->AddRfidOperations({operation});
        JSONPrintJob job;
        job.AddPrintPage(std::move(page));
        FileStream file(folder + "/0", FileStream::WRITE);
        QVERIFY(job.ExportData(file));
        // The page is closed before the marker is created. The marker comes last, as it says that
        // the files are complete.
        file.Close();
        FileStream(folder + "/TransferDone", FileStream::WRITE).Close();

        QVERIFY(printer.WaitFor(FirmwareDriver, PrintOperations, PrintJobStatus, "Encoding Rfid"));
        QVERIFY(
            printer.WaitFor(FirmwareDriver, RfidEncoderOperations, RfidSessionGoodTagsCount, "3"));
        // The file is read after three good tags have been counted, so their lines are expected to
        // be there.
        FileStream tags(RootPath(std::string("/Store/RfidTagData.csv")), FileStream::READ);
        std::string line;
        // The codes count up by one from label to label: 79, 7A, 7B in the last byte. There is one
        // line for each label in the order of printing, and no line follows the third.
        for (const char *epc : {"79", "7A", "7B"}) {
            QVERIFY(tags.ReadLine(line));
            QCOMPARE(line, std::string("EPC,3034257BF7194E40000000") + epc);
        }
        QVERIFY(!tags.ReadLine(line));
    }

    void ManualPrinterRunsOneCycleForEachPage() {
        PrinterService printer({"--profile", "basic", "--feature", "wireWrapper"});
        ServiceClient listener("listener");
        QVERIFY(listener.Connect());
        listener.Follow(FirmwareDriver, General, RemoteAlmostReady);
        listener.Follow(FirmwareDriver, General, TotalCycles);
        listener.Follow(FirmwareDriver, PrintOperations, PageRegenerationRequest);
        printer.Set(FirmwareDriver, PrintOperations, RegeneratePageOnTrigger, "true");
        // This start must cause no change at all: the first one that the listener reports below is
        // the page request of the second start.
        printer.Set(FirmwareDriver, General, StartPrintOnlyCycle, "true"); // without a page
        printer.Set(FirmwareDriver, PrintOperations, PageToPrintPathName, "/page");
        printer.Set(FirmwareDriver, General, StartPrintOnlyCycle, "true");
        // With RegeneratePageOnTrigger set, a start asks for a fresh page first. The cycle does
        // not run until the response has come.
        QCOMPARE(Next(listener, 1), QStringList("PageRegenerationRequest=1"));
        // The numbers go on from one side to the other: request 1, response 2, and request 3 for
        // the next page.
        printer.Set(FirmwareDriver, PrintOperations, PageRegenerationResponse, "2");
        // One cycle takes RemoteAlmostReady to false and back, with the count raised in between.
        QCOMPARE(Next(listener, 3), QStringList({"RemoteAlmostReady=false", "TotalCycles=1",
                                                 "RemoteAlmostReady=true"}));
        QCOMPARE(printer.Get(FirmwareDriver, Gpio, RemoteReady), "false");

        // The cycle has left this at false, so it is set again before the next start.
        printer.Set(FirmwareDriver, Gpio, RemoteReady, "true");
        printer.Set(FirmwareDriver, General, StartPrintOnlyCycle, "true");
        QCOMPARE(Next(listener, 1), QStringList("PageRegenerationRequest=3"));
    }
};

ZEKO_TEST_MAIN(QGuiApplication, SimulatorJobsTest)
#include "SimulatorJobsTest.moc"
