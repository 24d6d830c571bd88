#pragma once

#include <cstdlib>
#include <string>

/// Everything that the printer keeps at a fixed absolute path lies below one root: "/" on the
/// printer, the folder named by ZEKO_ROOT elsewhere.
inline const std::string &RootPrefix() {
    static const std::string prefix = [] {
        const char *root = std::getenv("ZEKO_ROOT");
        std::string text = root ? root : "";
        while (!text.empty() && text.back() == '/')
            text.pop_back();
        return text;
    }();
    return prefix;
}

inline std::string RootPath(const std::string &path) { return RootPrefix() + path; }

/// The prefix is ASCII, so it is widened character by character.
inline std::wstring RootPath(const std::wstring &path) {
    return std::wstring(RootPrefix().begin(), RootPrefix().end()) + path;
}
