/*
 * Tests the list of stored jobs without a whole store around it. Order, search and the merging of
 * a scan work on jobs made in memory, while the deletion tests use real folders, which a handler
 * clears away in the background. Before each test, init builds the application, the progress, the
 * handler and the list anew, each handed on to a later one. Show merges a scan into the list from
 * two things: the jobs listed before the scan and those it found.
 */
#include "jobs/store/PrintJobListerFiles.h"
#include "support/TestApplication.h"
#include "support/TestJobs.h"
#include "support/TestMain.h"

using Jobs = PrintJobListerFiles::Entries;

class StoredJobListTest : public QObject {
    Q_OBJECT

    static std::shared_ptr<PrintJobInfo> Job(const std::wstring &name, std::uint32_t labels = 1,
                                             const std::string &material = "", int day = 1) {
        // The path is the name behind a slash, so a test can remove a job as "/deleted" without
        // keeping it.
        const auto job = std::make_shared<PrintJobInfo>(L"/" + name);
        job->SetName(name);
        job->numOfLabels = labels;
        job->mediaPartNumber = material;
        // The year counts from 1900, so this is 2020. Jobs made without a day share the same date.
        job->creationTime.tm_year = 120;
        job->creationTime.tm_mday = day;
        return job;
    }

    QStringList Shown() const {
        QStringList names;
        for (const auto &job : list->Shown())
            names += QString::fromStdWString(job->name);
        return names;
    }

private slots:
    void init() {
        application = TestApplication::MakeManager();
        progress = std::make_shared<UInt32Property>(100, "", "", "", "");
        progress->AddCallback([this](const auto &) { told += progress->GetValue(); });
        // One test object serves all tests, so the values told in an earlier one have to go.
        told.clear();
        handler = TaskQueue::Hold(new PrintJobsDeleteHandler(factory, progress));
        list = std::make_shared<PrintJobListerFiles>(application, handler);
        // By name, whatever the list would begin with.
        list->sortByIndex->SetValue(0);
    }

    // Each even number sorts upwards and the odd one after it the same way downwards. A number
    // beyond these falls back to the name. Names ignore case, so "B" stands between "a" and "ä".
    void JobsStandInOrder_data() {
        QTest::addColumn<uint>("order");
        QTest::addColumn<QStringList>("names");
        QTest::newRow("name") << 0u << QStringList{"a", "B", "ä"};
        QTest::newRow("name, down") << 1u << QStringList{"ä", "B", "a"};
        QTest::newRow("date") << 2u << QStringList{"B", "a", "ä"};
        QTest::newRow("date, down") << 3u << QStringList{"ä", "a", "B"};
        QTest::newRow("labels") << 4u << QStringList{"ä", "B", "a"};
        QTest::newRow("labels, down") << 5u << QStringList{"a", "B", "ä"};
        // Unlike names, materials are compared with their case: "L1" and "L2" come before "l1".
        QTest::newRow("material") << 6u << QStringList{"B", "ä", "a"};
        QTest::newRow("material, down") << 7u << QStringList{"a", "ä", "B"};
        QTest::newRow("unknown") << 8u << QStringList{"a", "B", "ä"};
    }
    void JobsStandInOrder() {
        QFETCH(uint, order);
        QFETCH(QStringList, names);
        // Set before the jobs come, so that Add has to put each one in its place.
        list->sortByIndex->SetValue(order);
        for (const auto &job :
             {Job(L"ä", 0, "L2", 3), Job(L"a", 9999, "l1", 2), Job(L"B", 1, "L1", 1)})
            list->Add(job);
        QCOMPARE(Shown(), names);
        // Whatever order this leaves, Sort without a number must bring back that of sortByIndex.
        list->Sort(3);
        list->Sort();
        QCOMPARE(Shown(), names);
    }

    void SearchTakesTextAsItIs_data() {
        QTest::addColumn<QString>("text");
        QTest::addColumn<QStringList>("names");
        // As a pattern, "a.B" would also find "axb"; as plain text it must not.
        QTest::newRow("point") << "a.B" << QStringList{"xA.bx"};
        QTest::newRow("other scripts") << "ÄÖ" << QStringList{"äö"};
        QTest::newRow("signs") << "[(*" << QStringList{"1[(*"};
        // As a print names the copy in the printer.
        QTest::newRow("folder on the stick") << "miller" << QStringList{"axb"};
        QTest::newRow("everything") << "" << QStringList{"1[(*", "axb", "xA.bx", "äö"};
    }
    void SearchTakesTextAsItIs() {
        QFETCH(QString, text);
        QFETCH(QStringList, names);
        const auto onStick = Job(L"axb");
        onStick->folderOnStick = L"Miller/Pumps";
        list->Add(Jobs{Job(L"äö"), Job(L"xA.bx"), onStick, Job(L"1[(*")});
        list->SearchFiles(text.toStdWString());
        // The search alone hides nothing; its results count only after UseSearchResults.
        QCOMPARE(list->NumFiles(), 4u);
        list->UseSearchResults(true);
        QCOMPARE(Shown(), names);
        list->Sort();
        QCOMPARE(Shown(), names);
        // A scan that found no change must not bring back the jobs that the search hides.
        list->Show(list->All(), list->All());
        QCOMPARE(Shown(), names);
        // A look-up by name goes through the whole list, also when the search hides the job, and
        // ignores case beyond ASCII.
        QVERIFY(list->GetPrintJobByName(L"ÄÖ"));
        list->UseSearchResults(false);
        QCOMPARE(list->NumFiles(), 4u);
    }

    /// Else the finger that wants another label would print the job beside it.
    void ScanMovesNoJobOfTheSameDate() {
        // With one date for all three, order 3 does not say which comes first, so a scan must
        // leave them as they stand.
        const Jobs jobs{Job(L"b"), Job(L"c"), Job(L"a")};
        list->Add(jobs);
        list->sortByIndex->SetValue(3);
        list->Sort(3);
        const QStringList before = Shown();
        list->Show(list->All(), jobs);
        QCOMPARE(Shown(), before);
    }

    /// What happened to the list while its folders were read.
    void ScanKeepsWhatHappenedMeanwhile() {
        list->Add(Jobs{Job(L"deleted"), Job(L"kept")});
        const Jobs before = list->All();
        list->RemoveFile(L"/deleted");
        list->Add(Job(L"arrived"));
        // "deleted" was listed before the scan and is not now, so it was removed meanwhile and
        // must not return although the scan found it. "arrived" is listed now but was not before,
        // so it stays although the scan missed it. "new" is simply added.
        list->Show(before, {Job(L"new"), Job(L"kept"), Job(L"deleted")});
        QCOMPARE(Shown(), QStringList({"kept", "new", "arrived"}));
    }

    void JobsAreDeletedInTheBackground() {
        const auto first = MakeJob("/Store/JobStore", "1", "first");
        // Usual Linux file systems allow 255 bytes for a name. With 250 taken, hardly anything can
        // be added to it on the way to deletion.
        const auto second = MakeJob("/Store/JobStore", std::string(250, '2'), "second");
        const auto third = MakeJob("/Store/JobStore", "3", "third");
        for (const auto &path : {first, second, third})
            list->AddNoEvent(PrintJobInfo::Create(path));
        list->RemoveFiles({first, second});
        list->RemoveFiles({third});
        // The jobs leave the list at once; their folders follow later.
        QCOMPARE(list->NumFiles(), 0u);
        QTRY_COMPARE(TaskQueue::Busy(), 0);
        for (const char *folder : {"/Store/JobStore", "/Store/DeletedJobs"})
            QCOMPARE(FileOperation::DirectoryListing(RootPath(folder)).size(), 0u);
        QCOMPARE(progress->GetValue(), 100u);
    }

    /// As on a full disk.
    void JobsAreDeletedWhereNoFolderCanBeMade() {
        const auto job = MakeJob("/Store/JobStore", "1", "first");
        const std::string deleted = RootPath(std::string("/Store/DeletedJobs"));
        FileOperation::DeleteDirectory(deleted, true, {});
        // A file in place of the folder stops even a superuser from making it.
        std::ofstream(deleted) << "in the way";
        // The job was never added to the list; its folder is deleted all the same.
        list->RemoveFile(job);
        QTRY_COMPARE(TaskQueue::Busy(), 0);
        QVERIFY(!FileOperation::Exists(job));
        // There is no cleanup here, and the file would also be in the way of the next test.
        FileOperation::DeleteFile(deleted);
    }

    void ProgressCountsMarkersAndFolders() {
        const auto job = MakeJob("/Store/JobStore", "1", "first");
        const auto other = MakeJob("/Store/JobStore", "2", "second");
        list->RemoveFiles({job, other});
        QTRY_COMPARE(TaskQueue::Busy(), 0);
        // Two jobs with two steps each, the marker and the folder, make four steps of 25.
        QCOMPARE(told, QList<uint>({0, 25, 50, 75, 100}));
        // The page waits for the end also of nothing.
        told.clear();
        list->RemoveFiles({});
        QTRY_COMPARE(TaskQueue::Busy(), 0);
        QCOMPARE(told, QList<uint>({0, 100}));
    }

private:
    // Declared first and so destroyed last, after the handler that was built with it.
    ThreadFactory factory{0};
    std::shared_ptr<PublishingPropertyManager> application;
    std::shared_ptr<UInt32Property> progress;
    std::shared_ptr<PrintJobsDeleteHandler> handler;
    std::shared_ptr<PrintJobListerFiles> list;
    QList<uint> told;
};

ZEKO_TEST_MAIN(QCoreApplication, StoredJobListTest)
#include "StoredJobListTest.moc"
