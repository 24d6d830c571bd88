#include "core/sockets/IPAddress.h"

#include <array>
#include <charconv>
#include <cstring>

IPAddress::IPAddress(const std::string &text) {
    std::array<unsigned char, 4> parts{};
    const char *position = text.data();
    const char *const end = position + text.size();
    for (unsigned i = 0; i < parts.size(); ++i) {
        if (i > 0) {
            if (position == end || *position != '.')
                return;
            ++position;
        }
        const auto [next, error] = std::from_chars(position, end, parts[i]);
        if (error != std::errc())
            return;
        position = next;
    }
    if (position != end)
        return;
    std::memcpy(&value, parts.data(), parts.size());
    valid = true;
}

std::string IPAddress::ToString() const {
    std::array<unsigned char, 4> parts{};
    std::memcpy(parts.data(), &value, parts.size());
    std::string text;
    for (const unsigned char part : parts)
        text += (text.empty() ? "" : ".") + std::to_string(part);
    return text;
}
