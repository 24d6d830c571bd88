#include "simulator/Log.h"

#include <cstdio>

void Log(std::string_view text) {
    std::fputs(("printer-simulator: " + OneLine(text) + "\n").c_str(), stderr);
}

std::string OneLine(std::string_view text) {
    std::string line;
    line.reserve(text.size());
    for (const char c : text) {
        if (c == '\n')
            line += "\\n";
        else
            line += static_cast<unsigned char>(c) < 0x20 || c == 0x7f ? ' ' : c;
    }
    return line;
}
