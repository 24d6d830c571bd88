#pragma once

#include "engine/LabelItem.h"

namespace PrintEngine::UDF {
class BarcodeItem : public PromptedItem {
public:
    explicit BarcodeItem(const rapidjson::Value &object);
    void Draw(QPainter &painter, double dotsPerInch) const override;
    void Write(JsonMember::Writer &writer) const override;
    std::shared_ptr<LabelItem> WithText(const std::string &newText) const override {
        return PromptedItem::WithText(*this, newText);
    }
    /// Whether the symbology can hold the text.
    bool Accepts(const std::string &newText) const;

private:
    const QRectF rectangle;
    const std::string symbology;
};
} // namespace PrintEngine::UDF
