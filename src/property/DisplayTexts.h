#pragma once

#include <span>
#include <string_view>

struct DisplayText {
    std::string_view identifier;
    std::string_view text;
};

/// Sorted by identifier.
extern const std::span<const DisplayText> nameDisplayTexts;
extern const std::span<const DisplayText> groupDisplayTexts;

/// What people read for a property's name or group; the identifier itself where none is known.
std::string_view DisplayTextOfName(std::string_view name);
std::string_view DisplayTextOfGroup(std::string_view group);
