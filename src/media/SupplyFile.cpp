/*
 * Reads a whole file in one call; a short read discards the bytes, so the caller gets everything
 * or an empty string.
 */
#include "media/SupplyFile.h"

#include "engine/FileStream.h"

static constexpr std::int64_t MaximumSize = 16 << 20;

std::string ReadSupplyFile(const std::wstring &path) {
    FileStream file(path, FileStream::READ);
    const std::int64_t size = file.GetFileSize();
    // Exactly 16 MiB still passes. The bound also keeps the cast to int below from overflowing.
    if (size > MaximumSize)
        return {};
    std::string bytes(static_cast<std::size_t>(size), '\0');
    const int length = static_cast<int>(size);
    if (file.Read(reinterpret_cast<unsigned char *>(bytes.data()), length) != length)
        return {};
    return bytes;
}
