#include "files/import/KQImportGraphicsPlugin.h"
#include "support/AllFacades.h"
#include "support/NotingClient.h"
#include "support/TestFiles.h"
#include "support/TestMain.h"

#include <QLocalServer>
#include <QLocalSocket>
#include <QSignalSpy>

/// What sticks bring for the printer.
class ImportFilesTest : public QObject {
    Q_OBJECT

    std::unique_ptr<AllFacades> facades;
    const QString root = QString::fromStdWString(RootPath(L""));
    // Only the first volume is watched.
    const QString stick = root + "/media/usb2", fonts = root + "/Store/fonts/",
                  graphics = root + "/Store/graphics/";

    KQImportFilesPlugin *Facade(const char *name) const {
        return dynamic_cast<KQImportFilesPlugin *>(facades->Facade(name));
    }
    static QStringList Names(KQImportFilesPlugin *list) {
        QStringList names;
        auto *rows = dynamic_cast<KQFileListerFileEntry *>(list->object());
        for (uint i = 0; i < list->numFiles(); ++i)
            names += rows->fileNameAt(static_cast<int>(i));
        return names;
    }
    /// Whether one of them would take another one's place.
    static bool ChooseAll(KQImportFilesPlugin *list) {
        list->refresh();
        list->selectAllFiles();
        return list->isImportFileExisting();
    }
    /// Returns behind the import.
    static void Import(KQImportFilesPlugin *list, bool overwriteFiles) {
        list->doImport(overwriteFiles);
        QTRY_COMPARE(TaskQueue::Busy(), 0);
        QVERIFY(!list->importing());
        QCOMPARE(list->percentDone(), list->hasImportError() ? 0 : 100);
    }

private slots:
    void init() {
        facades = std::make_unique<AllFacades>();
        facades->Connect(std::make_shared<NotingClient>(facades->Manager()));
    }
    void cleanup() {
        facades.reset();
        for (const char *folder : {"/Store", "/media", "/run"})
            QDir(root + folder).removeRecursively();
    }

    void ListFollowsTheStick() {
        auto *pictures = Facade("KQImportGraphicsPlugin");
        QVERIFY(!pictures->AreFilesAvailable());
        QSignalSpy changed(pictures, &KQImportFilesPlugin::fileListChanged);
        for (const char *name : {"b.png", "a.JPG", "jobs/c.gif", "a.ttf", "a.prn", "._b.png",
                                 ".Trash-1000/d.png", "$RECYCLE.BIN/e.png"})
            Write(root + "/media/stick/" + name, "a");
        PlugIn();
        QTRY_COMPARE(Names(pictures), (QStringList{"a", "b", "c"}));
        QVERIFY(pictures->AreFilesAvailable() && !changed.isEmpty());
        QCOMPARE(Names(Facade("KQImportFontsPlugin")), QStringList{"a"});
        QCOMPARE(Names(Facade("KQImportJobsPlugin")), QStringList{"a"});

        // Another volume whose name only begins alike stays, also when a search hides it.
        Write(root + "/media/usb10/d.png", "a");
        pictures->refresh();
        pictures->searchFiles("a");
        PullOut();
        QTRY_COMPARE(pictures->numFiles(), 0u);
        pictures->searchCleared();
        QCOMPARE(Names(pictures), QStringList{"d"});
    }

    void OlderFilesAreReplacedOnlyWhenWanted_data() {
        QTest::addColumn<bool>("overwrite");
        QTest::newRow("keep") << false;
        QTest::newRow("replace") << true;
    }
    void OlderFilesAreReplacedOnlyWhenWanted() {
        QFETCH(bool, overwrite);
        Write(graphics + "old.png", "old");
        for (const char *name : {"/old.png", "/new.png", "/new.gif", "/other.png"})
            Write(stick + name, "new");
        auto *pictures = Facade("KQImportGraphicsPlugin");
        pictures->refresh();
        pictures->selectAllFiles();
        pictures->selected(static_cast<int>(Names(pictures).indexOf("other")), false);
        QVERIFY(!pictures->allFilesSelected());
        QVERIFY(pictures->isImportFileExisting());
        Import(pictures, overwrite);
        QCOMPARE(Read(graphics + "old.png"), overwrite ? "new" : "old");
        QCOMPARE(QDir(graphics, "new.*").count(), overwrite ? 2u : 1u); // two of one name
        QVERIFY(!QFile::exists(graphics + "other.png"));
    }

    void FailedImportKeepsTheOldFile_data() {
        QTest::addColumn<QByteArray>("facade");
        QTest::addColumn<QString>("file");
        QTest::newRow("picture") << QByteArray("KQImportGraphicsPlugin") << graphics + "a.png";
        QTest::newRow("font") << QByteArray("KQImportFontsPlugin")
                              << fonts + QString(251, 'a') + ".ttf";
    }
    void FailedImportKeepsTheOldFile() {
        QFETCH(QByteArray, facade);
        QFETCH(QString, file);
        const QString source = stick + "/" + QFileInfo(file).fileName();
        Write(file, "old");
        Write(source, "new");
        auto *list = Facade(facade);
        QVERIFY(ChooseAll(list));
        Write(source, "newer"); // It has changed since the user saw it.
        Import(list, true);
        QVERIFY(list->hasImportError());
        QCOMPARE(Read(file), "old");
        QCOMPARE(QDir(QFileInfo(file).path()).count(), 3u); // nothing beside it

        QVERIFY(ChooseAll(list));
        Import(list, true);
        QVERIFY(!list->hasImportError());
        QCOMPARE(Read(file), "newer");
        // Labels may still use the old font.
        const QStringList former = QDir(fonts, "*.del").entryList();
        QCOMPARE(former.size(), list == Facade("KQImportFontsPlugin") ? 1 : 0);
        if (!former.isEmpty())
            QCOMPARE(Read(fonts + former[0]), "old");
    }

    void InterruptedCopyGoesAtTheNextStart() {
        Write(stick + "/a.png", QByteArray(100'000, 'a'));
        auto *pictures = Facade("KQImportGraphicsPlugin");
        QVERIFY(!ChooseAll(pictures));
        QStringList names;
        connect(
            pictures, &KQImportFilesPlugin::percentDoneChanged, pictures,
            [&](int percent) {
                if (percent > 0 && percent < 100)
                    names = QDir(graphics).entryList(QDir::Files);
            },
            Qt::DirectConnection);
        Import(pictures, false);
        QCOMPARE(names, QStringList("a.png.del"));
        QCOMPARE(QDir(graphics).entryList(QDir::Files), QStringList("a.png"));
    }

    void ProgressBelongsToTheWholeList() {
        for (int i = 0; i < 125; ++i)
            Write(stick + QString("/%1.png").arg(i), "a");
        auto *pictures = Facade("KQImportGraphicsPlugin");
        QVERIFY(!ChooseAll(pictures));
        QList<int> progress;
        connect(
            pictures, &KQImportFilesPlugin::percentDoneChanged, pictures,
            [&](int percent) { progress += percent; }, Qt::DirectConnection);
        Import(pictures, false);
        QVERIFY(progress.size() > 99 && std::ranges::is_sorted(progress));
    }

    void PrinterStoresAJob_data() {
        QTest::addColumn<int>("before");
        QTest::addColumn<QByteArray>("received");
        const QByteArray store = R"("JobType":"Store")";
        QTest::newRow("first piece") << 20 << store;
        QTest::newRow("between two pieces") << (8 << 10) - 10 << store;
    }
    void PrinterStoresAJob() {
        QFETCH(int, before);
        QFETCH(QByteArray, received);
        const QByteArray head(before, 'a'), tail(R"("JobType":"Print")" + QByteArray(9000, 'b'));
        Write(stick + "/job.prn", head + R"("JobType":"Print")" + tail);
        auto *jobs = Facade("KQImportJobsPlugin");
        QVERIFY(!ChooseAll(jobs));
        Import(jobs, false);
        QVERIFY(jobs->hasImportError()); // no printer
        QVERIFY(!QFile::exists(root + "/run/JobHandler"));

        QLocalServer printer;
        QVERIFY(QDir().mkpath(root + "/run") && printer.listen(root + "/run/JobHandler"));
        QVERIFY(!jobs->isImportFileExisting());
        Import(jobs, false);
        QVERIFY(!jobs->hasImportError());
        QVERIFY(printer.waitForNewConnection(1000));
        const std::unique_ptr<QLocalSocket> job(printer.nextPendingConnection());
        while (job->waitForReadyRead(1000)) {
        }
        QCOMPARE(job->readAll(), head + received + tail);
    }
};

ZEKO_TEST_MAIN(QGuiApplication, ImportFilesTest)
#include "ImportFilesTest.moc"
