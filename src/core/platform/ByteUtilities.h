#pragma once

#include <algorithm>
#include <string>
#include <string_view>

namespace ByteUtilities {
/// Reverses each group of bytes in its place. A group that is not complete stays.
inline void ReverseBytes(unsigned char *data, unsigned length, unsigned group) {
    for (; group > 0 && length >= group; data += group, length -= group)
        std::reverse(data, data + group);
}

inline std::string ReverseBytes(std::string_view bytes) {
    return std::string(bytes.rbegin(), bytes.rend());
}
} // namespace ByteUtilities
