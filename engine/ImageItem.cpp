#include "engine/ImageItem.h"

#include <QPainter>

using namespace PrintEngine::UDF;

ImageItem::ImageItem(const rapidjson::Value &object)
    : rectangle(ReadRectangle(object)),
      file(QByteArray::fromBase64(QByteArrayView(JsonMember::Text(object, "Data")).toByteArray())) {
}

bool ImageItem::IsPrintable() const { return file.isEmpty() || file.startsWith("\x89PNG"); }

void ImageItem::Draw(QPainter &painter, double dotsPerInch) const {
    const auto picture = QImage::fromData(file, "PNG");
    if (picture.isNull())
        return;
    const QRectF place = ToDots(rectangle, dotsPerInch);
    // Enlarged smoothly, a code would blur.
    const QSize size = place.size().toSize().expandedTo({1, 1}).boundedTo(picture.size());
    const QImage scaled = picture.scaled(size, Qt::IgnoreAspectRatio, Qt::SmoothTransformation);
    // What is white covers what lies below, what is transparent does not.
    QImage white(size, QImage::Format_ARGB32);
    white.fill(Qt::white);
    white.setAlphaChannel(scaled.convertToFormat(QImage::Format_Alpha8));
    painter.drawImage(place, white);
    QImage dots(size, QImage::Format_RGB32);
    dots.fill(Qt::white);
    QPainter(&dots).drawImage(QPoint(), scaled);
    dots.convertTo(QImage::Format_Mono, Qt::DiffuseDither);
    dots.setColorTable({qRgba(0, 0, 0, 0), qRgb(0, 0, 0)});
    painter.drawImage(place, dots);
}

void ImageItem::Write(JsonMember::Writer &writer) const {
    JsonMember::Write(writer, "Type", "Image");
    LabelItem::Write(writer, rectangle);
    JsonMember::Write(writer, "Data", file.toBase64().toStdString());
}
