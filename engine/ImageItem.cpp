#include "engine/ImageItem.h"

#include <QImage>
#include <QPainter>

using namespace PrintEngine::UDF;

ImageItem::ImageItem(const rapidjson::Value &object)
    : rectangle(ReadRectangle(object)),
      file(QByteArray::fromBase64(QByteArrayView(JsonMember::Text(object, "Data")).toByteArray())) {
}

void ImageItem::Draw(QPainter &painter, double dotsPerInch) const {
    painter.drawImage(ToDots(rectangle, dotsPerInch), QImage::fromData(file, "PNG"));
}

void ImageItem::Write(JsonMember::Writer &writer) const {
    JsonMember::Write(writer, "Type", "Image");
    LabelItem::Write(writer, rectangle);
    JsonMember::Write(writer, "Data", file.toBase64().toStdString());
}
