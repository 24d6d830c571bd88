#include "engine/BarcodeItem.h"

#include "engine/Barcode.h"

using namespace PrintEngine::UDF;
using namespace PrintEngine::Rendering;

BarcodeItem::BarcodeItem(const rapidjson::Value &object)
    : PromptedItem(object), rectangle(ReadRectangle(object)),
      symbology(JsonMember::Text(object, "Symbology")) {}

bool BarcodeItem::Accepts(const std::string &newText) const {
    return Barcode::IsValid(symbology, newText);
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
