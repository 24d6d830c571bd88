// Importing a job stream of 100 MB from a folder against "cp" of the file and "sync" of the copy.
// At most 1.5 times as long is good, the aim is 1.1.
#include "bench/Timing.h"
#include "engine/FileStream.h"
#include "jobs/store/ScriptFilePrintJobInfo.h"
#include "support/TestJobStore.h"
#include "support/TestMain.h"

#include <cstdio>

// 1700 pages of 60,000 bytes make a file of 102 MB.
static constexpr int Runs = 9, Pages = 1700, PageBytes = 60'000;

static void WriteStream(const std::string &path) {
    FileStream file(path, FileStream::WRITE);
    JsonImporterExporter record;
    record.UpdateTag("JobID", "0123456789abcdef");
    record.UpdateTag("JobName", "large");
    record.UpdateTag("NumberOfPages", Pages);
    record.ExportData(file);
    // Clears the tags of the job, so that the records of the pages carry the bitmap alone. The
    // same page is then written 1700 times.
    record.ResetData();
    record.UpdateTag("Bitmap", std::string(PageBytes, 'A'));
    for (int page = 0; page < Pages; ++page)
        record.ExportData(file);
}

int main(int argc, char **argv) {
    // Without the variable, RunInOwnRoot takes over and its result is the exit code; nothing below
    // runs in that call.
    if (!qEnvironmentVariableIsSet("ZEKO_TEST"))
        return RunInOwnRoot(argc, argv);
    const QCoreApplication application(argc, argv);
    const std::string file = RootPath(std::string("/large.prn")), copy = file + ".copy";
    WriteStream(file);
    bool isReadable = false;
    const auto job =
        ScriptFilePrintJobInfo::Create(StringOperation::WStringFromUtf8(file), isReadable);
    const TestJobStore printer;

    std::vector<double> bare, ours;
    for (int run = 0; run < Runs; ++run) {
        // "cp" may return while data is still in memory; "sync" of the copy adds the time to bring
        // it to the disk.
        bare.push_back(Milliseconds([&] {
            QProcess::execute("cp", {QString::fromStdString(file), QString::fromStdString(copy)});
            QProcess::execute("sync", {QString::fromStdString(copy)});
        }));
        // Untimed, and needed so that the next "cp" creates its file anew instead of overwriting
        // one.
        FileOperation::DeleteFile(copy);
        ours.push_back(Milliseconds([&] {
            printer.store->ImportJobs({job}, false);
            // The import counts as done when the task queue is idle. Looking once per millisecond
            // adds about 1 ms at most to the time.
            while (TaskQueue::Busy() != 0)
                QThread::msleep(1);
        }));
        // A failed import ends the program here, so its time never reaches the printed medians.
        if (printer.store->importError->GetValue())
            qFatal("The import failed.");
        // Empties the store, so that each run imports the job into the same state as the first.
        FileOperation::DeleteDirectoryContents(RootPath(TestJobStore::Internal),
                                               FileOperation::AnyExtension);
    }
    std::printf("import  cp, sync %6.0f ms  ours %6.0f ms  ratio %.2f\n", Median(bare),
                Median(ours), Median(ours) / Median(bare));
}
