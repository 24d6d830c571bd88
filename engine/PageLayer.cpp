/*
 * Reads the number of rows from the header of the packed BMP, unpacking just the 26 bytes up to
 * the end of its height.
 */
#include "engine/PageLayer.h"

#include "engine/Lz4Text.h"

#include <QtEndian>

#include <cstdlib>

std::uint32_t PageLayer::GetRasters() const {
    static constexpr std::size_t HeightOffset = 22;
    const auto header = Lz4Text::Unpack(bitmap, HeightOffset + sizeof(std::int32_t));
    if (header.size() < HeightOffset + sizeof(std::int32_t))
        return 0;
    // Negative for an image that begins with its top row.
    const std::int64_t height = qFromLittleEndian<std::int32_t>(&header[HeightOffset]);
    // With 64 bits even the lowest 32-bit height has a positive counterpart.
    return static_cast<std::uint32_t>(std::abs(height));
}
