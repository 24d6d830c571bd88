/*
 * Runs the lists of fonts, pictures and logs, and the symbol library, on real files below the test
 * root. Start builds all facades anew and connects them to a client, so files written before it
 * are found as at a program start; facade pointers taken earlier are dead afterwards. Deleting has
 * two stages: removeFiles takes files off the list and leaves ".del" entries behind, which the
 * next Start clears away. The folders are removed after each test, so that none sees the files of
 * another.
 */
#include "files/KQFonts.h"
#include "files/KQGraphics.h"
#include "files/KQLogs.h"
#include "files/KQSymbolLibrary.h"
#include "support/AllFacades.h"
#include "support/NotingClient.h"
#include "support/TestFiles.h"
#include "support/TestMain.h"

#include <QQmlExpression>
#include <QSignalSpy>
#include <QStandardPaths>
#include <QTemporaryDir>

/// The user's fonts, pictures and logs on the printer.
class UserFilesTest : public QObject {
    Q_OBJECT

    std::unique_ptr<AllFacades> facades;

    static QString Path(const std::wstring &path) { return QString::fromStdWString(path); }

    // The time can only be set on an open file, and opening it with WriteOnly alone would empty
    // it.
    static void SetTime(const QString &path, const QDateTime &time) {
        QFile file(path);
        QVERIFY(file.open(QFile::ReadWrite) &&
                file.setFileTime(time, QFileDevice::FileModificationTime));
    }
    // Gives an empty path when the font is not installed; the copy made from it then fails.
    static QString Font(const QString &name) {
        return QStandardPaths::locate(QStandardPaths::FontsLocation, "truetype/noto/" + name);
    }

    /// A new start of the program, bound to a printer.
    void Start() {
        // The old facades must be gone before new ones are built. Assigning alone would have both
        // alive for a moment.
        facades.reset();
        facades = std::make_unique<AllFacades>();
        facades->Connect(std::make_shared<NotingClient>(facades->Manager()));
    }
    // Null when the facade is of another type than the one asked for.
    template <typename KQ> KQ *Facade(const char *name) const {
        return dynamic_cast<KQ *>(facades->Facade(name));
    }

    static QStringList Names(KQFileListerFilesContainer *list) {
        QStringList names;
        auto *rows = dynamic_cast<KQFileListerFileEntry *>(list->object());
        for (uint i = 0; i < list->numFiles(); ++i)
            names += rows->fileNameAt(static_cast<int>(i));
        return names;
    }

private slots:
    // Qt Test calls this after each test and each data row. The facades go first, so that none is
    // left working on the folders.
    void cleanup() {
        facades.reset();
        for (const char *folder : {"/Store", "/boot", "/media", "/windows"})
            QDir(Path(RootPath(QString(folder).toStdWString()))).removeRecursively();
    }

    void UserOrdersFindsAndDeletesPictures() {
        const QString folder = Path(AppSettings::UserGraphicsDir()) + "/";
        // With ".png" the name has 254 characters. File systems commonly allow 255 bytes, so a
        // deletion that merely appended ".del" would fail on it.
        const QString longName(250, 'z');
        for (const QString &name :
             {QString("b.png"), QString("A.jpg"), QString("a1.BMP"), QString("notes.txt"),
              QString("Signs/exit.gif"), longName + ".png"})
            Write(folder + name);
        SetTime(folder + "b.png", QDateTime(QDate(2023, 7, 4), QTime(12, 0)));
        Start();
        auto *pictures = Facade<KQGraphics>("KQGraphicsPlugin");
        auto *rows = dynamic_cast<KQFileListerFileEntry *>(pictures->object());
        // Sorted without regard to case, with subfolders included and the text file left out.
        QCOMPARE(Names(pictures), (QStringList{"A", "a1", "b", "exit", longName}));

        QSignalSpy changed(pictures, &KQGraphics::fileListChanged);
        // An unknown order is ignored, without a signal.
        pictures->sortFiles(4);
        QCOMPARE(changed.size(), 0);
        pictures->sortFiles(FileListerFileEntry::DateAscending);
        QCOMPARE(changed.size(), 1);
        QCOMPARE(rows->fileNameAt(0), "b");
        // Month first: the file's time was set to 4 July.
        QCOMPARE(rows->creationDateAt(0), "07/04/2023");
        QCOMPARE(rows->thumbnailAt(0), folder + "b.png");
        // The list has five rows, so these are the nearest indexes outside it on either side.
        for (const int outside : {-1, 5}) {
            QCOMPARE(rows->fileNameAt(outside), "");
            QCOMPARE(rows->creationDateAt(outside), "");
        }

        pictures->searchFiles("A");
        QCOMPARE(Names(pictures), (QStringList{"A", "a1"}));
        // The index counts within the search result, where row 1 is "a1".
        pictures->selected(1, true);
        QCOMPARE(rows->fileNameAtFirstSelection(), "a1");
        QCOMPARE(rows->selectedItemsCount(), 1u);
        QVERIFY(!pictures->allFilesSelected());
        pictures->searchCleared();

        QList<uint> progress;
        connect(pictures, &KQGraphics::deleteProgressChanged, this,
                [&] { progress += pictures->deleteProgress(); });
        pictures->selectAllFiles();
        QVERIFY(pictures->allFilesSelected());
        // Row 0 is "b", the oldest file in the order chosen above, so it is the one that stays.
        pictures->selected(0, false);
        pictures->removeFiles();
        // Four files are removed, so progress moves in steps of 100 / 4 = 25, starting with 0.
        QCOMPARE(progress, (QList<uint>{0, 25, 50, 75, 100}));
        QCOMPARE(Names(pictures), QStringList{"b"});
        QVERIFY(!QFile::exists(folder + "A.jpg"));

        // They go for good at the next start.
        QVERIFY(QDir(folder, "*.del").count() > 0);
        Start();
        // Tried repeatedly, since the clearing need not be finished when Start returns.
        QTRY_COMPARE(QDir(folder, "*.del").count(), 0u);
        QCOMPARE(QDir(folder + "Signs").entryList(QDir::Files), QStringList());
    }

    void OrderAndViewOutliveTheProgram() {
        Start();
        // Order 1 is by name backwards, as the result after the second Start shows.
        Facade<KQGraphics>("KQGraphicsPlugin")->setSortByIndex(1);
        Facade<KQGraphics>("KQGraphicsPlugin")->setProperty("viewMode", 2);
        const QString folder = Path(AppSettings::UserGraphicsDir()) + "/";
        Write(folder + "a.png");
        Write(folder + "b.png");
        Start();
        QCOMPARE(Names(Facade<KQGraphics>("KQGraphicsPlugin")), (QStringList{"b", "a"}));
        QCOMPARE(Facade<KQGraphics>("KQGraphicsPlugin")->property("viewMode"), 2);
    }

    void FileThatCannotBeDeletedStaysOnTheList() {
        const QTemporaryDir otherDisk("/dev/shm/XXXXXX");
        Write(otherDisk.filePath("a.png"));
        const QString folder = Path(AppSettings::UserGraphicsDir()) + "/other";
        Write(folder + "/a.png");
        Start();
        // The picture is listed from a plain folder, which is then swapped for a link to another
        // file system. A file cannot be renamed from one file system to another, so the deletion
        // fails.
        QVERIFY(QDir(folder).removeRecursively() && QFile::link(otherDisk.path(), folder));
        auto *pictures = Facade<KQGraphics>("KQGraphicsPlugin");
        pictures->selectAllFiles();
        pictures->removeFiles();
        QCOMPARE(pictures->numFiles(), 1u);
        // Progress reaches the end even though the file stays.
        QCOMPARE(pictures->deleteProgress(), 100u);
    }

    void EachFamilyHasOneFont() {
        const QString system = Path(AppSettings::SystemFontsDir());
        const QString user = Path(AppSettings::UserFontsDir());
        QVERIFY(QDir().mkpath(system) && QDir().mkpath(user));
        QVERIFY(QFile::copy(Font("NotoSansThai-Regular.ttf"), system + "thai.ttf"));
        // The same family as the printer's own font, under another file name. The user's copy is
        // dropped and its file deleted at the start.
        QVERIFY(QFile::copy(Font("NotoSansThai-Regular.ttf"), user + "again.ttf"));
        QVERIFY(QFile::copy(Font("NotoSansModi-Regular.ttf"), user + "modi.ttf"));
        Write(user + "broken.ttf");
        Start();
        auto *fonts = Facade<KQFonts>("KQFontsPlugin");
        auto *rows = dynamic_cast<KQFileListerFileEntry *>(fonts->object());
        QCOMPARE(Names(fonts), (QStringList{"Noto Sans Modi", "Noto Sans Thai"}));
        QCOMPARE(fonts->printerFonts(), "Noto Sans Modi,Noto Sans Thai");
        QVERIFY(!QFile::exists(user + "again.ttf"));

        // The printer's own stay.
        QVERIFY(!rows->locked(0) && rows->locked(1) && !rows->locked(2));
        QCOMPARE(fonts->numSelectableFiles(), 1u);
        fonts->selected(0, true);
        // Selecting the printer's own font must not lead to its deletion.
        fonts->selected(1, true);
        fonts->removeFiles();
        QCOMPARE(fonts->printerFonts(), "Noto Sans Thai");
        QVERIFY(QFile::exists(system + "thai.ttf") && !QFile::exists(user + "modi.ttf"));
    }

    void LogIsATable_data() {
        QTest::addColumn<QByteArray>("log");
        QTest::addColumn<QVariantList>("rows");
        // The first row holds the widest entry per column: "1234" gives 4 and "ABC" gives 3. Of
        // these four columns only the first two come back.
        QTest::newRow("columns") << QByteArray("12,ABC,x,y\n1234,A,x,y\n")
                                 << QVariantList{"4,3", "12,ABC", "1234,A"};
        // Of two columns only the first is kept, and its widest entry "abc" gives 3. The last line
        // needs no line break.
        QTest::newRow("few columns") << QByteArray("a,b\nabc") << QVariantList{"3", "a", "abc"};
        QTest::newRow("empty") << QByteArray() << QVariantList();
    }
    void LogIsATable() {
        QFETCH(QByteArray, log);
        QFETCH(QVariantList, rows);
        Start();
        auto *logs = Facade<KQLogs>("KQLogsPlugin");
        // Without a log there are no rows and nothing to export.
        QCOMPARE(logs->getLogData(), QVariantList());
        QVERIFY(!logs->exportLogData());
        Write(Path(RootPath(L"/Store/Rfid/RfidLogFile.csv")), log);
        // The log appeared after the start, so the list has to be read again to find it.
        logs->refresh();
        QCOMPARE(Names(logs), QStringList{"RfidLogFile"});
        QCOMPARE(logs->getLogData(), rows);
        QVERIFY(!logs->exportLogData()); // no volume
        PlugIn();
        QVERIFY(logs->exportLogData());
        QFile copy(Path(AppSettings::USBVolume1()) + "/RfidLogFile.csv");
        QVERIFY(copy.open(QFile::ReadOnly));
        QCOMPARE(copy.readAll(), log);

        logs->selectAllFiles();
        logs->removeFiles();
        QCOMPARE(QDir(Path(RootPath(L"/Store/Rfid"))).entryList(QDir::Files), QStringList());
        Start();
        // The leftovers of logs are looked for in the folder above, as the log folder itself was
        // already empty before the restart.
        QTRY_COMPARE(QDir(Path(RootPath(L"/Store")), "*.del").count(), 0u);
    }

    void SymbolsHaveCategories() {
        const QString folder = Path(AppSettings::UserGraphicsDir()) + "/";
        for (const char *name : {"Arrows/up.smb", "Signs/exit.smb", "Signs/logo.png"})
            Write(folder + name);
        KQSymbolLibrary library;
        // The calls go through a QML engine, so they also show that QML can reach these members.
        QQmlEngine engine;
        engine.rootContext()->setContextProperty("library", &library);
        const auto result = [&](const char *expression) {
            return QQmlExpression(engine.rootContext(), nullptr, expression).evaluate().toString();
        };
        // Two categories plus the two files in "Signs"; the picture counts along with the symbol.
        QCOMPARE(result("library.numCategories + library.getNumberOfSymbolsInCategory('Signs')"),
                 "4");
        // Index 1 is "Signs", and index 2 is past the end and adds an empty text.
        QCOMPARE(result("library.getCategoryName(1) + library.getCategoryName(2)"), "Signs");
        QCOMPARE(result("library.getSymbolFullPath('Signs', 0)"), folder + "Signs/exit.smb");
        QCOMPARE(result("library.getSymbolFullPath('Signs', -1) + library.getSymbolName('-', 0)"),
                 "");
        // The symbol is no user graphic, the PNG is one, and so is an index past the end.
        QCOMPARE(result("[0, 1, 2].map(i => library.isUserGraphic('Signs', i)).join()"),
                 "false,true,true");
    }
};

ZEKO_TEST_MAIN(QGuiApplication, UserFilesTest)
#include "UserFilesTest.moc"
