#include "engine/BarcodeItem.h"

#include "engine/Barcode.h"

using namespace PrintEngine::UDF;
using namespace PrintEngine::Rendering;

BarcodeItem::BarcodeItem(const rapidjson::Value &object)
    : PromptedItem(object), rectangle(ReadRectangle(object)),
      symbology(JsonMember::Text(object, "Symbology")) {}

bool BarcodeItem::IsPrintable() const {
    // That of a prompt is a sample, and an empty one is still to be filled in.
    return prompt > 0 || text.empty() ? Barcode::IsKnown(symbology)
                                      : !Barcode::Place({}, symbology, text).isNull();
}

bool BarcodeItem::IsWhole(const std::string &newText) const {
    return Barcode::IsWhole(symbology, newText);
}

bool BarcodeItem::Accepts(const std::string &newText, const QSizeF &label,
                          double dotsPerInch) const {
    const QRectF wanted = ToDots(rectangle, dotsPerInch);
    const QRectF bars = Barcode::Place(wanted, symbology, newText);
    // What the design itself puts over the edge is not the text's fault, nor is a rounded dot.
    const QRectF room = wanted.united({{}, label * dotsPerInch}).adjusted(-1, -1, 1, 1);
    return !bars.isNull() && room.contains(bars);
}

void BarcodeItem::Draw(QPainter &painter, double dotsPerInch) const {
    Barcode::Draw(painter, ToDots(rectangle, dotsPerInch), symbology, text);
}

void BarcodeItem::Write(JsonMember::Writer &writer) const {
    JsonMember::Write(writer, "Type", "Barcode");
    LabelItem::Write(writer, rectangle);
    JsonMember::Write(writer, "Symbology", symbology);
    WriteText(writer);
}
