#pragma once

#include <cstdio>
#include <string>

/// What the tags on a roll hold: all the same but for their number.
inline std::string TagNumber(const char *prefix, unsigned number) {
    char digits[9];
    std::snprintf(digits, sizeof digits, "%08X", number);
    return std::string(prefix) + digits;
}
inline std::string TagIdentifierOf(unsigned number) {
    return TagNumber("E280116020000000", number);
}
inline std::string EpcOf(unsigned number) { return TagNumber("3034257BF7194E40", number); }
inline const std::string EmptyTagMemory = "00000000";
