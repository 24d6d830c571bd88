#pragma once

#include <istream>
#include <string>
#include <vector>

namespace PrintEngine::UDF {
class UdfSerializer {
public:
    /// Qt's font database knows them already.
    static void SetAvailableFonts(const std::vector<std::string> &) {}
    /// UTF-8 text; empty for an unknown key and for what is no design.
    static std::string GetHeaderDataValue(std::istream &file, const std::string &key);
};
} // namespace PrintEngine::UDF
