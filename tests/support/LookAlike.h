#pragma once

#include <QImage>

/// Whether two pictures show the same label. Qt rounds a few dots at the edge of a letter now up,
/// now down.
inline bool LookAlike(const QImage &one, const QImage &other) {
    static constexpr int MostDots = 50;
    if (one.isNull() || one.size() != other.size())
        return false;
    int different = 0;
    for (int y = 0; y < one.height(); ++y)
        for (int x = 0; x < one.width(); ++x)
            different += one.pixel(x, y) != other.pixel(x, y);
    return different <= MostDots;
}
