#pragma once

#include <cstdint>
#include <string>

/// One ink of a page.
class PageLayer {
public:
    /// The bitmap is a whole BMP file of 1 bit a pixel, packed as Lz4Text.
    explicit PageLayer(std::string packedBitmap) : bitmap(std::move(packedBitmap)) {}

    const std::string &GetPackedBitmap() const { return bitmap; }
    /// The number of rows; 0 for a bitmap that cannot be read.
    std::uint32_t GetRasters() const;

private:
    std::string bitmap;
};
