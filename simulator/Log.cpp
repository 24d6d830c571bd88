#include "simulator/Log.h"

#include <algorithm>
#include <cstdio>

void Log(std::string_view text) {
    std::string line = "printer-simulator: ";
    AppendToLine(line, text);
    std::fputs((line += '\n').c_str(), stderr);
}

void AppendToLine(std::string &line, std::string_view text) {
    const auto isControl = [](unsigned char c) { return c < 0x20 || c == 0x7f; };
    for (auto rest = text.begin();; ++rest) {
        const auto control = std::find_if(rest, text.end(), isControl);
        line.append(rest, control);
        rest = control;
        if (rest == text.end())
            return;
        line += *rest == '\n' ? "\\n" : " ";
    }
}
