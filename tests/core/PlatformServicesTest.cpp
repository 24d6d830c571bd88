/*
 * Checks the platform services against real files, folders, mounts and tar archives: the folder
 * watcher, the USB volume monitor, background deletion, unpacking, an INI field and byte reversal.
 * The watcher and the monitor report through callbacks while the test goes on, so their texts are
 * gathered in Reports and awaited with QTRY checks. Tests share the root, and NewFolder clears a
 * folder before use so that rows do not see each other's files.
 */
#include "core/platform/ByteUtilities.h"
#include "core/platform/FileDeleteHandler.h"
#include "core/platform/IniFileReader.h"
#include "core/platform/MSDMonitor.h"
#include "core/platform/TarOperations.h"
#include "engine/FileOperation.h"
#include "engine/PlatformStrings.h"
#include "engine/StringOperation.h"
#include "support/TestFiles.h"
#include "support/TestMain.h"

#include <sys/mount.h>

using PlatformStrings::Devices::UsbPath;

/// Texts that other threads report.
class Reports {
public:
    // Callbacks run on another thread while the test reads the list, so both sides take the lock.
    void operator+=(const QString &text) {
        const std::lock_guard lock(mutex);
        texts.push_back(text);
    }
    // Hands out a copy made under the lock, which stays as it is while more reports arrive.
    QStringList Get() const {
        const std::lock_guard lock(mutex);
        return QStringList(texts.begin(), texts.end());
    }

private:
    mutable std::mutex mutex;
    std::vector<QString> texts;
};

class PlatformServicesTest : public QObject {
    Q_OBJECT

    const QString root = QString::fromStdString(RootPrefix());

    // Whatever an earlier row left is removed first, since the checks compare whole folder
    // listings.
    QString NewFolder(const QString &path) const {
        QDir(root + path).removeRecursively();
        QDir().mkpath(root + path);
        return root + path;
    }

    static QStringList Entries(const QString &folder) {
        // Hidden entries, pipes and broken links are listed as well, so nothing left behind can go
        // unseen.
        return QDir(folder).entryList(QDir::AllEntries | QDir::Hidden | QDir::System |
                                      QDir::NoDotAndDotDot);
    }

private slots:
    void WatcherReports_data() {
        QTest::addColumn<int>("flags");
        QTest::addColumn<QStringList>("reports");

        const QStringList created{"+file", "+folder", "+moved"}, deleted{"-file", "-folder"};
        // The flags are given as raw bits. Those that share a bit with 3 (1, 6 and 33) report what
        // is created, and 8 reports only what is deleted.
        QTest::newRow("created") << 1 << created;
        QTest::newRow("deleted") << 8 << deleted;
        QTest::newRow("both") << 6 << created + deleted;
        // Only here is the inside of a new folder reported, and its file goes before the folder
        // itself.
        QTest::newRow("below") << 33
                               << QStringList{"+file", "+folder",        "+folder/inside", "+moved",
                                              "-file", "-folder/inside", "-folder"};
    }

    void WatcherReports() {
        QFETCH(int, flags);
        QFETCH(QStringList, reports);
        const QString folder = NewFolder("/watched"), other = NewFolder("/other");
        Reports seen;
        const auto report = [&](const QString &kind) {
            // Cuts the watched folder and its slash off the path, so that a report reads like
            // "+folder/inside".
            return [&seen, kind, length = folder.size() + 1](const std::wstring &path) {
                seen += kind + QString::fromStdWString(path).mid(length);
            };
        };
        const auto watcher = FileSystemWatcher::CreateUnique(static_cast<unsigned char>(flags));
        watcher->OnCreatedCallback(report("+"));
        watcher->OnDeletedCallback(report("-"));
        // A missing folder is refused. The next two calls show that a new path replaces the old
        // one, which is why "unseen" is never reported.
        QVERIFY(!watcher->SetPath((root + "/none").toStdWString()));
        QVERIFY(watcher->SetPath(other.toStdWString()));
        QVERIFY(watcher->SetPath(folder.toStdWString()));

        Write(other + "/unseen");
        Write(folder + "/file");
        QDir(folder).mkdir("folder");
        // The watch on a new folder is there once the folder has been reported.
        if (flags & 3)
            QTRY_VERIFY(seen.Get().contains("+folder"));
        Write(folder + "/folder/inside");
        // A file moved in from a folder that is not watched counts as created.
        QFile::rename(other + "/unseen", folder + "/moved");
        QFile::remove(folder + "/file");
        QDir(folder + "/folder").removeRecursively();
        QTRY_COMPARE(seen.Get(), reports);

        // An empty path is accepted and stops the watch, so "late" is written while nobody looks.
        QVERIFY(watcher->SetPath(L""));
        Write(folder + "/late");
        QVERIFY(watcher->SetPath(folder.toStdWString()));
        Write(folder + "/later");
        QFile::remove(folder + "/later");
        // The sign is cut off because some rows see "later" come and others see it go. Its arrival
        // also ends the wait for "late", which would have been reported before it.
        QTRY_COMPARE(seen.Get().last().mid(1), "later");
        QVERIFY(!seen.Get().contains("+late"));
    }

    void WatcherEndsOnItsOwnThread() {
        const QString folder = NewFolder("/watched");
        auto watcher = FileSystemWatcher::CreateShared(FileSystemWatcher::FileCreated);
        std::atomic<bool> ended = false;
        watcher->OnCreatedCallback([&](const std::wstring &) {
            // The callback gives up the watcher on the watcher's own thread. If that waited for
            // the thread to end, it would wait for itself and "ended" would stay false.
            watcher.reset();
            ended = true;
        });
        QVERIFY(watcher->SetPath(folder.toStdWString()));
        Write(folder + "/file");
        QTRY_VERIFY(ended);
    }

    void UsbVolumeComesAndGoes() {
        Reports seen;
        const auto monitor = MSDMonitor::Create();
        monitor->RegisterDeviceNotificationCallback(
            [&](const std::wstring &path, MSDMonitor::MSDStatus status) {
                // A report for any other path gets a question mark and fails the comparison. The
                // status follows as a number, 1 for inserted and 0 for removed.
                seen += (path == UsbPath ? "" : "?") + QString::number(status);
            });
        QVERIFY(!monitor->GetIsMSDInserted());
        // The volume is there before the thread starts, so the monitor must report what it finds
        // and not only what changes.
        PlugIn();
        monitor->StartThread();
        QTRY_COMPARE(seen.Get(), QStringList{"1"});
        QVERIFY(monitor->GetIsMSDInserted());

        // The name begins like that of the watched volume but must bring no report.
        QDir().mkpath(InRoot("/media/usb10")); // another volume
        PullOut();
        // Even without a pause both changes must be told, or users of the monitor would keep
        // working with the old volume's files.
        PlugIn(); // swapped at once
        QTRY_COMPARE(seen.Get(), (QStringList{"1", "0", "1"}));
        PullOut();
        QTRY_COMPARE(seen.Get(), (QStringList{"1", "0", "1", "0"}));
        QVERIFY(!monitor->GetIsMSDInserted());
    }

    void FolderWaitsForItsVolume() {
        const std::string folder = StringOperation::WStringToUtf8(UsbPath);
        Reports seen;
        const auto monitor = MSDMonitor::Create();
        monitor->RegisterDeviceNotificationCallback(
            [&](const auto &, MSDMonitor::MSDStatus status) { seen += QString::number(status); });
        monitor->StartThread();
        // A bare folder at the mount point is not yet a volume; only the mount below makes it one.
        FileOperation::MakeDirectory(folder);
        QVERIFY(!MSDMonitor::IsThere(UsbPath));
        if (mount("stick", folder.c_str(), "tmpfs", 0, nullptr) != 0)
            QSKIP("Only a superuser may mount.");
        // Takes the mount away if a check fails before the regular unmount; after that one there
        // is nothing left to detach.
        const auto unmount = qScopeGuard([&] { umount2(folder.c_str(), MNT_DETACH); });
        QTRY_COMPARE(seen.Get(), QStringList{"1"});
        QCOMPARE(umount(folder.c_str()), 0);
        QTRY_COMPARE(seen.Get(), (QStringList{"1", "0"}));
    }

    void DeletesInTheBackground() {
        const QString folder = NewFolder("/deleted");
        ThreadFactory threads(0);
        std::atomic<int> reported = 0;
        // The handler is declared after the counter and the threads it uses, so it is destroyed
        // before them.
        FileDeleteHandler handler(threads, [&] { ++reported; });
        Write(folder + "/a");
        Write(folder + "/b");
        QDir(folder).mkpath("c/d");
        handler.AddFiles({(folder + "/a").toStdWString(), (folder + "/none").toStdWString(),
                          (folder + "/b").toStdWString()});
        handler.AddDirectory((folder + "/c").toStdWString());
        handler.AddDirectory((folder + "/none").toStdWString());
        // Five paths were handed over, two of them missing, and four reports are awaited. A
        // missing path must not stop the others.
        QTRY_COMPARE(reported, 4);
        QVERIFY(Entries(folder).isEmpty());
    }

    void ArchiveIsUnpacked_data() {
        QTest::addColumn<QString>("make");
        // Each command runs in the source folder with $A set to the archive's path.
        QTest::addColumn<bool>("accepted");

        QTest::newRow("files and folders") << "tar -cf $A WJPackage" << true;
        // The folders are stored without the right to write, the top one included, yet files must
        // still be put into them.
        QTest::newRow("locked folders")
            << "tar --mode=500 -cf $A --no-recursion . --recursion WJPackage" << true;
        QTest::newRow("absolute name") << "tar -Pcf $A WJPackage $PWD/WJPackage/new" << false;
        // The option -P keeps "../outside" as it stands, where tar would otherwise strip the
        // leading part.
        QTest::newRow("name that leaves") << "cd WJPackage; tar -Pcf $A new ../outside" << false;
        QTest::newRow("link") << "ln -s / WJPackage/link; tar -cf $A WJPackage" << false;
        // The byte 377 (octal) is not valid UTF-8, so a listing that cannot be decoded must not
        // hide the link behind it.
        QTest::newRow("link and broken name") << "N=$(printf 'n\\377'); mkdir $N; ln -s / link; "
                                                 "tar -cf $A WJPackage $N link; rmdir $N"
                                              << false;
        QTest::newRow("hard link")
            << "ln WJPackage/new WJPackage/link; tar -cf $A WJPackage" << false;
        QTest::newRow("pipe") << "mkfifo WJPackage/pipe; tar -cf $A WJPackage" << false;
        QTest::newRow("cut off") << "dd if=/dev/urandom of=WJPackage/big bs=1M count=1 2>/dev/null;"
                                    "tar -c WJPackage | head -c 500000 > $A"
                                 << false;
        // The 8 TB are one hole, which -S stores in a few bytes, so the size shows only in the
        // archive's listing or on unpacking.
        QTest::newRow("larger than the disk")
            << "truncate -s 8T WJPackage/big; tar -Scf $A WJPackage" << false;
        QTest::newRow("no archive") << "echo text > $A" << false;
        QTest::newRow("missing") << "true" << false;
    }

    void ArchiveIsUnpacked() {
        QFETCH(QString, make);
        QFETCH(bool, accepted);
        // The target lies one level down, so that anything unpacked beside it shows in the listing
        // of "/a".
        const QString source = NewFolder("/source"), target = NewFolder("/a/b");
        const QString archive = source + "/R6150-12.pll";
        QDir(source).mkdir("WJPackage");
        Write(source + "/WJPackage/new");
        Write(source + "/outside");
        QDir(target).mkdir("WJPackage");
        Write(target + "/WJPackage/old", "old");

        QProcess shell;
        shell.setWorkingDirectory(source);
        shell.start("sh", {"-c", "A=" + archive + ";" + make});
        QVERIFY(shell.waitForFinished());

        QCOMPARE(TarOperations::TarExtract(archive.toStdString(), target.toStdString(), 5000),
                 accepted);
        // An accepted archive adds to the folder and a refused one changes nothing: "old" stays
        // either way, and "new" comes only with success.
        QCOMPARE(Read(target + "/WJPackage/old"), QByteArray("old"));
        QCOMPARE(QFile::exists(target + "/WJPackage/new"), accepted);
        QCOMPARE(Entries(target), QStringList{"WJPackage"});
        QCOMPARE(Entries(root + "/a"), QStringList{"b"});
    }

    void ArchiveIsNotWrittenThroughLinks() {
        const QString source = NewFolder("/source"), target = NewFolder("/a/b"),
                      other = NewFolder("/other");
        QDir(source).mkdir("WJPackage");
        Write(source + "/WJPackage/new");
        // The target has a link where the archive has a folder. Unpacking must put a real folder
        // there, for following the link would write into "other".
        QVERIFY(QFile::link(other, target + "/WJPackage"));
        // Leftovers of an earlier run must neither stop the unpacking nor remain after it.
        QVERIFY(QDir(target).mkpath(".unpacked/left by a program that was killed"));
        const QString archive = source + "/archive";
        QCOMPARE(QProcess::execute("tar", {"-C", source, "-cf", archive, "WJPackage"}), 0);
        QVERIFY(TarOperations::TarExtract(archive.toStdString(), target.toStdString(), 5000));
        QCOMPARE(Entries(other), QStringList());
        QVERIFY(QFile::exists(target + "/WJPackage/new"));
        QCOMPARE(Entries(target), QStringList{"WJPackage"});
    }

    void IniField_data() {
        QTest::addColumn<QByteArray>("text");
        QTest::addColumn<QString>("value");

        QTest::newRow("plain") << QByteArray("Other=\"1\"\nFpgaVersion = \"2.5\"\r\n") << "2.5";
        // The first place where the key's text occurs counts, even at the end of a longer key, so
        // the result is "1" and not "2".
        QTest::newRow("longer key") << QByteArray("MyFpgaVersion=\"1\"\nFpgaVersion=\"2\"") << "1";
        QTest::newRow("escaped") << QByteArray("FpgaVersion=\\\"2.5\\\"") << "2.5";
        // The search does not go on to the second line when the first match has no quoted value.
        QTest::newRow("no quote") << QByteArray("FpgaVersion=2\nFpgaVersion=\"2\"") << "Error";
        // An empty value cannot be told from a missing one.
        QTest::newRow("empty value") << QByteArray("FpgaVersion=\"\"") << "Error";
        QTest::newRow("no key") << QByteArray("Other=\"1\"") << "Error";
        QTest::newRow("no file") << QByteArray() << "Error";
    }

    void IniField() {
        QFETCH(QByteArray, text);
        const QString path = root + "/version.ini";
        QFile::remove(path);
        // An empty text stands for no file at all, so none is written.
        if (!text.isEmpty())
            Write(path, text);
        QTEST(QString::fromStdString(IniFileReader::ReadField(path.toStdWString(), "FpgaVersion")),
              "value");
    }

    void BytesAreReversedInGroups() {
        unsigned char bytes[] = {1, 2, 3, 4, 5, 6, 7, 8, 9};
        // Nine bytes in groups of four become 4 3 2 1, 8 7 6 5 and a lone 9; the expected text
        // writes 8 and 9 in octal as \10 and \11.
        ByteUtilities::ReverseBytes(bytes, 9, 4);
        QCOMPARE(QByteArray(reinterpret_cast<char *>(bytes), 9),
                 QByteArray("\4\3\2\1\10\7\6\5\11", 9));
        // A group size of zero has to return, not divide by zero or loop for ever.
        ByteUtilities::ReverseBytes(bytes, 9, 0);
        QCOMPARE(ByteUtilities::ReverseBytes("abc"), std::string("cba"));
    }
};

ZEKO_TEST_MAIN(QCoreApplication, PlatformServicesTest)
#include "PlatformServicesTest.moc"
