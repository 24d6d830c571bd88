/*
 * Declares the text item of a label design, whose position and font are fixed for its lifetime.
 */
#pragma once

#include "engine/LabelItem.h"
#include "engine/UdfFont.h"

namespace PrintEngine::UDF {
class TextItem : public PromptedItem {
public:
    TextItem(const TalvoConvertHelper::Point &position, UdfFont font, std::string newText);
    explicit TextItem(const rapidjson::Value &object);
    const UdfFont &GetFont() const { return font; }
    void Draw(QPainter &painter, double dotsPerInch) const override;
    void Write(JsonMember::Writer &writer) const override;
    // Here *this has the static type TextItem, which the base class could not supply by itself.
    std::shared_ptr<LabelItem> WithText(const std::string &newText) const override {
        return PromptedItem::WithText(*this, newText);
    }

private:
    const TalvoConvertHelper::Point position;
    const UdfFont font;
};
} // namespace PrintEngine::UDF
