/*
 * Turns the JSON of a void label into a VoidTagRequest, taking lines, then texts, then the page
 * size. Bad input is treated differently in each part: a broken line ends the list of lines, while
 * a text with unreadable numbers stays and keeps its defaults.
 */
#include "rfid/VoidTagRequest.h"

#include "common/JsonMember.h"
#include "common/ParseJson.h"

#include <algorithm>
#include <limits>

using rapidjson::Value;

/// False for what is no number. Dots are counted whole.
static bool ReadDots(const Value &element, const char *key, std::uint32_t &dots) {
    // Clamping comes before the cast, since casting a double outside the range is undefined: -5
    // gives 0, 20.7 gives 20 and 1e10 gives 4294967295.
    static constexpr double Most = std::numeric_limits<std::uint32_t>::max();
    const Value &value = JsonMember::Get(element, key);
    if (value.IsNumber())
        dots = static_cast<std::uint32_t>(std::clamp(value.GetDouble(), 0.0, Most));
    return value.IsNumber();
}

static std::string ReadText(const Value &element, const char *key) {
    // Cuts at the first zero character; without one, find gives npos and substr takes the whole
    // text.
    const std::string_view text = JsonMember::Text(element, key);
    return std::string(text.substr(0, text.find('\0')));
}

VoidTagRequest ReadVoidTagRequest(const std::string &json) {
    VoidTagRequest request;
    rapidjson::Document document;
    ParseJson(document, json);

    for (const Value &element : JsonMember::Elements(document, "line")) {
        if (!element.IsObject())
            continue;
        VoidTagRequest::Line line;
        // The lines behind a broken one are not drawn either.
        if (!ReadDots(element, "positionX1", line.positionX1) ||
            !ReadDots(element, "positionY1", line.positionY1) ||
            !ReadDots(element, "positionX2", line.positionX2) ||
            !ReadDots(element, "positionY2", line.positionY2))
            break;
        request.lines.push_back(line);
    }
    for (const Value &element : JsonMember::Elements(document, "text")) {
        if (!element.IsObject())
            continue;
        VoidTagRequest::Text &text = request.texts.emplace_back();
        // The results are ignored: a member that is no number leaves its 0.
        ReadDots(element, "positionX1", text.positionX1);
        ReadDots(element, "positionY1", text.positionY1);
        ReadDots(element, "pointSize", text.pointSize);
        text.font = ReadText(element, "font");
        text.value = ReadText(element, "value");
    }
    // A width counts only on a page that has a height, and a later page overwrites an earlier one.
    for (const Value &element : JsonMember::Elements(document, "page"))
        if (ReadDots(element, "height", request.height))
            ReadDots(element, "width", request.width);
    return request;
}
