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
    /// False for an unknown symbology, and for fixed text that it cannot hold.
    bool IsPrintable() const;
    /// False when a digit is missing, which makes another number of the others.
    bool IsWhole(const std::string &newText) const;
    /// Whether the text can be printed: the symbology can hold it, and a label of this size, in
    /// inches, is long enough for its bars.
    bool Accepts(const std::string &newText, const QSizeF &label, double dotsPerInch) const;

private:
    const QRectF rectangle;
    const std::string symbology;
};
} // namespace PrintEngine::UDF
