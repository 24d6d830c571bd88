/*
 * Reads, draws and writes the items of a label: texts, barcodes, images and lines. LabelItem::Read
 * chooses the class by "Type", and the constructor fetches its members through JsonMember, where a
 * missing one becomes a default and not an error. Draw converts inches to dots, with lengths
 * limited on the way. Each Write puts out the keys that its constructor reads, so a new member
 * belongs in both; the braces around them are the caller's task.
 */
#include "engine/LabelItems.h"

#include "engine/Barcode.h"
#include "engine/JsonMember.h"

#include <QImage>
#include <QPainter>
#include <QPainterPath>

#include <algorithm>

using namespace PrintEngine::UDF;
using PrintEngine::Rendering::Barcode::IsValid;
using PrintEngine::TalvoConvertHelper::Point;
using rapidjson::Value;

/// Larger than any label, small enough for the painter.
static constexpr double LargestLength = 200;

static double Length(double inches) { return std::clamp(inches, -LargestLength, LargestLength); }

// The limit comes before the multiplication, so it is 200 inches at any resolution: 1000 inches at
// 300 dots per inch give 60000 dots.
static Point Dots(const Point &point, double dotsPerInch) {
    return Point(Length(point.x()), Length(point.y())) * dotsPerInch;
}

// Limits both corners, not the size: with X 150 and Width 100 the right edge moves from 250 to
// 200, and 50 inches of width remain.
static QRectF Dots(const QRectF &rectangle, double dotsPerInch) {
    return {Dots(rectangle.topLeft(), dotsPerInch), Dots(rectangle.bottomRight(), dotsPerInch)};
}

static Point ReadPosition(const Value &object) {
    return {JsonMember::Real(object, "X"), JsonMember::Real(object, "Y")};
}

static QRectF ReadRectangle(const Value &object) {
    return {ReadPosition(object),
            QSizeF(JsonMember::Real(object, "Width"), JsonMember::Real(object, "Height"))};
}

static void Write(JsonWriter &writer, const char *key, double number) {
    writer.Key(key);
    writer.Double(number);
}

static void Write(JsonWriter &writer, const char *key, const std::string &text) {
    writer.Key(key);
    writer.String(text.data(), static_cast<rapidjson::SizeType>(text.size()));
}

static void Write(JsonWriter &writer, const char *key, const char *text) {
    writer.Key(key);
    writer.String(text);
}

// Opens no object of its own: X and Y go into the one that is open, beside an item's other members
// or alone for a point of a line.
static void Write(JsonWriter &writer, const Point &position) {
    Write(writer, "X", position.x());
    Write(writer, "Y", position.y());
}

static void Write(JsonWriter &writer, const QRectF &rectangle) {
    Write(writer, rectangle.topLeft());
    Write(writer, "Width", rectangle.width());
    Write(writer, "Height", rectangle.height());
}

// The names here have to match those that the classes write as "Type", or saved items would be
// left out on the next load.
std::shared_ptr<LabelItem> LabelItem::Read(const Value &object) {
    const auto type = JsonMember::Text(object, "Type");
    if (type == "Text")
        return std::make_shared<TextItem>(object);
    if (type == "Barcode")
        return std::make_shared<BarcodeItem>(object);
    if (type == "Image")
        return std::make_shared<ImageItem>(object);
    if (type == "Lines")
        return std::make_shared<PolyPolyLineEntity>(object);
    return {};
}

// The leading :: in these methods is needed, as the member Write hides the free functions of that
// name inside the classes.
void PromptedItem::WriteText(JsonWriter &writer) const {
    ::Write(writer, "Text", text);
    writer.Key("Prompt");
    writer.Uint(prompt);
}

// The text belongs to the base class and can only be set in the body. The prompt keeps its 0, so
// the text counts as fixed.
TextItem::TextItem(Point position, UdfFont font, const std::string &newText)
    : position(position), font(std::move(font)) {
    text = newText;
}

// The font gets 12 points when "Points" is missing or no number.
TextItem::TextItem(const Value &object)
    : position(ReadPosition(object)),
      font(std::string(JsonMember::Text(object, "Font")), JsonMember::Real(object, "Points", 12)) {
    text = JsonMember::Text(object, "Text");
    prompt = JsonMember::Number(object, "Prompt");
}

void TextItem::Draw(QPainter &painter, double dotsPerInch) const {
    painter.setFont(font.ToFont());
    painter.setPen(Qt::black);
    // A rectangle makes the position the text's top left corner, where a bare point would be its
    // baseline. It has no size, so TextDontClip must let the text run beyond it. Only the position
    // is scaled here; the resolution does not reach the font.
    painter.drawText(QRectF(Dots(position, dotsPerInch), QSizeF()), Qt::TextDontClip,
                     QString::fromStdString(text));
}

void TextItem::Write(JsonWriter &writer) const {
    ::Write(writer, "Type", "Text");
    ::Write(writer, position);
    ::Write(writer, "Font", font.GetFamily());
    ::Write(writer, "Points", font.GetPoints());
    WriteText(writer);
}

BarcodeItem::BarcodeItem(const Value &object)
    : rectangle(ReadRectangle(object)), symbology(JsonMember::Text(object, "Symbology")) {
    text = JsonMember::Text(object, "Text");
    prompt = JsonMember::Number(object, "Prompt");
}

bool BarcodeItem::Accepts(const std::string &newText) const { return IsValid(symbology, newText); }

void BarcodeItem::Draw(QPainter &painter, double dotsPerInch) const {
    PrintEngine::Rendering::Barcode::Draw(painter, Dots(rectangle, dotsPerInch), symbology, text);
}

void BarcodeItem::Write(JsonWriter &writer) const {
    ::Write(writer, "Type", "Barcode");
    ::Write(writer, rectangle);
    ::Write(writer, "Symbology", symbology);
    WriteText(writer);
}

ImageItem::ImageItem(const Value &object) : rectangle(ReadRectangle(object)) {
    const auto data = JsonMember::Text(object, "Data");
    // fromRawData only borrows the characters from the document, which saves a copy of a long
    // text. The decoded bytes are the item's own, so it can outlive the document.
    png = QByteArray::fromBase64(
        QByteArray::fromRawData(data.data(), static_cast<qsizetype>(data.size())));
}

void ImageItem::Draw(QPainter &painter, double dotsPerInch) const {
    // The picture is decoded at each drawing and stretched to the rectangle. Bytes that are no PNG
    // give a null image, for which the painter draws nothing.
    painter.drawImage(Dots(rectangle, dotsPerInch), QImage::fromData(png, "PNG"));
}

void ImageItem::Write(JsonWriter &writer) const {
    ::Write(writer, "Type", "Image");
    ::Write(writer, rectangle);
    ::Write(writer, "Data", png.toBase64().toStdString());
}

PolyPolyLineEntity::PolyPolyLineEntity(const Value &object)
    : closed(JsonMember::Flag(object, "Closed")), filled(JsonMember::Flag(object, "Filled")),
      rounded(JsonMember::Flag(object, "Rounded")),
      thickness(JsonMember::Real(object, "Thickness")) {
    for (const Value &line : JsonMember::Elements(object, "Lines")) {
        std::vector<Point> points;
        for (const Value &point : JsonMember::Elements(line, "Points"))
            points.push_back(ReadPosition(point));
        lines.push_back(std::make_shared<PolyLine>());
        lines.back()->SetPoints(points);
    }
}

void PolyPolyLineEntity::Draw(QPainter &painter, double dotsPerInch) const {
    // Qt has no meaning for a negative width, so it becomes 0, which Qt draws one dot wide. A
    // thickness of 0.01 inch at 300 dots per inch gives 3 dots.
    QPen pen(Qt::black, std::max(Length(thickness), 0.0) * dotsPerInch);
    pen.setCapStyle(rounded ? Qt::RoundCap : Qt::FlatCap);
    painter.setPen(pen);
    painter.setBrush(filled ? QBrush(Qt::black) : QBrush());
    for (const auto &line : lines) {
        QPolygonF polygon;
        for (const Point &point : line->GetPoints())
            polygon.append(Dots(point, dotsPerInch));
        // Each line has its own path. In a common one, Qt's odd-even rule would leave holes where
        // filled lines overlap.
        QPainterPath path;
        path.addPolygon(polygon);
        // Joins the last point to the first, so that the outline has a corner there and not two
        // ends. Filling does not depend on it, as Qt closes open paths for that.
        if (closed)
            path.closeSubpath();
        painter.drawPath(path);
    }
}

void PolyPolyLineEntity::Write(JsonWriter &writer) const {
    ::Write(writer, "Type", "Lines");
    ::Write(writer, "Thickness", thickness);
    for (const auto &[key, value] : {std::pair("Closed", closed), std::pair("Filled", filled),
                                     std::pair("Rounded", rounded)}) {
        writer.Key(key);
        writer.Bool(value);
    }
    writer.Key("Lines");
    writer.StartArray();
    for (const auto &line : lines) {
        writer.StartObject();
        writer.Key("Points");
        writer.StartArray();
        for (const Point &point : line->GetPoints()) {
            writer.StartObject();
            ::Write(writer, point);
            writer.EndObject();
        }
        writer.EndArray();
        writer.EndObject();
    }
    writer.EndArray();
}
