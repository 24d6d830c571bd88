#pragma once

#include <initializer_list>
#include <string>
#include <string_view>
#include <utility>

/// Appends the text as a JSON string, with its quotation marks.
inline void AppendQuoted(std::string &json, std::string_view text) {
    json += '"';
    std::size_t done = 0;
    for (std::size_t i = 0; i < text.size(); ++i) {
        const auto c = static_cast<unsigned char>(text[i]);
        if (c >= 0x20 && c != '"' && c != '\\')
            continue;
        json.append(text, done, i - done);
        done = i + 1;
        if (c >= 0x20) {
            json += '\\';
            json += static_cast<char>(c);
        } else {
            static constexpr char digits[] = "0123456789abcdef";
            json.append("\\u00").append({digits[c >> 4], digits[c & 15]});
        }
    }
    json.append(text, done);
    json += '"';
}

/// The texts as members of an object, each followed by a comma.
inline std::string
JsonMembers(std::initializer_list<std::pair<std::string_view, std::string_view>> members) {
    std::string json;
    for (const auto &[name, text] : members) {
        AppendQuoted(json, name);
        json += ':';
        AppendQuoted(json, text);
        json += ',';
    }
    return json;
}
