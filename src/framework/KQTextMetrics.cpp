#include "framework/KQTextMetrics.h"

#include <QFontMetrics>

uint KQTextMetrics::getMaximumTextWidth(const QStringList &itemList, const QString &fontName,
                                        uint fontSize) const {
    const QFontMetrics metrics(QFont(fontName, static_cast<int>(fontSize)));
    int widest = 0;
    for (const QString &text : itemList)
        widest = std::max(widest, metrics.horizontalAdvance(text));
    return static_cast<uint>(widest);
}

#include "moc_KQTextMetrics.cpp"
