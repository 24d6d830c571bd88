#pragma once

#include <QQuickImageProvider>

/// Shows QML the pictures and the previews of print jobs that lie in files:
/// "image://KQPreviewImageProvider/" and the path.
class KQPreviewImageProvider : public QQuickImageProvider {
    Q_OBJECT

public:
    KQPreviewImageProvider() : QQuickImageProvider(Pixmap) {}

    /// A missing picture beside a page of a print job, "1.thumbnail.bmp", is found in the page "1".
    QPixmap requestPixmap(const QString &id, QSize *size, const QSize &requestedSize) override;
};
