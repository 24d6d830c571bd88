/*
 * Checks how the data of a job is stored as MetaData.json in the job's folder and read back.
 * Writing, updating and reading take the folder, not the file, and content that cannot be used
 * gives defaults. The same data can also be taken from the header of a stream, without a file.
 */
#include "engine/JobMetaData.h"
#include "engine/FileOperation.h"
#include "support/TestMain.h"

#include <filesystem>
#include <fstream>

class JobMetaDataTest : public QObject {
    Q_OBJECT

    const std::string folder = qgetenv("ZEKO_ROOT").toStdString();
    const std::string file = folder + "/MetaData.json";

private slots:
    void WrittenDataIsReadAgain() {
        JobMetaDataContainer data;
        // Quotes have to be escaped in JSON and the umlaut has to survive as UTF-8, so both would
        // show a broken round trip.
        data.JobName = "Größe \"1\"";
        data.CurrentPage = 4;
        data.JobType = JobMetaDataContainer::JobTypeStore;
        data.HasRfidOperations = true;
        QVERIFY(JSONJobMetaData::WriteMetaData(folder, data));
        data = JSONJobMetaData::ReadMetaData(folder);
        QCOMPARE(data.JobName, "Größe \"1\"");
        QCOMPARE(data.CurrentPage, 4u);
        QCOMPARE(data.JobType, "Store");
        QVERIFY(data.HasRfidOperations);
        QVERIFY(!JSONJobMetaData::UpdateMetaData(std::wstring(), data));
        QVERIFY(!JSONJobMetaData::UpdateMetaData(folder + "/missing", data));
    }

    /// It tells when the job came.
    void UpdateKeepsTheTimeOfTheFile() {
        QVERIFY(JSONJobMetaData::WriteMetaData(folder, {}));
        // Fifty hours back, so a rewrite that left the current time would miss the limit by far.
        // The second of tolerance below allows for the coarser time stamps of some file systems.
        const auto arrival = std::filesystem::last_write_time(file) - std::chrono::hours(50);
        std::filesystem::last_write_time(file, arrival);
        JobMetaDataContainer data;
        data.Copies = 3;
        QVERIFY(JSONJobMetaData::UpdateMetaData(folder, data));
        QCOMPARE(JSONJobMetaData::ReadMetaData(folder).Copies, 3u);
        QVERIFY(std::filesystem::last_write_time(file) - arrival < std::chrono::seconds(1));
    }

    void UnreadableDataGivesDefaults_data() {
        QTest::addColumn<QByteArray>("text");
        QTest::addColumn<bool>("updated");
        QTest::newRow("empty") << QByteArray() << false;
        QTest::newRow("cut") << QByteArray("{\"Copies\":7,\"JobName\":\"a") << false;
        QTest::newRow("list") << QByteArray(R"([{"Copies":7}])") << false;
        // Here the text is a proper object, so an update goes through and only the unusable values
        // fall back: -7 copies become 1.
        QTest::newRow("wrong types")
            << QByteArray(R"({"Copies":-7,"JobName":1,"Collate":"true"})") << true;
        // A proper object followed by 2 MiB of blanks, which is refused for its size alone.
        QTest::newRow("large") << QByteArray(R"({"Copies":7})") + QByteArray(2 << 20, ' ') << false;
    }

    void UnreadableDataGivesDefaults() {
        QFETCH(QByteArray, text);
        std::ofstream(file) << text.toStdString();
        const auto data = JSONJobMetaData::ReadMetaData(folder);
        QCOMPARE(data.Copies, 1u);
        QCOMPARE(data.JobName, "");
        QVERIFY(!data.Collate);
        QTEST(JSONJobMetaData::UpdateMetaData(folder, data), "updated");
    }

    void HeaderOfAStreamNamesTheJob() {
        JsonImporterExporter header;
        header.UpdateTag("JobID", "0123");
        header.UpdateTag("NumberOfPages", 3);
        header.UpdateTag("JobSource", "TWX");
        const auto data = JSONJobMetaData(header).GetMetaData();
        QCOMPARE(data.JobID, "0123");
        QCOMPARE(data.NumberOfPages, 3u);
        QCOMPARE(data.JobSource, JobMetaDataContainer::TWXSourceName);
    }
};

ZEKO_TEST_MAIN(QCoreApplication, JobMetaDataTest)
#include "JobMetaDataTest.moc"
