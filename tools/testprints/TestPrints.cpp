// Writes the test labels as print files into a folder: patterns that show how even a printhead
// prints.
#include "engine/FileStream.h"
#include "engine/JsonImporterExporter.h"
#include "engine/Lz4Text.h"

#include <QBuffer>
#include <QCryptographicHash>
#include <QDataStream>
#include <QImage>
#include <QUuid>

#include <cmath>
#include <cstdlib>

namespace {
/// Whether a dot is set.
using Pattern = std::function<bool(int x, int y)>;

struct Resolution {
    int across, along; ///< dots per inch
};

// The strings besides name and time are pieces of finished JSON that Write puts in unchanged. A
// header must begin with a comma, because it follows another member; layers and contents have
// none, as they are joined with commas.
struct TestPrint {
    QString name, time, header; ///< the header's further members
    QSize bitmap, label;        ///< in dots; in thousandths of an inch
    Resolution resolution;
    QStringList layers, contents; ///< further members of the page's contents
    QString afterPage;
};
} // namespace

/// A whole bitmap file of one bit a dot. Colour layers begin with the lowest row, as the printer's
/// ink-jet software writes them.
static std::vector<unsigned char> MakeBitmap(QSize size, Resolution resolution, bool isColour,
                                             const Pattern &isSet) {
    // The 62 bytes are 14 of the file header, 40 of the info header and 8 for the two palette
    // entries.
    static constexpr quint32 HeaderBytes = 62, InfoBytes = 40;
    static constexpr double InchesPerMeter = 39.37;
    // Rows of a bitmap file are filled up to whole groups of 32 bits: 1188 dots take 38 groups, or
    // 152 bytes.
    const int rowBytes = (size.width() + 31) / 32 * 4;
    const auto dots = [](int perInch) {
        // The file wants dots per metre: 300 per inch become 11811.
        return static_cast<qint32>(std::lround(perInch * InchesPerMeter));
    };

    QByteArray file;
    QDataStream stream(&file, QIODevice::WriteOnly);
    // QDataStream writes the high byte first by default, while bitmap files want the low one
    // first.
    stream.setByteOrder(QDataStream::LittleEndian);
    stream.writeRawData("BM", 2);
    stream << HeaderBytes + static_cast<quint32>(rowBytes * size.height()) << quint32(0)
           << HeaderBytes;
    // A negative height tells readers that the top row comes first. The sign has to agree with the
    // order of the rows written below.
    stream << InfoBytes << qint32(size.width()) << qint32(isColour ? size.height() : -size.height())
           << quint16(1) << quint16(1) << quint32(0) << quint32(rowBytes * size.height())
           << dots(resolution.across) << dots(resolution.along) << quint32(isColour ? 2 : 0)
           << quint32(0);
    // A clear bit picks the first entry and a set bit the second, so a dot set by the pattern is
    // white by this palette.
    stream << quint32(0) << quint32(0x00FFFFFF); // black, white

    for (int row = 0; row < size.height(); ++row) {
        // The pattern is asked in picture coordinates, y downwards, whichever row is written
        // first.
        const int y = isColour ? size.height() - 1 - row : row;
        QByteArray bits(rowBytes, '\0');
        for (int x = 0; x < size.width(); ++x)
            if (isSet(x, y))
                bits[x / 8] = static_cast<char>(bits[x / 8] | 0x80 >> x % 8);
        stream.writeRawData(bits.constData(), rowBytes);
    }
    return {file.begin(), file.end()};
}

/// Black squares, beginning with a black one of which some dots are cut off. A set dot is white.
static Pattern Checkerboard(int square, int cutOff = 0) {
    // With squares of 48 and a cut of 12, the first square ends after 36 dots and the others are
    // whole. The cut must stay below the size of a square for the corner to be black.
    return [=](int x, int y) { return ((x + cutOff) / square + y / square) % 2 != 0; };
}

/// Five triangles in each row of a picture of this size; each ink has a row.
static constexpr QSize PreviewSize(443, 320);
// Goes with the picture's height: four rows of 80 make up its 320.
static constexpr int Inks = 4;
static bool IsInTriangle(double x, double y, int ink) {
    static constexpr double Margin = 8, Pitch = 88, Height = 64, HalfWidth = 36, RowHeight = 80;
    // Measured from the tip of the ink's row and from the left margin. The triangle widens evenly:
    // 32 below the tip it reaches 18 to each side, half of HalfWidth. A sixth one would begin at
    // 448, beyond the width of 443.
    const double below = y - ink * RowHeight - Margin, right = x - Margin;
    return below >= 0 && below < Height && right >= 0 &&
           std::abs(std::fmod(right, Pitch) - HalfWidth) <= HalfWidth * below / Height;
}

static QString Layer(const std::vector<unsigned char> &bitmap, const QString &colour) {
    // Both values go in with one call, so nothing in the packed text can be taken for a place
    // marker. Without a colour the member is left out altogether.
    return QString(R"({"Bitmap":"%1","Compression":"lz4"%2})")
        .arg(QString::fromStdString(Lz4Text::Pack(bitmap)),
             colour.isEmpty() ? "" : R"(,"Color":)" + colour);
}

static QString Colour(int red, int green, int blue) {
    return QString(R"({"Red":%1,"Green":%2,"Blue":%3})").arg(red).arg(green).arg(blue);
}

/// Squares of black.
static TestPrint MakeCheckerboard(const QString &name, const QString &time, int dotsPerInch,
                                  QSize bitmap, QSize label, const Pattern &pattern,
                                  const QString &header = {}, bool isForAccessory = false) {
    // Even the accessory's layer, which names black as its colour, is written with the top row
    // first, unlike the ink layers.
    const Resolution resolution{dotsPerInch, dotsPerInch};
    return {name,
            time,
            R"(,"JobSource":"TWX","PrintSides":"Simplex")" + header,
            bitmap,
            label,
            resolution,
            {Layer(MakeBitmap(bitmap, resolution, false, pattern),
                   isForAccessory ? Colour(0, 0, 0) : QString())},
            {R"("PrePrintOperations":[])"},
            isForAccessory ? R"({"SetByPrinter":"SetByPrinter"})" : R"({"Cut":"Shear"})"};
}

static TestPrint MakeInkPattern() {
    // 2560 dots at 1200 per inch and 1770 at 600 give the label of 2.133 by 2.95 inches further
    // down.
    static constexpr QSize bitmap(2560, 1770);
    static constexpr Resolution resolution{1200, 600};
    static const QRgb colours[Inks] = {qRgb(0, 255, 255), qRgb(255, 0, 255), qRgb(255, 255, 0),
                                       qRgb(0, 0, 0)};
    QImage preview(PreviewSize, QImage::Format_RGB32);
    preview.fill(Qt::white);
    QStringList layers;
    for (int ink = 0; ink < Inks; ++ink) {
        // Preview and layer ask the same function, so the small picture shows what is printed.
        for (int y = 0; y < preview.height(); ++y)
            for (int x = 0; x < preview.width(); ++x)
                if (IsInTriangle(x, y, ink))
                    preview.setPixel(x, y, colours[ink]);
        layers += Layer(MakeBitmap(bitmap, resolution, true,
                                   [ink](int x, int y) {
                                       // Dots are scaled to the preview's size, separately for
                                       // each direction because the resolutions differ: x = 1280
                                       // of 2560 becomes 221.5 of 443.
                                       return IsInTriangle(
                                           x * double(PreviewSize.width()) / bitmap.width(),
                                           y * double(PreviewSize.height()) / bitmap.height(), ink);
                                   }),
                        Colour(qRed(colours[ink]), qGreen(colours[ink]), qBlue(colours[ink])));
    }
    QBuffer png;
    preview.save(&png, "PNG");
    const std::vector<unsigned char> bytes(png.data().begin(), png.data().end());
    return {"CmykTestPrint",
            "20231214155153",
            R"(,"DisableSubstratePartMatch":true)",
            bitmap,
            {2133, 2950},
            resolution,
            layers,
            {R"("PrePrintOperations":[{"SetQualityMode":"Default"}])",
             QString(R"("PagePreview":{"Data":"%1","Compression":"lz4","Format":"PNG"})")
                 .arg(QString::fromStdString(Lz4Text::Pack(bytes)))},
            R"({"Cut":"Shear"})"};
}

// Text that does not parse as JSON is not written, and the result is false, as it is when the
// export fails.
static bool Write(FileStream &file, const QString &json) {
    // That of print files; stored pages have another.
    static constexpr unsigned char identifier[] = {0x7f, 0x42, 0xee, 0x41, 0xa9, 0x1d, 0x40, 0x90,
                                                   0x9b, 0xec, 0xff, 0x7a, 0x66, 0x14, 0xcc, 0x22};
    JsonImporterExporter record;
    return !record.GetDocument().Parse(json.toStdString().c_str()).HasParseError() &&
           record.ExportData(file, identifier);
}

static bool Write(const TestPrint &print, const QString &folder) {
    // Made from the name, so a print has the same id at each run, and header and page agree on it.
    const QString id =
        QCryptographicHash::hash(print.name.toUtf8(), QCryptographicHash::Md5).toHex();
    const bool hasAuthor = print.name == "AccessoryTestPrint_300" || print.name == "K204_300";
    const QString header =
        QString(
            R"({"JobID":"%1","JobName":"%2","JobCreator":"%3","JobTime":"%4","NumberOfPages":1,)"
            R"("SubstratePart":"LABEL-4X6","JobType":"Print"%5})")
            .arg(id, print.name, hasAuthor ? "factory" : "", print.time, print.header);
    // The file name is given for prints with a single layer. The packed layers go in with the last
    // call, so that no later one searches them for place markers.
    const QString page =
        QString(R"({%1"JobID":"%2","PageNumber":0,"LabelWidth":%3,"LabelHeight":%4,"Pages":)"
                R"({"Layers":[%5],%6,"PostPrintOperations":[%7]}})")
            .arg(print.layers.size() == 1 ? R"("PrintFileName":"Page1.prn",)" : "", id)
            .arg(print.label.width())
            .arg(print.label.height())
            .arg(print.layers.join(','), print.contents.join(','), print.afterPage);
    FileStream file((folder + "/" + print.name + ".prn").toStdString(), FileStream::WRITE);
    // The header is the first record and the page the second; if the header fails, the page is not
    // tried.
    return Write(file, header) && Write(file, page);
}

int main(int argc, char **argv) {
    if (argc != 2)
        return EXIT_FAILURE;
    // A version 5 UUID follows from its name alone, so this one is the same at every run.
    const QString client =
        QUuid::createUuidV5(QUuid(), QString("test prints")).toString(QUuid::WithoutBraces);
    // Shared by both resolutions: 1188 dots at 300 per inch and 2376 at 600 are both 3.96 inches.
    const QSize label(3960, 1441);
    const TestPrint prints[] = {
        MakeCheckerboard("TestPrint_300", "20210323131759", 300, {1188, 432}, label,
                         Checkerboard(48, 12)),
        MakeCheckerboard("TestPrint_600", "20210323134426", 600, {2376, 864}, label,
                         Checkerboard(96, 23)),
        MakeCheckerboard("AccessoryTestPrint_300", "20240311124235", 300, {1188, 432}, label,
                         Checkerboard(48, 12),
                         R"(,"JobClientId":")" + client +
                             R"(","PrintStyle":0,"PrintSpeed":6000,"PrintDensity":0)",
                         true),
        MakeCheckerboard("AccessoryTestPrint_600", "20241120112610", 600, {2399, 998}, {3999, 1663},
                         Checkerboard(100),
                         R"(,"JobClientId":"","UserPostPrintOperation":"SetByPrinter",)"
                         R"("NumberOfDocuments":1,"Copies":1,"Collate":false)",
                         true),
        MakeCheckerboard("K204_300", "20221107101059", 300, {570, 432}, {1900, 1441},
                         Checkerboard(48)),
        MakeInkPattern(),
    };
    // Stops at the first print that cannot be written; files written before it stay in the folder.
    for (const TestPrint &print : prints)
        if (!Write(print, argv[1]))
            return EXIT_FAILURE;
    return EXIT_SUCCESS;
}
