#include "engine/MonochromeBitmap.h"

#include <QBuffer>

std::vector<unsigned char> MonochromeBitmap::GetRawBitmapFile() const {
    QBuffer file;
    image.save(&file, "BMP");
    return {file.data().begin(), file.data().end()};
}
