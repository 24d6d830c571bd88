#pragma once

#include <charconv>
#include <concepts>
#include <string>
#include <string_view>

/// How a value is written in a message, whatever the user's language.
inline std::string ValueText(bool value) { return value ? "true" : "false"; }

template <std::integral Number> std::string ValueText(Number value) {
    return std::to_string(value);
}

inline std::string ValueText(double value) {
    char text[400];
    return {text, std::to_chars(text, std::end(text), value, std::chars_format::fixed, 6).ptr};
}

inline std::string ValueText(std::string_view value) { return std::string(value); }
inline std::string ValueText(const char *value) { return value; }
