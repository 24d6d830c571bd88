#include "engine/ImageItem.h"

#include <QPainter>

using namespace PrintEngine::UDF;

ImageItem::ImageItem(const rapidjson::Value &object)
    : rectangle(ReadRectangle(object)),
      file(QByteArray::fromBase64(QByteArrayView(JsonMember::Text(object, "Data")).toByteArray())),
      picture(QImage::fromData(file, "PNG")) {}

void ImageItem::Draw(QPainter &painter, double dotsPerInch) const {
    if (picture.isNull())
        return;
    const QRectF place = ToDots(rectangle, dotsPerInch);
    // Enlarged smoothly, a code would blur.
    const QSize size = place.size().toSize().expandedTo({1, 1}).boundedTo(picture.size());
    const QImage scaled = picture.scaled(size, Qt::IgnoreAspectRatio, Qt::SmoothTransformation);
    QImage dots = scaled.convertToFormat(QImage::Format_Mono, Qt::DiffuseDither)
                      .convertToFormat(QImage::Format_ARGB32);
    dots.setAlphaChannel(scaled.convertToFormat(QImage::Format_Alpha8));
    painter.drawImage(place, dots);
}

void ImageItem::Write(JsonMember::Writer &writer) const {
    JsonMember::Write(writer, "Type", "Image");
    LabelItem::Write(writer, rectangle);
    JsonMember::Write(writer, "Data", file.toBase64().toStdString());
}
