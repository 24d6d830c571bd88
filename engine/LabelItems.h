/*
 * Gives everything on a label one interface, so that a design can read, hold, draw and save items
 * without knowing their kind. Texts and barcodes share PromptedItem, which Design looks for by
 * dynamic_cast when a prompt gets its value; images and lines derive from LabelItem directly and
 * take no part in that. Lines can also be built in code, through the setters and AddPolyline.
 */
#pragma once

#include "engine/TalvoConvertHelper.h"
#include "engine/UdfFont.h"

#include <rapidjson/document.h>
#include <rapidjson/writer.h>

#include <QByteArray>
#include <QRectF>

#include <memory>
#include <vector>

class QPainter;

/// What stands on a label. Positions and sizes are inches from its top left corner.
namespace PrintEngine::UDF {
using JsonWriter = rapidjson::Writer<rapidjson::StringBuffer>;

class LabelItem {
public:
    virtual ~LabelItem() = default;
    virtual void Draw(QPainter &painter, double dotsPerInch) const = 0;
    /// The members of its object in a design file.
    virtual void Write(JsonWriter &writer) const = 0;

    /// Empty for an object that is no item.
    static std::shared_ptr<LabelItem> Read(const rapidjson::Value &object);
};

/// An item whose text may come from a numbered prompt.
class PromptedItem : public LabelItem {
public:
    // Design::SetPromptValue writes here without a check; whether a barcode can show the text has
    // to be asked before, by Accepts.
    std::string text;
    unsigned prompt = 0; ///< from 1; 0 for fixed text

protected:
    void WriteText(JsonWriter &writer) const;
};

class TextItem : public PromptedItem {
public:
    TextItem(TalvoConvertHelper::Point position, UdfFont font, const std::string &text);
    explicit TextItem(const rapidjson::Value &object);
    void Draw(QPainter &painter, double dotsPerInch) const override;
    void Write(JsonWriter &writer) const override;

private:
    TalvoConvertHelper::Point position;
    UdfFont font;
};

class BarcodeItem : public PromptedItem {
public:
    explicit BarcodeItem(const rapidjson::Value &object);
    void Draw(QPainter &painter, double dotsPerInch) const override;
    void Write(JsonWriter &writer) const override;
    // Checks a text against this item's symbology without storing it.
    bool Accepts(const std::string &newText) const;

private:
    QRectF rectangle;
    std::string symbology;
};

class ImageItem : public LabelItem {
public:
    explicit ImageItem(const rapidjson::Value &object);
    void Draw(QPainter &painter, double dotsPerInch) const override;
    void Write(JsonWriter &writer) const override;

private:
    QRectF rectangle;
    // The compressed bytes of the file, not a decoded image: Write can put them out again without
    // loss.
    QByteArray png;
};

// Points in inches, in the order in which they are joined. Whether the last leads back to the
// first is up to the entity that holds the line.
class PolyLine {
public:
    void SetPoints(const std::vector<TalvoConvertHelper::Point> &newPoints) { points = newPoints; }
    const std::vector<TalvoConvertHelper::Point> &GetPoints() const { return points; }

private:
    std::vector<TalvoConvertHelper::Point> points;
};

/// Lines of one thickness.
class PolyPolyLineEntity : public LabelItem {
public:
    PolyPolyLineEntity() = default;
    explicit PolyPolyLineEntity(const rapidjson::Value &object);
    void Draw(QPainter &painter, double dotsPerInch) const override;
    void Write(JsonWriter &writer) const override;

    virtual void SetIsClosed(bool newClosed) { closed = newClosed; }
    virtual void SetIsFilled(bool newFilled) { filled = newFilled; }
    virtual void SetIsRounded(bool newRounded) { rounded = newRounded; }
    virtual void SetLineThickness(double newThickness) { thickness = newThickness; }
    // The line is shared, not copied, so a later SetPoints still changes the drawing. It must not
    // be null, since Draw and Write use it unchecked.
    void AddPolyline(std::shared_ptr<PolyLine> line) { lines.push_back(std::move(line)); }

private:
    bool closed = false;
    bool filled = false;
    bool rounded = false;
    double thickness = 0;
    std::vector<std::shared_ptr<PolyLine>> lines;
};
} // namespace PrintEngine::UDF
