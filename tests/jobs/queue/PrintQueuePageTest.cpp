/*
 * Checks how often the queue page looks for a picture, and how print options get from the page to
 * a job. Options take three steps: they are set on KQPrintOptions, updatePrintOptions hands them
 * to the handler, and savePrintOptions writes them to the job's folder. The handler comes from
 * GetInstance and is shared with the page, so what one test leaves in it can reach the next. The
 * later tests call DrawLabel, which has to use the options of its own job and leave the open
 * design alone.
 */
#include "engine/PrintProcessHandler.h"
#include "jobs/queue/DrawLabel.h"
#include "jobs/queue/KQPrintOptions.h"
#include "jobs/queue/KQPrintQueueManager.h"
#include "support/TestApplication.h"
#include "support/TestJobs.h"
#include "support/TestMain.h"

using namespace PrintEngine;

/// Its pictures come late.
class DrawingQueue : public TestQueue {
public:
    using TestQueue::TestQueue;
    // Gives an empty name until look number drawnAfter. With 4, the first three looks for page 2
    // get nothing and the fourth gets 2.bmp.
    std::wstring GetThumbnailAt(std::uint32_t page) const override {
        return ++looks < drawnAfter ? L"" : std::to_wstring(page) + L".bmp";
    }
    // Mutable, because the overridden method is const and still has to count.
    mutable int looks = 0;
    int drawnAfter = 1;
};

/// What a page does with the print queue and with the options of the open design.
class PrintQueuePageTest : public QObject {
    Q_OBJECT

    static std::wstring StoreDesign(const std::wstring &name, std::size_t labels) {
        // Folder and design bear the same name, so the directory of the returned path is the job's
        // folder. The labels are empty; the tests need only their number.
        const std::string utf8 = StringOperation::WStringToUtf8(name);
        const std::wstring file = MakeJob("/Store", utf8, utf8) + L"/" + name + L".TWXP";
        UDF::Design design;
        design.labels.resize(labels);
        design.Save(file);
        return file;
    }

private slots:
    void PageLooksFourTimesForAPicture_data() {
        QTest::addColumn<int>("jobs");
        QTest::addColumn<int>("drawnAfter");
        QTest::addColumn<int>("looks");
        QTest::addColumn<int>("told");
        // Without a job the queue is not asked at all, although a picture would be ready at the
        // first look.
        QTest::newRow("no job") << 0 << 1 << 0 << 0;
        QTest::newRow("drawn") << 1 << 1 << 1 << 1;
        QTest::newRow("late") << 1 << 4 << 4 << 1;
        // The picture would come with the ninth look. The page gives up after four and sends no
        // update.
        QTest::newRow("never") << 1 << 9 << 4 << 0;
    }
    void PageLooksFourTimesForAPicture() {
        QFETCH(int, jobs);
        QFETCH(int, drawnAfter);
        QFETCH(int, looks);
        QFETCH(int, told);
        const auto queue = std::make_shared<DrawingQueue>(TestApplication::MakeManager(), nullptr);
        queue->drawnAfter = drawnAfter;
        while (jobs-- > 0)
            queue->AddJob(std::make_shared<PrintJobInfo>(L"/job"));
        const auto page = MakeFacade<KQPrintQueueManager>();
        KQPrintQueueManager::ConnectModel(page, queue);
        QSignalSpy updates(page.get(), &KQPrintQueueManager::printQueueJobsUpdated);
        // The timer is found as a child object of the page, so a second QTimer there would make
        // this lookup ambiguous. One millisecond keeps the four looks short.
        auto *timer = page->findChild<QTimer *>();
        timer->setInterval(1);

        page->refreshThumbnailView(2);
        // Once the timer rests the page has stopped looking, and the counts below are final.
        QTRY_VERIFY(!timer->isActive());
        QCOMPARE(queue->looks, looks);
        QCOMPARE(updates.size(), told);
    }

    /// Copies that the user chose reach the job's folder, and no other option of the page does
    /// before it is handed over.
    void OptionsReachTheJob() {
        const auto folder = MakeJob("/Store", "job", "job");
        const std::wstring file = folder + L"/job.TWXP";
        UDF::Design design;
        design.labels.resize(3);
        QVERIFY(design.Save(file));
        const auto handler = Printing::PrintProcessHandler::GetInstance();
        handler->OpenDesign(file);

        KQPrintOptions page;
        page.refreshAllPrintOptions();
        QCOMPARE(page.printCopies(), 1);
        page.setProperty("printCopies", 2);
        // Numbers below one are refused and leave the last good value, 2.
        for (const int none : {-1, 0})
            page.setProperty("printCopies", none);
        QCOMPARE(page.printCopies(), 2);
        page.setProperty("isCollated", true);
        // 65537 is 65536 + 1, so its low sixteen bits are 1, the value the page has to read back.
        page.setProperty("cutOptions", 65537);
        QCOMPARE(page.cutOptions(), 1);
        // The page holds 2 by now, but the handler keeps its 1 until updatePrintOptions is called.
        QCOMPARE(handler->GetNumberOfLabelCopies(), 1u);
        page.updatePrintOptions();
        page.savePrintOptions(QString::fromStdWString(file));

        JobMetaDataContainer data = JSONJobMetaData::ReadMetaData(folder);
        QCOMPARE(data.JobName, "job");
        // Three labels in two copies make six pages.
        QCOMPARE(data.NumberOfPages, 6u);
        QCOMPARE(data.Copies, 2u);
        QCOMPARE(data.PagesPerCopy, 3u);
        QVERIFY(data.Collate);

        // Changes the copies alone. The pages fall to three, and the collation of the first round
        // has to stay.
        page.setProperty("printCopies", 1);
        page.updatePrintOptions();
        page.savePrintOptions(QString::fromStdWString(file));
        data = JSONJobMetaData::ReadMetaData(folder);
        QCOMPARE(data.NumberOfPages, 3u);
        QCOMPARE(data.Copies, 1u);
        QVERIFY(data.Collate);

        // A locked stick prints as many as it says already.
        const std::filesystem::path written[] = {file, folder + L"/MetaData.json"};
        // Gives each file a second name. A save that put a new file in the old one's place would
        // leave a link count of 1 at this path, so the 2 checked below shows that neither was
        // replaced.
        for (const auto &path : written)
            std::filesystem::create_hard_link(path, path.native() + "_");
        page.updatePrintOptions();
        QVERIFY(page.savePrintOptions(QString::fromStdWString(file)));
        for (const auto &path : written)
            QCOMPARE(std::filesystem::hard_link_count(path), 2u);

        // What it cannot keep counts for the next print.
        FileOperation::DeleteDirectory(folder, true, {});
        // With the folder gone the save has to report failure, and the mark on the handler's
        // options has to be set.
        page.updatePrintOptions();
        QVERIFY(!page.savePrintOptions(QString::fromStdWString(file)));
        QVERIFY(handler->GetPrintOptions().GetWasResetFromPrinter());
    }

    void OptionsAreKeptWithTheirOwnDesign() {
        const std::wstring chosen = StoreDesign(L"chosen", 2), drawn = StoreDesign(L"drawn", 5);
        const auto handler = Printing::PrintProcessHandler::GetInstance();
        handler->OpenDesign(chosen);
        KQPrintOptions page;
        page.refreshAllPrintOptions();
        page.setProperty("printCopies", 3);
        // Another design is opened between the choice and the save. The options have to go by the
        // file name given to the save: chosen gets 3 copies of 2 labels, 6 pages, and drawn keeps
        // its single copy.
        handler->OpenDesign(drawn);
        page.updatePrintOptions();
        QVERIFY(page.savePrintOptions(QString::fromStdWString(chosen)));

        QCOMPARE(UDF::Design::Load(drawn)->options.GetPrintCopies(), 1u);
        QCOMPARE(UDF::Design::Load(chosen)->options.GetPrintCopies(), 3u);
        QCOMPARE(JSONJobMetaData::ReadMetaData(FileOperation::GetDirectory(chosen)).NumberOfPages,
                 6u);
    }

    /// The printer asks for a label of another job while the user chooses.
    void OptionsAreForTheirOwnDesign() {
        const std::wstring chosen = StoreDesign(L"chosen", 2), drawn = StoreDesign(L"drawn", 1);
        const auto handler = Printing::PrintProcessHandler::GetInstance();
        handler->OpenDesign(chosen);
        KQPrintOptions page;
        page.refreshAllPrintOptions();
        page.setProperty("useRange", true);
        page.setProperty("printRange", "2");
        page.updatePrintOptions();
        // This job has one label, and the range 2 would leave nothing of it. Drawing it therefore
        // shows that the range was not applied, and the next two checks show that the chosen
        // design is open again with its range.
        QVERIFY(DrawLabel(*PrintJobInfo::Create(FileOperation::GetDirectory(drawn)), 0));
        QVERIFY(handler->IsOpen(chosen));
        QCOMPARE(handler->GetPrintOptions().GetPrintRangesAsString(), "2");
        // The handler outlives this test, so the mark is taken back for the tests behind it.
        handler->ResetWasSetFromPrinter();
    }

    /// Also those that the user chose for one print alone, which the design does not know.
    void JobIsDrawnWithItsOwnOptions() {
        const auto job = PrintJobInfo::Create(FileOperation::GetDirectory(StoreDesign(L"job", 4)));
        // Indices start at 0 and ranges at 1. Index 2 is the third of four labels here; with the
        // range 3-4 two labels are left, at 0 and 1, and index 2 must fail.
        QVERIFY(DrawLabel(*job, 2));
        Printing::PrintJobOptions options;
        options.SetUseRange(true);
        options.SetPrintRange("3-4");
        // The options travel as text in the job's metadata, and the design file stays as it was.
        job->metaData.PrintOptions = options.ToString();
        QVERIFY(DrawLabel(*job, 1));
        QVERIFY(!DrawLabel(*job, 2));
    }

    void RangeIsTriedWithoutBeingTaken() {
        KQPrintOptions page;
        page.setProperty("printRange", "1-2");
        // A list of numbers and spans is accepted, a span that runs backwards is not. The range
        // set before has to survive both questions.
        QVERIFY(page.isRangeValid("1,3-5"));
        QVERIFY(!page.isRangeValid("5-3"));
        QCOMPARE(page.printRange(), "1-2");
    }
};

ZEKO_TEST_MAIN(QCoreApplication, PrintQueuePageTest)
#include "PrintQueuePageTest.moc"
