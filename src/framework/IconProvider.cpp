/*
 * Turns an image id into a picture of the requested size, painted in one colour if the id asks for
 * it. requestImage splits the id into colour and URL, has SVG files drawn by QSvgRenderer and
 * other formats read by QImageReader, and then tints the result.
 */
#include "framework/IconProvider.h"

#include <QImageReader>
#include <QPainter>
#include <QQmlFile>
#include <QSvgRenderer>

static QSize Fit(const QSize &size, const QSize &requestedSize) {
    // Without both a width and a height the picture keeps its own size. Otherwise its shape is
    // kept: 48 x 24 requested at 100 x 100 becomes 100 x 50.
    return requestedSize.isEmpty() ? size : size.scaled(requestedSize, Qt::KeepAspectRatio);
}

/// Qt's reader would look through the plug-ins of all formats and read the drawing twice.
static QImage ReadDrawing(const QString &path, const QSize &requestedSize) {
    QSvgRenderer drawing(path);
    if (!drawing.isValid())
        return {};
    QImage icon(Fit(drawing.defaultSize(), requestedSize), QImage::Format_ARGB32_Premultiplied);
    // A new QImage has undefined pixels, which would show wherever the drawing paints nothing.
    icon.fill(Qt::transparent);
    QPainter painter(&icon);
    drawing.render(&painter);
    painter.end();
    return icon;
}

static QImage ReadPicture(const QString &path, const QSize &requestedSize) {
    QImageReader reader(path);
    reader.setScaledSize(Fit(reader.size(), requestedSize));
    return reader.read();
}

QImage IconProvider::requestImage(const QString &id, QSize *size, const QSize &requestedSize) {
    // For "FF0000/qrc:/a/b.svg" the colour is "#FF0000" and the rest, slashes included, is the
    // URL. Eight digits begin with the opacity, so "00000000" has alpha 0 and the icon isn't
    // tinted.
    const QColor color("#" + id.section('/', 0, 0));
    // As a URL, since a file name may hold a "%".
    const QString path = QQmlFile::urlToLocalFileOrQrc(QUrl(id.section('/', 1)));
    QImage icon =
        path.endsWith(".svg") ? ReadDrawing(path, requestedSize) : ReadPicture(path, requestedSize);
    if (size)
        *size = icon.size();
    if (icon.isNull() || color.alpha() == 0)
        return icon;
    icon.convertTo(QImage::Format_ARGB32_Premultiplied);
    QPainter painter(&icon);
    // SourceIn keeps the icon's opacity and replaces its colour: a half transparent pixel stays so
    // in an opaque new colour. That needs the alpha channel of the format above.
    painter.setCompositionMode(QPainter::CompositionMode_SourceIn);
    painter.fillRect(icon.rect(), color);
    return icon;
}
