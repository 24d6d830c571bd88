#pragma once

#include "engine/LabelItem.h"

#include <QImage>

namespace PrintEngine::UDF {
/// A PNG picture. Its shades print as more or fewer dots.
class ImageItem : public LabelItem {
public:
    explicit ImageItem(const rapidjson::Value &object);
    bool IsPrintable() const { return file.isEmpty() || !picture.isNull(); }
    void Draw(QPainter &painter, double dotsPerInch) const override;
    void Write(JsonMember::Writer &writer) const override;

private:
    const QRectF rectangle;
    const QByteArray file;
    const QImage picture;
};
} // namespace PrintEngine::UDF
