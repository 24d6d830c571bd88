/*
 * Drives the manual print manager and its queue as a printer and a user would, through shared
 * properties, and checks which page is offered next and what becomes of jobs and their files. A
 * Printer builds the properties, models and queue, and Start creates the manager later, so a test
 * can set preferences or announce jobs before anything listens. Store and Queue supply jobs, Cycle
 * plays the printing of one label, and Page and Queued turn the resulting state into short
 * strings. File deletion runs in a task queue, so tests wait until that is idle before they look
 * at the disk, and cleanup does so before it empties the store.
 */
#include "jobs/manual/ManualPrintManager.h"
#include "jobs/manual/RemoteControlInterface.h"
#include "jobs/store/ScriptFilePrintJobInfo.h"
#include "properties/SystemManager.h"
#include "support/NotingClient.h"
#include "support/TestApplication.h"
#include "support/TestJobs.h"
#include "support/TestMain.h"

/// Printing without a spooler. The test plays the printer.
class ManualPrintTest : public QObject {
    Q_OBJECT

    using Job = std::shared_ptr<PrintJobInfo>;

    // After construction everything is ready but printManager, which stays null until Start. Page
    // and Cycle use it, so they may be called only after that.
    struct Printer {
        // The order counts: the delete handler takes the progress property, the job lister takes
        // the handler, and the queue takes both the handler and a preference.
        Printer() {
            namespace Print = Application::PrintOperations;
            setup.deleteProgress = OwnProperty(manager, Print::DeleteProgress);
            setup.emulatingPrintJobs = OwnProperty(manager, Print::EmulatingPrintJobs);
            setup.newPrintJobReceived = OwnProperty(manager, Print::NewPrintJobReceived);
            setup.addNextNewJobToQueue =
                OwnProperty(manager, Application::AppGeneral::AddNextNewJobToQueue);
            setup.deleteHandler = TaskQueue::Hold(
                new PrintJobsDeleteHandler(*setup.threadFactory, setup.deleteProgress));
            stored = models.storedJobFiles =
                std::make_shared<PrintJobListerFiles>(manager, setup.deleteHandler);
            preferences = models.printingPreferences = PrintingPreferences::Create(manager);
            // Turns all listed preferences off, so that a test starts from the same state whatever
            // their defaults are.
            Prefer({});
            queue = setup.manualQueue = std::make_shared<ManualPrintQueue>(
                manager, preferences->resumePrintJobAtLastLabelNumber, setup.deleteHandler);
        }
        // Kept out of the constructor because some tests need values to be in place before the
        // manager is created, such as the last open job or an arrival that nobody has heard yet.
        void Start() {
            printManager = models.manualPrintManager = ManualPrintManager::Create(setup);
        }

        /// Names the preferences that are on.
        void Prefer(const QStringList &names) const {
            // Each call replaces the former choice: a listed preference that is not named is
            // turned off. A name that matches none is ignored, so the single empty string that
            // splitting "" yields turns everything off.
            for (const auto &preference :
                 {preferences->removePrintJobFromQueueWhenClosed,
                  preferences->autoOpenPrintJobWhenReceived, preferences->loadLastJob,
                  preferences->resumePrintJobAtLastLabelNumber, preferences->enablePrintQueue,
                  preferences->deletePrintJobWhenClosed, preferences->promptForDeleteConfirmation,
                  preferences->closePrintJobWhenComplete})
                preference->SetValue(names.contains(QString::fromStdString(preference->GetName())));
        }

        // Writes a job folder with its metadata, reads it back as a job and lists it as stored,
        // but does not queue it. The name serves as folder name and as job name.
        Job Store(const std::string &name, std::uint32_t labels = 3,
                  const std::string &store = "/Store/JobStore") const {
            JobMetaDataContainer data;
            data.JobName = name;
            data.NumberOfPages = labels;
            const Job job = PrintJobInfo::Create(MakeJob(store, name, data));
            stored->Add(job);
            return job;
        }
        // Returns the job as it was listed in the store. A test that needs the entry of the queue
        // asks the queue for it.
        Job Queue(const std::string &name, std::uint32_t labels = 3) const {
            const Job job = Store(name, labels);
            queue->AddJob(job);
            return job;
        }
        // Names are joined without a separator, so tests use one-letter names and read "ba" as b
        // first, then a.
        QString Queued() const {
            QString names;
            for (std::size_t place = 0; place < queue->NumJobs(); ++place)
                names += QString::fromStdWString(queue->GetJobNameAt(place));
            return names;
        }

        /// What the printer was told to print: job and page.
        QString Page() const {
            // Keeps the last two parts of the path: ".../JobStore/a/0" becomes "a/0". An empty
            // path stays empty and means that nothing is offered.
            return QString::fromStdString(printManager->pageToPrintPathName->GetValue())
                .section('/', -2);
        }
        // Both signals drop while the label prints, and the event under test happens in between.
        // Only remoteAlmostReady is raised again here; raising remoteReady is left to the manager,
        // which has to offer the next page first.
        void Cycle(const std::function<void()> &meanwhile = [] {}) const {
            printManager->remoteReady->SetValue(false);
            printManager->remoteAlmostReady->SetValue(false);
            meanwhile();
            printManager->remoteAlmostReady->SetValue(true);
        }

        // Members are initialized in this order, before the constructor body runs. The client
        // needs the manager, and the setup needs the manager, the models and the client.
        const std::shared_ptr<PublishingPropertyManager> manager = TestApplication::MakeManager();
        const std::shared_ptr<NotingClient> client = std::make_shared<NotingClient>(manager);
        PrinterModels models;
        ModelSetup setup{models, manager, client, std::make_shared<ThreadFactory>(0), false};
        std::shared_ptr<PrintJobListerFiles> stored;
        std::shared_ptr<PrintingPreferences> preferences;
        std::shared_ptr<ManualPrintQueue> queue;
        std::shared_ptr<ManualPrintManager> printManager;
    };

private slots:
    void cleanup() {
        // A deletion that still runs could otherwise touch the files of the next test.
        QTRY_COMPARE(TaskQueue::Busy(), 0);
        FileOperation::DeleteDirectory(RootPath(std::string("/Store")), true, {});
    }

    // Each row starts from the queue "abc" and gives the order afterwards and the signals heard,
    // in their order. "current" is expected only where the first entry changes, and a call without
    // effect tells nothing.
    void QueueTellsItsChanges_data() {
        using Change = void (*)(ManualPrintQueue &);
        QTest::addColumn<Change>("change");
        QTest::addColumn<QString>("jobs");
        QTest::addColumn<QString>("told");
        const auto row = [](const char *name, const char *jobs, const char *told, Change change) {
            QTest::newRow(name) << change << jobs << told;
        };
        row("second up", "bac", "current queue ",
            [](ManualPrintQueue &queue) { queue.MoveJobUp(1); });
        // The first job stays a, so only the queue signal comes.
        row("third up", "acb", "queue ", [](ManualPrintQueue &queue) { queue.MoveJobUp(2); });
        row("first up", "abc", "", [](ManualPrintQueue &queue) { queue.MoveJobUp(0); });
        // Place 3 is one past the end of three jobs, and the call has to leave the queue alone.
        row("none up", "abc", "", [](ManualPrintQueue &queue) { queue.MoveJobUp(3); });
        row("first down", "bac", "current queue ",
            [](ManualPrintQueue &queue) { queue.MoveJobDown(0); });
        row("last down", "abc", "", [](ManualPrintQueue &queue) { queue.MoveJobDown(2); });
        row("first cancelled", "bc", "current queue ",
            [](ManualPrintQueue &queue) { queue.CancelJob(0); });
        row("last cancelled", "ab", "queue ", [](ManualPrintQueue &queue) { queue.CancelJob(2); });
        row("none cancelled", "abc", "", [](ManualPrintQueue &queue) { queue.CancelJob(5); });
        row("all cancelled", "", "current queue ",
            [](ManualPrintQueue &queue) { queue.CancelAllJobs(); });
        // The jobs a and c below usb1 go, b below usb10 stays. A plain comparison of beginnings
        // would take b as well, since "/media/usb10/b" also starts with "/media/usb1".
        row("stick left", "b", "current queue ",
            [](ManualPrintQueue &queue) { queue.CancelAllExternalJobs(); });
        // A job that is queued already moves to the front and gets no second entry: "abc" becomes
        // "cab", not "cabc".
        row("last one ordered", "cab", "current queue ",
            [](ManualPrintQueue &queue) { queue.AddJobFront(queue.GetJob(2)); });
        // Adding at the end does make a second entry, unlike ordering to the front.
        row("same name added", "abca", "queue ",
            [](ManualPrintQueue &queue) { queue.AddJob(queue.GetJob(0)); });
    }
    void QueueTellsItsChanges() {
        using Change = void (*)(ManualPrintQueue &);
        QFETCH(Change, change);
        QFETCH(QString, jobs);
        QFETCH(QString, told);
        const Printer printer;
        // "b" lies on another volume, the name of which begins alike.
        for (const char *path : {"/media/usb1/a", "/media/usb10/b", "/media/usb1/c"}) {
            // The job is made from its path alone, so its name has to be set by hand from the last
            // part of that path.
            const auto job = std::make_shared<PrintJobInfo>(
                StringOperation::WStringFromUtf8(RootPath(std::string(path))));
            job->SetName(FileOperation::GetFileName(job->path));
            printer.queue->AddJob(job);
        }
        QString heard;
        // Listening starts after the jobs are queued, so that only the change under test is heard.
        printer.queue->currentJobChanged->AddCallback([&](const auto &) { heard += "current "; });
        printer.queue->printQueueJobsUpdated->AddCallback([&](const auto &) { heard += "queue "; });
        change(*printer.queue);
        QCOMPARE(printer.Queued(), jobs);
        QCOMPARE(heard, told);
    }

    void PrinterIsGivenOnePage_data() {
        QTest::addColumn<QString>("modes");
        QTest::addColumn<bool>("isQueued");
        QTest::addColumn<QString>("page");
        QTest::newRow("label") << "" << true << "a/0";
        QTest::newRow("no job") << "" << false << "";
        QTest::newRow("paused") << "paused" << true << "";
        QTest::newRow("wrap only") << "wrap" << false << "ApplyOnlyPage";
        // Both modes are on and a job is queued, yet the test page is given: the test mode goes
        // before the wrap mode, and that before the queue.
        QTest::newRow("test label") << "test wrap" << true << "TestPrintPage";
    }
    void PrinterIsGivenOnePage() {
        QFETCH(QString, modes);
        QFETCH(bool, isQueued);
        QFETCH(QString, page);
        Printer printer;
        printer.Start();
        if (isQueued)
            printer.Queue("a");
        // A new manager is paused, so even a queued job is not offered yet.
        QCOMPARE(printer.Page(), "");
        printer.printManager->pauseQueue->SetValue(modes.contains("paused"));
        printer.printManager->wrapOnlyMode->SetValue(modes.contains("wrap"));
        printer.printManager->testPrintMode->SetValue(modes.contains("test"));
        // Only the ending is compared, because the folders of the two fixed pages are not the
        // subject here. With an empty expectation this comparison holds for any page, so the next
        // line has to check for emptiness.
        QCOMPARE(printer.Page().right(page.size()), page);
        QCOMPARE(printer.Page().isEmpty(), page.isEmpty());
    }

    /// No label is left out or printed twice, whatever happens while it prints.
    void CycleLeadsToTheNextLabel_data() {
        using Event = void (*)(const Printer &);
        // Gives the empty event its function pointer type, which a bare lambda in a data row would
        // not have.
        const Event nothing = [](const Printer &) {};
        QTest::addColumn<uint>("labels");
        QTest::addColumn<uint>("printed");
        QTest::addColumn<QString>("preferences");
        QTest::addColumn<Event>("meanwhile");
        QTest::addColumn<QString>("next");
        // The expectation is the page offered after the cycle, then the queue: label 0 of 3 is
        // done, so a/1 follows, and both jobs are still queued.
        QTest::newRow("inside") << 3u << 0u << "" << nothing << "a/1 of ab";
        // Label 2 is the last of 3. The job stays open and starts over at 0, because closing on
        // completion is off.
        QTest::newRow("complete") << 3u << 2u << "" << nothing << "a/0 of ab";
        QTest::newRow("complete and closed")
            << 3u << 2u << "ClosePrintJobWhenComplete" << nothing << "b/0 of b";
        QTest::newRow("one label")
            << 1u << 0u << "ClosePrintJobWhenComplete" << nothing << "b/0 of b";
        // A job that states 0 labels counts as complete after one cycle.
        QTest::newRow("number unknown")
            << 0u << 0u << "ClosePrintJobWhenComplete" << nothing << "b/0 of b";
        // The closed job goes to the end of the queue, and b gets its turn.
        QTest::newRow("queued again")
            << 3u << 2u
            << "ClosePrintJobWhenComplete EnablePrintQueue ResumePrintJobAtLastLabelNumber"
            << nothing << "b/0 of ba";
        // Nothing prints until the answer.
        const QString asks =
            "ClosePrintJobWhenComplete DeletePrintJobWhenClosed PromptForDeleteConfirmation";
        // The page is empty while the question is open, and the job keeps its place until it is
        // answered.
        QTest::newRow("user is asked") << 3u << 2u << asks << nothing << " of ab";
        QTest::newRow("user is asked already")
            << 3u << 2u << asks
            << Event([](const Printer &printer) { printer.printManager->CloseCurrentJob(); })
            << " of ab";
        // The question is about b when a completes. Then a leaves the queue without a question of
        // its own, and b is not printed as long as its question is open.
        QTest::newRow("user is asked about another job")
            << 3u << 2u << asks
            << Event([](const Printer &printer) { printer.printManager->CloseJob(1); }) << " of b";
        QTest::newRow("user is asked about all jobs")
            << 3u << 2u << asks
            << Event([](const Printer &printer) { printer.printManager->CancelAllJobs(); })
            << " of b";
        // The pause holds back the next page but not the count: once the test resumes, a goes on
        // with label 1.
        QTest::newRow("paused") << 3u << 0u << "" << Event([](const Printer &printer) {
            printer.printManager->pauseQueue->SetValue(true);
        }) << "a/1 of ab";
        // The chosen label 2 is printed next. Counting on from it at the end of the cycle would
        // skip it and lead back to 0.
        QTest::newRow("other label chosen") << 3u << 0u << "" << Event([](const Printer &printer) {
            printer.printManager->nextPage->SetValue(2);
        }) << "a/2 of ab";
        // The finished label belongs to a, although b is first by now, so b has to start at 0 and
        // not at 1.
        QTest::newRow("other job opened")
            << 3u << 0u << "" << Event([](const Printer &printer) { printer.queue->MoveJobUp(1); })
            << "b/0 of ba";
        QTest::newRow("job deleted") << 3u << 0u << "" << Event([](const Printer &printer) {
            printer.printManager->DeleteJob(0);
        }) << "b/0 of b";
    }
    void CycleLeadsToTheNextLabel() {
        using Event = void (*)(const Printer &);
        QFETCH(uint, labels);
        QFETCH(uint, printed);
        QFETCH(QString, preferences);
        QFETCH(Event, meanwhile);
        QFETCH(QString, next);
        Printer printer;
        printer.Prefer(preferences.split(' '));
        printer.Start();
        printer.Queue("a", labels);
        printer.Queue("b");
        // The page number counts from 0, so this makes the label numbered by "printed" the one
        // that prints in the cycle.
        printer.printManager->nextPage->SetValue(printed);
        printer.printManager->pauseQueue->SetValue(false);
        QCOMPARE(printer.Page(), "a/" + QString::number(printed));

        // The next label is there when the printer hears that it may go on.
        QString pageWhenReady;
        // Takes down the page at the very moment the ready signal rises. If the manager raised the
        // signal before it set the path, this would be the old page and differ from the one read
        // after the cycle.
        printer.printManager->remoteReady->AddCallback([&](const auto &) {
            if (printer.printManager->remoteReady->GetValue())
                pageWhenReady = printer.Page();
        });
        printer.Cycle([&] { meanwhile(printer); });
        QCOMPARE(pageWhenReady, printer.Page());
        // Only the row that pauses gets here, and its next label shows only after resuming.
        if (printer.printManager->pauseQueue->GetValue())
            printer.printManager->pauseQueue->SetValue(false);
        QCOMPARE(printer.Page() + " of " + printer.Queued(), next);
        // One label makes one cycle, also when its job was moved, closed or deleted meanwhile.
        QCOMPARE(printer.printManager->cyclesCount->GetValue(), 1u);
    }

    /// The first label of job "a" prints while something happens, with "b" behind it.
    void EntriesKeepTheirLabels_data() {
        using Event = void (*)(const Printer &);
        // The first column turns the resume preference on. The column "queued" lists each entry
        // with its current label, and "folder" is the label number that the metadata of the first
        // "a" hold on disk afterwards.
        QTest::addColumn<bool>("goesOn");
        QTest::addColumn<Event>("meanwhile");
        QTest::addColumn<QString>("queued");
        QTest::addColumn<uint>("folder");
        const auto row = [](const char *name, bool goesOn, const char *queued, unsigned folder,
                            Event meanwhile) {
            QTest::newRow(name) << goesOn << meanwhile << queued << folder;
        };
        row("nothing", false, "a1 b0", 1, [](const Printer &) {});
        // Closing sets the number in the folder back to 0, and the end of the label must not write
        // 1 over it.
        row("closed", false, "b0", 0,
            [](const Printer &printer) { printer.printManager->CloseCurrentJob(); });
        // The finished label is counted for a, which has moved to second place, and b stays at 0.
        row("another one first", false, "b0 a1", 1,
            [](const Printer &printer) { printer.queue->MoveJobUp(1); });
        // Ordering the printing job again starts it over. The label that is just ending does not
        // count for the new order, so a shows 0 and not 1.
        row("ordered from afar", false, "a0 b0", 0, [](const Printer &printer) {
            printer.printManager->AddJobFront(printer.stored->GetPrintJobByName(L"a"));
        });
        // The queue is a, b, a when the first entry is closed. The finished label belonged to that
        // entry, so the second a remains at 0.
        row("queued twice, first closed", false, "b0 a0", 0, [](const Printer &printer) {
            printer.queue->AddJob(printer.stored->GetPrintJobByName(L"a"));
            printer.printManager->CloseCurrentJob();
        });
        // The list now holds a new object for the same folder. The queued entry still has to count
        // on, and its number has to reach the folder.
        row("listed anew", true, "a1 b0", 1, [](const Printer &printer) {
            const std::wstring folder = printer.stored->GetPrintJobByName(L"a")->path;
            printer.stored->Clear();
            printer.stored->Add(PrintJobInfo::Create(folder));
        });
        // The new version lies in folder "a2" but bears the job name "a". It takes the place of
        // the old entry, and the old folder is back at 0.
        row("new version ordered", false, "a0 b0", 0, [](const Printer &printer) {
            printer.printManager->AddJobFront(
                PrintJobInfo::Create(MakeJob("/Store/JobStore", "a2", "a")));
        });
    }
    void EntriesKeepTheirLabels() {
        using Event = void (*)(const Printer &);
        QFETCH(bool, goesOn);
        QFETCH(Event, meanwhile);
        QFETCH(QString, queued);
        QFETCH(uint, folder);
        Printer printer;
        if (goesOn)
            printer.Prefer({"ResumePrintJobAtLastLabelNumber"});
        printer.Start();
        // The path is kept because events may replace the job object, while the folder of the
        // first "a" is checked at the end.
        const std::wstring path = printer.Queue("a")->path;
        printer.Queue("b");
        printer.printManager->pauseQueue->SetValue(false);
        printer.Cycle([&] { meanwhile(printer); });
        QStringList labels;
        for (const auto &job : printer.queue->GetJobs())
            labels += QString::fromStdWString(job->name) + QString::number(job->CurrentPage());
        QCOMPARE(labels.join(' '), queued);
        QCOMPARE(JSONJobMetaData::ReadMetaData(path).CurrentPage, folder);
        // Compares the part after the slash with the digit after the first name: for "b0 a1" the
        // page has to end in 0.
        QCOMPARE(printer.Page().section('/', 1), queued.mid(1, 1));
    }

    void UnpackedJobGoesWhenItLeavesTheQueue() {
        Printer printer;
        printer.Prefer({"EnablePrintQueue"});
        printer.Start();
        // This folder lies outside the job store and is not listed as stored, so nothing but the
        // queue refers to it.
        const std::wstring folder = MakeJob("/Store/JobProcessing", "a", "a");
        printer.queue->AddJob(PrintJobInfo::Create(folder));
        printer.printManager->CloseCurrentJob(); // it is queued again
        QVERIFY(FileOperation::Exists(folder + L"/0"));
        // Turns EnablePrintQueue off as well, so the next closing takes the job out of the queue
        // for good.
        printer.Prefer({"DeletePrintJobWhenClosed", "PromptForDeleteConfirmation"});
        printer.printManager->CloseCurrentJob();
        // The prompt preference is on, yet no question comes for such a job, and its folder is
        // gone without waiting for the task queue.
        QVERIFY(!printer.printManager->promptJobDelete->GetValue());
        QVERIFY(!FileOperation::Exists(folder));
    }

    void FilesGoWithTheLastOrder() {
        Printer printer;
        printer.Start();
        const Job job = printer.Queue("a");
        printer.queue->AddJob(job);
        // Two entries share one folder. The first deletion leaves one entry and the files, the
        // second leaves none and the files go too.
        for (const unsigned orders : {1u, 0u}) {
            printer.printManager->DeleteJob(0);
            QCOMPARE(printer.queue->NumJobs(), orders);
            QTRY_COMPARE(TaskQueue::Busy(), 0);
            QCOMPARE(FileOperation::Exists(job->path), orders > 0);
        }
    }

    /// An application can queue any folder by its path.
    void OnlyStoredJobsAreDeleted() {
        Printer printer;
        printer.Start();
        const std::wstring folder = MakeJob("/Store/Other", "a", "a");
        // The plus turns each lambda into a function pointer, since two lambdas have different
        // types and could not share one list.
        for (const auto deletion :
             {+[](ManualPrintManager &manager) { manager.DeleteJob(0); },
              +[](ManualPrintManager &manager) { manager.DeleteAllJobs(); }}) {
            // Each deletion empties the queue, so the folder is queued anew for the next one.
            printer.queue->AddJob(PrintJobInfo::Create(folder));
            deletion(*printer.printManager);
            QCOMPARE(printer.Queued(), "");
            // Waits although nothing should be deleted: a deletion started by mistake would
            // otherwise not show yet.
            QTRY_COMPARE(TaskQueue::Busy(), 0);
            QVERIFY(FileOperation::Exists(folder + L"/0"));
        }
    }

    /// By the administrator, and the user is not asked.
    void LockedJobOnlyLeavesTheQueue() {
        Printer printer;
        // Without the lock, the first preference would queue the closed job again and the second
        // would delete it. Neither may happen here.
        printer.Prefer({"EnablePrintQueue", "DeletePrintJobWhenClosed"});
        namespace General = SystemManager::General;
        for (const auto &lock : {General::AdminPasswordEnabled, General::ProtectManageFiles})
            OwnProperty(printer.manager, lock)->SetValue(true);
        printer.Start();
        const Job job = printer.Queue("a");
        printer.printManager->CloseCurrentJob();
        QCOMPARE(printer.Queued(), "");
        QTRY_COMPARE(TaskQueue::Busy(), 0);
        QVERIFY(FileOperation::Exists(job->path));
        QCOMPARE(printer.stored->NumFiles(), 1u);
    }

    // Each row closes a while b waits behind it. "stored" counts the jobs that are still listed,
    // so 1 means that the closed job was deleted.
    void PreferencesTellWhatClosingDoes_data() {
        QTest::addColumn<QString>("preferences");
        QTest::addColumn<QString>("queued");
        QTest::addColumn<int>("stored");
        QTest::addColumn<bool>("isAsked");
        QTest::newRow("leaves the queue") << ""
                                          << "b" << 2 << false;
        QTest::newRow("queued again") << "EnablePrintQueue"
                                      << "ba" << 2 << false;
        QTest::newRow("leaves an open queue")
            << "EnablePrintQueue RemovePrintJobFromQueueWhenClosed"
            << "b" << 2 << false;
        // Deletion goes before queueing again: a does not come back, and one stored job is left.
        QTest::newRow("deleted") << "EnablePrintQueue DeletePrintJobWhenClosed"
                                 << "b" << 1 << false;
        QTest::newRow("asked") << "EnablePrintQueue ResumePrintJobAtLastLabelNumber "
                                  "DeletePrintJobWhenClosed PromptForDeleteConfirmation"
                               << "ab" << 2 << true;
    }
    void PreferencesTellWhatClosingDoes() {
        QFETCH(QString, preferences);
        QFETCH(QString, queued);
        QFETCH(int, stored);
        QFETCH(bool, isAsked);
        Printer printer;
        printer.Prefer(preferences.split(' '));
        printer.Start();
        printer.Queue("a");
        printer.Queue("b");
        // There is no place 7 in a queue of two, so this has to change nothing.
        printer.printManager->CloseJob(7);
        QCOMPARE(printer.Queued(), "ab");
        printer.printManager->CloseCurrentJob();
        QCOMPARE(printer.Queued(), queued);
        QCOMPARE(static_cast<int>(printer.stored->NumFiles()), stored);
        QCOMPARE(printer.printManager->promptJobDelete->GetValue(), isAsked);
        // Nothing prints until the answer.
        printer.printManager->pauseQueue->SetValue(false);
        QCOMPARE(printer.Page(), isAsked ? "" : "b/0");
        // It ends, also when closed jobs come back, and at a question.
        printer.printManager->CloseAllJobs();
        if (!isAsked)
            return;
        // The open question stopped the closing of all jobs, so both are still there.
        QCOMPARE(printer.Queued(), "ab");
        // These two calls together play the answer to keep the job. EnablePrintQueue puts a behind
        // b, and b is offered once the question is gone.
        printer.printManager->RemoveJobFromQueue(0);
        printer.printManager->promptJobDelete->SetValue(false);
        QCOMPARE(printer.Queued(), "ba");
        QCOMPARE(printer.Page(), "b/0");
    }

    /// Also while the queue moves, and of two orders for one job.
    void QuestionIsAboutTheClosedJob() {
        Printer printer;
        printer.Prefer({"DeletePrintJobWhenClosed", "PromptForDeleteConfirmation"});
        printer.Start();
        printer.Queue("a");
        // Queue adds b once and returns it, and the outer call adds it again, which makes a, b, b.
        printer.queue->AddJob(printer.Queue("b"));
        const auto &printManager = *printer.printManager;
        printer.printManager->CloseJob(2);
        QCOMPARE(printManager.PlaceToDelete(), 2);
        printer.printManager->CloseJob(0); // one question at a time
        QCOMPARE(printManager.PlaceToDelete(), 2);
        // Swaps the two orders of b. The place goes from 2 to 1, so the question follows the very
        // entry that was closed, not merely the job.
        printer.queue->MoveJobUp(2);
        QCOMPARE(printManager.PlaceToDelete(), 1);
        printer.queue->CancelJob(1);
        // With the entry cancelled there is nothing left to ask about, which is told by -1.
        QCOMPARE(printManager.PlaceToDelete(), -1);
    }

    void OtherLabelsAreAskedAbout_data() {
        QTest::addColumn<QString>("needed");
        QTest::addColumn<QString>("loaded");
        QTest::addColumn<uint>("mode");
        QTest::addColumn<bool>("fitsAll");
        QTest::addColumn<bool>("isWanted");
        QTest::addColumn<bool>("isAsked");
        static constexpr uint Smart = 2, Manual = 3;
        // The basic case: the job needs other labels than those loaded, and the warning is wanted.
        // Each row below changes one circumstance that makes the question needless.
        QTest::newRow("others") << "WRAP"
                                << "LABEL" << Smart << false << true << true;
        QTest::newRow("its own") << "WRAP"
                                 << "WRAP" << Smart << false << true << false;
        QTest::newRow("job names none") << ""
                                        << "LABEL" << Smart << false << true << false;
        QTest::newRow("job fits all") << "WRAP"
                                      << "LABEL" << Smart << true << true << false;
        // The three dashes as loaded labels count as unknown and are not taken for a mismatch.
        QTest::newRow("unknown") << "WRAP"
                                 << "---" << Smart << false << true << false;
        QTest::newRow("without ID") << "WRAP"
                                    << "MANUAL" << Manual << false << true << false;
        QTest::newRow("nobody wants it") << "WRAP"
                                         << "LABEL" << Smart << false << false << false;
    }
    void OtherLabelsAreAskedAbout() {
        QFETCH(QString, needed);
        QFETCH(QString, loaded);
        QFETCH(uint, mode);
        QFETCH(bool, fitsAll);
        QFETCH(bool, isWanted);
        QFETCH(bool, isAsked);
        Printer printer;
        printer.Start();
        const auto &printManager = *printer.printManager;
        printManager.showWrongLabelWarning->SetValue(isWanted);
        printManager.substratePartNumber->SetValue(loaded.toStdString());
        printManager.substrateMode->SetValue(mode);
        const Job job = printer.Store("a");
        // Both fields are set before the job is queued, so the entry has them from the start.
        job->mediaPartNumber = needed.toStdString();
        job->disableMediaPartNumberMatch = fitsAll;
        printer.queue->AddJob(job);
        QVERIFY(!printManager.asksForOtherLabels->GetValue()); // it is paused
        QStringList pages;
        // Takes down each change of the page. An empty list then proves that the page was never
        // offered, not even briefly before the question came up.
        printManager.pageToPrintPathName->AddCallback(
            [&](const auto &) { pages += printer.Page(); });
        printManager.pauseQueue->SetValue(false);
        QCOMPARE(printManager.asksForOtherLabels->GetValue(), isAsked);
        QCOMPARE(pages, isAsked ? QStringList() : QStringList{"a/0"});
    }

    void AnswerHoldsForTheJobAndTheRoll() {
        Printer printer;
        printer.Prefer({"EnablePrintQueue", "DeletePrintJobWhenClosed"});
        printer.Start();
        const auto &printManager = *printer.printManager;
        const auto &isAsked = printManager.asksForOtherLabels;
        const auto load = [&](const char *labels) {
            printManager.substratePartNumber->SetValue(labels);
        };
        printManager.showWrongLabelWarning->SetValue(true);
        load("LABEL");
        for (const char *name : {"a", "b"}) {
            const Job job = printer.Store(name);
            job->mediaPartNumber = "WRAP";
            printer.queue->AddJob(job);
        }
        printManager.pauseQueue->SetValue(false);
        QVERIFY(isAsked->GetValue());
        // The answer to print all the same. It covers the following labels of the job too, as a/1
        // after the cycle shows.
        printManager.mediaMismatchContinueJob->SetValue(true);
        printer.Cycle();
        QCOMPARE(printer.Page(), "a/1");
        // Labels of another kind end the earlier consent: the page is withdrawn and the question
        // is put again.
        load("SMALL");
        QCOMPARE(printer.Page(), "");
        QVERIFY(isAsked->GetValue());
        // These are the labels that the job needs, so the question goes away without an answer and
        // the page returns.
        load("WRAP");
        QCOMPARE(printer.Page(), "a/1");
        QVERIFY(!isAsked->GetValue());
        load("SMALL");
        // Neither queued again nor deleted.
        printManager.mediaMismatchCloseJob->SetValue(true);
        QCOMPARE(printer.Queued(), "b");
        QCOMPARE(printer.stored->NumFiles(), 2u);
        QCOMPARE(printer.Page(), "");
        // Now b is first. It needs "WRAP" too while "SMALL" is loaded, and the answers given for a
        // do not count for it.
        QVERIFY(isAsked->GetValue());
    }

    void UserIsAskedAboutAllJobsAtOnce() {
        Printer printer;
        printer.Prefer({"DeletePrintJobWhenClosed", "PromptForDeleteConfirmation"});
        printer.Start();
        const auto &printManager = printer.printManager;
        printManager->pauseQueue->SetValue(false);
        // With an empty queue there is nothing to delete, so no question may come up.
        printManager->CancelAllJobs();
        QVERIFY(!printManager->promptAllJobsDelete->GetValue());
        printer.Queue("a");
        QCOMPARE(printer.Page(), "a/0");
        printManager->CancelAllJobs();
        QVERIFY(printManager->promptAllJobsDelete->GetValue());
        // The page that was already offered is taken back while the question is open.
        QCOMPARE(printer.Page(), "");
    }

    void ArrivalsAreQueued_data() {
        QTest::addColumn<QString>("preferences");
        QTest::addColumn<uint>("promised");
        QTest::addColumn<QString>("queued");
        QTest::newRow("none") << "EnablePrintQueue" << 0u << "";
        QTest::newRow("all") << "EnablePrintQueue AutoOpenPrintJobWhenReceived" << 0u << "abc";
        // Two arrivals are promised a place, so a and b are queued and c is not, although opening
        // on arrival is off.
        QTest::newRow("promised") << "EnablePrintQueue" << 2u << "ab";
        // Without the print queue an arrival is opened only when no other job is open, so b and c
        // stay out.
        QTest::newRow("one at a time") << "AutoOpenPrintJobWhenReceived" << 0u << "a";
    }
    void ArrivalsAreQueued() {
        QFETCH(QString, preferences);
        QFETCH(uint, promised);
        QFETCH(QString, queued);
        Printer printer;
        printer.Prefer(preferences.split(' '));
        // Plays the arrival of a job: stores it, marks its source, and announces its path. The
        // source is set first, because the announcement may be handled at once.
        const auto receive = [&](const char *name, const std::string &source = "") {
            const auto job = printer.Store(name);
            job->jobSource = source;
            printer.setup.newPrintJobReceived->SetValue(StringOperation::WStringToUtf8(job->path));
        };
        printer.setup.addNextNewJobToQueue->SetValue(promised);
        receive("a"); // before anybody listens
        printer.Start();
        // A path that belongs to no stored job must not use up a promise. With two promised, a
        // takes the first and b still gets the second.
        printer.setup.newPrintJobReceived->SetValue("/unknown");
        receive("b");
        receive("c");
        // Jobs that come from a template are left out, even where all arrivals are opened: that
        // row expects "abc".
        receive("template", JobMetaDataContainer::TWKSourceName);
        QCOMPARE(printer.Queued(), queued);
        // The announcement has been taken and cleared, also after a path that was unknown.
        QCOMPARE(printer.setup.newPrintJobReceived->GetValue(), "");
        QCOMPARE(printer.setup.addNextNewJobToQueue->GetValue(), 0u);
        QCOMPARE(printer.printManager->isJobAdded->GetValue(), !queued.isEmpty());
    }

    void LastJobIsOpenAgain_data() {
        QTest::addColumn<bool>("isWanted");
        QTest::newRow("wanted") << true;
        QTest::newRow("unwanted") << false;
    }
    void LastJobIsOpenAgain() {
        QFETCH(bool, isWanted);
        Printer printer;
        const Job job = printer.Store("a");
        job->CurrentPage(2);
        printer.Prefer(isWanted ? QStringList{"LoadLastJob", "ResumePrintJobAtLastLabelNumber"}
                                : QStringList());
        // The path of the job that was open last has to be there before Start, for the manager
        // opens the job when it is created.
        OwnProperty(printer.manager, Application::ManualPrintQueue::CurrentPrintJobID)
            ->SetValue(StringOperation::WStringToUtf8(job->path));
        printer.Start();
        QCOMPARE(printer.Queued(), isWanted ? "a" : "");
        // With no job open, the next page is the invalid number rather than 0, which would be a
        // real label.
        QCOMPARE(printer.printManager->nextPage->GetValue(),
                 isWanted ? 2u : ManualPrintManager::InvalidPageNumber);
        QCOMPARE(printer.printManager->currentPrintJobID->GetValue().empty(), !isWanted);
    }

    void UpgradePausesPrinting() {
        Printer printer;
        printer.Start();
        const auto &printManager = *printer.printManager;
        printManager.wrapOnlyMode->SetValue(true);
        // An upgrade pauses printing and restores the former state at its end: a queue that ran
        // goes on, and one that was paused before stays paused. The wrap mode is off meanwhile and
        // comes back each time.
        for (const bool wasPaused : {false, true}) {
            printManager.pauseQueue->SetValue(wasPaused);
            for (const bool isUpgrading : {true, false}) {
                printManager.upgradeUIActive->SetValue(isUpgrading);
                QCOMPARE(printManager.pauseQueue->GetValue(), isUpgrading || wasPaused);
                QCOMPARE(printManager.wrapOnlyMode->GetValue(), !isUpgrading);
            }
        }
    }

    /// The printer asks for each label of a design, and waits until it is drawn.
    void DesignsAreDrawnLabelByLabel() {
        Printer printer;
        printer.Start();
        const auto &printManager = printer.printManager;
        QStringList drawn;
        // The manager asks for a drawing through this property, and the test answers by calling
        // back into it with the function that draws. Here that only notes the job name and label
        // number.
        printManager->updateJobRequest->AddCallback([&](const auto &) {
            printManager->UpdateCurrentJob([&](const Job &job, bool) {
                drawn += QString::fromStdWString(job->name) + QString::number(job->CurrentPage());
            });
        });
        const Job stored = printer.Store("a");
        stored->jobSource = JobMetaDataContainer::UDFSourceName;
        stored->regenerate = true;
        printer.queue->AddJob(stored);
        // The entry is taken from the queue, because the flag changed further down has to reach
        // the job that is printing.
        const Job design = printer.queue->GetJob(0);
        printManager->pauseQueue->SetValue(false);
        QVERIFY(printManager->regeneratePageOnTrigger->GetValue());
        QCOMPARE(printer.Page(), "a/0");
        // Drawings made while the job was opened do not count for the request that follows.
        drawn.clear();
        printManager->pageRegenerationRequest->SetValue(5);
        QCOMPARE(drawn, QStringList{"a0"});
        // The answer is the number of the request plus one: 5 gives 6, and 7 below gives 8. The
        // printer can tell by it which request was served.
        QCOMPARE(printManager->pageRegenerationResponse->GetValue(), 6u);
        printer.Cycle();
        // The next label was drawn within the cycle, without another request from the printer.
        QCOMPARE(drawn, QStringList({"a0", "a1"}));
        QCOMPARE(printer.Page(), "a/1");

        // What is drawn already is not drawn again, but the printer waits all the same.
        design->regenerate = false;
        // A picture at the thumbnail path of page 1 makes that label count as drawn. The copy of
        // page 0 will do, since its content is not looked at.
        QVERIFY(FileOperation::CopyFile(design->GetPageFilePathName(0),
                                        design->GetThumbnailPathName(1)));
        printManager->pageRegenerationRequest->SetValue(7);
        // Nothing was added for request 7, but the answer still has to come, or the printer would
        // wait for it.
        QCOMPARE(drawn.size(), 2);
        QCOMPARE(printManager->pageRegenerationResponse->GetValue(), 8u);

        printManager->CloseCurrentJob();
        QCOMPARE(printer.Page(), "");
        QCOMPARE(printManager->nextPage->GetValue(), ManualPrintManager::InvalidPageNumber);
        QVERIFY(!printManager->regeneratePageOnTrigger->GetValue());
    }

    /// It ends such a cycle without a label.
    void PauseTakesBackTheLabelForWhichThePrinterWaits() {
        Printer printer;
        printer.Start();
        const auto &printManager = printer.printManager;
        printManager->pauseQueue->SetValue(false);
        const Job design = printer.Store("a");
        design->jobSource = JobMetaDataContainer::UDFSourceName;
        printer.queue->AddJob(design);
        // The pause comes in the middle of the drawing, while the printer waits for its answer.
        // Listening starts after the job is queued, so queueing cannot set it off.
        printManager->updateJobRequest->AddCallback([&](const auto &) {
            printManager->UpdateCurrentJob(
                [&](const Job &, bool) { printManager->pauseQueue->SetValue(true); });
        });
        printManager->pageRegenerationRequest->SetValue(5);
        // The request is answered although the page was taken back, so the wait of the printer
        // ends.
        QCOMPARE(printManager->pageRegenerationResponse->GetValue(), 6u);
        QCOMPARE(printer.Page(), "");
        printManager->pauseQueue->SetValue(false);
        // The label was not printed, so it is offered again after the pause and not skipped.
        QCOMPARE(printer.Page(), "a/0");
    }

    void RemoteClientOpensJobs_data() {
        QTest::addColumn<QString>("name");
        QTest::addColumn<QString>("queued");
        QTest::addColumn<QString>("answer");
        // Names match regardless of case, also beyond ASCII: "ÄPFEL" finds "Äpfel". The job opens
        // ahead of a, which gives "Äpfela".
        QTest::newRow("in other letters") << "ÄPFEL"
                                          << "Äpfela"
                                          << "OK";
        QTest::newRow("not yet imported") << "Kirschen"
                                          << "a"
                                          << "Error: File Not Found";
        QTest::newRow("unknown") << "Birnen"
                                 << "a"
                                 << "Error: File Not Found";
    }
    void RemoteClientOpensJobs() {
        QFETCH(QString, name);
        QFETCH(QString, queued);
        QFETCH(QString, answer);
        Printer printer;
        printer.Start();
        printer.Queue("a");
        const Job former = PrintJobInfo::Create(MakeJob("/Store/JobStore", "1", "Äpfel"));
        // Two stored jobs share the name, and this one is made a year older. It is also listed
        // first, so taking the first match would open the wrong one.
        --former->creationTime.tm_year;
        printer.stored->Add(former);
        const Job newest = printer.Store("Äpfel");
        bool isReadable = false;
        // The script file is listed by name but has not become a print job, so a client that asks
        // for it gets the same error as for an unknown name.
        printer.stored->Add(
            ScriptFilePrintJobInfo::Create(L"/media/usb1/Kirschen.prn", isReadable));
        const auto remote = RemoteControlInterface::Create(printer.setup);
        remote->remoteOpen->SetValue(name.toStdString());
        QCOMPARE(printer.Queued(), queued);
        // Both jobs have the same name, so the path has to show that the newest was opened. In the
        // rows with an error it must not be queued.
        QCOMPARE(printer.queue->IsInQueueByPath(newest->path), answer == "OK");
        QCOMPARE(printer.client->Sent("PerMainAndApps/RemoteControlProtocol/RemoteOpenStatus"),
                 answer);
        // Clearing takes away all entries, also a, which was not opened by the remote client.
        remote->remoteClearQueue->SetValue(true);
        QCOMPARE(printer.Queued(), "");
    }
};

ZEKO_TEST_MAIN(QCoreApplication, ManualPrintTest)
#include "ManualPrintTest.moc"
