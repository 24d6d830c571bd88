#include "engine/LabelItem.h"

#include "engine/BarcodeItem.h"
#include "engine/ImageItem.h"
#include "engine/PolyPolyLineEntity.h"
#include "engine/TextItem.h"

#include <algorithm>

using namespace PrintEngine::UDF;
using PrintEngine::TalvoConvertHelper::Point;
using rapidjson::Value;

bool LabelItem::IsUtf8(std::string_view text) {
    return QUtf8StringView(text.data(), static_cast<qsizetype>(text.size())).isValidUtf8();
}

// IsPrintable is a question to the finished item, so it is built first and dropped on a no; the
// caller then gets an empty pointer, as for an unknown type.
template <typename Item> static std::shared_ptr<LabelItem> Printable(const Value &object) {
    auto item = std::make_shared<Item>(object);
    return item->IsPrintable() ? item : nullptr;
}

std::shared_ptr<LabelItem> LabelItem::Read(const Value &object) {
    if (!IsUtf8(JsonMember::Text(object, "Text")))
        return {};
    const auto type = JsonMember::Text(object, "Type");
    if (type == "Text")
        return std::make_shared<TextItem>(object);
    if (type == "Barcode")
        return Printable<BarcodeItem>(object);
    if (type == "Image")
        return Printable<ImageItem>(object);
    if (type == "Lines")
        return std::make_shared<PolyPolyLineEntity>(object);
    return {};
}

Point LabelItem::ReadPosition(const Value &object) {
    Point position;
    JsonMember::Read(object, "X", position.rx());
    JsonMember::Read(object, "Y", position.ry());
    return position;
}

QRectF LabelItem::ReadRectangle(const Value &object) {
    // A default QSizeF measures -1 by -1, hence the explicit zeros as starting values.
    QSizeF size(0, 0);
    JsonMember::Read(object, "Width", size.rwidth());
    JsonMember::Read(object, "Height", size.rheight());
    return {ReadPosition(object), size};
}

void LabelItem::Write(JsonMember::Writer &writer, const Point &position) {
    JsonMember::Write(writer, "X", position.x());
    JsonMember::Write(writer, "Y", position.y());
}

void LabelItem::Write(JsonMember::Writer &writer, const QRectF &rectangle) {
    Write(writer, rectangle.topLeft());
    JsonMember::Write(writer, "Width", rectangle.width());
    JsonMember::Write(writer, "Height", rectangle.height());
}

// The limit applies to inches, before the resolution comes in: at 300 dots per inch, 1000 inches
// become 200 and so 60000 dots.
double LabelItem::ToDots(double inches, double dotsPerInch) {
    static constexpr double Farthest = 200;
    return std::clamp(inches, -Farthest, Farthest) * dotsPerInch;
}

QPointF LabelItem::ToDots(const Point &position, double dotsPerInch) {
    return {ToDots(position.x(), dotsPerInch), ToDots(position.y(), dotsPerInch)};
}

QRectF LabelItem::ToDots(const QRectF &rectangle, double dotsPerInch) {
    // Each corner is limited by itself, so a rectangle from 150 to 250 inches keeps its left edge
    // and ends at 200.
    return {ToDots(rectangle.topLeft(), dotsPerInch), ToDots(rectangle.bottomRight(), dotsPerInch)};
}

PromptedItem::PromptedItem(const Value &object) {
    JsonMember::Read(object, "Text", text);
    JsonMember::Read(object, "Prompt", prompt);
}

void PromptedItem::WriteText(JsonMember::Writer &writer) const {
    JsonMember::Write(writer, "Text", text);
    JsonMember::Write(writer, "Prompt", prompt);
}
