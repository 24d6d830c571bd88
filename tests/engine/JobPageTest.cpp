/*
 * Writes a print page to a file and reads it back whole, cut short, damaged, and with lengths that
 * cannot be true. WritePage builds the record that the first two tests start from: a page with one
 * layer packed as text and a preview image. A cut record has to be refused, while a damaged one
 * may still give a page, whose layers are then read. The packing of layers is tried on its own at
 * the end.
 */
#include "engine/FileStream.h"
#include "engine/JSONPrintJob.h"
#include "engine/Lz4Text.h"
#include "support/TestMain.h"

#include <QBuffer>
#include <QImage>

static std::vector<unsigned char> WhiteImage(int width, int height, QImage::Format pixels,
                                             const char *format) {
    QImage image(width, height, pixels);
    image.fill(Qt::white);
    QBuffer buffer;
    image.save(&buffer, format);
    return {buffer.data().begin(), buffer.data().end()};
}

class JobPageTest : public QObject {
    Q_OBJECT

    const std::string file = qgetenv("ZEKO_ROOT").toStdString() + "/0";
    const std::vector<unsigned char> preview = WhiteImage(60, 20, QImage::Format_RGB32, "PNG");

    void WritePage() {
        auto page = std::make_unique<PrintPage>(0);
        page->SetEndOfJob(true);
        page->SetJobId("job");
        // Sizes are in thousandths of an inch: at 300 dots per inch 3960 gives the 1188 dots and
        // 1441 the 432 rows of the layer below.
        page->SetLabelHeight(1441);
        page->SetLabelWidth(3960);
        page->SetPageNumber(2);
        page->AddPostPrintOperation(PostPrintOperationType::TearOff);
        RfidOperation operation;
        operation.SetCommand(RfidCommand::Read);
        operation.SetLocation(RfidLocation::UserMemory);
        page->AddRfidOperations({operation});
        page->AddLayer(PageLayer(Lz4Text::Pack(WhiteImage(1188, 432, QImage::Format_Mono, "BMP"))));
        page->SetPreview(preview);
        JSONPrintJob job;
        job.AddPrintPage(std::move(page));
        FileStream stream(file, FileStream::WRITE);
        QVERIFY(job.ExportData(stream));
    }

private slots:
    void PageFileHoldsThePage() {
        WritePage();
        FileStream stream(file, FileStream::READ);
        JSONPrintJob job;
        QVERIFY(job.ImportData(stream));
        const auto page = job.GetPrintPage();
        QVERIFY(page);
        QVERIFY(page->GetEndOfJob());
        QCOMPARE(page->GetJobId(), "job");
        QCOMPARE(page->GetLabelWidth(), 3960u);
        QCOMPARE(page->GetLabelHeight(), 1441u);
        QCOMPARE(page->GetPageNumber(), 2u);
        QCOMPARE(page->GetRfidOperations().at(0).GetLocation(), RfidLocation::UserMemory);
        QCOMPARE(page->GetLayers().at(0).GetRasters(), 432u);
        QCOMPARE(job.GetPreviewImage(),
                 JSONPrintJob::Image(JSONPrintJob::ImageFormat::Png, preview));
    }

    /// Every shorter file fails, and whatever a damaged one holds is read without harm.
    void DamagedFilesAreHarmless() {
        WritePage();
        QFile original(QString::fromStdString(file));
        QVERIFY(original.open(QIODevice::ReadOnly));
        const QByteArray record = original.readAll();
        // Each length stays below that of the record, so no import may succeed, and a failed one
        // must leave neither page nor preview.
        for (qsizetype length = 0; length < record.size(); length += 7) {
            JSONPrintJob job;
            QVERIFY(!job.ImportData(Bytes(record), length));
            QVERIFY(!job.GetPrintPage() && !job.GetPreviewImage());
        }
        for (qsizetype place = 16; place < record.size(); ++place) {
            QByteArray damaged = record;
            // Flips one bit in one byte at a time. A changed digit or letter may still import, so
            // the results are ignored and the calls only have to come back.
            damaged[place] ^= 4;
            JSONPrintJob job;
            job.ImportData(Bytes(damaged), damaged.size());
            job.GetPreviewImage();
            if (const auto page = job.GetPrintPage())
                for (const PageLayer &layer : page->GetLayers())
                    layer.GetRasters();
        }
    }

    void LengthsBeyondTheFileAreRefused() {
        // A number made of equal bytes is the same in either byte order: four times 0x03 is
        // 50,529,027, and 0xff gives the largest unsigned value or -1. Neither can be a length
        // within the 22 bytes of the file.
        for (const unsigned char length : {0x03, 0xff}) {
            std::vector<unsigned char> record(22, length);
            record[20] = '{';
            record[21] = '}';
            FileStream(file, FileStream::WRITE).Write(record);
            FileStream stream(file, FileStream::READ);
            QVERIFY(!JSONPrintJob().ImportData(stream));
        }
    }

    void BrokenImagesAreEmpty() {
        const std::vector<unsigned char> bytes(100'000, 7);
        const std::string text = Lz4Text::Pack(bytes);
        QCOMPARE(Lz4Text::Unpack(text, 1 << 20), bytes);
        // The limit cuts the result to its first 3 bytes and is no error.
        QCOMPARE(Lz4Text::Unpack(text, 3), std::vector<unsigned char>(3, 7));
        // Damaged text gives nothing at all, not the part that was unpacked before the damage.
        for (const std::string &broken : {std::string(), text + "?", std::string("////")})
            QCOMPARE(Lz4Text::Unpack(broken, 1 << 20), std::vector<unsigned char>());
    }

private:
    static const unsigned char *Bytes(const QByteArray &bytes) {
        return reinterpret_cast<const unsigned char *>(bytes.data());
    }
};

ZEKO_TEST_MAIN(QGuiApplication, JobPageTest)
#include "JobPageTest.moc"
