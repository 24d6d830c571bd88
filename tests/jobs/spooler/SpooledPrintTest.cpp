/*
 * Sends print jobs through the queue and the print manager to a simulated printer and compares the
 * labels that it counts with those that the jobs hold. Printer stands for the device and Program
 * for the running application; most tests join the two in a Screen, while those about restarts
 * keep the printer and replace the Program. Work goes on in the background, so a test acts through
 * the manager or a property and then polls with the QTRY macros until the effect shows, before it
 * takes the next step. Three tests need no printer and drive the gatekeeper or the page model over
 * a NotingClient.
 */
#include "ComponentIdentifiers.h"
#include "PropertyGroups.h"
#include "PropertyNames.h"
#include "core/PrinterIF.h"
#include "jobs/spooler/JobGatekeeperRfidUndetected.h"
#include "jobs/spooler/KQSpooledPrintManager.h"
#include "properties/Application.h"
#include "support/NotingClient.h"
#include "support/PrinterService.h"
#include "support/TestApplication.h"
#include "support/TestJobs.h"
#include "support/TestMain.h"

#include <set>

using namespace PropertyGroups;
using namespace PropertyNames;

/// A disk may tell only as late as this that it does not take what was written.
static std::atomic<bool> isDiskFull = false;
// Defined in the executable with C linkage, this is found before the C library's function, so
// calls from this process end here and flush nothing. A failure leaves errno as it was.
extern "C" int syncfs(int) { return isDiskFull ? -1 : 0; }

/// The folders whose content a power cut leaves.
static std::set<std::string> syncedFolders;
// Guards syncedFolders, as the threads that write jobs may call fsync while a test looks a path
// up.
static std::mutex syncMutex;
// Finds the path behind the descriptor through Linux's /proc and notes it instead of flushing.
// Plain files are noted as well as folders, and nothing is ever taken out, so the set grows over
// the whole run.
extern "C" int fsync(int file) {
    const std::lock_guard lock(syncMutex);
    syncedFolders.insert(std::filesystem::read_symlink("/proc/self/fd/" + std::to_string(file)));
    return 0;
}

/// Stored jobs on their way through the simulated printer's spooler.
class SpooledPrintTest : public QObject {
    Q_OBJECT

    struct Program {
        // Has to stay the first member: the queue and the manager below are built from its manager
        // and client. Members go in reverse order, so the application is also the last to be
        // destroyed.
        TestApplication application;
        std::shared_ptr<PrintJobsDeleteHandler> deleteHandler =
            TaskQueue::Hold(new PrintJobsDeleteHandler(
                factory, std::make_shared<UInt32Property>(0, "", "", "", "")));
        std::shared_ptr<SpoolerPrintQueue> queue =
            SpoolerPrintQueue::Create(application.manager, application.client, deleteHandler);
        // Shares the queue with the tests, which add jobs to the queue directly and use the
        // manager to pause, resume and close them.
        std::shared_ptr<SpooledPrintManager> manager =
            SpooledPrintManager::Create(application.manager, application.client,
                                        PrintingPreferences::Create(application.manager), queue);
        // Static, so that one factory serves successive Programs and outlives them. The
        // initialiser of deleteHandler may name it although it is declared further down.
        static inline ThreadFactory factory{0};

        Program() {
            queue->pause = std::chrono::milliseconds(10);
            manager->runAppActive->SetValue(true);
            // Else a job may come before the checks that it has to pass.
            application.WaitForPrinter();
        }

        // Makes the job's folder in the store, queues it and returns its description, whose path
        // the tests use to look for it later. The store matters: a job in the default one is still
        // there after it has printed, as StoredJobPrintsToItsEnd checks, whereas a refused or
        // failed job in /Store/JobProcessing is expected to disappear. A part other than LABEL-4X6
        // makes the manager ask before it prints.
        std::shared_ptr<PrintJobInfo> Add(const std::string &name, std::uint32_t labels,
                                          const std::string &part = "LABEL-4X6",
                                          const std::string &store = "/Store/JobStore") const {
            JobMetaDataContainer data;
            data.JobName = name;
            data.JobType = JobMetaDataContainer::JobTypeStore;
            data.NumberOfPages = labels;
            data.SubstratePart = part;
            data.HasRfidOperations = true; // as the loaded labels have tags
            auto job = PrintJobInfo::Create(MakeJob(store, name, data));
            queue->AddJob(job);
            return job;
        }
        /// Through them the program asks and the user answers.
        template <typename P> std::shared_ptr<P> Own(const PropertyRow<P> &row) const {
            return OwnProperty(application.manager, row);
        }
        // Sets one of two separate properties, one to go on and one to close the job. The tests
        // wait until the question stands before they call this, as an answer belongs to a question
        // already asked.
        void AnswerForOtherLabels(bool prints) const {
            namespace Answers = Application::ManualPrintQueue;
            Own(prints ? Answers::MediaMismatchContinueJob : Answers::MediaMismatchCloseJob)
                ->SetValue(true);
        }
        /// The next printer would go on with what this one has not finished.
        bool IsDone() const { return queue->Empty() && IsStatus(""); }
        bool IsStatus(const char *status) const {
            return manager->printJobStatus->GetValue() == status;
        }
    };

    // Kept apart from Program so that a test can let the printer live on while one Program ends
    // and another starts.
    struct Printer {
        PrinterService printer;

        // Reads the lifetime counter from the simulated printer and takes off 2500, the count
        // before the first label of a test. After a job of three labels the counter has to read
        // 2503, which gives 3.
        int Printed() {
            return printer
                       .Get(ComponentIdentifiers::FirmwareDriver, AnalyticsLifetime,
                            LifetimeLabelsPrinted)
                       .toInt() -
                   2500;
        }
    };

    // The order of the bases matters: Printer is built first, because Program's constructor
    // already waits for the printer, and it is destroyed after Program.
    struct Screen : Printer, Program {};

    // Steps of EachLabelPrintsOnce. The enum is unscoped so that its values go straight into the
    // QList<int> of a data row and from there into the switch.
    enum Event { Pause, PauseNow, OpenHead, StartAnew, PrintOne, SayNo, Close };

private slots:
    /// A new printer has no jobs left from the one before.
    void init() { FileOperation::DeleteDirectory(RootPath(std::string("/JobStore")), true, {}); }
    // Qt Test calls this after a failed test too, so a full disk does not spread to the next one.
    void cleanup() { isDiskFull = false; }

    void StoredJobPrintsToItsEnd() {
        Screen screen;
        // Atomic because the callback may run on another thread than the test. The highest value
        // is kept since nextPage goes back to 0 at the end, which would hide how far it came.
        std::atomic<std::uint32_t> last = 0;
        screen.manager->nextPage->AddCallback([&](const auto &) {
            last = std::max(last.load(), screen.manager->nextPage->GetValue());
        });
        const auto job = screen.Add("three", 3);
        QVERIFY(screen.queue->IsInQueueByPath(job->path));
        QTRY_COMPARE(screen.Printed(), 3);
        QTRY_VERIFY(screen.queue->Empty() && !screen.queue->IsInQueueByPath(job->path));
        // Pages count from 0, so the three labels are pages 0, 1 and 2, and nextPage must not be
        // seen at 3.
        QCOMPARE(last.load(), 2u);
        QCOMPARE(screen.manager->nextPage->GetValue(), 0u);
        QCOMPARE(screen.manager->resumePage->GetValue(), PageTracker::NoPage);
        QVERIFY(FileOperation::Exists(job->path));
    }

    // Uses a job for other labels, because the open question keeps it in the queue while its
    // folder is looked at.
    void WaitingJobOutlivesAPowerCut() {
        Screen screen;
        screen.Add("waits", 1, "OTHER");
        QTRY_VERIFY(screen.manager->IsAsking() && screen.queue->NumJobs() == 1);
        // This is the folder that the queue lists for the job, asked from the queue rather than
        // taken from what Add returned.
        const std::filesystem::path folder = FilePath(screen.queue->GetJobPathAt(0)).path;
        const auto isSynced = [&](const std::filesystem::path &path) {
            const std::lock_guard lock(syncMutex);
            return syncedFolders.contains(path);
        };
        // Both are needed: syncing a folder secures its entries, but its own name is an entry of
        // the parent. With the parent left out, a power cut could lose the whole job.
        QTRY_VERIFY(isSynced(folder) && isSynced(folder.parent_path()));
        // Refusing the job empties the queue, so that nothing is left for the next test.
        screen.AnswerForOtherLabels(false);
        QTRY_VERIFY(screen.IsDone());
    }

    void JobOfTheLastMomentPrints() {
        Printer printer;
        // The Program is a temporary and is destroyed at the end of this statement, right after
        // the job was added. The label must still print, and the next Program has to see the job
        // through to its end.
        Program().Add("last", 1);
        const Program next;
        QTRY_COMPARE(printer.Printed(), 1);
        QTRY_VERIFY(next.IsDone());
    }

    /// One is done before the program has heard of the next.
    void ShortUnpackedJobsAllPrint() {
        static constexpr int Jobs = 30;
        Screen screen;
        for (int job = 0; job < Jobs; ++job)
            screen.Add("short " + std::to_string(job), 1, "LABEL-4X6", "/Store/JobProcessing");
        QTRY_COMPARE(screen.Printed(), Jobs);
        QTRY_VERIFY(screen.IsDone());
    }

    // Builds the job by hand, since Add marks its jobs as having RFID operations. The loaded
    // labels have tags, so a job without them brings up the question about unexpected inlays, and
    // closing it must remove the folder without printing.
    void UnpackedJobGoesWhenTheUserRefusesIt() {
        Screen screen;
        JobMetaDataContainer data; // without tags
        data.JobType = JobMetaDataContainer::JobTypeStore;
        data.SubstratePart = "LABEL-4X6";
        const std::wstring folder = MakeJob("/Store/JobProcessing", "refused", data);
        screen.queue->AddJob(PrintJobInfo::Create(folder));
        QTRY_VERIFY(screen.Own(Application::Error::ReceivedPrintJobHasNoRfidActionsButInlaysFound)
                        ->GetValue());
        QTRY_COMPARE(screen.queue->NumJobs(), 1U); // Nobody answers before it is listed.
        screen.Own(Application::RfidEncoderOperations::RfidUndetectedCloseJob)->SetValue(true);
        QTRY_VERIFY(!FileOperation::Exists(folder));
        QCOMPARE(screen.Printed(), 0);
    }

    void JobIsListedBesideOneThatTellsNothing() {
        // Passes both queries on to the real client but adds the name "silent" to the names it
        // returns, whichever group was asked for. The queue meets a name that the printer did not
        // give and still has to list the real job.
        struct HalfSilentSpooler : NotingClient {
            using NotingClient::NotingClient;
            bool GetPropertyNamesInGroup(std::vector<std::string> &names,
                                         const std::string &spooler, const std::string &group,
                                         unsigned patience) override {
                const bool isTold =
                    client->GetPropertyNamesInGroup(names, spooler, group, patience);
                names.emplace_back("silent");
                return isTold;
            }
            bool GetAllPropertiesInGroup(std::deque<PropertyGetResponse> &properties,
                                         const std::string &spooler, const std::string &group,
                                         unsigned patience) override {
                return client->GetAllPropertiesInGroup(properties, spooler, group, patience);
            }
            // Must be set before the queue makes its first query, as both overrides use it without
            // a check.
            std::shared_ptr<VOXLServerAgent> client;
        };
        Screen screen;
        // A second manager gives the second queue properties of its own, so what it lists comes
        // through HalfSilentSpooler and not from the screen's queue.
        const auto manager = TestApplication::MakeManager();
        const auto spooler = std::make_shared<HalfSilentSpooler>(manager);
        spooler->client = screen.application.client;
        const auto queue = SpoolerPrintQueue::Create(manager, spooler, screen.deleteHandler);
        // An hour is far longer than the QTRY macros wait. Whatever the queue puts off by this
        // pause does not happen during the test, and the job has to come from the explicit
        // refresh.
        queue->pause = std::chrono::hours(1);
        // The manager is not the screen's, so the number of queued jobs is set by hand.
        queue->totalJobsQueued->SetValue(1);
        screen.Add("waits", 1, "OTHER");
        QTRY_VERIFY(screen.manager->IsAsking());
        queue->RefreshJobsInQueue();
        QTRY_COMPARE(queue->NumJobs(), 1U);
        screen.AnswerForOtherLabels(false);
        QTRY_VERIFY(screen.IsDone());
    }

    void QuestionForTagsEndsWithItsLabels() {
        Screen screen;
        // The job from Add wants tags and this roll has none, which raises the first question.
        screen.printer.Play("new-roll", {"rfid=false"});
        screen.Add("tags", 1);
        const auto asksForTags =
            screen.Own(Application::Error::ReceivedPrintJobHasRfidActionsButNoInlaysFound);
        QTRY_VERIFY(asksForTags->GetValue());
        // The new roll has tags but is of another part. The first question no longer fits and must
        // be withdrawn by itself, while the one about the wrong labels takes its place.
        screen.printer.Play("new-roll", {"rfid=true", "part=OTHER"});
        QTRY_VERIFY(
            screen.Own(Application::PrintOperations::MediaMismatchWaitingForACK)->GetValue());
        QTRY_VERIFY(!asksForTags->GetValue());
        screen.AnswerForOtherLabels(false);
        QTRY_VERIFY(screen.IsDone());
        QCOMPARE(screen.Printed(), 0);
    }

    void LabelsWithoutIdHaveTheTagsThatTheUserTells_data() {
        QTest::addColumn<bool>("hasTags");
        QTest::newRow("tags") << true;
        QTest::newRow("none") << false;
    }
    // Asks the gatekeeper directly, once for a job with RFID operations and once for one without.
    // With tags on the labels only the second job may raise a question, and without tags only the
    // first.
    void LabelsWithoutIdHaveTheTagsThatTheUserTells() {
        QFETCH(const bool, hasTags);
        const auto manager = TestApplication::MakeManager();
        const auto gatekeeper =
            JobGatekeeperRfidUndetected::Create(manager, std::make_shared<NotingClient>(manager));
        gatekeeper->substrateMode->SetValue(PrinterIF::MediaModeManual());
        // Set to the opposite of the user's word, so that a gatekeeper which read this property in
        // manual mode would fail in both rows.
        gatekeeper->substrateIsRfidMedia->SetValue(!hasTags); // of the last smart labels
        gatekeeper->manualLabelIsRfidMedia->SetValue(hasTags);
        gatekeeper->currentPrintJobHasRfidOperations->SetValue(true);
        gatekeeper->ShouldProceed();
        QCOMPARE(gatekeeper->receivedPrintJobHasRfidActionsButNoInlaysFound->GetValue(), !hasTags);
        gatekeeper->currentPrintJobHasRfidOperations->SetValue(false);
        gatekeeper->ShouldProceed();
        QCOMPARE(gatekeeper->receivedPrintJobHasNoRfidActionsButInlaysFound->GetValue(), hasTags);
    }

    /// The spooler asks for the next job while the user's answer is still being sent.
    void AnswerLeavesTheNextQuestion() {
        // Calls back into the gatekeeper from within the sending of a value, which puts the next
        // question in the middle of the handling of the last answer.
        struct HastySpooler : NotingClient {
            using NotingClient::NotingClient;
            void SetRemotePropertyValue(std::string, std::string, std::string,
                                        std::string) override {
                // The function is still empty during the first ShouldProceed, and calling an empty
                // std::function throws.
                if (ask)
                    ask();
            }
            std::function<void()> ask;
        };
        const auto manager = TestApplication::MakeManager();
        const auto spooler = std::make_shared<HastySpooler>(manager);
        const auto gatekeeper = JobGatekeeperRfidUndetected::Create(manager, spooler);
        gatekeeper->substrateIsRfidMedia->SetValue(true);
        gatekeeper->ShouldProceed();
        // Set only after the first question stands, so that it is the sending of the answer that
        // triggers the second.
        spooler->ask = [&] { gatekeeper->ShouldProceed(); };
        // Closing the job sends a value, the hook asks again, and control then returns to the
        // gatekeeper. Were the question cleared after the sending instead of before, the new one
        // would be wiped out and the check below would fail.
        gatekeeper->closeJob->SetValue(true);
        QVERIFY(gatekeeper->receivedPrintJobHasNoRfidActionsButInlaysFound->GetValue());
    }

    /// The spooler is faster than the pages.
    void PageLearnsOfAnEarlierQuestion() {
        const auto manager = TestApplication::MakeManager();
        const auto client = std::make_shared<NotingClient>(manager);
        const auto printManager =
            SpooledPrintManager::Create(manager, client, PrintingPreferences::Create(manager),
                                        SpoolerPrintQueue::Create(manager, client, nullptr));
        printManager->asksForOtherLabels->SetValue(true);
        const auto page = MakeFacade<KQSpooledPrintManager>();
        // The question was raised before the page existed and the spy listens before the model is
        // connected. The signal therefore has to come out of the connecting itself, as the
        // property does not change again.
        QSignalSpy questions(page.get(), &KQSpooledPrintManager::isAskingChanged);
        KQSpooledPrintManager::ConnectModel(page, printManager);
        QVERIFY(!questions.isEmpty());
    }

    void JobThatFindsNoRoomIsToldAndLeavesNothing_data() {
        QTest::addColumn<bool>("hasPages");
        QTest::newRow("in the queue") << true;
        QTest::newRow("for its pages") << false;
    }
    // Covers two places where storing can fail. In one row the spooled jobs are to go below
    // /dev/null, where no folder can be made; in the other the writing seems to work and syncfs
    // reports the failure afterwards.
    void JobThatFindsNoRoomIsToldAndLeavesNothing() {
        QFETCH(bool, hasPages);
        Screen screen;
        if (hasPages)
            screen.manager->pathToSpooledJobs->SetValue("/dev/null");
        // Set after the Screen is built, so that starting the program does not meet the full disk.
        isDiskFull = !hasPages;
        const auto job = screen.Add("large", 1, "LABEL-4X6", "/Store/JobProcessing");
        QVERIFY(screen.printer.WaitFor(ComponentIdentifiers::JobHandler, PrintOperations,
                                       TWXJobProcessingUserError, "3"));
        // Checked without waiting: once the printer has been told of the error, the job must
        // already be off the queue. Its folder may take a little longer to go.
        QVERIFY(!screen.queue->IsInQueueByPath(job->path));
        QTRY_VERIFY(!FileOperation::Exists(job->path));
    }

    void JobWhoseStickIsPulledOutAtOnceIsTold() {
        Screen screen;
        const auto job =
            PrintJobInfo::Create(MakeJob("/Store/JobStore", "gone", JobMetaDataContainer()));
        // The description is read while the folder exists, and the folder goes before the job is
        // queued. It is therefore the queueing that finds nothing to copy.
        FileOperation::DeleteDirectory(job->path, true, {});
        screen.queue->AddJob(job);
        QVERIFY(screen.printer.WaitFor(ComponentIdentifiers::JobHandler, PrintOperations,
                                       TWXJobProcessingUserError, "3"));
        QVERIFY(!screen.queue->IsInQueueByPath(job->path));
    }

    void JobWhoseStickIsPulledOutTellsWhyItStops() {
        Screen screen;
        // With 1000 labels the job is far from its end when the folder disappears, so pages are
        // still missing.
        const auto job = screen.Add("far away", 1000);
        QTRY_VERIFY(screen.Printed() > 0);
        FileOperation::DeleteDirectory(job->path, true, {});
        QVERIFY(screen.printer.WaitFor(ComponentIdentifiers::JobHandler, PrintOperations,
                                       TWXJobProcessingUserError, "3"));
        // Losing the pages does not have to take the job off the queue; the test closes it as a
        // user would.
        screen.manager->CloseCurrentJob();
        QTRY_VERIFY(screen.queue->Empty());
    }

    /// The printer stops at the next job before the program has heard of the end of this one.
    void EndedJobsLeaveNoMessage() {
        static constexpr int Jobs = 10;
        Screen screen;
        // Opened before the jobs arrive, so that each of them stops with an error instead of
        // printing.
        screen.printer.Play("open-head");
        for (int job = 0; job < Jobs; ++job)
            screen.Add("ended " + std::to_string(job), 1, "LABEL-4X6", "/Store/JobProcessing");
        // Both conditions are polled together, because after a close the old status may still show
        // while the number of jobs has dropped, or the other way round. The next job must have
        // stopped as well before it is closed.
        for (unsigned left = Jobs; left > 0; --left) {
            QTRY_VERIFY(screen.queue->NumJobs() == left && screen.IsStatus("Print Error"));
            screen.manager->CloseCurrentJob();
        }
        QTRY_VERIFY(screen.IsDone());
        // Closing a job must not look like a failure to find its pages, so no such error may have
        // reached the printer during the ten closes.
        QCOMPARE(screen.printer.Received(ComponentIdentifiers::JobHandler, PrintOperations,
                                         TWXJobProcessingUserError),
                 QStringList());
    }

    /// The user stops the printer, goes on at the label that shows, and has each label once.
    void EachLabelPrintsOnce_data() {
        QTest::addColumn<QList<int>>(
            "jobs"); ///< labels of each; below 0 for others than the loaded
        QTest::addColumn<QList<int>>("events");

        // Takes its lists as typed parameters because the << of a test row is a template and
        // cannot deduce a type from braces.
        const auto add = [](const char *name, const QList<int> &jobs, const QList<int> &events) {
            QTest::newRow(name) << jobs << events;
        };
        // Mind the brackets: one{60} is a single job of 60 labels, while many(60, 1) is sixty jobs
        // of one label.
        const QList<int> one{60}, many(60, 1), printsOnes{PrintOne, PrintOne, PrintOne};
        add("pause", one, {Pause});
        add("pause, new start", one, {Pause, StartAnew});
        add("pause at once", one, {PauseNow});
        add("pause at once, new start", one, {PauseNow, StartAnew});
        add("opened printhead", one, {OpenHead});
        add("opened printhead, new start", one, {OpenHead, StartAnew});
        add("label by label", one, QList<int>{Pause} + printsOnes);
        add("pause among short jobs", many, {Pause});
        add("pause among short jobs, new start", many, {Pause, StartAnew});
        add("behind a refused job", {-60, 60}, QList<int>{SayNo, Pause} + printsOnes);
        add("behind a closed job", {60, 60}, QList<int>{Pause, Close} + printsOnes);
    }
    // Adds the jobs of the row, plays its events one after another, then prints the rest and
    // compares the total. A label that was lost or printed twice at a stop shows up as a
    // difference from the expected number.
    void EachLabelPrintsOnce() {
        QFETCH(QList<int>, jobs);
        QFETCH(QList<int>, events);
        Printer printer;
        // Held by pointer so that StartAnew can replace the program while the printer keeps its
        // jobs and its count.
        auto screen = std::make_unique<Program>();
        int labels = 0, number = 0;
        for (const int job : jobs) {
            screen->Add("job " + std::to_string(++number), std::abs(job),
                        job < 0 ? "OTHER" : "LABEL-4X6");
            // Jobs for other labels will be refused and add nothing: {-60, 60} makes 60 expected
            // labels.
            labels += std::max(job, 0);
        }
        for (const int event : events) {
            // Read before the event, as PrintOne and Close reckon from the count at which the
            // printer stood.
            const int printed = printer.Printed();
            switch (event) {
            case Pause:
            case PauseNow:
            case OpenHead:
                QTRY_VERIFY(printer.Printed() > 2);
                // The operands of a conditional have to agree in type, hence the cast that drops
                // the result of Play.
                event == Pause      ? screen->manager->PausePrinting()
                : event == PauseNow ? screen->manager->PausePrintingNow()
                                    : void(printer.printer.Play("open-head"));
                break;
            case StartAnew:
                // The old program has to be gone before the new one is built. Assigning the new
                // one directly would have both alive for a moment.
                screen.reset();
                screen = std::make_unique<Program>();
                // The new program starts with an empty list and has to fetch the jobs that the
                // printer still holds.
                screen->queue->RefreshJobsInQueue();
                break;
            case PrintOne:
                screen->manager->Print(screen->manager->nextPage->GetValue());
                QTRY_COMPARE(printer.Printed(), printed + 1);
                break;
            case SayNo:
                QTRY_VERIFY(screen->manager->IsAsking());
                screen->AnswerForOtherLabels(false);
                // Skips the checks below the switch: after the refusal the next job starts to
                // print, so the printer is not expected to stop.
                continue;
            case Close:
                // Takes off the labels that the closed job no longer prints. For {60, 60} with 5
                // printed, 120 - 55 leaves 65, which is those 5 and the 60 of the second job.
                labels -= jobs[0] - printed;
                screen->manager->CloseCurrentJob();
                QTRY_COMPARE(screen->queue->NumJobs(), 1u);
                break;
            default:
                QFAIL("no such event");
            }
            QTRY_VERIFY(HasStopped(screen->manager->printJobStatus->GetValue()) &&
                        !screen->queue->Empty());
            // Lets the tasks and the printer come to rest first, so that the next event reads a
            // settled count and nextPage.
            QTRY_COMPARE(TaskQueue::Busy(), 0);
            screen->application.WaitForPrinter();
        }
        printer.printer.Play("close-head");
        // Goes on at the page that the program shows, as a user would. A wrong nextPage would
        // repeat or skip labels here.
        screen->manager->PrintAll(screen->manager->nextPage->GetValue());
        QTRY_VERIFY(screen->IsDone());
        QCOMPARE(printer.Printed(), labels);
    }

    void PausedJobGoesOnAndCloses() {
        Screen screen;
        screen.Add("long", 1000);
        QTRY_VERIFY(screen.manager->nextPage->GetValue() > 1);
        QTRY_COMPARE(screen.queue->NumJobs(), 1u);
        screen.manager->PausePrinting();
        QTRY_VERIFY_WITH_TIMEOUT(screen.IsStatus("Print Paused"), 30000);
        const auto next = static_cast<std::uint32_t>(screen.Printed());
        // As pages count from 0, the number of printed labels is also the next page: after 5
        // labels, pages 0 to 4 are done and page 5 follows.
        QTRY_COMPARE(screen.manager->nextPage->GetValue(), next);
        screen.manager->PrintAll(next);
        // Going more than one page beyond the stop shows that the job runs on and does not halt
        // after a single label.
        QTRY_VERIFY(screen.manager->nextPage->GetValue() > next + 1);
        screen.manager->CloseCurrentJob();
        QTRY_VERIFY(screen.queue->Empty());
        QVERIFY(screen.Printed() < 1000);
    }

    void PausedJobOutlivesTheScreen() {
        PrinterService printer;
        std::uint32_t next = 0;
        {
            Program screen;
            // The status alone is not enough for the second wait, since "Print Paused" may still
            // stand from the first. Asking for a page beyond next makes sure that the single label
            // has printed in between.
            const auto isPaused = [&] {
                return screen.IsStatus("Print Paused") &&
                       screen.manager->nextPage->GetValue() > next;
            };
            screen.Add("long", 1000);
            QTRY_VERIFY(screen.manager->nextPage->GetValue() > 1);
            screen.manager->PausePrinting();
            QTRY_VERIFY(isPaused());
            next = screen.manager->nextPage->GetValue();
            screen.manager->Print(next);
            QTRY_VERIFY(isPaused());
        }
        Program screen;
        screen.queue->RefreshJobsInQueue();
        // If the first program paused at page 7 and printed that one label, the second must show
        // page 8. It can have learnt this only from outside itself, like the label-by-label style
        // checked below.
        QTRY_COMPARE(screen.manager->nextPage->GetValue(), next + 1);
        QTRY_VERIFY(screen.manager->IsCurrentPrintStyleOnDemand());
        screen.manager->CloseCurrentJob();
        QTRY_VERIFY(screen.queue->Empty());
    }

    /// The user loads a new roll each time and resumes the job.
    void RunOutsCostNoLabel() {
        static constexpr int Labels = 40, RunOuts = 6;
        Screen screen;
        screen.printer.Play("new-roll", {"labels=1"});
        screen.Add("long", Labels);
        // Each roll is one label longer than the last, apart from the first two, which both hold
        // 1. The rolls of 1, 1, 2, 3, 4 and 5 labels run out at 1, 2, 4, 7, 11 and 16 printed; the
        // last roll has 40, more than the remaining 24.
        for (int runOut = 1, printed = 1; runOut <= RunOuts; printed += runOut++) {
            QTRY_VERIFY(screen.Printed() == printed &&
                        screen.IsStatus("Print Error Media Is Invalid"));
            const std::string labels = runOut < RunOuts ? std::to_string(runOut) : "40";
            screen.printer.Play("new-roll", {"labels=" + labels});
            // Resuming before the program knows the right page could print a label again, so this
            // is awaited first.
            QTRY_COMPARE(screen.manager->nextPage->GetValue(), static_cast<uint>(printed));
            screen.manager->PrintAll(printed);
        }
        QTRY_VERIFY(screen.IsDone());
        QCOMPARE(screen.Printed(), Labels);
    }

    void StoppedJobAsksForOtherLabels_data() {
        QTest::addColumn<QString>("answer");
        for (const char *answer : {"yes", "no", "right labels", "end of the job"})
            QTest::newRow(answer) << answer;
    }
    // Stops a long job by taking the labels away, loads others and resumes, which must ask and
    // print nothing. Each row then ends the question in its own way. For "end of the job" no
    // branch below applies, and the job is closed with the question still open.
    void StoppedJobAsksForOtherLabels() {
        QFETCH(QString, answer);
        Screen screen;
        const auto question = screen.Own(Application::PrintOperations::MediaMismatchWaitingForACK);
        const auto resume = [&] { screen.manager->Print(screen.manager->nextPage->GetValue()); };
        // Locks the weak pointer that the client gives out, so that the property can be read again
        // and again while the test runs.
        const auto held = [&](const auto &row) {
            return screen.application.client
                ->GetExternalProperty<Property>(row.component, row.name, row.group)
                .lock();
        };
        namespace Labels = FirmwareDriver::SubstratePrinterProperties;
        const auto part = held(Labels::SubstratePartNumber), mode = held(Labels::SubstrateMode);
        // Waits until the program itself has heard of the new roll. Resuming earlier would check
        // the job against the labels loaded before.
        const auto load = [&](const std::string &labels) {
            screen.printer.Play("new-roll", {"part=" + labels});
            QTRY_VERIFY(part->ToString() == labels && mode->ToString() == "2");
            screen.application.WaitForPrinter();
        };
        screen.Add("long", 1000);
        QTRY_VERIFY(screen.Printed() > 0);
        QVERIFY(screen.printer.Play("no-media"));
        QTRY_VERIFY(screen.IsStatus("Print Error Media Is Invalid"));
        int printed = screen.Printed();
        load("OTHER");
        resume();
        QTRY_VERIFY(question->GetValue());
        QCOMPARE(screen.Printed(), printed);

        // Moves the expected count on by one and waits for the pause after the label, so the next
        // step starts from a standstill.
        const auto printsOne = [&] {
            ++printed;
            QTRY_VERIFY(screen.Printed() == printed && screen.IsStatus("Print Paused"));
        };
        // A refusal here withdraws the question but keeps the stopped job. Resuming asks again,
        // and the row then goes on into the branch below, where the answer is yes.
        if (answer == "no") {
            screen.AnswerForOtherLabels(false);
            screen.application.WaitForPrinter();
            QVERIFY(!question->GetValue() && !screen.queue->Empty());
            resume();
            QTRY_VERIFY(question->GetValue());
        }
        if (answer == "yes" || answer == "no") {
            screen.AnswerForOtherLabels(true);
            printsOne();
            // Once for these labels.
            resume();
            // The second label has to come without a new question, as the consent holds while the
            // same labels stay loaded.
            printsOne();
        } else if (answer == "right labels") {
            // Loading the part that the job wants settles the question by itself: the label prints
            // without an answer or another resume.
            load("LABEL-4X6");
            printsOne();
        }
        screen.manager->CloseCurrentJob();
        QTRY_VERIFY(screen.IsDone() && !question->GetValue());
        QCOMPARE(screen.Printed(), printed);
    }

    /// The screen shows how the job prints, also when the setting has changed since it was sent.
    void JobPrintsAsItWasSent_data() {
        QTest::addColumn<uint>("style");
        QTest::addColumn<uint>("styleByThen");
        const uint all = PrintingPreferences::PrintAll, one = PrintingPreferences::PrintOnDemand;
        QTest::newRow("label by label") << one << one;
        QTest::newRow("label by label, switched off") << one << all;
        QTest::newRow("in one go, switched on") << all << one;
    }
    void JobPrintsAsItWasSent() {
        QFETCH(const uint, style);
        QFETCH(const uint, styleByThen);
        Screen screen;
        // The wanted style is the user's setting and the shown one belongs to the current job.
        // They agree while there is no job and may differ while one is in the queue.
        const auto &wanted = screen.manager->preferences->printStyle;
        const auto &shown = screen.manager->currentJobPrintStyle;
        wanted->SetValue(style);
        QCOMPARE(shown->GetValue(), style);
        // The question about this job holds up the queue, which leaves time to change the setting
        // after "three" was sent and before it prints.
        screen.Add("refused", 1, "OTHER");
        screen.Add("three", 3);
        QTRY_VERIFY(screen.manager->IsAsking() && screen.queue->NumJobs() == 2);
        wanted->SetValue(styleByThen);
        QCOMPARE(shown->GetValue(), style);
        screen.AnswerForOtherLabels(false);
        // Label by label, the job pauses after labels 1 and 2 and is resumed each time; the third
        // ends it, so the loop stops at 2. In one go, the body does not run at all.
        for (int printed = 1; style == PrintingPreferences::PrintOnDemand && printed < 3;
             ++printed) {
            QTRY_VERIFY(screen.IsStatus("Print Paused") && screen.Printed() == printed);
            QTRY_COMPARE(shown->GetValue(), style);
            screen.manager->Print(screen.manager->nextPage->GetValue());
        }
        QTRY_VERIFY(screen.IsDone());
        QCOMPARE(screen.Printed(), 3);
        // With the queue empty the shown style follows the setting again, including a change made
        // while the jobs were waiting.
        QTRY_COMPARE(shown->GetValue(), styleByThen);
    }

    void PauseAtLastLabelPrintsItOnce() {
        Screen screen;
        screen.Add("one", 1);
        // A single label may be done before "Printing" is ever seen, so the count is accepted as
        // well. The pause then comes during the label or after it, and in both cases the job must
        // end by itself.
        QTRY_VERIFY(screen.IsStatus("Printing") || screen.Printed() == 1);
        screen.manager->PausePrinting();
        QTRY_VERIFY(screen.IsDone());
        QCOMPARE(screen.Printed(), 1);
    }

    // Works without a job: the simulated printer's status is set by hand, and report waits until
    // the program has heard of it before the next step.
    void SwitchToAllLabelsEndsWithItsJob() {
        Screen screen;
        const auto report = [&](const char *status) {
            screen.printer.Set(ComponentIdentifiers::FirmwareDriver, PrintOperations,
                               PrintJobStatus, status);
            QTRY_VERIFY(screen.IsStatus(status));
        };
        report("Streaming");
        // Makes the current job one that prints label by label, so that PrintAll is a real switch
        // of style.
        screen.manager->currentJobPrintStyle->SetValue(PrintingPreferences::PrintOnDemand);
        screen.manager->PrintAll(0);
        QVERIFY(screen.manager->switchingPrintStyleToPrintAll->GetValue());
        report("");
        QTRY_VERIFY(!screen.manager->switchingPrintStyleToPrintAll->GetValue());
    }

    void UserAnswersForOtherLabels_data() {
        QTest::addColumn<QString>("answer");
        QTest::addColumn<int>("printed");
        QTest::newRow("continue") << "yes" << 1;
        QTest::newRow("close") << "no" << 0;
        QTest::newRow("job is cancelled elsewhere") << "cancel" << 0;
        QTest::newRow("no more questions") << "check off" << 1;
    }
    // Tries the ways in which the question can end. Switching the warning off counts as consent,
    // so its label prints, while a cancelled job prints none.
    void UserAnswersForOtherLabels() {
        QFETCH(QString, answer);
        QFETCH(int, printed);
        Screen screen;
        screen.Add("other", 1, "OTHER");
        const auto question = screen.Own(Application::PrintOperations::MediaMismatchWaitingForACK);
        QTRY_VERIFY(question->GetValue());
        QCOMPARE(screen.Printed(), 0);
        if (answer == "cancel")
            screen.manager->CancelAllJobs();
        else if (answer == "check off")
            screen.manager->showWrongLabelWarning->SetValue(false);
        else
            screen.AnswerForOtherLabels(answer == "yes");
        QTRY_VERIFY(!question->GetValue());
        screen.application.WaitForPrinter();
        // An empty spooler means that no label is still to come, which makes the count below
        // final.
        QTRY_COMPARE(
            screen.printer.Get(ComponentIdentifiers::PrintSpooler, General, TotalJobsQueued), "0");
        // It outlives the program.
        screen.manager->showWrongLabelWarning->SetValue(true);
        // Stands after the reset of the warning, because a failed comparison returns at once and
        // would leave it switched off for later tests.
        QCOMPARE(screen.Printed(), printed);
    }
};

// Without ZEKO_TEST in the environment the run is handed to RunInOwnRoot and its result is the
// exit code; with it the tests run in this process. The application object has to exist before the
// test starts, as timers and queued calls need it.
int main(int argc, char **argv) {
    if (!qEnvironmentVariableIsSet("ZEKO_TEST"))
        return RunInOwnRoot(argc, argv);
    QCoreApplication application(argc, argv);
    // The printer's features are read once.
    QProcess::execute(InBuild("bin/printer-simulator"), {"--prepare"});
    SpooledPrintTest test;
    return QTest::qExec(&test, argc, argv);
}
#include "SpooledPrintTest.moc"
