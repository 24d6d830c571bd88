#pragma once

#include <cstddef>
#include <string>
#include <string_view>
#include <vector>

/// The form in which pages carry images: one LZ4 block without frame or size, in Base64.
namespace Lz4Text {
/// Empty for no bytes.
std::string Pack(const std::vector<unsigned char> &bytes);
/// At most the first `limit` bytes; none from broken text.
std::vector<unsigned char> Unpack(std::string_view text, std::size_t limit);
} // namespace Lz4Text
