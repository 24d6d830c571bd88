#pragma once

#include "common/JsonMember.h"
#include "engine/TalvoConvertHelper.h"

#include <QRectF>

#include <memory>

class QPainter;

/// What stands on a label. Positions and sizes are inches from the label's top left corner. Copies
/// of a design share its items, also with other threads, so a finished item never changes.
namespace PrintEngine::UDF {
class LabelItem {
public:
    virtual ~LabelItem() = default;
    virtual void Draw(QPainter &painter, double dotsPerInch) const = 0;
    /// Writes the members of the item's object in a design file.
    virtual void Write(JsonMember::Writer &writer) const = 0;

    /// Letters in another encoding would print as signs that stand for none.
    static bool IsUtf8(std::string_view text);
    /// Empty for an object that is no item, for a text in another encoding, and for a barcode that
    /// would be missing on its label.
    static std::shared_ptr<LabelItem> Read(const rapidjson::Value &object);

protected:
    static TalvoConvertHelper::Point ReadPosition(const rapidjson::Value &object);
    static QRectF ReadRectangle(const rapidjson::Value &object);
    static void Write(JsonMember::Writer &writer, const TalvoConvertHelper::Point &position);
    static void Write(JsonMember::Writer &writer, const QRectF &rectangle);

    /// Files hold any number: what lies far outside the label is brought nearer, so that the
    /// painter can count with it.
    static double ToDots(double inches, double dotsPerInch);
    static QPointF ToDots(const TalvoConvertHelper::Point &position, double dotsPerInch);
    static QRectF ToDots(const QRectF &rectangle, double dotsPerInch);
};

/// An item whose text may come from a prompt.
class PromptedItem : public LabelItem {
public:
    /// The same item with another text.
    virtual std::shared_ptr<LabelItem> WithText(const std::string &newText) const = 0;

    std::string text;
    std::uint32_t prompt = 0; ///< counted from 1; 0 for fixed text

protected:
    PromptedItem() = default;
    explicit PromptedItem(const rapidjson::Value &object);
    template <typename Item>
    static std::shared_ptr<LabelItem> WithText(const Item &item, const std::string &newText) {
        const auto copy = std::make_shared<Item>(item);
        copy->text = newText;
        return copy;
    }
    void WriteText(JsonMember::Writer &writer) const;
};
} // namespace PrintEngine::UDF
