/*
 * Draws a text of a label design and converts it from and to JSON, where the font's family and
 * size are stored under the same member names that ReadFont looks up.
 */
#include "engine/TextItem.h"

#include <QPainter>

using namespace PrintEngine::UDF;

static UdfFont ReadFont(const rapidjson::Value &object) {
    // Read changes points in place, so 12 is the size wherever it leaves them alone.
    double points = 12;
    JsonMember::Read(object, "Points", points);
    return {std::string(JsonMember::Text(object, "Font")), points};
}

TextItem::TextItem(const TalvoConvertHelper::Point &position, UdfFont font, std::string newText)
    : position(position), font(std::move(font)) {
    // The text is an inherited member and cannot stand in the initializer list.
    text = std::move(newText);
}

TextItem::TextItem(const rapidjson::Value &object)
    : PromptedItem(object), position(ReadPosition(object)), font(ReadFont(object)) {}

void TextItem::Draw(QPainter &painter, double dotsPerInch) const {
    painter.setFont(font.ToFont());
    painter.setPen(Qt::black);
    // The rectangle serves only as a starting point: without alignment flags the text begins at
    // its top left corner, and TextDontClip lets it run beyond.
    painter.drawText(QRectF(ToDots(position, dotsPerInch), QSizeF()), Qt::TextDontClip,
                     QString::fromStdString(text));
}

void TextItem::Write(JsonMember::Writer &writer) const {
    JsonMember::Write(writer, "Type", "Text");
    LabelItem::Write(writer, position);
    JsonMember::Write(writer, "Font", font.GetFamily());
    JsonMember::Write(writer, "Points", font.GetPoints());
    WriteText(writer);
}
