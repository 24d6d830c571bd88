#pragma once

#include "engine/LabelItem.h"

#include <QByteArray>

namespace PrintEngine::UDF {
/// A PNG picture.
class ImageItem : public LabelItem {
public:
    explicit ImageItem(const rapidjson::Value &object);
    void Draw(QPainter &painter, double dotsPerInch) const override;
    void Write(JsonMember::Writer &writer) const override;

private:
    const QRectF rectangle;
    const QByteArray file;
};
} // namespace PrintEngine::UDF
