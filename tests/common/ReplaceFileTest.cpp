/*
 * Checks that files are replaced whole or not at all, for ReplaceFile itself and for the job,
 * design and copy writers. FullDisk makes writes fail through the process's limit on file size,
 * and the counting sync functions show whether the disk was waited for. Both tests work in the
 * folder named by ZEKO_ROOT.
 */
#include "common/ReplaceFile.h"
#include "engine/FileOperation.h"
#include "engine/JobMetaData.h"
#include "engine/LabelDesign.h"
#include "support/TestMain.h"

#include <sys/resource.h>

#include <atomic>
#include <csignal>

static QByteArray ReadTarget() {
    QFile file(qEnvironmentVariable("ZEKO_ROOT") + "/MetaData.json");
    return file.open(QFile::ReadOnly) ? file.readAll() : QByteArray();
}

/// Nothing longer than a page of 4 KB can be written as long as this lives.
struct FullDisk {
    FullDisk() {
        // By default this signal ends the process; ignored, the write fails with an error instead.
        signal(SIGXFSZ, SIG_IGN);
        getrlimit(RLIMIT_FSIZE, &before);
        // Only the soft limit is lowered, since a process without special rights could not raise
        // the hard one again.
        const rlimit full{4096, before.rlim_max};
        setrlimit(RLIMIT_FSIZE, &full);
    }
    ~FullDisk() { setrlimit(RLIMIT_FSIZE, &before); }

    rlimit before;
};

/// For the disk
static std::atomic<int> waits = 0;
// Defined in the program, these take the place of the C library's functions. They sync nothing,
// count the call and report success.
extern "C" int fsync(int) { return ++waits, 0; }
extern "C" int fdatasync(int) { return ++waits, 0; }

class ReplaceFileTest : public QObject {
    Q_OBJECT

private slots:
    /// The text fits into the buffer of a file, so it fails only when that is written out.
    void FullDiskKeepsTheOldFile() {
        const QDir root(qEnvironmentVariable("ZEKO_ROOT"));
        const std::string folder = root.path().toStdString();
        const std::string target = folder + "/MetaData.json";
        JobMetaDataContainer job;
        job.JobName = std::string(10'000, 'x');
        PrintEngine::UDF::Design design;
        design.header["MediaName"] = job.JobName;
        // The source of the copy is written before the limit applies. Its 10,000 bytes exceed the
        // 4096 allowed later.
        QVERIFY(ReplaceFile(folder + "/source", job.JobName));

        using Writer = std::pair<const char *, std::function<bool()>>;
        for (const auto &[name, write] :
             {Writer{"job", [&] { return JSONJobMetaData::WriteMetaData(folder, job); }},
              Writer{"design", [&] { return design.Save(target); }},
              Writer{"copy",
                     [&] { return FileOperation::CopyFile(folder + "/source", target); }}}) {
            // The first write gives a good file to lose. The limit then ends with each round, so
            // the next writer starts with room again.
            QVERIFY2(write(), name);
            const QByteArray old = ReadTarget();
            QTest::ignoreMessage(QtWarningMsg, QRegularExpression("^Cannot write "));
            const FullDisk full;
            QVERIFY2(!write(), name);
            QCOMPARE(ReadTarget(), old);
        }
        // A name may be refused too, such as by a stick.
        for (const bool waits : {true, false}) {
            QTest::ignoreMessage(QtWarningMsg, QRegularExpression("^Cannot write "));
            // 300 characters are more than the 255 bytes common file systems allow for a name.
            // Here "waits" is the loop's flag and hides the counter.
            QVERIFY(!ReplaceFile(folder + "/" + std::string(300, 'x'), "new", waits));
            QTest::ignoreMessage(QtWarningMsg, QRegularExpression("^Cannot write "));
            const FullDisk full;
            QVERIFY(!ReplaceFile(folder + "/new", job.JobName, waits));
        }
        // Hidden files are listed too, so a temporary file left by a failed attempt would show.
        QCOMPARE(root.entryList(QDir::Files | QDir::Hidden),
                 (QStringList{"MetaData.json", "source"}));
    }

    /// Else a power cut leaves an empty file.
    void WaitsForTheDiskUnlessToldOtherwise() {
        const std::string path = qEnvironmentVariable("ZEKO_ROOT").toStdString() + "/waits";
        waits = 0;
        // The first call makes the file and the second replaces it; neither may wait.
        QVERIFY(ReplaceFile(path, "first", false));
        QVERIFY(ReplaceFile(path, "second", false));
        QCOMPARE(waits.load(), 0);
        QVERIFY(ReplaceFile(path, "third"));
        QVERIFY(waits > 0);
    }
};

ZEKO_TEST_MAIN(QCoreApplication, ReplaceFileTest)
#include "ReplaceFileTest.moc"
