#pragma once

#include <string_view>

/// Whether a text from outside may name a file or folder: it stays in the folder that it is
/// appended to.
template <typename Text> bool IsPlainName(const Text &text) {
    using Character = typename Text::value_type;
    static constexpr Character dots[] = {'.', '.'};
    const std::basic_string_view<Character> name(text);
    return !name.empty() && name != std::basic_string_view(dots, 1) &&
           name != std::basic_string_view(dots, 2) && name.find(Character('/')) == name.npos &&
           name.find(Character(0)) == name.npos;
}
