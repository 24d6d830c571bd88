#pragma once

#include <QQuickImageProvider>

/// Draws icons for QML: "image://icons/COLOUR/URL", "000000" of no opacity for an icon's own
/// colours. Given a file itself, Qt Quick loads the plug-ins of all picture formats to know their
/// names.
class IconProvider : public QQuickImageProvider {
public:
    IconProvider() : QQuickImageProvider(Image) {}

    QImage requestImage(const QString &id, QSize *size, const QSize &requestedSize) override;
};
