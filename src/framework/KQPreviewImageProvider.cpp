#include "framework/KQPreviewImageProvider.h"

#include "engine/FileStream.h"
#include "engine/JSONPrintJob.h"

#include <QRegularExpression>

/// QML hands over a URL.
static QString PathOf(const QString &id) { return QUrl::fromPercentEncoding(QUrl(id).toEncoded()); }

static QPixmap JobPreview(const QString &path) {
    JSONPrintJob job;
    FileStream file(path.toStdString(), FileStream::READ);
    const auto preview = job.ImportData(file) ? job.GetPreviewImage() : std::nullopt;
    if (!preview)
        return {};
    const auto &[format, bytes] = *preview;
    return QPixmap::fromImage(QImage::fromData(bytes.data(), static_cast<int>(bytes.size()),
                                               JSONPrintJob::ToString(format).c_str()));
}

QPixmap KQPreviewImageProvider::requestPixmap(const QString &id, QSize *,
                                              const QSize &requestedSize) {
    static const QRegularExpression extensions("[.][a-zA-Z]*(?=[^/]*$)");
    const QString path = PathOf(id);
    const QString stripped = QString(path).remove(extensions);
    QPixmap pixmap = path != stripped && FileOperation::IsFile(path.toStdString())
                         ? QPixmap(path)
                         : JobPreview(stripped);
    if (pixmap.isNull())
        pixmap = QPixmap(stripped + ".thumbnail.bmp");
    if (!pixmap.isNull() && !requestedSize.isEmpty())
        pixmap = pixmap.scaled(requestedSize, Qt::KeepAspectRatio, Qt::SmoothTransformation);
    return pixmap;
}

#include "moc_KQPreviewImageProvider.cpp"
