/*
 * Runs the job store on real folders below RootPath and compares the list it shows with what lies
 * on disk. A test lays out folders with MakeJob, PlugIn or plain file calls and then builds the
 * store with Start: what exists before Start is found by the first scan, what comes later by a
 * watch or a later scan. Much of the work goes on in the background, so results are mostly polled
 * with the QTRY macros. The access function below stands in for that of the C library, so that a
 * test can make writing seem forbidden.
 */
#include "engine/Design.h"
#include "support/TestFiles.h"
#include "support/TestJobStore.h"
#include "support/TestMain.h"

#include <cerrno>
#include <fcntl.h>
#include <filesystem>
#include <fstream>
#include <sstream>
#include <sys/stat.h>
#include <unistd.h>

static const std::string Internal = TestJobStore::Internal, External = TestJobStore::External;

// Atomic because access may be called from whichever thread of the program asks for a path.
static std::atomic<bool> isStickLocked = false;

/// A superuser, who runs the tests, may write wherever there is no such lock.
extern "C" int access(const char *path, int mode) noexcept {
    // Only a question for W_OK alone meets the lock. Other modes, also W_OK together with R_OK, go
    // to faccessat, which with AT_FDCWD and no flags answers as access itself does.
    if (!isStickLocked || mode != W_OK)
        return faccessat(AT_FDCWD, path, mode, 0);
    // The error of a read-only file system. The path is not looked at, so while the lock is on,
    // the printer's own folders are refused as well.
    errno = EROFS;
    return -1;
}

/// Which jobs the printer has, whatever happens to their folders.
class JobStoreTest : public QObject {
    Q_OBJECT

    void Start() { printer = std::make_unique<TestJobStore>(); }

    /// That of a job's folder and of all that is in it.
    static void SetAge(const std::wstring &folder, std::chrono::seconds age) {
        // A negative age gives a time in the future, which JobThatIsArrivingAtTheStartIsListed
        // uses.
        const auto time = std::filesystem::file_time_type::clock::now() - age;
        for (const auto &file : std::filesystem::directory_iterator(FilePath(folder).path))
            std::filesystem::last_write_time(file, time);
        // The folder has a time of its own, renewed whenever an entry is added to it, so the files
        // alone would not make it old.
        std::filesystem::last_write_time(FilePath(folder).path, time);
    }

    /// Whether this program waits for the end of the job that arrives there. Only the kernel tells.
    static bool IsAwaited(const std::wstring &folder) {
        // Zeroed, so that a failed stat leaves inode 0 and not a random number.
        struct stat file = {};
        stat(StringOperation::WStringToUtf8(folder).c_str(), &file);
        // The kernel lists each inotify watch in fdinfo with its inode in hexadecimal, hence %lx.
        // The spaces on both sides keep ino:1f from matching ino:1f3.
        const std::string inode = QString::asprintf(" ino:%lx ", file.st_ino).toStdString();
        for (const auto &entry : std::filesystem::directory_iterator("/proc/self/fdinfo")) {
            std::stringstream text;
            // A descriptor that was closed since the folder was listed gives an empty text, which
            // is just no match.
            text << std::ifstream(entry.path()).rdbuf();
            if (text.str().find(inode) != std::string::npos)
                return true;
        }
        return false;
    }

    /// Design of the own form; see engine/Design.
    static void WriteDesign(const std::string &path, const std::string &media) {
        PrintEngine::UDF::Design design;
        design.labels.resize(1);
        design.header["MediaName"] = media;
        FileOperation::MakeDirectory(FileOperation::GetDirectory(RootPath(path)));
        // On failure this leaves only the helper; the test is marked as failed but goes on with
        // its next line.
        QVERIFY(design.Save(RootPath(path)));
    }

private slots:
    void cleanup() {
        // The store goes first, so that it starts no more work while the running tasks are
        // awaited. Only then are the folders deleted, else a late task could find its files gone
        // or write new ones into the next test.
        printer.reset();
        isStickLocked = false;
        QTRY_COMPARE(TaskQueue::Busy(), 0);
        for (const char *folder : {"/Store", "/media", "/JobStore"})
            FileOperation::DeleteDirectory(RootPath(std::string(folder)), true, {});
    }

    // Of what is laid out here three entries remain: the finished job in the printer, the one on
    // the stick, marked with an asterisk, and the script, named without its ending. The unfinished
    // job, the plain file and the link on the stick must not show, so "ready" stands there once
    // and not twice.
    void AllJobsAreListed() {
        MakeJob(Internal, "1", "ready");
        MakeJob(Internal, "2", "unfinished", false);
        PlugIn();
        MakeJob(External, "1", "on the stick");
        // It would be deleted as one of the stick.
        std::filesystem::create_directory_symlink(RootPath(Internal + "/1"),
                                                  RootPath(External + "/link"));
        std::ofstream(RootPath(Internal + "/file")) << "no job";
        FileOperation::MakeDirectory(RootPath(std::string("/Store/SavedZPLFormats")));
        std::ofstream(RootPath(std::string("/Store/SavedZPLFormats/script.zpl"))) << "^XA^XZ";
        Start();
        QCOMPARE(printer->Names(), QStringList({"on the stick*", "ready", "script"}));
    }

    // Both folders are alike; only the record of the job "spooled", whose JobPath points to
    // "printing", tells that this one is still needed. The checks do not poll, so the unneeded
    // folder has to be gone by the time Start returns.
    void UnpackedJobsStayWhileTheyPrint() {
        const std::string unpacked = "/Store/JobProcessing";
        const std::wstring left = MakeJob(unpacked, "left", "left");
        JobMetaDataContainer data;
        data.JobPath = StringOperation::WStringToUtf8(MakeJob(unpacked, "printing", "printing"));
        MakeJob("/JobStore", "spooled", data);
        Start();
        QVERIFY(FileOperation::Exists(data.JobPath + "/0"));
        QVERIFY(!FileOperation::Exists(left));
    }

    // Job 1 has no material in its record and takes LABEL-1 from the header of its design. Job 2
    // names LABEL-2 itself, and that wins over the LABEL-1 of its design. Both are called "design"
    // and both stay: jobs found at the start do not replace each other.
    void JobTakesMaterialOfItsDesign() {
        JobMetaDataContainer data;
        data.JobName = "design";
        MakeJob(Internal, "1", data);
        WriteDesign(Internal + "/1/design.TWXP", "LABEL-1");
        data.SubstratePart = "LABEL-2";
        MakeJob(Internal, "2", data);
        WriteDesign(Internal + "/2/design.TWXP", "LABEL-1");
        Start();
        const auto jobs = printer->store->list->All();
        QCOMPARE(jobs.size(), 2u);
        QCOMPARE(jobs[0]->mediaPartNumber, "LABEL-1");
        QCOMPARE(jobs[1]->mediaPartNumber, "LABEL-2");
    }

    // Needs no Start, as the search is a static function. The suffix counts in either case, so
    // b.PRN is found, and folders are searched in depth. Folders of the printer are left out by
    // their whole name, so JobStore is skipped but JobStore2 is not. Names that begin with a point
    // are skipped, both as file and as folder.
    void SingleFilesAreFoundOnAVolume() {
        const QStringList files = {
            "/a.prn",           "/folder/b.PRN",           "/folder/deeper/c.prn",
            "/d.txt",           "/JobStore/x.prn",         "/DeletedJobs/1/x.prn",
            "/JobStore2/e.prn", "/TalvoPrinterApps/x.prn", "/._a.prn",
            "/.Trashes/1/x.prn"};
        const std::string volume = RootPath(std::string("/media/usb1"));
        for (const QString &file : files) {
            const std::string path = volume + file.toStdString();
            FileOperation::MakeDirectory(FileOperation::GetDirectory(path));
            std::ofstream(path) << "job";
        }
        QStringList names;
        for (const auto &job :
             JobStoreScan::FindSingleFiles(StringOperation::WStringFromUtf8(volume), {L"prn"}))
            names += QString::fromStdWString(job->name);
        // A folder is read in no fixed order.
        names.sort();
        QCOMPARE(names, QStringList({"a", "b", "c", "e"}));
    }

    void StartDeletesWhatWasNeverCompleted() {
        const auto old = MakeJob(Internal, "1", "interrupted", false);
        const auto fresh = MakeJob(Internal, "2", "arriving", false);
        MakeJob(Internal, "3", "ready");
        FileOperation::MakeDirectory(RootPath(std::string("/Store/DeletedJobs/4")));
        SetAge(old, std::chrono::minutes(2));
        SetAge(fresh, std::chrono::minutes(2));
        // Writing to a file that exists renews the time of that file but not of its folder. The
        // folder still looks two minutes old, so this job survives only if the times of its files
        // count too.
        std::ofstream(FilePath(fresh).path / "0", std::ios::app) << "more of a large label";
        // What a stick only has a link to is the printer's own.
        const auto own = MakeJob("/Store/own", "5", "no job", false);
        SetAge(own, std::chrono::minutes(2));
        MakeJob("/Store/own", "6", "own job");
        PlugIn();
        // Both the store and the folder of deleted jobs on the stick lead to the same folder of
        // the printer, so neither the search for interrupted jobs nor the emptying of DeletedJobs
        // may follow a link.
        for (const std::string &link : {External, std::string("/media/usb1/DeletedJobs")})
            std::filesystem::create_directory_symlink(RootPath(std::string("/Store/own")),
                                                      RootPath(link));
        // People have folders of their own on a stick. Photos come with such a record.
        const std::string photos = RootPath(std::string("/Store/JobStore/Photos"));
        FileOperation::MakeDirectory(photos);
        std::ofstream(photos + "/MetaData.json") << R"({"title": "Photos", "date": {}})";
        std::ofstream(photos + "/photo.jpg") << "photo";
        SetAge(StringOperation::WStringFromUtf8(photos), std::chrono::minutes(2));
        Start();
        // The deletions run in the background; without this wait the checks for what must survive
        // could pass too early.
        QTRY_COMPARE(TaskQueue::Busy(), 0);
        QVERIFY(FileOperation::Exists(photos + "/photo.jpg"));
        QVERIFY(!FileOperation::Exists(old));
        QVERIFY(FileOperation::Exists(fresh));
        QVERIFY(FileOperation::Exists(own));
        // "own job" is complete, but it is reached only through the link and so is not listed.
        QCOMPARE(printer->Names(), QStringList("ready"));
        QCOMPARE(
            FileOperation::DirectoryListing(RootPath(std::string("/Store/DeletedJobs"))).size(),
            0u);
    }

    void ArrivingJobIsListed() {
        MakeJob(Internal, "0", "other");
        Start();
        const auto folder = MakeJob(Internal, "1", "new", false);
        // The end is told only when the folder is watched, so that the watch has to notice it.
        QTRY_VERIFY(IsAwaited(folder));
        StoredPrintJobsManager::SetTransferComplete(folder);
        QTRY_COMPARE(printer->Names(), QStringList({"new", "other"}));
        QCOMPARE(printer->setup.newPrintJobReceived->GetValue(),
                 StringOperation::WStringToUtf8(folder));
        // Read from disk again: the record of the arrived job says there that it is of type Store.
        QCOMPARE(JSONJobMetaData::ReadMetaData(folder).JobType, "Store");
    }

    void JobThatIsArrivingAtTheStartIsListed() {
        const auto interrupted = MakeJob(Internal, "2", "interrupted", false);
        const auto folder = MakeJob(Internal, "1", "new", false);
        SetAge(interrupted, std::chrono::seconds(10));
        SetAge(folder, std::chrono::seconds(-10)); // The clock was set back since.
        Start();
        // A folder that is found unfinished is not told as a new job; that happens after its end.
        QCOMPARE(printer->setup.newPrintJobReceived->GetValue(), "");
        StoredPrintJobsManager::SetTransferComplete(folder);
        QTRY_COMPARE(printer->Names(), QStringList("new"));
        QTRY_COMPARE(printer->setup.newPrintJobReceived->GetValue(),
                     StringOperation::WStringToUtf8(folder));
    }

    void JobsArriveSideBySide_data() {
        QTest::addColumn<QStringList>("order");
        QTest::newRow("older ends first") << QStringList{"1", "2"};
        QTest::newRow("newer ends first") << QStringList{"2", "1"};
    }
    void JobsArriveSideBySide() {
        QFETCH(QStringList, order);
        Start();
        std::map<QString, std::wstring> folders;
        for (const char *name : {"1", "2"}) {
            folders[name] = MakeJob(Internal, name, name, false);
            // Both folders are watched before either ends, so the rows differ only in which ends
            // first.
            QTRY_VERIFY(IsAwaited(folders[name]));
        }
        for (const QString &name : order)
            StoredPrintJobsManager::SetTransferComplete(folders[name]);
        QTRY_COMPARE(printer->Names(), QStringList({"1", "2"}));
    }

    // Names are compared without case, but only within one place: "JOB" replaces "Job" in the
    // printer and leaves "job" on the stick. "Queued" cannot replace "queued", because that one
    // waits in the print queue, so both stay and the list grows from three to four.
    void NewerJobReplacesOlderOfItsName() {
        MakeJob(Internal, "1", "Job");
        const auto queued = MakeJob(Internal, "2", "queued");
        PlugIn();
        MakeJob(External, "3", "job");
        Start();
        printer->queue->AddJob(printer->store->list->GetPrintJobByPath(queued));
        MakeJob(Internal, "4", "JOB");
        QTRY_COMPARE(printer->Names(), QStringList({"JOB", "job*", "queued"}));
        MakeJob(Internal, "5", "Queued");
        QTRY_COMPARE(printer->store->list->NumFiles(), 4u);
        QVERIFY(FileOperation::Exists(queued));
    }

    /// Also where a scan finds it before its arrival is told.
    void NewerJobReplacesTheOlder() {
        SetAge(MakeJob(Internal, "1", "job"), std::chrono::minutes(2));
        Start();
        const auto newer = MakeJob(Internal, "2", "job", false);
        QTRY_VERIFY(IsAwaited(newer));
        StoredPrintJobsManager::SetTransferComplete(newer);
        // Competes with the watch for the same new job. Whichever comes first, the older one goes
        // and the newer one is not taken for its own predecessor.
        printer->store->UpdateListOfJobs();
        QTRY_COMPARE(printer->Names(), QStringList("job"));
        QVERIFY(FileOperation::Exists(newer));
    }

    // Each arrival may replace the one before while scans run in between. Only the last job is
    // checked: it must not fall to the late handling of an earlier one. How many of the others are
    // left does not matter here.
    void JobsOfOneNameArriveTogether() {
        Start();
        for (int i = 0; i < 20; ++i) {
            MakeJob(Internal, std::to_string(i), "job");
            printer->store->UpdateListOfJobs();
        }
        const auto last = StringOperation::WStringFromUtf8(RootPath(Internal + "/19"));
        QTRY_COMPARE(printer->setup.newPrintJobReceived->GetValue(),
                     StringOperation::WStringToUtf8(last));
        QTRY_COMPARE(TaskQueue::Busy(), 0);
        QVERIFY(printer->store->list->GetPrintJobByPath(last));
    }

    /// Whatever happens at once, the list tells in the end what is there.
    void ListAgreesWithTheStore() {
        Start();
        PrintJobListerFiles &list = *printer->store->list;
        std::atomic<bool> isAnyDeleted = false, ends = false;
        const auto repeat = [&](auto step) {
            // The step is copied, since the parameter is gone when repeat returns while the thread
            // still runs. The flag is shared by reference and outlives the threads, which are
            // joined at the end of the inner block.
            return std::jthread([&ends, step] {
                while (!ends)
                    step();
            });
        };
        {
            const auto scans = repeat([&] { printer->store->UpdateListOfJobs(); });
            const auto deletions = repeat([&] {
                // The fourth job shown, or null while there are fewer.
                if (const auto job = list.At(3)) {
                    printer->store->DeleteJobs({job->path});
                    isAnyDeleted = true;
                }
            });
            const auto searches = repeat([&] {
                list.SearchFiles(std::wstring(L"1"));
                list.UseSearchResults(true);
                list.Sort();
                list.UseSearchResults(false);
            });
            // Goes on beyond 100 jobs until one was deleted, else the test could pass without a
            // deletion among the arrivals.
            for (int i = 0; i < 100 || !isAnyDeleted; ++i)
                MakeJob(Internal, std::to_string(i), "job " + std::to_string(i));
            // Has to come before the end of the block, where each jthread waits for its loop to
            // finish.
            ends = true;
        }
        // The watcher may still tell of the last ones.
        const auto stored = [] {
            return JobStoreScan::FindJobs(StringOperation::WStringFromUtf8(RootPath(Internal)));
        };
        // The store is read anew at each poll, as late arrivals can still change both sides.
        QTRY_VERIFY_WITH_TIMEOUT(TaskQueue::Busy() == 0 && list.NumFiles() == stored().size(),
                                 30000);
        // Equal numbers could hide a deleted job that stands in for a missing one, so each entry
        // is looked up on disk too.
        for (const auto &job : list.All())
            QVERIFY(JobStoreScan::IsComplete(job->path));
    }

    void StoreIsOnTheStickWhileThereIsOne() {
        // Asks for the value at each call, so that the polls below see it change.
        const auto &path = [this] { return printer->store->pathToStoredJobs->GetValue(); };
        MakeJob(Internal, "1", "here");
        const QString folder = InRoot("/media/usb1"); // waits for a stick
        QVERIFY(QDir().mkpath(folder));
        Start();
        printer->store->externalJobStore->SetValue(true);
        // A stick is wanted, but an empty folder in its place is none, so the store stays in the
        // printer.
        QCOMPARE(path(), RootPath(Internal));

        // This succeeds only for an empty folder, so it also shows that nothing was written there.
        QVERIFY(QDir().rmdir(folder));
        PlugIn();
        QTRY_COMPARE(path(), RootPath(External));
        MakeJob(External, "2", "there");
        QTRY_COMPARE(printer->Names(), QStringList({"here", "there*"}));

        PullOut();
        // The wish for the stick still stands; only its absence brings the store back into the
        // printer.
        QTRY_COMPARE(path(), RootPath(Internal));
        QTRY_COMPARE(printer->Names(), QStringList("here"));
    }

    /// Else they would be lost.
    void JobsForALockedStickStayInThePrinter() {
        PlugIn();
        // Set before Start, so that the store meets the lock from its first question on.
        isStickLocked = true;
        Start();
        printer->store->externalJobStore->SetValue(true);
        QCOMPARE(printer->store->pathToStoredJobs->GetValue(), RootPath(Internal));
    }

    void DummyJobsHideAllOthers() {
        MakeJob(Internal, "1", "real");
        Start();
        printer->setup.emulatingPrintJobs->SetValue(true);
        QTRY_COMPARE(printer->store->list->NumFiles(), 11u);
        // Arrives while the dummy jobs are shown. It must not show among them, yet has to be there
        // once they are gone.
        MakeJob(Internal, "2", "arriving");
        // Order 3 is by date, newest first, and 0 is by name; StoredJobListTest goes through them.
        printer->store->list->sortByIndex->SetValue(3);
        printer->store->UpdateListOfJobs();
        QTRY_COMPARE(printer->Names().first(), "Talvo java script");
        QCOMPARE(printer->Names().last(), "Build process template");
        printer->store->list->sortByIndex->SetValue(0);
        printer->setup.emulatingPrintJobs->SetValue(false);
        QTRY_COMPARE(printer->Names(), QStringList({"arriving", "real"}));
    }

    void JobsThatArriveDuringAnImportFollowIt() {
        Start();
        const auto import = std::make_shared<BoolProperty>(false, "", "", "", "");
        printer->setup.importFilesInProgress->Register(import);
        import->SetValue(true);
        const auto folder = MakeJob(Internal, "1", "new", false);
        QTRY_VERIFY(IsAwaited(folder));
        StoredPrintJobsManager::SetTransferComplete(folder);
        // Only after the watch has ended does the empty list below mean that the job is held back
        // and not merely on its way.
        QTRY_VERIFY(!IsAwaited(folder)); // It has arrived.
        QCOMPARE(printer->Names(), QStringList());
        import->SetValue(false);
        QTRY_COMPARE(printer->Names(), QStringList("new"));
    }

private:
    // Null until Start; a test such as SingleFilesAreFoundOnAVolume never fills it.
    std::unique_ptr<TestJobStore> printer;
};

ZEKO_TEST_MAIN(QCoreApplication, JobStoreTest)
#include "JobStoreTest.moc"
