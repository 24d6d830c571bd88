// Opens every page of the full printer as a finger does, and names the ten that take longest from
// the tap to their first frame, beside the next page of a bare Qt Quick Controls window.
#include "support/Folders.h"

#include "bench/Programs.h"
#include "bench/Timing.h"

#include <QCoreApplication>
#include <QFile>
#include <QMap>
#include <QTemporaryDir>

#include <algorithm>
#include <cstdio>
#include <vector>

// Runs a program to its end and returns what it printed. A run of more than 15 minutes or an exit
// code other than 0 ends the benchmark, so callers get only complete output.
static QByteArray Run(const QString &program, const QProcessEnvironment &environment) {
    static constexpr int LongestWalk = 900'000;
    QProcess process;
    process.setProcessEnvironment(environment);
    process.setWorkingDirectory(InBuild("bin"));
    process.start(InBuild("bin/" + program), {});
    if (!process.waitForFinished(LongestWalk) || process.exitCode() != 0)
        qFatal("%s did not end well", qPrintable(program));
    return process.readAllStandardOutput();
}

// Takes the environment by value, so the probe set here does not reach the programs that the
// caller starts later.
static double BarePage(QProcessEnvironment environment) {
    static constexpr int Runs = 11;
    AddProbe(environment, "see:BareMenu;tap:Row 3;see:BarePage;end");
    environment.insert("PROBE_BEGAN", "0");
    std::vector<double> times;
    times.reserve(Runs);
    // Each run starts a new process. The second line of its output belongs to the second "see:"
    // step, the page that follows the tap.
    for (int run = 0; run < Runs; ++run)
        times.push_back(Run("bare-window", environment).split('\n').value(1).toDouble());
    return Median(times);
}

int main(int argc, char **argv) {
    const QCoreApplication application(argc, argv);
    const QTemporaryDir root("/tmp/zeko-XXXXXX");
    QProcessEnvironment environment = MakeEnvironment(root.path());
    // Measured before the printer starts, so that it does not compete for the processor.
    const double bare = BarePage(environment);

    const Printer printer(environment, "full");
    QFile file(root.filePath("times"));
    AddProbe(environment, "");
    // These changes follow AddProbe because they replace parts of what it sets: the walker takes
    // the place of the probe as the plugin.
    environment.remove("ZEKO_OPEN");
    environment.insert("QT_QPA_GENERIC_PLUGINS", "walker");
    environment.insert("WALK_TIMES", file.fileName());
    Run("printer-screen", environment);

    if (!file.open(QIODevice::ReadOnly))
        qFatal("the walker has measured nothing");
    // Keeps the first time of each page. A line is a time, a tab and a name; the empty piece after
    // the last line break has one field and drops out, as do names that begin with "!".
    QMap<QString, double> byPage;
    // Questions wait for the printer. Later a page only shows once more.
    for (const QByteArray &line : file.readAll().split('\n'))
        if (const auto fields = line.split('\t'); fields.size() == 2 && fields[1][0] != '!')
            if (const QString page = QString::fromUtf8(fields[1]); !byPage.contains(page))
                byPage[page] = fields[0].toDouble();
    std::vector<std::pair<double, QString>> pages;
    pages.reserve(byPage.size());
    for (const auto &[page, time] : byPage.asKeyValueRange())
        pages.emplace_back(time, page);
    // Pairs compare by their first part, the time, so the slowest page comes first; equal times
    // are ordered by name.
    std::ranges::sort(pages, std::greater());

    // With a bare page of 40 ms, pages above 60 ms count; one of exactly 60 does not.
    const auto slow =
        std::ranges::count_if(pages, [bare](const auto &page) { return page.first > 1.5 * bare; });
    std::printf("%8.1f ms       bare page\n", bare);
    // Stops earlier when fewer than ten pages were measured.
    for (std::size_t i = 0; i < std::min<std::size_t>(10, pages.size()); ++i)
        std::printf("%8.1f ms %5.2f %s\n", pages[i].first, pages[i].first / bare,
                    qPrintable(pages[i].second));
    std::printf("%d of %d pages take more than 1.5 times the bare one\n", int(slow),
                int(pages.size()));
}
