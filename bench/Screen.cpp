// Compares the screen with a bare Qt Quick Controls window of nine rows: time to the first frame of
// the main menu, peak of the memory there, time from a tap to the next page.
#include "support/Folders.h"

#include "bench/Programs.h"
#include "bench/Timing.h"

#include <QCoreApplication>
#include <QTemporaryDir>

#include <array>
#include <cstdio>

static constexpr int Runs = 11;
using Figures = std::array<std::vector<double>, 3>;

/// Notes "first frame", "next page" and "memory".
static void Measure(QProcessEnvironment environment, const QString &program, const QString &steps,
                    Figures &figures) {
    AddProbe(environment, steps);
    environment.insert("PROBE_BEGAN",
                       QString::number(std::chrono::steady_clock::now().time_since_epoch() /
                                       std::chrono::microseconds(1)));
    QProcess process;
    process.setProcessEnvironment(environment);
    process.setWorkingDirectory(InBuild("bin"));
    process.start(InBuild("bin/") + program, {});
    if (!process.waitForFinished(30000) || process.exitCode() != 0)
        qFatal("%s did not end well: %s", qPrintable(program),
               process.readAllStandardError().constData());
    const QList<QByteArray> lines = process.readAllStandardOutput().split('\n');
    for (int i = 0; i < 3; ++i)
        figures[i].push_back(lines.value(i).toDouble());
}

int main(int argc, char **argv) {
    const QCoreApplication application(argc, argv);
    const QTemporaryDir root("/tmp/zeko-XXXXXX");
    const QProcessEnvironment environment = MakeEnvironment(root.path());

    const Printer printer(environment);

    Figures bare, screen;
    for (int run = 0; run < Runs; ++run) {
        Measure(environment, "bare-window", "see:BareMenu;tap:Row 3;see:BarePage;end", bare);
        Measure(environment, "printer-screen",
                "see:SettingsWorkspaceArea;tap:Print Adjustments;see:PrintingSettingsMenu;end",
                screen);
    }

    const char *names[] = {"first frame, ms", "next page, ms", "peak memory, MiB"};
    std::printf("%-18s %8s %8s %6s\n", "", "bare", "screen", "ratio");
    for (int i = 0; i < 3; ++i)
        std::printf("%-18s %8.1f %8.1f %6.2f\n", names[i], Median(bare[i]), Median(screen[i]),
                    Median(screen[i]) / Median(bare[i]));
}
