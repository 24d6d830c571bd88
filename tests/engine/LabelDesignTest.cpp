/*
 * Checks label designs from their JSON text to the dots of the drawn label. Several tests parse
 * the same small design, alter its text or its prompts, and compare images drawn at 300 dots per
 * inch. Others build a design by hand to reach sizes, positions and pictures that the sample
 * lacks. Parsing has to refuse what would be missing or wrong on the label, barcodes are judged by
 * whether they can be printed on it, and drawing has to give a null image for impossible sizes.
 */
#include "engine/LabelDesign.h"
#include "engine/LabelPainter.h"
#include "engine/PrintProcess.h"
#include "support/TestMain.h"

#include <QBuffer>
#include <QPainter>
#include <QThreadPool>

#include <fstream>

using namespace PrintEngine;

/// Notes who draws it.
class NotingItem : public UDF::LabelItem {
public:
    void Draw(QPainter &, double) const override {
        isDrawnInPool = QThreadPool::globalInstance()->contains(QThread::currentThread());
    }
    void Write(JsonMember::Writer &) const override {}

    // Mutable because Draw is const. It also stays false if the item was never drawn.
    mutable bool isDrawnInPool = false;
};

/// Two labels of one inch by half an inch; what the first one shows may come from prompt 1.
static const char design[] = R"({
"Header": {"MediaName": "White labels", "WasPrintEngineValidated": "True"},
"Part": {"Width": 1, "Height": 0.5},
"Labels": [
    {"Items": [
        {"Type": "Text", "X": 0.1, "Y": 0.05, "Points": 8, "Text": "Valve", "Prompt": 1},
        {"Type": "Barcode", "X": 0.1, "Y": 0.2, "Width": 0.8, "Height": 0.2,
            "Symbology": "EAN-13", "Text": "4006381333931", "Prompt": 1},
        {"Type": "Lines", "Thickness": 0.02, "Lines": [{"Points": [{"X": 0}, {"X": 1}]}]}
    ]},
    {"Items": [
        {"Type": "Image", "X": 0.5, "Width": 0.5, "Height": 0.5, "Data":
            "iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAAAAAA6fptVAAAACklEQVR42mNgAAAAAgAB5Sfe/AAAAABJRU5ErkJggg=="}
    ]}
]})";

static QImage Draw(const UDF::Design &labels, int label) {
    return Rendering::DrawLabels(labels, {label}, 300, QImage::Format_Mono);
}

static bool IsBlack(const QImage &image, int x, int y) { return qGray(image.pixel(x, y)) == 0; }

class LabelDesignTest : public QObject {
    Q_OBJECT

    const std::string file = qgetenv("ZEKO_ROOT").toStdString() + "/label.twx";

private slots:
    void NoLabelComesFromAnotherEncoding() {
        // The sample has no prompts of its own, so one with a choice is put in, since a choice can
        // end up on the label too.
        const QString whole = QString(design).replace(
            "\"Labels\"", R"("Prompts": [{"Text": "Size", "Choices": ["Large"]}], "Labels")");
        for (const auto &[text, isPrinted] :
             {std::pair("Valve", true), {"Large", true}, {"White labels", false}}) {
            const QString changed = QString(whole).replace(text, "Öl");
            QVERIFY(UDF::Design::Parse(changed.toStdString()));
            // In Latin-1 Ö is a single byte that cannot stand before an l in UTF-8. Such text is
            // refused where it may be printed and accepted in the media name.
            QCOMPARE(!UDF::Design::Parse(changed.toLatin1().toStdString()), isPrinted);
        }
    }

    void SavedDesignsLookTheSame() {
        const auto original = UDF::Design::Parse(design);
        QVERIFY(original && original->Save(file));
        const auto saved = UDF::Design::Load(file);
        QVERIFY(saved);
        // Compared as images, since the saved text need not match the original's wording.
        for (const int label : {0, 1})
            QCOMPARE(Draw(*saved, label), Draw(*original, label));

        const QImage first = Draw(*saved, 0);
        QCOMPARE(first.size(), QSize(300, 150));
        // The line lies on the upper edge and 0.02 inch is 6 dots, so row 1 is black even with
        // half of the line cut off. Row 140 lies below the barcode, which ends at 0.4 inch or row
        // 120.
        QVERIFY(IsBlack(first, 150, 1));
        QVERIFY(!IsBlack(first, 150, 140));
        const QImage second = Draw(*saved, 1);
        QVERIFY(IsBlack(second, 225, 75) && !IsBlack(second, 75, 75));

        QCOMPARE(Printing::UdfDesignHandler().GetMediaName(file), "White labels");
        std::ifstream stream(file);
        QCOMPARE(UDF::UdfSerializer::GetHeaderDataValue(stream, "WasPrintEngineValidated"), "True");

        // JSON has no infinity, so saving fails, and the file saved before must still load.
        original->GetActiveRegion().pageProperties.webWidth =
            std::numeric_limits<double>::infinity();
        QVERIFY(!original->Save(file));
        QVERIFY(UDF::Design::Load(file));
    }

    void ForeignFilesAreNoDesigns() {
        const QByteArray whole = design;
        // The million brackets would exhaust the stack of a parser that follows each level. With
        // the comma and the blank in the search text only the item's type is replaced, not the key
        // Lines.
        for (const QByteArray &text :
             {QByteArray(), whole.chopped(10), QByteArray("{}"), QByteArray("[]"),
              QByteArray("{\"Labels\":") + QByteArray(1'000'000, '['),
              QByteArray(whole).replace("\"Lines\", ", "\"Circle\", "),
              QByteArray(whole).replace("EAN-13", "EAN-14"),
              // A fixed text that the barcode cannot hold, and pictures that are damaged or too
              // large to be unpacked: they would be missing on the label.
              QByteArray(whole).replace("4006381333931\", \"Prompt\": 1", "Valve\""),
              QByteArray(whole).replace("iVBOR", "iVBOS"),
              QByteArray(whole).replace("AAAAEAAAABCAAAAAA6fptV", "AA6mAAAOpgCAAAAACluSqe")}) {
            std::ofstream(file) << text.toStdString();
            QVERIFY(!UDF::Design::Load(file));
            QCOMPARE(Printing::UdfDesignHandler().GetMediaName(file), "");
        }
        QVERIFY(!UDF::Design::Load(file + "x"));
    }

    /// Its rectangle is 0.8 of the label's 1 inch wide.
    void BarcodeTakesWhatItCanPrint_data() {
        QTest::addColumn<QByteArray>("symbology");
        QTest::addColumn<std::string>("text");
        QTest::addColumn<bool>("isTaken");

        const auto row = [](const QByteArray &symbology, const std::string &text, bool isTaken) {
            QTest::newRow((symbology + " " + QByteArray::fromStdString(text.substr(0, 30))).data())
                << symbology << text << isTaken;
        };
        // Weighted 1 and 3 by turns, the first twelve digits add up to 83, and 7 is missing to 90.
        row("EAN-13", "5901234123457", true);
        row("EAN-13", "5901234123458", false); // the last digit checks the others
        // A whole UPC-A, or a number that lacks one of its digits.
        row("EAN-13", "036000291452", false);
        for (const char *text : {"Valve", "400", "5901234"})
            row("EAN-13", text, false);
        row("UPC-A", "036000291452", true);
        row("UPC-A", "03600029145", false);
        row("Code 39", "LOT-77A", true);
        // Code 39 has no small letters.
        row("Code 39", "Lot-77a", false);
        row("Code 128", "Lot-77a", true);
        // Code 128 takes 11 modules a character and 35 for start, check and stop. At one dot each,
        // 20 characters make 255, more than the rectangle's 240 dots, but from dot 30 they end at
        // 285 of the label's 300. With 22 characters they make 277 and would end at 307.
        row("Code 128", std::string(20, 'a'), true); // over the edge of its rectangle alone
        row("Code 128", std::string(22, 'a'), false);
        row("Code 128", "ÖÖÖÖÖÖÖÖÖÖÖÖ", true); // a character each, not the two of UTF-8
        row("Code 128", "5 Ω", false);
        // This much text needs a symbol of about 150 modules a side, and the rectangle is only 60
        // dots high.
        row("QR Code", std::string(2000, 'a'), false);
    }
    void BarcodeTakesWhatItCanPrint() {
        QFETCH(QByteArray, symbology);
        QFETCH(std::string, text);
        const auto labels =
            UDF::Design::Parse(QByteArray(design).replace("EAN-13", symbology).toStdString());
        QTEST(labels->IsValidBarcode(1, text, 300), "isTaken");
        // No barcode takes its text from prompt 2, so there is nothing to refuse there.
        QVERIFY(labels->IsValidBarcode(2, text, 300));
    }

    void OfferedNumbersNeedNoCheckDigit() {
        const auto labels = UDF::Design::Parse(design);
        // The number is the sample's 4006381333931 without its last digit. It is accepted because
        // the prompt offers it, and a number of the same length that is not offered is refused.
        labels->prompts = {{"Article", "picklist", {"400638133393"}}};
        QVERIFY(labels->IsValidBarcode(1, "400638133393", 300));
        QVERIFY(!labels->IsValidBarcode(1, "400638133394", 300));
    }

    void PromptsFillTheirItems() {
        const auto labels = UDF::Design::Parse(design);
        const QImage before = Draw(*labels, 0);
        labels->SetPromptValue(2, "5901234123457");
        QCOMPARE(Draw(*labels, 0), before);
        labels->SetPromptValue(1, "5901234123457");
        QVERIFY(Draw(*labels, 0) != before);
    }

    void SizesThatCannotBeDrawnGiveNothing_data() {
        QTest::addColumn<double>("width");
        QTest::addColumn<double>("height");
        QTest::addColumn<uint>("dotsPerInch");

        QTest::newRow("no width") << 0.0 << 1.0 << 300u;
        QTest::newRow("negative") << -1.0 << -1.0 << 300u;
        QTest::newRow("no resolution") << 1.0 << 1.0 << 0u;
        // 1e300 inches fit no integer number of dots, and the 100 inches square of the next row
        // make 30,000 by 30,000 dots.
        QTest::newRow("long") << 1.0 << 1e300 << 300u;
        QTest::newRow("large") << 100.0 << 100.0 << 300u;
    }

    void SizesThatCannotBeDrawnGiveNothing() {
        QFETCH(double, width);
        QFETCH(double, height);
        QFETCH(uint, dotsPerInch);
        UDF::Design labels;
        labels.GetActiveRegion().width = width;
        labels.GetActiveRegion().height = height;
        QVERIFY(Rendering::DrawLabels(labels, {0}, dotsPerInch, QImage::Format_Mono).isNull());
    }

    /// Positions come from outside and may lie anywhere.
    void ItemsOutsideTheLabelAreCut() {
        UDF::Design labels;
        auto line = std::make_shared<UDF::PolyLine>();
        // The ends are far beyond the range of an int, so they have to be cut before they become
        // dots.
        line->SetPoints({{-1e300, 0.5}, {1e300, 0.5}});
        auto lines = std::make_shared<UDF::PolyPolyLineEntity>();
        lines->SetLineThickness(0.05);
        lines->AddPolyline(line);
        labels.labels = {{lines}, {}};
        const QImage row = Rendering::DrawLabels(labels, {0, 1}, 300, QImage::Format_Mono);
        QCOMPARE(row.width(), 600);
        // The labels stand side by side, 300 dots each: column 310 belongs to the empty second
        // one, into which the line must not run.
        QVERIFY(IsBlack(row, 10, 150) && IsBlack(row, 290, 150) && !IsBlack(row, 310, 150));
    }

    /// A logo in a light colour or a translucent one, thin lines in a large picture, also on the
    /// transparent ground of one that is black alone, and a small picture, whose shades take the
    /// printer's dots.
    void PicturesPrintTheirShades_data() {
        QTest::addColumn<int>("side");
        QTest::addColumn<Qt::BrushStyle>("pattern");
        QTest::addColumn<QColor>("color");
        QTest::addColumn<double>("black");
        QTest::addColumn<QImage::Format>("format");

        constexpr auto Colored = QImage::Format_ARGB32;
        QTest::newRow("yellow") << 1200 << Qt::SolidPattern << QColor(255, 210, 0) << 0.2
                                << Colored;
        QTest::newRow("dark blue")
            << 1200 << Qt::SolidPattern << QColor(0, 0, 150) << 0.9 << Colored;
        // One row in eight is black, hence 0.125. For the translucent rows below, an alpha of 100
        // out of 255 over white gives about 0.4.
        QTest::newRow("thin lines")
            << 1200 << Qt::HorPattern << QColor(Qt::black) << 0.125 << Colored;
        QTest::newRow("black alone")
            << 1200 << Qt::HorPattern << QColor(Qt::black) << 0.125 << QImage::Format_Mono;
        QTest::newRow("translucent")
            << 1200 << Qt::SolidPattern << QColor(0, 0, 0, 100) << 0.4 << Colored;
        QTest::newRow("small") << 1 << Qt::SolidPattern << QColor(0, 0, 0, 100) << 0.4 << Colored;
    }

    void PicturesPrintTheirShades() {
        QFETCH(int, side);
        QFETCH(Qt::BrushStyle, pattern);
        QFETCH(QColor, color);
        // A side of 1200 pixels shrinks to the label's 150 dots, eight to one, so a line of the
        // pattern is thinner than a dot. The picture of one pixel is stretched over the whole
        // label instead.
        QImage picture(side, side, QImage::Format_ARGB32);
        picture.fill(Qt::transparent);
        QPainter(&picture).fillRect(picture.rect(), QBrush(color, pattern));
        QFETCH(QImage::Format, format);
        QBuffer file;
        // For the format of one bit the two entries make index 0 transparent and index 1 black.
        // The other format has no colour table.
        picture.convertToFormat(format, {0, qRgb(0, 0, 0)}).save(&file, "PNG");
        const auto labels = UDF::Design::Parse(
            R"({"Part":{"Width":0.5,"Height":0.5},"Labels":[{"Items":[{"Type":"Image","Width":0.5,"Height":0.5,"Data":")" +
            file.data().toBase64().toStdString() + R"("}]}]})");
        const QImage label = Draw(*labels, 0);
        int dots = 0;
        for (int y = 0; y < label.height(); ++y)
            for (int x = 0; x < label.width(); ++x)
                dots += IsBlack(label, x, y);
        QFETCH(double, black);
        const double share = static_cast<double>(dots) / (label.width() * label.height());
        QVERIFY2(std::abs(share - black) < 0.05, qPrintable(QString::number(share)));
    }

    /// Elsewhere Qt takes several threads, and one label in a hundred gets dots that are wrong.
    void LabelsAreDrawnByOneThread() {
        const auto item = std::make_shared<NotingItem>();
        UDF::Design labels;
        labels.labels = {{item}};
        // The label is drawn before the flag is read, since && evaluates its left side first.
        QVERIFY(!Draw(labels, 0).isNull() && item->isDrawnInPool);
    }
};

ZEKO_TEST_MAIN(QGuiApplication, LabelDesignTest)
#include "LabelDesignTest.moc"
