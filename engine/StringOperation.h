#pragma once

#include <string>
#include <string_view>
#include <vector>

/// Wide text holds one code point a character, 8-bit text is UTF-8. What is broken becomes U+FFFD.
class StringOperation {
public:
    static std::wstring WStringFromUtf8(std::string_view text);
    static std::wstring WStringFromString(std::string_view text) { return WStringFromUtf8(text); }
    static std::string WStringToUtf8(const std::wstring &text);
    static std::string ToUTF8(const std::u16string &text);
    /// Letters of all scripts.
    static std::wstring ToLower(const std::wstring &text);

    /// Digits only.
    static bool IsNumber(std::string_view text);
    /// Empty fields stay, so that pairs stay paired.
    static std::vector<std::string> SplitString(std::string_view text, char delimiter);
};

/// The printer service's text of a boolean.
inline std::string TalvoBoolToString(bool value) { return value ? "true" : "false"; }
inline bool TalvoStringToBool(std::string_view text) { return text == "true" || text == "1"; }
