/*
 * Follows a design through the shared PrintProcessHandler: labels and options become a page map, a
 * page is drawn as a bitmap and written as a page file into the job's folder. The steps need this
 * order: set or open a design, generate the page map, then the bitmap, then write it. Around that
 * path the tests check ranges and options as text, thumbnails, options set at the printer, and a
 * design built by a script.
 */
#include "engine/DesignJob.h"
#include "engine/FileStream.h"
#include "engine/JSONPrintJob.h"
#include "engine/PrintProcess.h"
#include "support/TestMain.h"

using namespace PrintEngine;
using Printing::PrintJobOptions;
using Printing::PrintProcessHandler;
using Row = PrintProcessHandler::Row;

class LabelPrintTest : public QObject {
    Q_OBJECT

    const std::string root = qgetenv("ZEKO_ROOT").toStdString();
    // The same handler serves the tests one after another, so its design and options last from one
    // to the next, and a test has to set what it needs.
    const std::shared_ptr<PrintProcessHandler> handler = PrintProcessHandler::GetInstance();

private slots:
    void OptionsLayOutThePages_data() {
        QTest::addColumn<unsigned>("columns");
        QTest::addColumn<std::string>("range");
        QTest::addColumn<bool>("reverse");
        QTest::addColumn<std::vector<Row>>("pages");

        using Pages = std::vector<Row>;
        // Pages hold label indexes from 0, while ranges count from 1: 1,4-9 on five labels gives
        // 0, 3 and 4, and the part beyond the fifth label is dropped. In two columns five labels
        // leave one place over, which is filled with -1.
        QTest::newRow("all") << 1u << std::string() << false << Pages{{0}, {1}, {2}, {3}, {4}};
        QTest::newRow("range") << 1u << std::string("1,4-9") << false << Pages{{0}, {3}, {4}};
        QTest::newRow("reverse") << 1u << std::string("1-3") << true << Pages{{2}, {1}, {0}};
        QTest::newRow("columns") << 2u << std::string() << false << Pages{{0, 1}, {2, 3}, {4, -1}};
    }

    void OptionsLayOutThePages() {
        QFETCH(unsigned, columns);
        QFETCH(std::string, range);
        QFETCH(bool, reverse);
        auto design = std::make_shared<UDF::Design>();
        design->labels.resize(5);
        design->GetActiveRegion().pageProperties.columnsPerSheet = columns;
        design->options.SetUseRange(!range.empty());
        design->options.SetPrintRange(range);
        design->options.SetReverseOrder(reverse);
        handler->SetDesign(design);
        handler->GeneratePageMap();
        QTEST(handler->GetPageMap(), "pages");
    }

    void RangesAreReadOrRefused_data() {
        QTest::addColumn<std::string>("text");
        QTest::addColumn<std::vector<Printing::PrintRange>>("ranges");

        using Ranges = std::vector<Printing::PrintRange>;
        QTest::newRow("several") << std::string("1,3-5") << Ranges{{1, 1}, {3, 5}};
        // One bad part refuses the whole text: "1," gives no range although its first part is
        // good.
        for (const char *text : {"", "0", "5-3", "1,", "1-2-3", "a", " 1", "99999999999"})
            QTest::newRow(text) << std::string(text) << Ranges();
    }

    void RangesAreReadOrRefused() {
        QFETCH(std::string, text);
        PrintJobOptions options;
        options.SetPrintRange(text);
        QTEST(options.GetPrintRanges(), "ranges");
        QCOMPARE(options.GetPrintRangesAsString(), text);
    }

    void OptionsTravelAsText() {
        PrintJobOptions options;
        options.SetPrintCopies(7);
        options.SetIsCollated(true);
        options.SetPrintRange("2-3");
        const auto received = PrintJobOptions::FromString(options.ToString());
        QCOMPARE(received.ToString(), options.ToString());
        QCOMPARE(received.GetPrintCopies(), 7u);
        QCOMPARE(received.GetPrintRangesAsString(), "2-3");
        // The text of the range looks like a further option, but it must not change the 7 copies.
        options.SetPrintRange("1;PrintCopies=9999");
        QCOMPARE(PrintJobOptions::FromString(options.ToString()).GetPrintCopies(), 7u);
        // The largest 32-bit number and 0 are both refused as a number of copies and fall back to
        // 1.
        for (const char *text : {"PrintCopies=4294967295", "PrintCopies=0"})
            QCOMPARE(PrintJobOptions::FromString(text).GetPrintCopies(), 1u);
    }

    void PagesAreWrittenIntoTheJob() {
        const std::string file = root + "/design.TWXP";
        UDF::Design design;
        design.labels.resize(2);
        design.GetActiveRegion().width = 2;
        QVERIFY(design.Save(file));

        handler->OpenDesign(file);
        handler->GeneratePageMap();
        handler->SetJobPath(root);
        for (const unsigned page : {1u, 2u}) {
            handler->GenerateMonochromeBitmap(page);
            // Only the write for page 1 may succeed, and the listing below shows that the refused
            // one left no file.
            QCOMPARE(handler->WriteMonoBitmapToFile(page, PostPrintOperationType::Cut, page == 1),
                     page == 1);
        }
        QCOMPARE(FileOperation::DirectoryListing(root),
                 (FileOperation::Names{L"1", L"design.TWXP"}));

        FileStream stream(root + "/1", FileStream::READ);
        JSONPrintJob job;
        QVERIFY(job.ImportData(stream));
        const auto page = job.GetPrintPage();
        // 2 inches become 2000 thousandths. The height was not set, so its default of 1 inch gives
        // 1000 and 300 rows.
        QCOMPARE(page->GetLabelWidth(), 2000u);
        QCOMPARE(page->GetLabelHeight(), 1000u);
        QVERIFY(page->GetEndOfJob());
        QCOMPARE(page->GetLayers().at(0).GetRasters(), 300u);
        QVERIFY(job.GetPreviewImage());
    }

    void PagesTellNothingOfTheMemory() {
        QImage label(300, 1, QImage::Format_Mono);
        // 300 dots fill 37.5 bytes, so a row uses 38 of the 40 that alignment to four bytes gives
        // it. Here the padding is filled as well, and the file must still end with the last used
        // byte and two zeros.
        std::fill_n(label.bits(), label.sizeInBytes(), uchar(0x55));
        const auto file = MonochromeBitmap(label).GetRawBitmapFile();
        QVERIFY(file.size() > 40);
        QCOMPARE(std::vector(file.end() - 3, file.end()), (std::vector<unsigned char>{0x55, 0, 0}));
    }

    void PictureThatIsReadStaysWhole() {
        QImage label(400, 200, QImage::Format_Mono);
        label.fill(0);
        Printing::WriteThumbnail(label, root, 0);
        QFile read(QString::fromStdString(root + "/0.thumbnail.bmp"));
        QVERIFY(read.open(QFile::ReadOnly));
        label.fill(1);
        // The first picture is still open here. Its reader must go on seeing black while the path
        // already leads to the white one, which rules out writing into the same file.
        Printing::WriteThumbnail(label, root, 0);
        QCOMPARE(qGray(QImage::fromData(read.readAll()).pixel(0, 0)), 0);
        QCOMPARE(qGray(QImage(read.fileName()).pixel(0, 0)), 255);
        QVERIFY(read.remove());
    }

    /// Options set at the printer outlive the opening of a design until they are stored in it.
    void OptionsOfThePrinterAreStoredInTheDesign() {
        const std::string file = root + "/options.twx";
        QVERIFY(UDF::Design().Save(file));
        const std::string usual = "{\"Path\":\"" + file + "\",\"Options\":\"\"}";
        QCOMPARE(handler->GetPrintOptionsAndPathAsJsonString(file), usual);

        handler->OpenDesign(file);
        PrintJobOptions options;
        options.SetPrintCopies(3);
        // With this mark set, opening the design keeps the 3 copies instead of taking the design's
        // own options.
        options.SetWasResetFromPrinter(true);
        handler->SetPrintOptions(options);
        handler->OpenDesign(file);
        QCOMPARE(handler->GetNumberOfLabelCopies(), 3u);
        QVERIFY(handler->GetPrintOptionsAndPathAsJsonString(file) != usual);

        // The options are stored before the mark is cleared. From then on opening decides again:
        // the missing design gives 1 copy, the file its stored 3.
        handler->UpdateDesignHeader();
        handler->ResetWasSetFromPrinter();
        handler->OpenDesign(root + "/missing");
        QCOMPARE(handler->GetNumberOfLabelCopies(), 1u);
        handler->OpenDesign(file);
        QCOMPARE(handler->GetNumberOfLabelCopies(), 3u);

        // Without a design nothing is stored in its place.
        handler->SetDesign(nullptr, file);
        QCOMPARE(handler->GetNumberOfLabelCopies(), 1u);
        handler->UpdateDesignHeader();
        handler->OpenDesign(file);
        QCOMPARE(handler->GetNumberOfLabelCopies(), 3u);
    }

    void ScriptsDrawOneLabel() {
        Printing::ScriptRenderer renderer;
        renderer.StartPage();
        renderer.SetPageWidth(2);
        renderer.SetPageHeight(0.5);
        renderer.AddText("void", UDF::UdfFont("", 20), {0.1, 0.1}, 100.0, 20.0, {}, {}, 0.0, false,
                         false, false, 1.0, 1.0);
        // Goes the whole way from the script to the bitmap. Without a bitmap the bytes stay empty
        // and the image is null.
        const auto draw = [&] {
            handler->SetDesign(renderer.GetDesign());
            handler->GeneratePageMap();
            handler->GenerateMonochromeBitmapForTextCache();
            const auto bitmap = handler->GetLastBitmapGeneratedForTextCache();
            const auto bytes = bitmap ? bitmap->GetRawBitmapFile() : std::vector<unsigned char>();
            return QImage::fromData(bytes.data(), static_cast<int>(bytes.size()), "BMP");
        };
        const QImage label = draw();
        QCOMPARE(label.size(), QSize(600, 150));
        QCOMPARE(label.format(), QImage::Format_Mono);
        // The areas tested are 200, 28 and 600 dots wide, all multiples of four, so the gray rows
        // have no padding bytes that would be compared too.
        const auto isBlank = [&](const QRect &area) {
            const QImage part = label.copy(area).convertToFormat(QImage::Format_Grayscale8);
            return std::all_of(part.constBits(), part.constBits() + part.sizeInBytes(),
                               [](uchar gray) { return gray == 255; });
        };
        // The text starts at 0.1 inch, which is dot 30 from the left and from the top.
        QVERIFY(!isBlank({30, 30, 200, 100}));
        QVERIFY(isBlank({0, 0, 28, 152}) && isBlank({0, 0, 600, 28}));

        // A million inches give no bitmap, and the one drawn before must not come back in its
        // place.
        renderer.SetPageWidth(1e6);
        QVERIFY(draw().isNull());
    }
};

ZEKO_TEST_MAIN(QGuiApplication, LabelPrintTest)
#include "LabelPrintTest.moc"
