#include "engine/ImageItem.h"

#include <QBuffer>
#include <QImageIOHandler>
#include <QImageReader>
#include <QPainter>

using namespace PrintEngine::UDF;

ImageItem::ImageItem(const rapidjson::Value &object)
    : rectangle(ReadRectangle(object)),
      file(QByteArray::fromBase64(QByteArrayView(JsonMember::Text(object, "Data")).toByteArray())) {
}

bool ImageItem::IsPrintable() const {
    if (file.isEmpty())
        return true;
    QBuffer buffer;
    buffer.setData(file);
    const QImageReader reader(&buffer, "PNG");
    // Qt unpacks none that takes too much memory.
    QImage room;
    return QImageIOHandler::allocateImage(reader.size(), reader.imageFormat(), &room);
}

void ImageItem::Draw(QPainter &painter, double dotsPerInch) const {
    // Scaled in its own colours, a black one on a transparent ground would be black all over.
    const QImage picture =
        QImage::fromData(file, "PNG").convertToFormat(QImage::Format_ARGB32_Premultiplied);
    if (picture.isNull())
        return;
    QRect place = ToDots(rectangle, dotsPerInch).toRect();
    place.setSize(place.size().expandedTo({1, 1}));
    // Enlarged smoothly, a code would blur.
    const QImage scaled = picture.scaled(place.size().boundedTo(picture.size()),
                                         Qt::IgnoreAspectRatio, Qt::SmoothTransformation);
    // The printer's dots are finer than those of a small picture.
    const QRect shown = place & painter.transform().inverted().mapRect(painter.viewport());
    if (shown.isEmpty())
        return;
    QImage shades(shown.size(), QImage::Format_ARGB32_Premultiplied);
    shades.fill(Qt::transparent);
    QPainter(&shades).drawImage(place.translated(-shown.topLeft()), scaled);
    // What is white covers what lies below, what is transparent does not.
    QImage white(shown.size(), QImage::Format_ARGB32);
    white.fill(Qt::white);
    white.setAlphaChannel(shades.convertToFormat(QImage::Format_Alpha8));
    painter.drawImage(shown, white);
    QImage dots(shown.size(), QImage::Format_RGB32);
    dots.fill(Qt::white);
    QPainter(&dots).drawImage(QPoint(), shades);
    dots.convertTo(QImage::Format_Mono, Qt::DiffuseDither);
    dots.setColorTable({qRgba(0, 0, 0, 0), qRgb(0, 0, 0)});
    painter.drawImage(shown, dots);
}

void ImageItem::Write(JsonMember::Writer &writer) const {
    JsonMember::Write(writer, "Type", "Image");
    LabelItem::Write(writer, rectangle);
    JsonMember::Write(writer, "Data", file.toBase64().toStdString());
}
