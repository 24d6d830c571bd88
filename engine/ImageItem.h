#pragma once

#include "engine/LabelItem.h"

#include <QByteArray>

namespace PrintEngine::UDF {
/// A PNG picture. Its shades print as more or fewer dots.
class ImageItem : public LabelItem {
public:
    explicit ImageItem(const rapidjson::Value &object);
    bool IsPrintable() const;
    void Draw(QPainter &painter, double dotsPerInch) const override;
    void Write(JsonMember::Writer &writer) const override;

private:
    const QRectF rectangle;
    /// Unpacked only to be drawn: a series of labels may have hundreds.
    const QByteArray file;
};
} // namespace PrintEngine::UDF
