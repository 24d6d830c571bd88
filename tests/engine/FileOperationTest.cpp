/*
 * Runs the helpers for files, paths, strings and time stamps against real folders below the one
 * named by ZEKO_ROOT. The tests build trees with awkward entries such as links, pipes, undecodable
 * names and deep nesting, call a helper, and compare its result or what is left on disk. A flag
 * shared with a replaced fchmod lets the copy test run as if the target refused permissions, so it
 * has to be down again before other code runs.
 */
#include "engine/FileOperation.h"
#include "engine/PlatformStrings.h"
#include "engine/StringOperation.h"
#include "engine/TimeUtilities.h"
#include "support/TestMain.h"

#include <cerrno>
#include <fcntl.h>
#include <fstream>
#include <set>
#include <sys/resource.h>
#include <sys/stat.h>

using Names = FileOperation::Names;

static bool isOnStick = false;

/// As FAT has it: a stick keeps no permissions.
extern "C" int fchmod(int file, mode_t mode) {
    // This definition takes the place of the C library's in the whole program, so the real one
    // cannot be called by name. The mode reaches the open file through its link in /proc/self/fd,
    // which fchmodat follows because its flags are 0.
    if (!isOnStick)
        return fchmodat(AT_FDCWD, ("/proc/self/fd/" + std::to_string(file)).c_str(), mode, 0);
    errno = EPERM;
    return -1;
}

static std::string Write(const std::string &path, std::string_view text) {
    std::ofstream(path) << text;
    return path;
}

static QByteArray Read(const std::string &path) {
    QFile file(QString::fromStdString(path));
    return file.open(QIODevice::ReadOnly) ? file.readAll() : "missing";
}

static QString Text(const std::string &text) { return QString::fromStdString(text); }
static QString Text(const std::wstring &text) { return QString::fromStdWString(text); }

class FileOperationTest : public QObject {
    Q_OBJECT

    const std::string root = qgetenv("ZEKO_ROOT").toStdString();

private slots:
    void ListingsAreSortedAndSkipUnreadableNames() {
        const std::string folder = root + "/list";
        QVERIFY(FileOperation::MakeDirectory(folder + "/Ü/inner"));
        // folder.png and the pipe below carry the extension that is filtered for but are no
        // regular files, so they show up in the unfiltered listing and not in the filtered ones.
        QVERIFY(FileOperation::MakeDirectory(folder + "/folder.png"));
        // The byte 0xff never occurs in UTF-8, so the last name cannot become a wide string and is
        // left out of the listings.
        for (const char *name : {"b.PNG", "a.jpg", "C.png", "plain", "broken\xff.png"})
            Write(folder + "/" + name, "x");
        QCOMPARE(mkfifo((folder + "/pipe.png").c_str(), 0600), 0);
        // Walking through this link would lead over the whole file system. It is listed by name
        // but not reported as a folder, and the deletion at the end has to remove the link alone.
        std::filesystem::create_directory_symlink("/", folder + "/all");
        const std::wstring wide = StringOperation::WStringFromUtf8(folder);

        // Sorted by character code: capitals come before small letters, and Ü after both.
        QCOMPARE(FileOperation::DirectoryListing(wide),
                 (Names{L"C.png", L"a.jpg", L"all", L"b.PNG", L"folder.png", L"pipe.png", L"plain",
                        L"Ü"}));
        QCOMPARE(FileOperation::DirectoryListing(folder, L"png"), (Names{L"C.png", L"b.PNG"}));
        QCOMPARE(FileOperation::DirectoryListing(folder, Names{L"jpg", L"PNG"}),
                 (Names{L"C.png", L"a.jpg", L"b.PNG"}));
        QCOMPARE(FileOperation::DirectoryListing(folder, Names()), Names());
        QCOMPARE(FileOperation::DirectoryListing(folder + "/missing"), Names());
        QCOMPARE(FileOperation::EnumerateDirectories(folder),
                 (Names{wide + L"/folder.png", wide + L"/Ü"}));
        QCOMPARE(FileOperation::EnumerateDirectories(folder, 1),
                 (Names{wide + L"/folder.png", wide + L"/Ü", wide + L"/Ü/inner"}));
        QCOMPARE(FileOperation::GetFullPathRecursiveDirectoryListing(wide + L"/Ü"),
                 Names{wide + L"/Ü/inner"});
        QVERIFY(FileOperation::DeleteDirectory(folder, true, {}));
    }

    void DamagedFolderHidesNoOther() {
        const std::string top = root + "/walk";
        std::string deep = top;
        for (int depth = 0; depth < 50; ++depth)
            deep += "/deep";
        QVERIFY(FileOperation::MakeDirectory(deep));
        for (char name = 'a'; name <= 'z'; ++name)
            QVERIFY(FileOperation::MakeDirectory(top + "/" + name));
        // Too many folders are open for those at the bottom.
        rlimit former{};
        getrlimit(RLIMIT_NOFILE, &former);
        // The soft limit also covers descriptors that are already open, and 40 are too few to hold
        // a chain of 50 folders. The hard limit stays, so the former value can be set again. That
        // happens before the first check, since a failing QCOMPARE leaves the function.
        const rlimit few{40, former.rlim_max};
        setrlimit(RLIMIT_NOFILE, &few);
        const Names folders = FileOperation::EnumerateDirectories(top, 1);
        setrlimit(RLIMIT_NOFILE, &former);
        const std::wstring deepest = StringOperation::WStringFromUtf8(deep);
        // Its absence shows that the walk really ran out of descriptors.
        QCOMPARE(std::ranges::count(folders, deepest), 0);
        // Only the folders a to z have a slash before their last character, so 26 means that none
        // of them was lost.
        QCOMPARE(std::ranges::count_if(
                     folders, [](const auto &path) { return path[path.size() - 2] == L'/'; }),
                 26);
        QVERIFY(FileOperation::DeleteDirectory(top, true, {}));
    }

    void CopyReplacesTheOlderFile() {
        const std::string source = Write(root + "/new", "new text");
        const std::string target = root + "/target";
        for (const bool toStick : {false, true}) {
            // Longer than the new text, so bytes left over from it would show.
            Write(target, "old and longer text");
            isOnStick = toStick;
            const bool isCopied = FileOperation::CopyFile(source, target);
            // Comes before the check, which would leave the function with the flag still up.
            isOnStick = false;
            QVERIFY(isCopied);
            QCOMPARE(Read(target), "new text");
        }
        QVERIFY(!FileOperation::CopyFile(root + "/missing", target));
        QCOMPARE(Read(target), "new text");
        // No file with the extension new stays behind, whether the copy succeeded or not. The
        // source is named new but has no extension.
        QCOMPARE(FileOperation::DirectoryListing(root, L"new"), Names());
    }

    void DeletingRemovesLinksAndKeepsTheirTargets() {
        const std::string kept = root + "/kept";
        const std::string folder = root + "/deleted";
        QVERIFY(FileOperation::MakeDirectory(kept));
        Write(kept + "/file", "x");
        for (const bool keepFolder : {true, false}) {
            QVERIFY(FileOperation::MakeDirectory(folder + "/inner"));
            std::filesystem::create_symlink(kept, folder + "/inner/link");
            std::filesystem::create_symlink(kept, folder + "/link");
            // With a slash at its end the path leads the system to the link's target, yet only the
            // link may go.
            QVERIFY(FileOperation::DeleteDirectory(folder + "/link/", true, {}));
            QVERIFY(keepFolder ? FileOperation::DeleteDirectoryContents(folder,
                                                                        FileOperation::AnyExtension)
                               : FileOperation::DeleteDirectory(folder, true, {}));
            QVERIFY(!FileOperation::Exists(folder + "/inner"));
            QCOMPARE(FileOperation::Exists(folder), keepFolder);
        }
        QVERIFY(FileOperation::Exists(kept + "/file"));
        QVERIFY(!FileOperation::DeleteFile(kept));
        QVERIFY(!FileOperation::DeleteDirectory(kept + "/file", true, {}));
    }

    void PartsOfAPath_data() {
        QTest::addColumn<std::string>("path");
        QTest::addColumn<QStringList>("parts");

        // The parts are folder, name, path without extension, and extension. Only the last dot of
        // the name counts, so name.x.y has the extension y.
        QTest::newRow("file") << std::string("/a/b.c/name.x.y")
                              << QStringList{"/a/b.c", "name.x.y", "/a/b.c/name.x", "y"};
        QTest::newRow("dot in the folder only")
            << std::string("/b.c/name") << QStringList{"/b.c", "name", "/b.c/name", ""};
        QTest::newRow("name") << std::string("name.") << QStringList{"", "name.", "name", ""};
    }

    void PartsOfAPath() {
        QFETCH(std::string, path);
        const auto parts = [](const auto &text) {
            return QStringList{Text(FileOperation::GetDirectory(text)),
                               Text(FileOperation::GetFileName(text)),
                               Text(FileOperation::GetFileNameWithoutExtension(text)),
                               Text(FileOperation::GetFileExtension(text))};
        };
        QTEST(parts(path), "parts");
        QTEST(parts(StringOperation::WStringFromUtf8(path)), "parts");
    }

    void NamesAreAppendedWithOneSlash() {
        using Row = std::array<std::string, 3>;
        // Slashes on both sides of the joint become one, so /a// and /b give /a/b, while an empty
        // part adds no slash.
        for (const auto &[folder, name, joined] :
             {Row{"/a", "b", "/a/b"}, Row{"/a//", "/b", "/a/b"}, Row{"/", "b", "/b"},
              Row{"/a", "", "/a"}, Row{"", "b", "b"}})
            QCOMPARE(FileOperation::AppendFileName(folder, name), joined);
        QCOMPARE(FileOperation::AppendDirSlash(std::wstring(L"/a")), L"/a/");
        QCOMPARE(FileOperation::GetAbsolutePath(std::string("x/")),
                 std::filesystem::current_path().native() + "/x/");
    }

    void DeletedJobsStayOnTheirVolume() {
        const std::wstring prefix = StringOperation::WStringFromUtf8(root.substr(1));
        using Row = std::pair<std::string, std::wstring>;
        // A volume is a whole part of the path: usb10 is not usb1, and Stores is not Store.
        for (const auto &[path, volume] :
             {Row{"/media/usb1/JobStore/x", L"/media/usb1"}, Row{"/media/usb10", L"/media/usb10"},
              Row{"/Store/JobStore/x", L"/Store"}, Row{"/JobStore/x", L""}, Row{"/Stores", L""}})
            QCOMPARE(FileOperation::GetMountPoint(root + path), prefix + volume);
    }

    void TextsAreConvertedAsUtf8() {
        QCOMPARE(StringOperation::WStringFromUtf8("Größe 🖨"), L"Größe 🖨");
        QCOMPARE(StringOperation::WStringToUtf8(L"Größe 🖨"), "Größe 🖨");
        QCOMPARE(StringOperation::WStringFromUtf8("a\xff"), L"a\xfffd");
        QCOMPARE(StringOperation::SplitString(",a,,b,", ','),
                 (std::vector<std::string>{"", "a", "", "b", ""}));
    }

    void TimeStampsNameFoldersOnce() {
        std::set<std::string> stamps;
        // The set drops duplicates, so 100 entries mean that stamps taken right after each other
        // differ.
        for (int i = 0; i < 100; ++i)
            stamps.insert(TimeUtilities::GetCurrentTimeStampString(1));
        QCOMPARE(stamps.size(), 100u);
        QCOMPARE(stamps.begin()->size(), 17u);
    }
};

ZEKO_TEST_MAIN(QCoreApplication, FileOperationTest)
#include "FileOperationTest.moc"
