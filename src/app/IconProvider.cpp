/*
 * Loads an icon for QML and paints it in the colour that begins its id. In ff0000/qrc:/icons/a.svg
 * the part before the first slash is the colour, the rest the address of the icon.
 */
#include "app/IconProvider.h"

#include <QImageReader>
#include <QPainter>
#include <QQmlFile>

QImage IconProvider::requestImage(const QString &id, QSize *size, const QSize &requestedSize) {
    const QColor color("#" + id.section('/', 0, 0));
    // As a URL, since a file name may hold a "%".
    QImageReader reader(QQmlFile::urlToLocalFileOrQrc(QUrl(id.section('/', 1))));
    // Keeps the proportions: an icon of 100 x 50 asked for at 40 x 40 becomes 40 x 20.
    if (!requestedSize.isEmpty())
        reader.setScaledSize(reader.size().scaled(requestedSize, Qt::KeepAspectRatio));
    QImage icon = reader.read();
    if (size)
        *size = icon.size();
    // A fully transparent colour, such as 00ffffff, leaves the icon its own colours.
    if (icon.isNull() || color.alpha() == 0)
        return icon;
    icon.convertTo(QImage::Format_ARGB32_Premultiplied);
    QPainter painter(&icon);
    // The fill takes over the icon's alpha, so its shape stays and only the colour changes; this
    // needs the format with alpha set above.
    painter.setCompositionMode(QPainter::CompositionMode_SourceIn);
    painter.fillRect(icon.rect(), color);
    return icon;
}
