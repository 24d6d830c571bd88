/*
 * Reads a design from a stream and looks up one value of its header.
 */
#include "engine/UdfSerializer.h"

#include "engine/Design.h"

using namespace PrintEngine::UDF;

std::string UdfSerializer::GetHeaderDataValue(std::istream &file, const std::string &key) {
    std::string text;
    char block[64 << 10];
    // The last read may fail and still deliver bytes, so gcount decides. The text ends at most one
    // block above the limit.
    while (text.size() <= Design::LargestFile &&
           (file.read(block, sizeof block), file.gcount() > 0))
        text.append(block, static_cast<std::size_t>(file.gcount()));
    const auto design = Design::Parse(text);
    return design && design->header.contains(key) ? design->header[key] : "";
}
