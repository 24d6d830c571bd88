#pragma once

#include <string>

/// Reads one value of a text file with lines such as: Key = "value"
class IniFileReader {
public:
    inline static const std::string DefaultReturnValue = "Error";

    /// The first line that has the key anywhere decides. DefaultReturnValue when there is none.
    static std::string ReadField(const std::wstring &path, const std::string &key);
};
