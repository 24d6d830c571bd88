#pragma once

#include <QImage>

#include <vector>

/// A label in black and white.
class MonochromeBitmap {
public:
    explicit MonochromeBitmap(QImage image) : image(std::move(image)) {}

    const QImage &GetImage() const { return image; }
    /// A whole BMP file of 1 bit a pixel.
    std::vector<unsigned char> GetRawBitmapFile() const;

private:
    QImage image;
};
