#include "engine/MonochromeBitmap.h"

#include <QBuffer>

#include <algorithm>

std::vector<unsigned char> MonochromeBitmap::GetRawBitmapFile() const {
    // Rows end in unused bytes, in which Qt leaves what the program had in its memory before.
    QImage clean = image;
    const qsizetype used = (image.width() + 7) / 8;
    for (int row = 0; row < clean.height(); ++row)
        std::fill_n(clean.scanLine(row) + used, clean.bytesPerLine() - used, uchar(0));
    QBuffer file;
    clean.save(&file, "BMP");
    return {file.data().begin(), file.data().end()};
}
