// What it costs to watch a folder with 10,000 entries.
#include "core/platform/FileSystemWatcher.h"
#include "engine/Events.h"

#include <QElapsedTimer>
#include <QFile>
#include <QTemporaryDir>

#include <cstdio>
#include <ctime>

// std::clock counts the processor time of the whole process, its other threads included, but not
// the time spent asleep.
static double ProcessorMilliseconds() { return 1000.0 * std::clock() / CLOCKS_PER_SEC; }

int main() {
    const QTemporaryDir folder;
    const auto make = [&](const QString &name) {
        return QFile(folder.filePath(name)).open(QIODevice::WriteOnly);
    };
    // These exist before the watch begins, so the only file created under watch is "new".
    for (int i = 0; i < 10'000; ++i)
        make(QString::number(i));

    SimpleEvent reported(true);
    const auto watcher = FileSystemWatcher::CreateUnique(FileSystemWatcher::FileCreated);
    watcher->OnCreatedCallback([&](const std::wstring &) { reported.Signal(); });

    QElapsedTimer time;
    time.start();
    watcher->SetPath(folder.path().toStdWString());
    std::printf("start to watch       %8.3f ms\n", time.nsecsElapsed() / 1e6);

    const double before = ProcessorMilliseconds();
    // Nothing is created meanwhile, so the wait is there to let 5 seconds pass.
    reported.Wait(5000);
    std::printf("quiet for 5 s        %8.3f ms of processor time\n",
                ProcessorMilliseconds() - before);

    // The clock starts before the file is made, so the figure covers its creation, the notice and
    // the wake-up of this thread.
    time.start();
    make("new");
    reported.Wait();
    std::printf("report of a new file %8.3f ms\n", time.nsecsElapsed() / 1e6);
}
