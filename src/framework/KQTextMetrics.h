#pragma once

#include <QObject>

/// Measures texts for QML.
class KQTextMetrics : public QObject {
    Q_OBJECT

public:
    using QObject::QObject;

    /// Of the widest text, in pixels. The size of the font is in points.
    Q_INVOKABLE uint getMaximumTextWidth(const QStringList &itemList, const QString &fontName,
                                         uint fontSize) const;
};
