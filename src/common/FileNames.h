#pragma once

#include <string>
#include <type_traits>

/// Whether a name from outside (a job, an archive, a request, a server) is one plain name. Any
/// other would reach out of the folder in which the file is meant to lie.
template <typename Character> bool IsPlainFileName(const std::basic_string<Character> &name) {
    constexpr Character refused[] = {'/', 0};
    return !name.empty() && name.find_first_of(refused, 0, 2) == name.npos &&
           !(name.front() == '.' && (name.size() == 1 || (name.size() == 2 && name[1] == '.')));
}

/// The beginning of a long name, behind which that of a file has room for more: it takes 255 bytes,
/// and a letter has up to four.
inline std::wstring BeginningOf(const std::wstring &name) { return name.substr(0, 50); }

/// Whether the path is the volume's or lies below it: ".../usb10" does not lie on ".../usb1".
template <typename Character>
bool IsOnVolume(const std::basic_string<Character> &path,
                std::type_identity_t<std::basic_string<Character>> volume) {
    while (!volume.empty() && volume.back() == '/')
        volume.pop_back();
    return !volume.empty() && path.starts_with(volume) &&
           (path.size() == volume.size() || path[volume.size()] == '/');
}

/// The path as it is seen from its volume; empty for the volume itself.
inline std::wstring PathOnVolume(const std::wstring &path, const std::wstring &volume) {
    const std::size_t start = volume.find_last_not_of(L'/') + 2;
    return start < path.size() ? path.substr(start) : std::wstring();
}

/// Whether a computer hides the file or a folder above it: what was deleted from a stick, or notes
/// about the files that are seen.
inline bool IsHiddenOnVolume(const std::wstring &path, const std::wstring &volume) {
    const std::size_t start = volume.find_last_not_of(L'/') + 1;
    return path.find(L"/.", start) != path.npos || path.find(L"/$RECYCLE.BIN/", start) != path.npos;
}
