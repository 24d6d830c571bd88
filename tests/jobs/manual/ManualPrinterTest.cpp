/*
 * Drives the printer models against a simulated printer and checks the pictures that land as
 * numbered files under /run/printed. A test puts a job into the queue, lifts the pause and plays
 * one cycle for one label, waiting for the page before it goes on. The jobs come from the store,
 * from a design drawn on request or from a filled-in template. Store and output are made anew
 * before each test and removed behind it, so no test may count on the files of another. The last
 * test does without Screen, because it has to plant state before the printer exists.
 */
#include "core/VOXLPrinter.h"
#include "engine/LabelPainter.h"
#include "host/labels/DesignPrint.h"
#include "jobs/manual/KQManualPrintManager.h"
#include "jobs/queue/DrawLabel.h"
#include "jobs/store/KQStoredPrintJobsManager.h"
#include "support/LookAlike.h"
#include "support/PrinterService.h"
#include "support/TestApplication.h"
#include "support/TestJobs.h"
#include "support/TestMain.h"

/// A printer without a spooler prints stored jobs through the program's own models.
class ManualPrinterTest : public QObject {
    Q_OBJECT

    static constexpr const char *Store = "/Store/JobStore";

    // Members are built from top to bottom, so the service runs before the printer is set up, and
    // they go in reverse. StoredJobPrintsLabelByLabel unpacks them by position and has to follow
    // any change of their order or number.
    struct Screen {
        PrinterService service{Equipment};
        TestApplication application;
        VOXLPrinter printer{std::make_shared<ThreadFactory>(0), application.manager};
        std::shared_ptr<KQManualPrintManager> page = MakeFacade<KQManualPrintManager>();
        // Static, so that init can prepare the simulator with the same arguments before a Screen
        // exists.
        static inline const QStringList Equipment{"--profile", "basic"};

        Screen() {
            printer.SetupProperties();
            printer.SetupModels(application.client, false);
            KQManualPrintManager::ConnectModel(page, printer.GetManualPrintManager());
        }

        // Labels count from 1 here: the first is 1.png.
        static QString Printed(unsigned label) {
            return QString::fromStdString(
                RootPath("/run/printed/" + std::to_string(label) + ".png"));
        }
        /// Prints the next label, and returns behind it.
        void Cycle(unsigned label) {
            // Qt's checks leave only the function they stand in. A failure here is recorded and
            // ends this cycle, but the calling test still runs its next line.
            QVERIFY(service.Play("cycle"));
            // The page hears of the cycle through events, so this waits. After the cycle for label
            // 2 it has to read 2.
            QTRY_COMPARE(page->currentPage(), label);
            QTRY_VERIFY(page->remoteReady());
            application.WaitForPrinter();
            // Existence is all that is certain now. The picture may still be in writing, so a test
            // that compares it has to retry.
            QVERIFY(QFile::exists(Printed(label)));
        }
    };

private slots:
    void init() {
        // execute waits for the process to end, so the store is complete before the test body
        // runs.
        QCOMPARE(QProcess::execute(InBuild("bin/printer-simulator"),
                                   Screen::Equipment + QStringList("--prepare")),
                 0);
    }
    void cleanup() {
        for (const char *folder : {"/Store", "/run"})
            QDir(QString::fromStdString(RootPath(std::string(folder)))).removeRecursively();
    }

    /// The store has the first label of a design. Its copies are drawn as their turn comes.
    void CopiesOfDesignPrint_data() {
        QTest::addColumn<std::string>("source");
        QTest::newRow("design") << JobMetaDataContainer::UDFSourceName;
        QTest::newRow("template as it is") << JobMetaDataContainer::TWKSourceName;
    }
    void CopiesOfDesignPrint() {
        QFETCH(const std::string, source);
        Screen screen;
        const auto printManager = screen.printer.GetManualPrintManager();
        // Connected before the pause is lifted, so that the first request finds it. The request
        // names no label; the callback takes the current page from the job itself.
        connect(screen.page.get(), &KQManualPrintManager::updateJobRequestTriggered, this,
                [printManager] {
                    printManager->UpdateCurrentJob(
                        [](const auto &job, bool) { DrawLabel(*job, job->CurrentPage()); });
                });
        const auto job =
            screen.printer.GetPrintJobListerFiles()->GetPrintJobByName(L"handle with care");
        QVERIFY(job);
        // Set before the job is queued, so one stored job serves both rows.
        job->jobSource = source;
        screen.printer.GetPrintQueue()->AddJob(job);
        screen.page->setProperty("pauseQueue", false);
        screen.application.WaitForPrinter();
        for (const unsigned label : {1u, 2u, 3u})
            screen.Cycle(label);
        // The printer still writes the last one.
        QTRY_VERIFY(LookAlike(QImage(Screen::Printed(3)), QImage(Screen::Printed(1))));
    }

    // Two prints of one template, each with two labels in two copies, make eight pictures. They
    // are compared in order with pictures drawn here from the same design.
    void FilledInTemplatesPrintOnce() {
        static constexpr int Copies = 2;
        const QString file = InRoot("/Box.twk");
        // The first prompt stands on both labels, so its value marks the whole job. The second
        // stands on the first label alone and has a text of its own, while the expected pictures
        // are drawn with that prompt empty.
        Write(file, R"({"Part": {"Width": 1.5, "Height": 0.7},
            "Prompts": [{"Text": "Box", "Type": "text"}, {"Text": "Lot", "Type": "text"}],
            "Labels": [{"Items": [{"Type": "Text", "X": 0.1, "Points": 30, "Prompt": 1},
                    {"Type": "Text", "Y": 0.4, "Points": 20, "Prompt": 2, "Text": "Sample"}]},
                {"Items": [{"Type": "Text", "X": 0.6, "Points": 20, "Prompt": 1}]}]})");
        Screen screen;
        const auto jobs = MakeFacade<KQStoredPrintJobsManager>();
        KQStoredPrintJobsManager::ConnectModel(jobs, screen.printer.GetStoredPrintJobsManager());
        OpenDesign design(nullptr);
        DesignPrint print(design, nullptr);
        QVERIFY(design.open(file));
        // Takes the design as it is at the moment of the call, so the prompt has to be set before.
        const auto printLabel = [&] {
            const QString folder = jobs->getInternalJobProcessingTempFolder() + '/';
            jobs->createAndAddTemplateJobToPrintQueue(
                print.setupTemplateDirectoryAndDataForPrint(folder, Copies));
        };
        std::vector<QImage> expected;
        for (const QString text : {"M7", "K4"}) {
            design.setTemplateItemValue(1, text);
            printLabel();
            // Nobody has filled in the lot.
            PrintEngine::UDF::Design filled(*design.getDesign());
            filled.SetPromptValue(2, "");
            // Copies of a label come together, label 0 twice and then label 1 twice, so this list
            // has to follow Copies. Entries 0 to 3 belong to M7 and 4 to 7 to K4.
            for (const int label : {0, 0, 1, 1})
                expected.push_back(
                    PrintEngine::Rendering::DrawLabels(filled, {label}, 300, QImage::Format_Mono));
        }
        // The queue is still paused, so both jobs wait in it and index 1 is the second. Its name
        // is the value given to the first prompt.
        QCOMPARE(screen.printer.GetPrintQueue()->GetJobNameAt(1), L"K4");
        screen.page->setProperty("pauseQueue", false);
        screen.application.WaitForPrinter();

        for (std::size_t label = 0; label < expected.size(); ++label) {
            QVERIFY(screen.service.Play("cycle"));
            // The count runs on across jobs: the first label of K4 is entry 4, has to read 5 here
            // and lies in 5.png.
            QTRY_COMPARE(screen.page->count(), label + 1);
            QTRY_VERIFY(screen.page->remoteReady());
            screen.application.WaitForPrinter();
            const auto printed = Screen::Printed(static_cast<unsigned>(label) + 1);
            // The file name goes into the message, since one line checks eight pictures.
            QTRY_VERIFY2(LookAlike(QImage(printed), expected[label]), qPrintable(printed));
        }
        QVERIFY(screen.printer.GetPrintQueue()->Empty());
        // The user ends another one.
        printLabel();
        QVERIFY(!screen.printer.GetPrintQueue()->Empty());
        // Closing this job takes it out of the queue without a question, unlike the stored job in
        // the next test, where promptJobDelete turns true.
        screen.page->closeCurrentJob();
        QVERIFY(screen.printer.GetPrintQueue()->Empty());
        QVERIFY(!screen.page->promptJobDelete());
        // The whole folder has to be empty, so leftovers of the two printed jobs would fail here
        // as well.
        QTRY_VERIFY(QDir(InRoot("/Store/JobProcessing")).isEmpty());
    }

    void StoredJobPrintsLabelByLabel() {
        Screen screen;
        auto &[service, application, printer, page] = screen;
        const auto job = printer.GetPrintJobListerFiles()->GetPrintJobByName(L"sheet steel 2 mm");
        QVERIFY(job);
        printer.GetPrintQueue()->AddJob(job);
        QCOMPARE(printer.GetPrintQueue()->GetLabelWidthAt(0), 4000u);
        QCOMPARE(printer.GetPrintQueue()->GetLabelHeightAt(0), 6000u);
        application.WaitForPrinter();
        QVERIFY(!service.Play("cycle")); // the queue starts paused
        page->setProperty("pauseQueue", false);
        application.WaitForPrinter();
        // Each obstacle is put up, tried with a cycle that has to be refused, and taken away
        // again. Refused cycles use up no number, so the labels that follow are 1 to 3.
        QVERIFY(service.Play("no-media"));
        QVERIFY(!service.Play("cycle"));
        QVERIFY(service.Play("new-roll"));
        service.Set("FirmwareDriver", "General", "EnterCutterRepairMode", "true");
        QVERIFY(!service.Play("cycle"));
        service.Set("FirmwareDriver", "General", "EnterCutterRepairMode", "false");
        for (const unsigned label : {1u, 2u, 3u})
            screen.Cycle(label);
        QCOMPARE(page->count(), 3u);

        // A test print counts as a label and gets its file, 4.png, but the job stays where it was:
        // count goes to 4 and currentPage remains 3. Cycle would not fit here, since it expects
        // both numbers to agree.
        const auto testPrintMode = printer.GetManualPrintManager()->testPrintMode;
        testPrintMode->SetValue(true);
        application.WaitForPrinter();
        QVERIFY(service.Play("cycle"));
        QTRY_COMPARE(page->count(), 4u);
        QVERIFY(QFile::exists(Screen::Printed(4)));
        testPrintMode->SetValue(false);
        QCOMPARE(page->currentPage(), 3u);

        // Closing a stored job raises the question, and the answer is a call of its own. The job
        // is still held here, so its path can be checked after the deletion.
        page->closeCurrentJob();
        QVERIFY(page->promptJobDelete());
        page->deleteJobConfirmed(0);
        application.WaitForPrinter();
        QVERIFY(!service.Play("cycle"));
        QTRY_VERIFY(!FileOperation::Exists(job->path));
    }

    /// A screen that ends in a cycle leaves its page behind, and a printer that waits for it.
    void PrinterGoesOnWhenScreenStartsAnew_data() {
        QTest::addColumn<bool>("isOpenAgain");
        QTest::newRow("job open again") << true;
        QTest::newRow("no job") << false;
    }
    // Leaves the service as a broken-off cycle would, with a page named and the remote not ready.
    // Starting the printer has to clear both, whether a job is opened again or not.
    void PrinterGoesOnWhenScreenStartsAnew() {
        QFETCH(bool, isOpenAgain);
        PrinterService service(Screen::Equipment);
        const QStringList jobs =
            QDir(QString::fromStdString(RootPath(std::string(Store)))).entryList({"Sheet steel*"});
        QCOMPARE(jobs.size(), 1);
        const std::string job = RootPath(std::string(Store)) + "/" + jobs.front().toStdString();
        // Asks the service anew at each call.
        const auto page = [&] {
            return service.Get("FirmwareDriver", "PrintOperations", "PageToPrintPathName");
        };
        QVERIFY(
            service.Set("FirmwareDriver", "PrintOperations", "PageToPrintPathName", job + "/0"));
        QVERIFY(service.Set("FirmwareDriver", "Gpio", "RemoteReady", "false"));

        TestApplication application;
        // Both properties are set before the printer is built, so that its start finds them.
        // Screen builds the printer in its constructor and leaves no room for this.
        OwnProperty(application.manager, Application::ManualPrintQueue::CurrentPrintJobID)
            ->SetValue(job);
        OwnProperty(application.manager, Application::PrintingPreferences::LoadLastJob)
            ->SetValue(isOpenAgain);
        VOXLPrinter printer(std::make_shared<ThreadFactory>(0), application.manager);
        printer.SetupProperties();
        printer.SetupModels(application.client, false);
        application.WaitForPrinter();
        QCOMPARE(page(), "");
        QCOMPARE(service.Get("FirmwareDriver", "Gpio", "RemoteReady"), "true");
        if (!isOpenAgain)
            return;
        // The reopened job waits behind the pause. Once that is lifted, the path names label 0
        // again: the label of the broken-off cycle is offered anew and not skipped.
        printer.GetManualPrintManager()->pauseQueue->SetValue(false);
        application.WaitForPrinter();
        QCOMPARE(page(), QString::fromStdString(job + "/0"));
    }
};

ZEKO_TEST_MAIN(QGuiApplication, ManualPrinterTest)
#include "ManualPrinterTest.moc"
