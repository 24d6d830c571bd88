// The list "Print" with 10,000 jobs: how long it takes to open, beside one of 10 jobs, and the
// longest frame while it is scrolled down and a job arrives, beside that without an arrival. A
// frame with an arrival takes less than 60 ms, also under the page of a template.
#include "bench/Timing.h"
#include "framework/IconProvider.h"
#include "framework/KQPreviewImageProvider.h"
#include "host/labels/AddLabels.h"
#include "support/AllFacades.h"
#include "support/NotingClient.h"
#include "support/TestJobs.h"
#include "support/TestMain.h"

#include <QQmlComponent>
#include <QQuickItem>
#include <QQuickWindow>

#include <cstdio>

static constexpr int Runs = 5, Frames = 100;
static constexpr int Few = 10, Many = 10'000;

// The folder name gets a number from 1,000,000 on, so all names are equally long: job 42 ends in
// 1000042. The thumbnail is written before the record of the job, so whoever finds the record
// finds the picture too.
static void StoreJob(const QString &store, int number) {
    JobMetaDataContainer data;
    data.JobName = "Shipping label " + std::to_string(number * 7919);
    data.JobType = JobMetaDataContainer::JobTypeStore;
    data.JobSource = JobMetaDataContainer::PRNSourceName;
    data.SubstratePart = "LABEL-4X6";
    data.NumberOfPages = 12;
    const QString folder = "0123456789abcdef" + QString::number(1'000'000 + number);
    Write(InRoot(store + "/" + folder + "/0.thumbnail.bmp"), "P1 1 1 0");
    MakeJob(store.toStdString(), folder.toStdString(), data);
}

// Stores a template with one prompt and one label, which counts as a job of the list, and returns
// its folder for OpenTemplate.
static QString StoreTemplate(const QString &store) {
    JobMetaDataContainer data;
    data.JobName = "template";
    data.JobType = JobMetaDataContainer::JobTypeStore;
    data.JobSource = JobMetaDataContainer::TWKSourceName;
    Write(
        InRoot(store + "/template/template.TWXP"),
        R"({"Part":{"Width":1,"Height":1},"Prompts":[{"Text":"Name","Type":"text"}],"Labels":[{}]})");
    Write(InRoot(store + "/template/0.thumbnail.bmp"), "P1 1 1 0");
    MakeJob(store.toStdString(), "template", data);
    return InRoot(store + "/template");
}

// Drives the page in a window of its own. Show picks the folder and waits for its jobs, Open
// creates the page, and only then can OpenTemplate and LongestFrame be called, as both use the
// page. The facades are borrowed and must outlive this object.
class JobList {
public:
    explicit JobList(AllFacades &facades)
        : facades(facades), store(facades.Facade("KQStoredPrintJobsManager")) {
        window.resize(1024, 528);
        window.show();
    }

    void Show(const QString &folder, int jobs) {
        // The page goes first, so that no open list has to follow the change of folder.
        page.reset();
        store->setProperty("internalJobStorePath", InRoot(folder));
        QMetaObject::invokeMethod(store, "updateList");
        // The wait keeps events running while the list fills, and gives up after a minute.
        if (!QTest::qWaitFor([&] { return store->property("numFiles").toInt() == jobs; }, 60'000))
            qFatal("%d jobs in place of %d", store->property("numFiles").toInt(), jobs);
    }

    double Open() {
        // Removing the old page and letting events settle for 100 ms stays outside the measured
        // time.
        page.reset();
        QTest::qWait(100);
        // Counts from compiling the component to the drawn picture; grabWindow returns only when
        // the scene has been rendered.
        return Milliseconds([&] {
            QQmlComponent component(facades.engine.get());
            component.setData("import Print\nJobsPage {}", QUrl());
            page.reset(qobject_cast<QQuickItem *>(component.createWithInitialProperties(
                {{"parent", QVariant::fromValue(window.contentItem())},
                 {"width", window.width()},
                 {"height", window.height()}})));
            if (!page)
                qFatal("%s", qPrintable(component.errorString()));
            window.grabWindow();
        });
    }

    void OpenTemplate(const QString &path) {
        QMetaObject::invokeMethod(page.get(), "open", Q_ARG(QVariant, path));
        // Draws the template now, so that its first picture does not count as a frame of the
        // scrolling that follows.
        window.grabWindow();
    }

    /// From a place in the list, between 0 and 1.
    double LongestFrame(double place, int arrivals, const std::function<void()> &begin) {
        auto *list = page->findChild<QQuickItem *>("jobs");
        const auto number = [list](const char *name) { return list->property(name).toDouble(); };
        // The position at which the last row touches the lower edge: an origin of 0, a content of
        // 80,000 and a height of 500 give 79,500. It is worked out at each use, because a list
        // view estimates its content height and moves its origin as rows come and go.
        const auto end = [&] {
            return number("originY") + number("contentHeight") - list->height();
        };
        list->setProperty("contentY", number("originY") + place * (end() - number("originY")));
        // Draws the rows at the new place and lets their work finish before frames are timed.
        window.grabWindow();
        QTest::qWait(100);
        // Read before begin() stores anything, so the loop below knows how many rows to wait for.
        const int jobs = list->property("count").toInt() + arrivals;
        begin();
        double longest = 0;
        // Runs for at least 100 frames and on until the list has taken in the arrival, so the
        // frame that bears its cost is among those measured. With no arrivals the second condition
        // is already met.
        for (int frame = 0; frame < Frames || list->property("count").toInt() < jobs; ++frame) {
            longest = std::max(longest, Milliseconds([&] {
                                   // Moves 10 pixels per frame and stays at the end once it is
                                   // reached.
                                   list->setProperty("contentY",
                                                     std::min(number("contentY") + 10, end()));
                                   // Work that the arrival has queued for this thread is done
                                   // here, inside the measured frame.
                                   QCoreApplication::processEvents();
                                   window.grabWindow();
                               }));
            // Sleeps without handling events; what comes in meanwhile waits for the next measured
            // frame.
            QTest::qSleep(2);
        }
        return longest;
    }

private:
    AllFacades &facades;
    QObject *const store;
    QQuickWindow window;
    std::unique_ptr<QQuickItem> page;
};

static void Print(const char *what, double ours, double yardstick) {
    std::printf("%-34s %8.1f %8.1f %6.2f\n", what, ours, yardstick, ours / yardstick);
    // Shows each row of the table as soon as it is known, also when the output goes to a pipe.
    std::fflush(stdout);
}

int main(int argc, char **argv) {
    if (!qEnvironmentVariableIsSet("ZEKO_TEST"))
        return RunInOwnRoot(argc, argv);
    const QGuiApplication application(argc, argv);
    const QString few = "/Store/Few", many = "/Store/JobStore";
    for (int job = 0; job < Few; ++job)
        StoreJob(few, job);
    const QString blank = StoreTemplate(many);
    // The template is the first of the 10,000, so the loop adds jobs 1 to 9,999. The counter then
    // goes on with the arrivals, which gives each a folder of its own.
    int jobs = 1;
    while (jobs < Many)
        StoreJob(many, jobs++);

    AllFacades facades;
    QQmlEngine &engine = *facades.engine;
    engine.addImportPath("qrc:/");
    // The engine takes ownership of its image providers, so nothing here deletes them.
    engine.addImageProvider("icons", new IconProvider);
    engine.addImageProvider("KQPreviewImageProvider", new KQPreviewImageProvider);
    AddLabels(engine);
    facades.Connect(std::make_shared<NotingClient>(facades.Manager()));

    JobList list(facades);
    // Other work on the machine can only lengthen a run, so the shortest of five comes closest to
    // the true cost.
    const auto quietest = [](const std::function<double()> &measure) {
        std::vector<double> times(Runs);
        std::ranges::generate(times, measure);
        return *std::ranges::min_element(times);
    };
    const auto open = [&] { return list.Open(); };
    list.Show(few, Few);
    const double bare = quietest(open);
    list.Show(many, Many);
    std::printf("%-34s %8s %8s %6s\n", "ms", "ours", "bare", "ratio");
    Print("opens", quietest(open), bare);
    // Measures the same scrolling twice, first without an arrival as the yardstick, then with one
    // new job in each run. The list therefore grows by five jobs per call.
    const auto arrive = [&](const char *where, double place) {
        const double quiet = quietest([&] { return list.LongestFrame(place, 0, [] {}); });
        const auto store = [&] { StoreJob(many, jobs++); };
        Print(where, quietest([&] { return list.LongestFrame(place, 1, store); }), quiet);
    };
    arrive("arrival at the top", 0);
    arrive("in the middle", 0.5);
    arrive("at the end", 1);
    // The page stays open underneath, so the last measurement scrolls the list while the template
    // covers it.
    list.OpenTemplate(blank);
    arrive("under a template", 0.5);
}
