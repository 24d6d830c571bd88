#include "files/import/ImportPRNFileStrategy.h"
#include "support/TestApplication.h"
#include "support/TestJobs.h"
#include "support/TestMain.h"

/// A print stream becomes a job as a whole or not at all.
class ImportPRNFileTest : public QObject {
    Q_OBJECT

    const std::string store = RootPath(std::string("/Store/JobStore"));
    const std::string file = RootPath(std::string("/job.prn"));
    const std::shared_ptr<TestQueue> queue =
        std::make_shared<TestQueue>(TestApplication::MakeManager(), nullptr);
    std::atomic<std::uint64_t> unpacked = 0;

    ImportPRNFileStrategy Import(const QByteArray &stream, bool addToQueue) {
        FileOperation::MakeDirectory(store);
        std::ofstream(file, std::ios::binary).write(stream.data(), stream.size());
        return {StringOperation::WStringFromUtf8(file), StringOperation::WStringFromUtf8(store),
                queue, addToQueue, [this](std::uint64_t bytes) { unpacked += bytes; }};
    }

    /// With another identifier than page files have.
    static QByteArray Record(const QByteArray &text) {
        const auto length = qToLittleEndian(static_cast<quint32>(text.size()));
        return QByteArray(16, 'i') + QByteArray(reinterpret_cast<const char *>(&length), 4) + text;
    }

    static QByteArray Stream(const QByteArray &name, int pages) {
        QByteArray stream =
            Record(R"({"JobID":")" + name + R"(","JobName":"a","JobType":"Print","Copies":3,)" +
                   R"("NumberOfPages":)" + QByteArray::number(pages) + "}");
        for (int i = 0; i < pages; ++i)
            stream += Record(R"({"PageNumber":)" + QByteArray::number(i) + "}");
        return stream;
    }

private slots:
    void cleanup() { FileOperation::DeleteDirectory(store, true, {}); }

    void StreamBecomesAJob_data() {
        QTest::addColumn<QByteArray>("stream");
        QTest::addColumn<QStringList>("files");
        const QStringList none;
        QTest::newRow("two pages")
            << Stream("id", 2) << QStringList{"0", "1", "MetaData.json", "TransferDone"};
        QTest::newRow("no page") << Stream("id", 0) << QStringList{"MetaData.json", "TransferDone"};
        QTest::newRow("a page is missing") << Stream("id", 2).chopped(37) << none;
        QTest::newRow("a page is cut") << Stream("id", 2).chopped(1) << none;
        QTest::newRow("a page was never copied")
            << Stream("id", 2).chopped(36) + QByteArray(36, 0) << none;
        QTest::newRow("no stream") << QByteArray("^XA^XZ") << none;
        QTest::newRow("no name") << Stream("", 1) << none;
        QTest::newRow("name of another folder") << Stream("../id", 1) << none;
    }
    void StreamBecomesAJob() {
        QFETCH(QByteArray, stream);
        QFETCH(QStringList, files);
        if (!files.isEmpty()) // An earlier import was interrupted.
            MakeJob("/Store/JobStore", "id", "left", false);
        unpacked = 0;
        bool isQueued = false;
        QCOMPARE(Import(stream, false).Process(isQueued), !files.isEmpty());
        QVERIFY(!isQueued && queue->Empty());

        QStringList found;
        for (const auto &name : FileOperation::DirectoryListing(store + "/id"))
            found += QString::fromStdWString(name);
        QCOMPARE(found, files);
        QCOMPARE(FileOperation::DirectoryListing(store).size(), files.isEmpty() ? 0u : 1u);
        QVERIFY(FileOperation::Exists(file));
        if (!files.isEmpty())
            QCOMPARE(JSONJobMetaData::ReadMetaData(store + "/id").JobType, "Store");
        if (files.contains("1")) {
            QCOMPARE(
                PrintJobInfo::Create(StringOperation::WStringFromUtf8(store + "/id"))->numOfLabels,
                6u);
            QCOMPARE(unpacked, 2 * qstrlen(R"({"PageNumber":0})"));
            std::ifstream page(store + "/id/1", std::ios::binary);
            const std::string text(std::istreambuf_iterator<char>(page), {});
            QCOMPARE(text.substr(20), R"({"PageNumber":1})");
            QCOMPARE(text.substr(0, 4), "\xb3\xec\x09\x9a");
        }
    }

    void EachPrintHasAFolderOfItsOwn() {
        for (const unsigned print : {1u, 2u}) {
            bool isQueued = false;
            QVERIFY(Import(Stream("id", 1), true).Process(isQueued));
            QVERIFY(isQueued);
            QCOMPARE(queue->NumJobs(), print);
            QCOMPARE(FileOperation::DirectoryListing(store).size(), print);
        }
    }
};

ZEKO_TEST_MAIN(QCoreApplication, ImportPRNFileTest)
#include "ImportPRNFileTest.moc"
