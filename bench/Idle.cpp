// Prints how much of a CPU the screen and the simulated printer use while nothing happens, with
// Settings open and closed again. Both together stay below 1 %.
#include "support/Folders.h"

#include "bench/Programs.h"

#include <QCoreApplication>
#include <QFile>
#include <QTemporaryDir>
#include <QThread>

#include <cstdio>
#include <unistd.h>

static constexpr int Seconds = 60;

static double CpuSeconds(const QProcess &process) {
    QFile file(QString("/proc/%1/stat").arg(process.processId()));
    if (!file.open(QIODevice::ReadOnly))
        qFatal("a program has ended");
    // The fields after the name: user and system time are the 12th and the 13th.
    const QList<QByteArray> fields = file.readAll().split(')').last().simplified().split(' ');
    return (fields.value(11).toDouble() + fields.value(12).toDouble()) /
           static_cast<double>(sysconf(_SC_CLK_TCK));
}

static void Measure(const char *state, QProcessEnvironment environment, const QString &steps) {
    const Printer printer(environment);
    AddProbe(environment, steps);
    QProcess screen;
    screen.setProcessEnvironment(environment);
    screen.setWorkingDirectory(InBuild("bin"));
    screen.start(InBuild("bin/printer-screen"), {});
    for (qsizetype seen = 0; seen < steps.count("see:"); seen += screen.readAll().count('\n'))
        if (!screen.waitForReadyRead())
            qFatal("the screen does not come");
    QThread::sleep(3); // what still follows the first picture

    const double screenBefore = CpuSeconds(screen), printerBefore = CpuSeconds(printer);
    QThread::sleep(Seconds);
    const double ofScreen = (CpuSeconds(screen) - screenBefore) / Seconds * 100;
    const double ofPrinter = (CpuSeconds(printer) - printerBefore) / Seconds * 100;
    std::printf("%-16s  screen %.2f %%  simulated printer %.2f %%\n", state, ofScreen, ofPrinter);
    screen.terminate();
    screen.waitForFinished();
}

int main(int argc, char **argv) {
    const QCoreApplication application(argc, argv);
    const QTemporaryDir root("/tmp/zeko-XXXXXX");
    const QProcessEnvironment environment = MakeEnvironment(root.path());
    const QString open = "see:SettingsWorkspaceArea";
    Measure("Settings open", environment, open);
    Measure("Settings closed", environment,
            open + ";tap:qrc:/KCControls/images/home.svg;see:HomeScreen");
}
