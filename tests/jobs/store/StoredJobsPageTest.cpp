/*
 * Runs the page of stored jobs against a real store, while the test plays the program that draws
 * designs. Start listens to two request properties and collects their texts: "first " asks for a
 * file that is to become a job, "all " for the labels of a design already stored. The test answers
 * with AnswerFirstPage or by setting wholeJobDone, and then looks at the print queue, the list,
 * the folders and the error that the page tells. Orders from the page, requests, answers and
 * background tasks overlap, so the order of steps within a test matters.
 */
#include "engine/PrintProcessHandler.h"
#include "jobs/queue/KQPrintOptions.h"
#include "jobs/store/ScriptFilePrintJobInfo.h"
#include "properties/SystemManager.h"
#include "support/TestJobStore.h"
#include "support/TestMain.h"

using PrintEngine::UDF::OpenErrorTypes;
namespace Print = Application::PrintOperations;

static const std::string Internal = TestJobStore::Internal;

/// The folders of the store that a power cut would leave.
static QStringList afterPowerCut;
// Takes the place of the C library's fsync for the whole program and writes nothing to disk. Each
// call notes which job folders exist at that moment, so a deletion that no later fsync follows
// would still show its folder.
extern "C" int fsync(int) {
    afterPowerCut = QDir(QString::fromStdString(RootPath(Internal)))
                        .entryList(QDir::Dirs | QDir::NoDotAndDotDot);
    return 0;
}

/// What a page does with the stored jobs. The test draws the designs in the place of the printer.
class StoredJobsPageTest : public QObject {
    Q_OBJECT

    void Start() {
        printer = std::make_unique<TestJobStore>();
        for (const auto &[row, request] :
             {std::pair{&Print::TWXPrintOptionsAndPathToRenderFirstPage, "first "},
              std::pair{&Print::TWXPrintOptionsAndPathToRenderWholeJob, "all "}}) {
            const auto property = OwnProperty<StringProperty>(printer->manager, *row);
            // The callback belongs to the property, so it holds a plain pointer; a shared one
            // would make the property keep itself alive.
            property->AddCallback([this, request = std::string(request),
                                   property = property.get()](const auto &) {
                const std::string text = property->GetValue();
                // The callback runs in whichever thread sets the property, while the test reads
                // the requests in its own.
                const std::lock_guard lock(mutex);
                // Writes the label only for a whole job and only while canDraw allows it. An empty
                // text is no request and is neither drawn nor collected.
                if (request == "all " && canDraw && !text.empty()) {
                    const std::string design =
                        QJsonDocument::fromJson(text.c_str())["Path"].toString().toStdString();
                    // The label goes beside the design: "/Store/JobStore/1/a.TWXP" becomes
                    // "/Store/JobStore/1/0".
                    std::ofstream(std::filesystem::path(design).replace_filename("0")) << "label";
                }
                if (!text.empty())
                    requests += QString::fromStdString(request + text).remove(InRoot);
            });
        }
        page = MakeFacade<KQStoredPrintJobsManager>();
        KQStoredPrintJobsManager::ConnectModel(page, printer->store);
        page->setFilterFlags(page->AllFilesFlag);
    }

    qsizetype CountRequests() {
        const std::lock_guard lock(mutex);
        return requests.size();
    }
    // Empties the collection as well, so that the next comparison sees only later requests.
    QStringList TakeRequests() {
        const std::lock_guard lock(mutex);
        return std::exchange(requests, {});
    }

    // The folder and the error come before firstPageDone, which tells that the answer is there to
    // be read.
    void AnswerFirstPage(OpenErrorTypes error, const std::wstring &folder = {}) const {
        const auto &designs = *printer->store->designs;
        designs.jobFolder->SetValue(StringOperation::WStringToUtf8(folder));
        designs.errorCode->SetValue(static_cast<unsigned>(error));
        designs.firstPageDone->SetValue(true);
    }

    static std::wstring
    MakeDesign(const std::string &folder, const std::string &name, bool isComplete = true,
               const std::string &store = Internal,
               const std::string &source = JobMetaDataContainer::UDFSourceName) {
        JobMetaDataContainer data;
        data.JobName = name;
        data.JobType = JobMetaDataContainer::JobTypeStore;
        data.JobSource = source;
        const auto path = MakeJob(store, folder, data, isComplete);
        // Bears the name of the job, because the page finds the design through that name: job "a"
        // in folder 1 has "1/a.TWXP". With isComplete false the folder looks like one that is
        // still being filled.
        std::ofstream(FilePath(path).path / (name + ".TWXP")) << "design";
        return path;
    }

    /// Chooses a design that lies on a volume.
    void ChooseFile(const std::string &name) const {
        const std::string folder = RootPath(std::string("/media/usb1"));
        FileOperation::MakeDirectory(folder);
        std::ofstream(folder + "/" + name) << "design";
        bool isReadable = false;
        const auto file = ScriptFilePrintJobInfo::Create(
            StringOperation::WStringFromUtf8(folder + "/" + name), isReadable);
        // Put into the list by hand, since the folder is no mounted stick. The index is looked up
        // afterwards because the file may land anywhere in the order.
        printer->store->list->AddNoEvent(file);
        page->selected(printer->store->list->GetPrintJobIndex(file->path), true);
    }

    // Goes by the path, as the index of a job shifts with sorting and arrivals. Choosing the same
    // job twice orders it twice.
    void Choose(const std::wstring &path) const {
        page->selected(printer->store->list->GetPrintJobIndex(path), true);
    }

    QStringList Queued() const {
        QStringList names;
        for (const auto &job : printer->queue->GetJobs())
            names += QString::fromStdWString(job->name);
        return names;
    }

private slots:
    void cleanup() {
        // The page goes before the store it is connected to. What the callbacks use is reset only
        // after the last task has ended.
        page.reset();
        printer.reset();
        QTRY_COMPARE(TaskQueue::Busy(), 0);
        requests.clear();
        canDraw = true;
        for (const char *folder : {"/Store", "/media"})
            FileOperation::DeleteDirectory(RootPath(std::string(folder)), true, {});
    }

    // The flags are sums, and a job needs both its place and its kind among them. As the rows
    // show, 1 stands for the stick, 2 for the printer, 4 for designs, 8 for templates and unknown
    // sources, 16 for PRN and TWX, 32 for scripts. So 28 names kinds without a place and shows
    // nothing, and 6 = 4 + 2 shows the designs in the printer.
    void FilterShowsPlacesAndKinds_data() {
        QTest::addColumn<uint>("flags");
        QTest::addColumn<QString>("shown");
        QTest::newRow("none") << 0u << "";
        QTest::newRow("kinds alone") << 28u << "";
        QTest::newRow("all files")
            << 31u << "design, PRN, stick, template, TWX, unknown, validated";
        QTest::newRow("in the printer") << 30u << "design, PRN, template, TWX, unknown, validated";
        QTest::newRow("on the stick") << 29u << "stick";
        QTest::newRow("no templates") << 23u << "design, PRN, stick, TWX, validated";
        QTest::newRow("designs") << 6u << "design, validated";
        QTest::newRow("scripts") << 34u << "script";
    }
    void FilterShowsPlacesAndKinds() {
        QFETCH(uint, flags);
        QFETCH(QString, shown);
        Start();
        for (const auto &[name, source] :
             std::map<std::wstring, std::string>{{L"design", "UDF"},
                                                 {L"validated", "ValidatedUDF"},
                                                 {L"template", "TWK"},
                                                 {L"PRN", "PRN"},
                                                 {L"TWX", "TWX"},
                                                 {L"script", "ZPL"},
                                                 {L"unknown", ""},
                                                 {L"stick", "PRN"}}) {
            const auto job = std::make_shared<PrintJobInfo>(L"/" + name);
            job->SetName(name);
            // The source alone makes the kind, the flag below alone makes the place; no folders
            // exist for these jobs.
            job->jobSource = source;
            job->external = name == L"stick";
            printer->store->list->Add(job);
        }
        page->setFilterFlags(flags);
        QStringList names;
        for (const QVariant &place : page->getFilteredFileIndicies())
            names += page->property("object").value<KQStoredPrintJobsObject *>()->fileNameAt(
                place.toInt());
        QCOMPARE(names.join(", "), shown);
        // The pattern matches the empty start of each name and so puts a slash there, which gives
        // the paths set above.
        QCOMPARE(QVariant(page->getFilteredPaths()).toStringList(),
                 QStringList(names).replaceInStrings(QRegularExpression("^"), "/"));
    }

    void JobsPrintInTheOrderOfTheirChoice() {
        const auto a = MakeJob(Internal, "1", "a"), b = MakeJob(Internal, "2", "b"),
                   c = MakeJob(Internal, "3", "c");
        Start();
        QSignalSpy added(page.get(), &KQStoredPrintJobsManager::printJobAdded);
        auto *rows = qobject_cast<KQStoredPrintJobsObject *>(page->object());
        // The rows stand by name, a, b and c, while the choice goes c, a, b, a. Row 0 therefore
        // shows "2", the first of its two places, and row 2 shows "1".
        for (const auto &path : {c, a, b, a})
            Choose(path);
        QCOMPARE(rows->selectionOrderAt(0), "2");
        // A list that was made anew holds the same choice.
        page->updateList();
        QTRY_COMPARE(TaskQueue::Busy(), 0);
        QCOMPARE(rows->selectionOrderAt(2), "1");
        QVERIFY(rows->selected(2));
        page->importPrintJobs(true);
        QCOMPARE(Queued(), QStringList({"c", "a", "b", "a"}));
        // One signal for the whole order, not one for each job.
        QCOMPARE(added.size(), 1);
        // A queued job is locked, and the choice is spent with the order.
        QVERIFY(rows->locked(0));
        QCOMPARE(rows->selectedItemsCount(), 0u);
        QCOMPARE(rows->selectionOrderAt(0), "");
    }

    void PrinterTakesScriptsItself() {
        const std::string script = RootPath(std::string("/Store/SavedZPLFormats/script.zpl"));
        FileOperation::MakeDirectory(FileOperation::GetDirectory(script));
        std::ofstream(script) << "^XA^XZ";
        Start();
        page->addToPrintQueue("script");
        // The script is handed over by its full path and does not enter the queue.
        QCOMPARE(printer->store->fileNameOfScriptToPrint->GetValue(), script);
        QCOMPARE(Queued(), QStringList());
    }

    void ChosenJobsAreDeleted() {
        const auto a = MakeJob(Internal, "1", "a"), b = MakeJob(Internal, "2", "b");
        Start();
        // Within the results "b" stands in row 0, where the whole list has "a". A mix-up of the
        // two countings would delete the wrong job.
        page->searchFiles("b");
        page->selected(0, true);
        page->removeFiles();
        page->searchCleared();
        QTRY_COMPARE(TaskQueue::Busy(), 0);
        QCOMPARE(printer->Names(), QStringList("a"));
        QVERIFY(FileOperation::Exists(a) && !FileOperation::Exists(b));
        // At the last fsync the folder of "b" was already gone, so a power cut would not bring the
        // job back.
        QCOMPARE(afterPowerCut, QStringList("1"));
        QCOMPARE(page->deleteProgress(), 100u);
    }

    // Three states side by side: "queued" waits in the queue, "drawn" was ordered but its drawing
    // is never answered, "stored" is free. The names give rows 0 to 2 in that order. All are
    // chosen, and only the free one may go.
    void QueuedJobsAreNotDeleted() {
        for (const char *name : {"drawn", "queued", "stored"})
            MakeDesign(name, name);
        Start();
        printer->queue->AddJob(printer->store->list->GetPrintJobByName(L"queued"));
        page->addToPrintQueue("drawn");
        for (int job = 0; job < 3; ++job)
            page->selected(job, true);
        page->removeFiles();
        QTRY_COMPARE(TaskQueue::Busy(), 0);
        QCOMPARE(printer->Names(), QStringList({"drawn", "queued"}));
    }

    /// By the administrator, whichever page asks for it.
    void LockedJobsAreNotDeleted() {
        const auto path = MakeJob(Internal, "1", "a");
        Start();
        namespace General = SystemManager::General;
        // Both switches are on here: the password of the administrator and the protection of
        // files.
        for (const auto &lock : {General::AdminPasswordEnabled, General::ProtectManageFiles})
            OwnProperty(printer->manager, lock)->SetValue(true);
        Choose(path);
        page->removeFiles();
        QTRY_COMPARE(TaskQueue::Busy(), 0);
        QCOMPARE(printer->Names(), QStringList("a"));
        QVERIFY(FileOperation::Exists(path));
    }

    // A job that has its labels goes into the queue at once and overtakes the designs chosen
    // before and after it. The designs are drawn one by one in the order of choice, and a template
    // needs this as much as a design does.
    void DesignPrintsOnceItIsDrawn() {
        const auto a = MakeDesign("1", "a"),
                   b = MakeDesign("2", "b", true, Internal, JobMetaDataContainer::TWKSourceName);
        const auto ready = MakeJob(Internal, "3", "ready");
        Start();
        for (const auto &path : {a, ready, b})
            Choose(path);
        page->importPrintJobs(true);
        QCOMPARE(Queued(), QStringList("ready"));
        QVERIFY(page->getTwxFileIsProcessing());
        // A second request before the answer might get lost.
        for (const QString design : {"1/a", "2/b"}) {
            // Exactly one request is there in each round: the one for "b" follows only after "a"
            // is answered.
            QCOMPARE(TakeRequests(),
                     QStringList(R"(all {"Path":"/Store/JobStore/%1.TWXP","Options":""})")
                         .replaceInStrings("%1", design));
            printer->store->designs->wholeJobDone->SetValue(true);
        }
        QCOMPARE(Queued(), QStringList({"ready", "a", "b"}));
        QVERIFY(!page->getTwxFileIsProcessing());
    }

    void EveryOrderHasDesignsDrawn_data() {
        QTest::addColumn<QString>("order");
        QTest::addColumn<QStringList>("queued");
        QTest::newRow("by name") << "name" << QStringList("a");
        QTest::newRow("chosen") << "choice" << QStringList{"ready", "a"};
        QTest::newRow("with a file") << "import" << QStringList{"new", "ready", "a"};
        QTest::newRow("chosen with a file") << "file choice" << QStringList{"ready", "new", "a"};
    }
    // The same design is ordered by its name, by choice, and both together with a file from a
    // volume. Each time it has to be drawn before it is queued, and so it comes last.
    void EveryOrderHasDesignsDrawn() {
        QFETCH(QString, order);
        const auto a = MakeDesign("1", "a"), ready = MakeJob(Internal, "2", "ready");
        const bool withFile = order == "import" || order == "file choice";
        Start();
        if (withFile)
            ChooseFile("new.twx");
        if (order != "name")
            for (const auto &path : {a, ready})
                Choose(path);
        // Ordered again meanwhile, it prints once all the same.
        for (int i = 0; i < 2; ++i) {
            if (order == "name")
                page->addToPrintQueue("A");
            else if (order == "import")
                page->importPrintJobs(true);
            else
                page->addToPrintQueue();
        }
        if (withFile) {
            // One request asks for the file, the other for the stored design.
            QTRY_COMPARE(CountRequests(), 2);
            // The folder is unfinished, as the drawing program leaves it; completing it is up to
            // the store.
            AnswerFirstPage(OpenErrorTypes::None, MakeDesign("3", "new", false));
            QTRY_COMPARE(TaskQueue::Busy(), 0);
        }
        // Two orders, yet a single request for the stored design, and none for the labels of the
        // file just drawn.
        QCOMPARE(TakeRequests().filter("all "),
                 QStringList(R"(all {"Path":"/Store/JobStore/1/a.TWXP","Options":""})"));
        QVERIFY(!Queued().contains("a"));
        printer->store->designs->wholeJobDone->SetValue(true);
        QTEST(Queued(), "queued");
    }

    void DesignWithoutItsLabelsIsReported_data() {
        QTest::addColumn<OpenErrorTypes>("told");
        QTest::addColumn<OpenErrorTypes>("error");
        QTest::newRow("why") << OpenErrorTypes::MissingFonts << OpenErrorTypes::MissingFonts;
        // The stick was pulled out meanwhile, or the answer was to an earlier run.
        QTest::newRow("not why") << OpenErrorTypes::None << OpenErrorTypes::NotStored;
    }
    /// The label of an earlier print does not count.
    void DesignWithoutItsLabelsIsReported() {
        QFETCH(OpenErrorTypes, told);
        QFETCH(OpenErrorTypes, error);
        const auto path = MakeDesign("1", "a");
        Start();
        printer->store->designs->errorCode->SetValue(static_cast<unsigned>(told));
        for (const bool draws : {false, true}) {
            canDraw = draws;
            Choose(path);
            page->importPrintJobs(true);
            printer->store->designs->wholeJobDone->SetValue(true);
            QCOMPARE(Queued(), draws ? QStringList("a") : QStringList());
            // Checked in both rounds: the error told first still stands after a later print
            // succeeded. Where no reason was given, the missing label itself is reported as
            // NotStored.
            QCOMPARE(page->twxJobProcessingUserError(), static_cast<int>(error));
        }
    }

    /// Whoever draws a design writes into its record how many labels that makes now.
    void DesignPrintsTheLabelsThatWereDrawn() {
        const auto path = MakeDesign("1", "a");
        Start();
        Choose(path);
        page->importPrintJobs(true);
        // Changed after the order and before the answer, so the count that the job had when it was
        // listed is out of date by the time it is queued.
        auto record = JSONJobMetaData::ReadMetaData(path);
        record.NumberOfPages = record.Copies = 3;
        record.PagesPerCopy = 1;
        QVERIFY(JSONJobMetaData::UpdateMetaData(path, record));
        printer->store->designs->wholeJobDone->SetValue(true);
        QCOMPARE(Queued(), QStringList("a"));
        const auto job = printer->queue->GetJobs().front();
        QCOMPARE(job->numOfLabels, 3U);
        // Three copies of a single page: the third label, index 2, uses the file of the first.
        QCOMPARE(job->GetPageFilePathName(2), path + L"/0");
    }

    /// Its folder holds the labels that are still to print.
    void QueuedDesignIsLocked() {
        const auto path = MakeDesign("1", "a");
        Start();
        // Called in three states: free, being drawn and queued. Only the first call may lead to a
        // request and an entry in the queue.
        const auto order = [&] {
            Choose(path);
            page->importPrintJobs(true);
        };
        order();
        QVERIFY(qobject_cast<KQStoredPrintJobsObject *>(page->object())->locked(0));
        order(); // while the first is drawn
        printer->store->designs->wholeJobDone->SetValue(true);
        order(); // while it is queued
        QCOMPARE(CountRequests(), 1);
        QCOMPARE(Queued(), QStringList("a"));
    }

    /// Else the label of an earlier print would pass for a new one, or there would be none.
    void DesignOnALockedStickIsReported() {
        const auto path = MakeDesign("1", "a");
        const std::wstring label = path + L"/0";
        // The name has to be free before a folder can take it. As that folder is not empty, it
        // cannot be removed like a file, not even by a superuser.
        QVERIFY(FileOperation::DeleteFile(label));
        std::filesystem::create_directories(FilePath(label + L"/other").path); // stays
        Start();
        Choose(path);
        page->importPrintJobs(true);
        // Without room for a new label the design is not even sent to be drawn.
        QCOMPARE(CountRequests(), 0);
        QCOMPARE(page->twxJobProcessingUserError(), 3);
    }

    /// A stick may hold a link into the printer's own files.
    void LabelIsNotDrawnThroughALink() {
        // The test draws by opening "0" for writing, which would follow a link. The link therefore
        // has to be gone before the request goes out.
        const auto path = MakeDesign("1", "a");
        const std::string label = FilePath(path + L"/0").path, own = label + ".own";
        std::ofstream(own) << "own";
        std::filesystem::remove(label);
        std::filesystem::create_symlink(own, label);
        Start();
        Choose(path);
        page->importPrintJobs(true);
        QVERIFY(!std::filesystem::is_symlink(label));
        // Still the three letters of "own"; the text "label" would have made it five.
        QCOMPARE(std::filesystem::file_size(own), 3U);
    }

    void NewerJobKeepsTheDesignThatIsDrawn() {
        const auto path = MakeDesign("1", "a");
        Start();
        Choose(path);
        page->importPrintJobs(true);
        // Has the name of the older job and would otherwise replace it. While that one is drawn,
        // both stay, and the older one still prints.
        MakeJob(Internal, "2", "a");
        QTRY_COMPARE(printer->store->list->NumFiles(), 2u);
        printer->store->designs->wholeJobDone->SetValue(true);
        QCOMPARE(Queued(), QStringList("a"));
    }

    void DesignMayBeDrawnAtOnce() {
        const auto path = MakeDesign("1", "a");
        Start();
        const auto request = OwnProperty<StringProperty>(
            printer->manager, Print::TWXPrintOptionsAndPathToRenderWholeJob);
        // Answers from within the request, before the call that set it has returned. By then the
        // page must already know what it waits for, else the answer would be lost and the import
        // never end.
        request->AddCallback([this, request = request.get()](const auto &) {
            if (!request->GetValue().empty())
                printer->store->designs->wholeJobDone->SetValue(true);
        });
        Choose(path);
        page->importPrintJobs(true);
        QCOMPARE(Queued(), QStringList("a"));
        QVERIFY(!page->getTwxFileIsProcessing());
    }

    void NameOfAJobLeadsNowhereElse() {
        const auto path = MakeDesign("1", "a");
        auto data = JSONJobMetaData::ReadMetaData(path);
        // Taken as part of a path, this would lead out of folder 1 to the design of job 2.
        data.JobName = "../2/b";
        JSONJobMetaData::UpdateMetaData(path, data);
        Start();
        Choose(path);
        // Such a name gives no path and no request, only an error.
        QCOMPARE(page->getSelectedFullFilePath(), "");
        page->importPrintJobs(true);
        QCOMPARE(TakeRequests(), QStringList());
        QCOMPARE(page->twxJobProcessingUserError(), 11);
    }

    void FileBecomesAJob_data() {
        QTest::addColumn<bool>("prints");
        QTest::addColumn<QString>("folder");
        QTest::newRow("print") << true << "/Store/JobProcessing";
        QTest::newRow("store") << false << "/Store/JobStore";
    }
    void FileBecomesAJob() {
        QFETCH(bool, prints);
        QFETCH(QString, folder);
        // Two older jobs of the same name, to show that storing a new one replaces both and not
        // just the first found.
        const auto older = MakeDesign("0", "new"), other = MakeDesign("00", "new");
        Start();
        ChooseFile("new.twx");
        QSignalSpy added(page.get(), &KQStoredPrintJobsManager::printJobAdded);
        page->importPrintJobs(prints);
        QTRY_COMPARE(CountRequests(), 1);
        QCOMPARE(TakeRequests().first(),
                 QString(R"(first {"Path":"%1/new.twx","Options":""})").arg(folder));
        // Whoever draws the file is told by this property whether it is to be printed.
        QCOMPARE(OwnProperty(printer->manager, Print::PrintTWXJobAfterImport)->GetValue(), prints);
        // Lies in the folder that the request named: JobProcessing for a job that only prints,
        // JobStore for one that stays.
        AnswerFirstPage(OpenErrorTypes::None, MakeDesign("1", "new", false, folder.toStdString()));
        QTRY_COMPARE(TaskQueue::Busy(), 0);
        QCOMPARE(Queued(), prints ? QStringList("new") : QStringList());
        QCOMPARE(added.size(), prints ? 1 : 0);
        // What only prints leaves the store as it is.
        QCOMPARE(printer->Names().size(), prints ? 2 : 1);
        QCOMPARE(FileOperation::Exists(older), prints);
        QCOMPARE(FileOperation::Exists(other), prints);
        QVERIFY(!page->hasImportError());
    }

    // The mark that completes a job is blocked by a folder of that name with another one inside.
    // The new job cannot be finished and is removed, so the older one has to outlive the attempt:
    // it may be deleted only after the new one is complete.
    void OlderJobStaysWithoutTheNewOne() {
        const auto older = MakeDesign("0", "new");
        Start();
        ChooseFile("new.twx");
        page->importPrintJobs(false);
        QTRY_COMPARE(CountRequests(), 1);
        const auto path = MakeDesign("1", "new", false);
        // Nothing can take its place: as on a full disk, or a stick that has gone.
        FileOperation::MakeDirectory(path + JobFileSystemStrings::TransferDonePathName + L"/full");
        AnswerFirstPage(OpenErrorTypes::None, path);
        QTRY_COMPARE(TaskQueue::Busy(), 0);
        QVERIFY(FileOperation::Exists(older) && !FileOperation::Exists(path));
        QCOMPARE(Queued(), QStringList());
        QCOMPARE(page->twxJobProcessingUserError(), 3);
    }

    /// A stick may take seconds, and who brings the answer brings all else that the printer tells.
    void AnswerDoesNotWaitForTheNewJob() {
        Start();
        // Holds the id of no thread until the callback runs in the one that stores the job.
        std::atomic<std::thread::id> storing;
        printer->store->pathToRecentlyProcessedJob->AddCallback(
            [&](const auto &) { storing = std::this_thread::get_id(); });
        AnswerFirstPage(OpenErrorTypes::None, MakeDesign("1", "new", false));
        QTRY_COMPARE(TaskQueue::Busy(), 0);
        // Shows that the job was stored at all; without it the next check would pass for an id
        // never set.
        QVERIFY(storing.load() != std::thread::id());
        QVERIFY(storing.load() != std::this_thread::get_id());
    }

    /// Not for the next one, and also when that is opened before the first was copied.
    void ChosenCopiesCountForTheirOwnDesign() {
        Start();
        for (const char *name : {"a.twx", "b.twx"})
            ChooseFile(name);
        const auto handler = PrintEngine::Printing::PrintProcessHandler::GetInstance();
        const auto design = std::make_shared<PrintEngine::UDF::Design>();
        // The copies are set while the design of a.twx is open and are meant for that file alone.
        handler->SetDesign(design, RootPath(std::string("/media/usb1/a.twx")));
        KQPrintOptions options;
        options.setProperty("printCopies", 3);
        options.updatePrintOptions();
        page->importPrintJobs(true);
        handler->ResetWasSetFromPrinter();
        // Comes before the first request is awaited, so the options of "a" must have been taken
        // when it was ordered and not when it is drawn.
        handler->SetDesign(design, RootPath(std::string("/media/usb1/b.twx")));

        for (const char *name : {"a", "b"}) {
            QTRY_COMPARE(CountRequests(), 1);
            const QString request = TakeRequests().first();
            QVERIFY(request.contains(QString("/%1.twx").arg(name)));
            // Three copies for "a", none named for "b".
            QCOMPARE(request.contains("PrintCopies=3"), *name == 'a');
            AnswerFirstPage(OpenErrorTypes::None, MakeDesign(name, name, false));
        }
        QTRY_COMPARE(TaskQueue::Busy(), 0);
    }

    // The second file is ordered while the first is still under way. It is neither drawn nor
    // queued later, and this is no error.
    void OrderDuringAnImportIsDropped() {
        Start();
        for (const char *name : {"first.twx", "next.twx"}) {
            ChooseFile(name);
            page->importPrintJobs(true);
            QVERIFY(page->importing() && !page->allJobsProcessingComplete());
        }
        QTRY_COMPARE(CountRequests(), 1);
        AnswerFirstPage(OpenErrorTypes::None, MakeDesign("1", "first", false));
        QTRY_COMPARE(TaskQueue::Busy(), 0);
        QCOMPARE(Queued(), QStringList("first"));
        QVERIFY(!page->hasImportError() && !page->importing());
        QVERIFY(page->allJobsProcessingComplete());
    }

    void FileThatCannotBeDrawnIsReported_data() {
        QTest::addColumn<bool>("isComplete");
        QTest::newRow("drawn in part") << false;
        QTest::newRow("an earlier job is still named") << true;
    }
    void FileThatCannotBeDrawnIsReported() {
        QFETCH(bool, isComplete);
        // Either a folder that the failed drawing left unfinished, which has to go, or a complete
        // job from before, which the answer merely names and which must stay.
        const auto named = MakeDesign("1", "named", isComplete);
        Start();
        // Not printed in its place.
        printer->store->pathToRecentlyProcessedJob->SetValue("/earlier");
        ChooseFile("large.twx");
        page->importPrintJobs(true);
        QTRY_COMPARE(CountRequests(), 1);
        AnswerFirstPage(OpenErrorTypes::JobTooLarge, named);
        QTRY_COMPARE(TaskQueue::Busy(), 0);
        QCOMPARE(FileOperation::Exists(named), isComplete);
        QCOMPARE(page->twxJobProcessingUserError(), 10);
        // Besides the number on the page, the printer has an error of its own for this case.
        QVERIFY(OwnProperty(printer->manager, Application::Error::TWXJobTooLarge)->GetValue());
        QCOMPARE(Queued(), QStringList());
    }

    void LateAnswerBelongsToItsOwnFile() {
        Start();
        // So short that the page gives up with an error before the test answers.
        printer->store->designs->patience = std::chrono::milliseconds(50);
        ChooseFile("slow.twx");
        page->importPrintJobs(true);
        QTRY_VERIFY(page->hasImportError());
        QTRY_COMPARE(TaskQueue::Busy(), 0);

        printer->store->designs->patience = std::chrono::minutes(1);
        ChooseFile("next.twx");
        page->importPrintJobs(true);
        // The answer for "slow" comes while "next" is on order. It must not be taken for "next":
        // the job is stored and listed but not printed.
        AnswerFirstPage(OpenErrorTypes::None, MakeDesign("1", "slow", false));
        // The first request was for "slow" and was never taken out, so two means that "next" has
        // now been asked for.
        QTRY_COMPARE(CountRequests(), 2);
        AnswerFirstPage(OpenErrorTypes::None, MakeDesign("2", "next", false));
        QTRY_COMPARE(TaskQueue::Busy(), 0);
        QCOMPARE(Queued(), QStringList("next"));
        QCOMPARE(printer->Names(), QStringList({"next", "slow"}));
    }

    /// Other files wait for it all the same.
    void DrawingGoesOnWithoutItsStick() {
        Start();
        ChooseFile("new.twx");
        page->importPrintJobs(true);
        QTRY_COMPARE(CountRequests(), 1);
        // Does not call off a drawing that has been asked for. The import goes on until the answer
        // comes, and the job still prints.
        page->resetImport();
        QVERIFY(page->property("importing").toBool());
        AnswerFirstPage(OpenErrorTypes::None, MakeDesign("1", "new", false));
        QTRY_VERIFY(!page->property("importing").toBool());
        QCOMPARE(Queued(), QStringList("new"));
    }

    void ScreenEndsWhileADesignIsDrawn() {
        Start();
        ChooseFile("new.twx");
        page->importPrintJobs(true);
        QTRY_COMPARE(CountRequests(), 1);
        page.reset();
        // No answer ever comes here. The end of the store has to end the waiting task as well,
        // which is why the next line does not poll.
        printer.reset();
        QCOMPARE(TaskQueue::Busy(), 0);
        Start();
        // The request left open by the first store must not be there for the second.
        QCOMPARE(printer->store->pathToTWXJobToProcess->GetValue(), "");
    }

    // The page is never connected to a store. Each order has to pass without effect, and each
    // question gets its empty answer: null, -1, an empty text or false.
    void NothingHappensWithoutAPrinter() {
        const auto alone = MakeFacade<KQStoredPrintJobsManager>();
        alone->importPrintJobs(true);
        alone->selectAllFiles();
        alone->removeFiles();
        alone->addToPrintQueue();
        alone->resetImport();
        QCOMPARE(alone->object(), nullptr);
        QCOMPARE(alone->getFirstSelectedIndex(), -1);
        QCOMPARE(alone->getSelectedFullFilePath(), "");
        QVERIFY(!alone->allFilesSelected());
    }

private:
    // The bare root, which Start cuts out of each collected request.
    const QString InRoot = QString::fromStdString(RootPath(std::string()));
    // Declared before the page and so destroyed after it, the same order that cleanup keeps.
    std::unique_ptr<TestJobStore> printer;
    std::shared_ptr<KQStoredPrintJobsManager> page;
    std::mutex mutex;
    QStringList requests;             ///< to the job handler
    std::atomic<bool> canDraw = true; ///< all labels of a design
};

ZEKO_TEST_MAIN(QGuiApplication, StoredJobsPageTest)
#include "StoredJobsPageTest.moc"
