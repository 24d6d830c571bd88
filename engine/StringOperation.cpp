/*
 * Converts text between UTF-8, UTF-16 and wide strings, lowers its case, and checks and splits
 * fields. Where wide text is involved, pure ASCII is handled character by character and only the
 * rest takes the way through QString. All functions are static and share no state.
 */
#include "engine/StringOperation.h"

#include <QString>

#include <algorithm>

/// Such a text is the same in every form. Names of files and jobs mostly are, and long lists hold
/// thousands of them.
template <typename Text> static bool IsAscii(const Text &text) {
    return std::ranges::all_of(text, [](auto character) {
        // Where char is signed, the byte 0xC3 is -61 and would pass as below 0x80; unsigned it is
        // 195.
        return static_cast<std::make_unsigned_t<decltype(character)>>(character) < 0x80;
    });
}

std::wstring StringOperation::WStringFromUtf8(std::string_view text) {
    if (IsAscii(text))
        return {text.begin(), text.end()};
    return QString::fromUtf8(QByteArrayView(text)).toStdWString();
}

std::string StringOperation::WStringToUtf8(const std::wstring &text) {
    if (IsAscii(text))
        return {text.begin(), text.end()};
    return QString::fromStdWString(text).toStdString();
}

std::string StringOperation::ToUTF8(const std::u16string &text) {
    return QString::fromStdU16String(text).toStdString();
}

std::wstring StringOperation::ToLower(const std::wstring &text) {
    if (IsAscii(text)) {
        std::wstring lower = text;
        std::ranges::transform(lower, lower.begin(), [](wchar_t letter) {
            return letter >= L'A' && letter <= L'Z' ? letter + (L'a' - L'A') : letter;
        });
        return lower;
    }
    return QString::fromStdWString(text).toLower().toStdWString();
}

// A sign, a space or a decimal point makes it false. The length has no limit, so a true result may
// still be too large for an int.
bool StringOperation::IsNumber(std::string_view text) {
    return !text.empty() && text.find_first_not_of("0123456789") == text.npos;
}

std::vector<std::string> StringOperation::SplitString(std::string_view text, char delimiter) {
    std::vector<std::string> fields;
    for (;;) {
        // "a;;b" gives "a", "" and "b". Without a further delimiter end is npos and substr takes
        // the whole rest, so an empty text gives one empty field.
        const auto end = text.find(delimiter);
        fields.emplace_back(text.substr(0, end));
        if (end == text.npos)
            return fields;
        text.remove_prefix(end + 1);
    }
}
