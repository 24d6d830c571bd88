#pragma once

#include <QQuickImageProvider>

/// Shows QML the pictures and the previews of print jobs that lie in files:
/// "image://KQPreviewImageProvider/" and the path.
class KQPreviewImageProvider : public QQuickImageProvider {
    Q_OBJECT

public:
    KQPreviewImageProvider() : QQuickImageProvider(Pixmap) {}

    /// Of a page of a print job, "1", and the picture beside it, "1.thumbnail.bmp", either stands
    /// in for the other.
    QPixmap requestPixmap(const QString &id, QSize *size, const QSize &requestedSize) override;
};
