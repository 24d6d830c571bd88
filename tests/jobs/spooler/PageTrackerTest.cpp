/*
 * Plays short scripts of printer events on a PageTracker and compares the label it names next and
 * the one it would resume with. Jobs printed in one go follow the page that the printer reports,
 * while jobs on demand move on as printed labels are counted. Further tests check what a peeled
 * label leads to, and which page each label shows when a job has copies. Labels and pages count
 * from 0, so 4 is the last of the five labels in a script.
 */
#include "jobs/spooler/PageTracker.h"
#include "jobs/spooler/CopyCollateHelper.h"

#include <QtTest>

/// Which label the screen shows while a job prints.
class PageTrackerTest : public QObject {
    Q_OBJECT

    enum Event { Start, StartEarly, End, Page, Printed, Taken, Paused, Failed };

private slots:
    void PageFollowsPrinter_data() {
        QTest::addColumn<bool>("isOnDemand");
        QTest::addColumn<bool>("isZpl");
        QTest::addColumn<QString>("status");
        QTest::addColumn<QList<int>>("events"); ///< Page is followed by its number
        QTest::addColumn<QList<uint>>("pages"); ///< next and resume

        static constexpr uint None = PageTracker::NoPage;
        const auto all = [](const char *name, const char *status, const QList<int> &events,
                            const QList<uint> &pages, bool isZpl = false) {
            // addRow formats the name in the manner of printf. isZpl stands last with a default,
            // since a single row sets it.
            QTest::addRow("all, %s", name) << false << isZpl << status << events << pages;
        };
        all("start", "", {Start}, {0, 0});
        all("page", "Printing", {Start, Page, 3}, {3, 3});
        // Printed moves nothing here, because the reported page has already set both numbers to 3.
        all("printed", "Printing", {Start, Page, 3, Printed}, {3, 3});
        all("pause", "Print Paused", {Start, Page, 2, Paused}, {3, 3});
        // The pause has counted label 2 and moved on to 3. The error behind it must not count the
        // same label again and reach 4.
        all("error right behind the pause", "Print Error", {Start, Page, 2, Paused, Failed},
            {3, 3});
        // Taken clears isPagePrinted, so label 2 is not on paper yet and the job resumes with it,
        // not with 3.
        all("pause before the label", "Print Paused", {Start, Page, 2, Taken, Paused}, {2, 2});
        // Label 4 is the last, so the pause stays on it. A script, in the next row, moves to 5,
        // one behind the last label.
        all("pause at the end", "Print Paused", {Start, Page, 4, Paused}, {4, 4});
        all("pause of a script at the end", "Print Paused", {Start, Page, 4, Paused}, {5, 5}, true);
        // The same event moved nothing under the status Printing. Under this one label 2 counts
        // and the job resumes with 3.
        all("no labels left", "Print Error Media Is Invalid", {Start, Page, 2, Printed}, {3, 3});
        all("error at the end", "Print Error", {Start, Page, 4, Failed}, {5, 5});
        all("end", "", {Start, Page, 4, End}, {0, None});
        // The end belongs to the former job. The one that started early keeps resume at 0, where a
        // plain end leaves NoPage.
        all("next job before the end", "", {Start, Page, 4, StartEarly, End}, {0, 0});
        all("printed without a job", "Print Paused", {Printed}, {0, 0});

        const auto one = [](const char *name, const char *status, const QList<int> &events,
                            const QList<uint> &pages) {
            QTest::addRow("on demand, %s", name) << true << false << status << events << pages;
        };
        // On demand the two numbers part: next moves on to 3, and resume stays with label 2, which
        // was just printed.
        one("printed", "Printing", {Start, Page, 2, Printed}, {3, 2});
        one("counted once", "Print Paused", {Start, Page, 2, Printed, Paused}, {3, 2});
        // While the printer is still pausing the label is not counted, so next stays 2 and resume
        // 0. The pause in the next row makes up for it.
        one("pausing", "Print Pausing", {Start, Page, 2, Printed}, {2, 0});
        one("counted with the pause", "Print Pausing", {Start, Page, 2, Printed, Paused}, {3, 2});
        one("last", "Printing", {Start, Page, 4, Printed}, {4, 4});
        // Behind an early start the printed label still belongs to the former job and does not
        // count. Behind a second plain start, in the next row, it does.
        one("next job before the end", "Printing", {Start, StartEarly, Page, 2, Printed}, {2, 0});
        one("behind a job that never printed", "Printing", {Start, Start, Page, 2, Printed},
            {3, 2});
    }

    void PageFollowsPrinter() {
        QFETCH(bool, isOnDemand);
        QFETCH(bool, isZpl);
        QFETCH(QString, status);
        QFETCH(QList<int>, events);
        QFETCH(QList<uint>, pages);
        PageTracker tracker;
        // Filled by position, so the order has to match the fields of Situation. The status stays
        // the same for the whole script.
        PageTracker::Situation now{5, !isOnDemand, isOnDemand, true, status.toStdString()};
        for (int i = 0; i < events.size(); ++i) {
            switch (events[i]) {
            case Start:
            case StartEarly:
                tracker.StartJob(now.labels, events[i] == StartEarly);
                break;
            case End:
                tracker.EndJob();
                break;
            case Page:
                // The extra step takes the number behind Page. Without it the 3 in a script would
                // be played as an event, for Page itself has the value 3.
                tracker.FollowPage(static_cast<uint>(events[++i]), !isOnDemand);
                break;
            case Printed:
                tracker.CountPrinted(now, true);
                break;
            case Taken:
                now.isPagePrinted = false;
                tracker.ForgetPrinted();
                break;
            default:
                // Paused and Failed make the same call; the status of the row tells them apart.
                tracker.Stop(now, isZpl);
            }
        }
        // The parentheses keep the comma inside the braces from splitting the macro's arguments.
        QCOMPARE(QList<uint>({tracker.pages.next, tracker.pages.resume}), pages);
    }

    void LastPeeledLabelClosesJob() {
        using Peeling = PageTracker::Peeling;
        PageTracker tracker;
        // Without a printed preview peeling is ignored. Afterwards next decides: at 0 of 3 labels
        // the label counts, at 0 of 1 or 2 of 3 it was the last and closes the job.
        QCOMPARE(tracker.AfterPeeling(3), Peeling::Ignore);
        tracker.pages.isPreviewPrinted = true;
        QCOMPARE(tracker.AfterPeeling(3), Peeling::Count);
        QCOMPARE(tracker.AfterPeeling(1), Peeling::CloseJob);
        tracker.pages.next = 2;
        QCOMPARE(tracker.AfterPeeling(3), Peeling::CloseJob);
    }

    void LabelsShowPages_data() {
        QTest::addColumn<uint>("pages");
        QTest::addColumn<uint>("copies");
        QTest::addColumn<bool>("isCollated");
        QTest::addColumn<bool>("isDuplex");
        QTest::addColumn<QList<uint>>("shown");
        QTest::newRow("collated") << 3u << 2u << true << false << QList<uint>{0, 1, 2, 0, 1, 2};
        QTest::newRow("one by one") << 3u << 2u << false << false << QList<uint>{0, 0, 1, 1, 2, 2};
        // The last of five pages has no other side.
        QTest::newRow("sides") << 5u << 2u << true << true << QList<uint>{0, 1, 0, 1, 2, 3, 2, 3};
        // Collated sides repeat in pairs, 0 and 1 twice before 2 and 3. Without collation the
        // order is the same as for single pages.
        QTest::newRow("sides one by one")
            << 4u << 2u << false << true << QList<uint>{0, 0, 1, 1, 2, 2, 3, 3};
        // With one copy, or without pages, the map stays empty and a label shows the page of its
        // own number.
        QTest::newRow("one copy") << 3u << 1u << true << false << QList<uint>();
        QTest::newRow("no page") << 0u << 2u << true << false << QList<uint>();
    }

    void LabelsShowPages() {
        QFETCH(uint, pages);
        QFETCH(uint, copies);
        QFETCH(bool, isCollated);
        QFETCH(bool, isDuplex);
        QFETCH(QList<uint>, shown);
        const auto map = CopyCollateHelper::GetCopyCollateRunningVsOriginalPage(
            pages, copies, isCollated, isDuplex);
        QCOMPARE(map.size(), static_cast<std::size_t>(shown.size()));
        const auto labels = CopyCollateHelper::GetCopyCollateOriginalVsRunningPages(map);
        // Ten is more than the longest list, which has eight, so labels behind the end are asked
        // for too. They fall back to their own number: label 7 of six shows page 7.
        for (uint label = 0; label < 10; ++label) {
            const uint page =
                CopyCollateHelper::GetOriginalPage(label, pages, copies, isCollated, isDuplex);
            QCOMPARE(page, shown.value(label, label));
            // labels is the map turned round: in the collated row page 1 is shown by labels 1 and
            // 4. Labels behind the end have no entry, so they must not be looked up.
            if (label < shown.size())
                QVERIFY(map.at(label) == page && labels.at(page).contains(label));
        }
    }
};

// Runs without an application object, so a test added here cannot rely on timers or an event loop.
QTEST_APPLESS_MAIN(PageTrackerTest)
#include "PageTrackerTest.moc"
