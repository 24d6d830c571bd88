/*
 * Checks the print files that are built into the program, first by their content and then by
 * printing them. ReadBitmap copies a file out of the resources, imports it as a print job and
 * unpacks the bitmap of the last layer, which the tests measure or compare. The last test sends
 * each file to the simulated printer and waits for its picture.
 */
#include "engine/FileStream.h"
#include "engine/JSONPrintJob.h"
#include "engine/Lz4Text.h"
#include "files/KQPrintHelper.h"
#include "support/PrinterService.h"
#include "support/TestMain.h"

#include <QImage>

/// The test labels that the system carries with it come out of the printer.
class TestPrintsTest : public QObject {
    Q_OBJECT

    static const inline QString Folder = ":/Settings/Diagnostics/TestPrintData/";

    /// The bitmap of the page's last layer, and the page.
    static std::vector<unsigned char> ReadBitmap(const QString &name, PrintPage &page) {
        const std::string path = InRoot("/" + name).toStdString();
        FileOperation::CopyFile((Folder + name + ".prn").toStdString(), path);
        FileStream file(path, FileStream::READ);
        JSONPrintJob record;
        // Both imports read from the same stream, one after the other, and the page is taken after
        // the second. If either fails, the bitmap is empty and the caller's page stays as it was.
        if (!record.ImportData(file) || !record.ImportData(file))
            return {};
        // Moves the page out of the record, which is not to be used for it afterwards.
        page = std::move(*record.GetPrintPage());
        return Lz4Text::Unpack(page.GetLayers().back().GetPackedBitmap(), 64 << 20);
    }

private slots:
    void HoldsItsPicture_data() {
        QTest::addColumn<QSize>("dots");
        QTest::addColumn<QSize>("label");
        QTest::addColumn<int>("dotsPerMeter");
        QTest::addColumn<int>("firstEdge"); ///< where the first black square of the first row ends

        // The label is measured in thousandths of an inch: 1188 dots at 11811 per metre, which is
        // 300 per inch, are 3.96 inches or 3960. The row for 600 has twice the dots and the same
        // label.
        QTest::newRow("TestPrint_300") << QSize(1188, 432) << QSize(3960, 1441) << 11811 << 36;
        QTest::newRow("TestPrint_600") << QSize(2376, 864) << QSize(3960, 1441) << 23622 << 73;
        QTest::newRow("AccessoryTestPrint_600")
            << QSize(2399, 998) << QSize(3999, 1663) << 23622 << 100;
        QTest::newRow("K204_300") << QSize(570, 432) << QSize(1900, 1441) << 11811 << 48;
        // Across, 2560 dots at 1200 per inch make 2133; down, 1770 dots for 2950 are 600 per inch.
        // The first row is black over its whole width, so the edge equals the width.
        QTest::newRow("CmykTestPrint") << QSize(2560, 1770) << QSize(2133, 2950) << 47244 << 2560;
    }
    void HoldsItsPicture() {
        QFETCH(QSize, dots);
        QFETCH(int, firstEdge);
        PrintPage page(0);
        const auto bitmap = ReadBitmap(QTest::currentDataTag(), page);
        const QImage picture = QImage::fromData(bitmap.data(), static_cast<int>(bitmap.size()));
        QCOMPARE(picture.size(), dots);
        QTEST(picture.dotsPerMeterX(), "dotsPerMeter");
        QTEST(QSize(page.GetLabelWidth(), page.GetLabelHeight()), "label");
        int edge = 0;
        // Counts the black dots from the left in the top row. The width is checked first, because
        // a wholly black row would otherwise lead to a dot outside the picture.
        while (edge < dots.width() && picture.pixelColor(edge, 0) == Qt::black)
            ++edge;
        QCOMPARE(edge, firstEdge);
    }

    void BeginsLikeEveryPrintFile() {
        for (const QString &name : QDir(Folder).entryList()) {
            QFile file(Folder + name);
            QVERIFY(file.open(QFile::ReadOnly));
            // The hexadecimal text has small letters, as toHex writes them.
            QCOMPARE(file.read(16).toHex(), "7f42ee41a91d40909becff7a6614cc22");
        }
    }

    void AccessoryPrintsTheSame() {
        PrintPage page(0);
        // Both calls fill the same page, which is not looked at. The comparison is of the unpacked
        // bitmaps, byte by byte.
        QCOMPARE(ReadBitmap("AccessoryTestPrint_300", page), ReadBitmap("TestPrint_300", page));
    }

    void PrinterPrintsIt() {
        const PrinterService printer;
        int printed = 0;
        for (const QString &name : QDir(Folder).entryList()) {
            const QString file = InRoot("/" + name);
            // QFile::copy refuses to overwrite, and ReadBitmap leaves its copies under the same
            // names.
            QFile::remove(file);
            QVERIFY(QFile::copy(Folder + name, file));
            QVERIFY(KQPrintHelper().printFile(file));
            const QString picture = InRoot(QString("/run/printed/%1.png").arg(++printed));
            // The pictures are numbered from 1 in the order of printing, so each is awaited before
            // the next file is sent. One that is missing or cannot be loaded yet is null, and the
            // wait goes on.
            QTRY_VERIFY2(!QImage(picture).isNull(), qPrintable(name));
        }
        // Also fails when the folder is empty and the loop has printed nothing.
        QCOMPARE(printed, 6);
    }
};

ZEKO_TEST_MAIN(QGuiApplication, TestPrintsTest)
#include "TestPrintsTest.moc"
