#include "files/supplies/KQImportWJFilesPlugin.h"
#include "files/supplies/KQWJDownloadInterface.h"
#include "support/AllFacades.h"
#include "support/NotingClient.h"
#include "support/TestFiles.h"
#include "support/TestMain.h"
#include "support/WebService.h"

#include <QtEndian>

#include <atomic>
#include <filesystem>

static std::atomic<int> unequalPairs = 0;

/// What is on the disk outlives a power cut, so the files in use must be a pair at that moment.
extern "C" int fsync(int file) {
    const std::filesystem::path path =
        std::filesystem::read_symlink("/proc/self/fd/" + std::to_string(file));
    const QString folder = QString::fromStdString(path.parent_path().native()) + "/VK455-";
    if (path.native().ends_with("VK455-W.bin"))
        unequalPairs += (Read(folder + "W.bin") == "old") != (Read(folder + "J.csv") == "old");
    return 0;
}

/// Newer data about labels and ribbons, from a stick or from a server.
class SupplyImportTest : public QObject {
    Q_OBJECT

    std::unique_ptr<AllFacades> facades;
    std::shared_ptr<NotingClient> client;
    const QString root = QString::fromStdWString(RootPath(L""));
    const QString stick = root + "/media/usb1", config = root + "/Store/Config/";

    static QByteArray Json(int revision) {
        return R"({"header": {"dataRevision": )" + QByteArray::number(revision) + "}}";
    }
    static QByteArray Media(quint32 revision) {
        const quint32 header[]{revision, 1, 24, 1, 0, 0};
        QByteArray bytes(sizeof header, '\0');
        qToLittleEndian<quint32>(header, std::size(header), bytes.data());
        return bytes;
    }
    static QByteArray Energies(int revision) {
        return "Data-Revision," + QByteArray::number(revision) +
               "\r\nNumber-of-Ribbons,1\r\nJ-Number,Revision,PrimaryRibbon,1:255:0:0\r\n";
    }
    /// A label library with one file of label data.
    void Pack(const QString &name, int revision) const {
        Write(root + "/package/WJPackage/300WJ.json", Json(revision));
        Write(root + "/package/WJPackage/IppData/profile", name.toUtf8());
        QCOMPARE(QProcess::execute(
                     "tar", {"-C", root + "/package", "-cf", stick + "/" + name, "WJPackage"}),
                 0);
    }

    /// The program as it finds the volumes at its start.
    void Start() {
        facades = std::make_unique<AllFacades>();
        namespace General = FirmwareDriver::General;
        // The printer tells where its files lie.
        for (const auto &[row, name] : {std::pair{&General::WJFileName, "300WJ.json"},
                                        std::pair{&General::SecondaryWJFileName, "600WJ.json"}}) {
            const auto property = std::make_shared<StringProperty>(
                (config + name).toStdString(), GenerateEmulatingProperty(row->component, row->name),
                "", row->group, "");
            facades->Manager()->RegisterProperty(property);
        }
        client = std::make_shared<NotingClient>(facades->Manager());
        facades->Connect(client);
    }
    KQImportWJFilesPlugin *Facade(const char *name) const {
        return dynamic_cast<KQImportWJFilesPlugin *>(facades->Facade(name));
    }

private slots:
    void init() {
        QVERIFY(QDir().mkpath(config));
        PlugIn();
    }
    void cleanup() {
        facades.reset();
        for (const char *folder : {"/Store", "/media", "/package"})
            QDir(root + folder).removeRecursively();
    }

    void NewestDataAreInstalled_data() {
        QTest::addColumn<QString>("facade");
        QTest::addColumn<QMap<QString, QByteArray>>("files");
        QTest::addColumn<uint>("revision");
        QTest::addColumn<QStringList>("installed");
        using Files = QMap<QString, QByteArray>;
        const QString json = "KQImportJsonWJFilesPlugin", legacy = "KQImportWJFilesPlugin";
        QTest::newRow("one file") << json << Files{{"300WJ.json", Json(7)}} << 7u
                                  << QStringList{"300WJ.json"};
        QTest::newRow("two files")
            << json << Files{{"300WJ.json", Json(7)}, {"600WJ.json", Json(3)}} << 7u
            << QStringList{"300WJ.json", "600WJ.json"};
        QTest::newRow("damaged") << json << Files{{"300WJ.json", "{"}} << 0u << QStringList();
        QTest::newRow("W and J") << legacy
                                 << Files{{"VK455-W.bin", Media(5)}, {"VK455-J.csv", Energies(5)}}
                                 << 5u << QStringList{"VK455-W.bin", "VK455-J.csv"};
        QTest::newRow("unequal W and J")
            << legacy << Files{{"VK455-W.bin", Media(5)}, {"VK455-J.csv", Energies(6)}} << 0u
            << QStringList();
    }
    void NewestDataAreInstalled() {
        QFETCH(QString, facade);
        using Files = QMap<QString, QByteArray>;
        QFETCH(Files, files);
        QFETCH(uint, revision);
        QFETCH(QStringList, installed);
        for (const QString &name : files.keys()) {
            Write(stick + "/" + name, files[name]);
            Write(config + name, "old");
        }
        Start();
        auto *page = Facade(qPrintable(facade));
        QCOMPARE(page->wjFilesAvailable(), revision != 0);
        QCOMPARE(page->wjFileDataRevisionUser(), revision);
        page->doImport();
        QTRY_COMPARE(TaskQueue::Busy(), 0);
        QCOMPARE(page->errorDuringImport(), installed.isEmpty());
        QCOMPARE(page->importDone(), !installed.isEmpty());
        QCOMPARE(unequalPairs.exchange(0), 0);
        for (const QString &name : files.keys())
            QCOMPARE(Read(config + name), installed.contains(name) ? files[name] : "old");
    }

    /// Data that belong together are replaced together or not at all.
    void HalfAnImportChangesNothing() {
        Write(stick + "/VK455-W.bin", Media(5));
        Write(stick + "/VK455-J.csv", Energies(5));
        Write(config + "VK455-W.bin", "old");
        Start();
        QVERIFY(QFile::remove(stick + "/VK455-J.csv"));
        auto *page = Facade("KQImportWJFilesPlugin");
        page->doImport();
        QTRY_COMPARE(TaskQueue::Busy(), 0);
        QVERIFY(page->errorDuringImport() && !page->importDone());
        QCOMPARE(Read(config + "VK455-W.bin"), "old");
        QCOMPARE(QDir(config).entryList(QDir::Files), QStringList{"VK455-W.bin"});
    }

    void SecondTouchDisturbsNoImport() {
        Write(stick + "/VK455-W.bin", Media(5));
        Write(stick + "/VK455-J.csv", Energies(5));
        Start();
        auto *page = Facade("KQImportWJFilesPlugin");
        connect(
            page, &KQImportWJFilesPlugin::percentDoneChanged, page, [=] { page->doImport(); },
            Qt::DirectConnection);
        page->doImport();
        QTRY_COMPARE(TaskQueue::Busy(), 0);
        QVERIFY(page->importDone() && !page->errorDuringImport());
        QCOMPARE(QDir(config).entryList(QDir::Files), (QStringList{"VK455-J.csv", "VK455-W.bin"}));
    }

    void DataLeaveWithTheirVolume() {
        PullOut();
        Write(root + "/media/usb10/300WJ.json", Json(7));
        Start();
        auto *page = Facade("KQImportJsonWJFilesPlugin");
        QVERIFY(page->wjFilesAvailable());
        Write(root + "/media/stick/300WJ.json", Json(8));
        PlugIn();
        QTRY_COMPARE(page->wjFileDataRevisionUser(), 8u);
        PullOut();
        QTRY_VERIFY(!page->wjFilesAvailable());
        QCOMPARE(page->wjFileDataRevisionUser(), 0u);
    }

    void NewestLabelLibraryIsUnpacked() {
        Pack("R6150-3.pll", 3);
        Pack("R6150-12.pll", 5);
        Pack("R6150-99a.pll", 9);
        Write(stick + "/R6150-13.PLL", "other");
        Write(root + "/Store/tmp/R6150-2/WJPackage/300WJ.json", "left by an earlier run");
        Start();
        QVERIFY(!QDir(root + "/Store/tmp/R6150-2").exists());
        auto *page = Facade("KQImportLabelLibraryFilesPlugin");
        QCOMPARE(page->wjFileDataRevisionUser(), 5u);
        page->doImport();
        QTRY_VERIFY(page->importDone());
        QCOMPARE(Read(config + "300WJ.json"), Json(5));
        QCOMPARE(Read(config + "IppData/profile"), "R6150-12.pll");
        QVERIFY(QDir(root + "/Store/tmp/R6150-12").exists());
        PullOut();
        QTRY_VERIFY(!page->wjFilesAvailable());
        QTRY_VERIFY(!QDir(root + "/Store/tmp/R6150-12").exists());
    }

    void ServerGivesFiles_data() {
        QTest::addColumn<QString>("name");
        QTest::addColumn<QByteArray>("status");
        QTest::addColumn<QList<int>>("states");
        QTest::addColumn<int>("requests");
        QTest::addColumn<QByteArray>("stored");
        const QByteArray fine = "200 OK";
        QTest::newRow("loaded") << "J.csv" << fine << QList{2, 6} << 1 << QByteArray("new");
        QTest::newRow("missing") << "J.csv" << QByteArray("404 Not Found") << QList{2, 7} << 1
                                 << QByteArray("old");
        QTest::newRow("out of the folder")
            << "../J.csv" << fine << QList{2, 7} << 0 << QByteArray("old");
        QTest::newRow("no folder") << "a" << fine << QList{2, 7} << 0 << QByteArray("none");
    }
    void ServerGivesFiles() {
        QFETCH(QString, name);
        QFETCH(QByteArray, status);
        QFETCH(QList<int>, states);
        QFETCH(int, requests);
        QFETCH(QByteArray, stored);
        WebService server;
        server.status = status;
        server.body = "new";
        Write(config + "J.csv", "old");
        Write(root + "/Store/J.csv", "old");
        if (stored == "none")
            QDir(config).removeRecursively();
        KQWJDownloadInterface page(
            QString("http://127.0.0.1:%1/UniversalWJFiles/").arg(server.serverPort()));
        QList<int> seen;
        connect(&page, &KQWJDownloadInterface::downloadWJStateChanged,
                [&] { seen += page.downloadWJState(); });
        page.startDownloadJFile(name);
        QTRY_COMPARE(seen, states);
        if (requests)
            QTRY_COMPARE(page.downloadPercentage(), 100);
        QCOMPARE(server.requests.size(), requests);
        if (requests)
            QVERIFY(server.requests[0].startsWith("GET /UniversalWJFiles/J.csv "));
        QCOMPARE(Read(config + name), stored);
    }
};

ZEKO_TEST_MAIN(QGuiApplication, SupplyImportTest)
#include "SupplyImportTest.moc"
