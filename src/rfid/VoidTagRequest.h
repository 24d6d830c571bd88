#pragma once

#include <cstdint>
#include <string>
#include <vector>

/// What stands on a label whose tag is void. Lengths are printer dots.
struct VoidTagRequest {
    struct Text {
        std::uint32_t positionX1 = 0;
        std::uint32_t positionY1 = 0;
        std::uint32_t pointSize = 0;
        std::string font;
        std::string value;
    };
    struct Line {
        std::uint32_t positionX1 = 0;
        std::uint32_t positionY1 = 0;
        std::uint32_t positionX2 = 0;
        std::uint32_t positionY2 = 0;
    };

    std::vector<Text> texts;
    std::vector<Line> lines;
    std::uint32_t width = 0; ///< 0: the usual one
    std::uint32_t height = 0;
};

/// {"text": [{"positionX1": 20, …}], "line": […], "page": [{"height": 300, "width": 600}]}. What
/// cannot be read is left out.
VoidTagRequest ReadVoidTagRequest(const std::string &json);
