/*
 * Finds an app's position in the first appsorder.json among the given folders. The constructor
 * opens the file once, and each lookup then reads the app's text from it and turns that into a
 * number.
 */
#include "core/AppOrderParser.h"

#include "engine/FileOperation.h"
#include "engine/StringOperation.h"

#include <algorithm>
#include <cctype>
#include <charconv>

// The largest signed char, so that no position can exceed it.
static constexpr signed char Unordered = 127;

AppOrderParser::AppOrderParser(const std::list<std::wstring> &folders) {
    for (const std::wstring &folder : folders) {
        const std::wstring file = folder + L"/appsorder.json";
        if (FileOperation::Exists(file)) {
            // The search ends here even if this file turns out not to parse; GetOrder then answers
            // 127 for every app.
            reader.emplace(StringOperation::WStringToUtf8(file));
            return;
        }
    }
}

signed char AppOrderParser::GetOrder(const std::string &appName) {
    if (!reader || reader->HasParseError())
        return Unordered;
    const std::string text = reader->ReadString(reader->GetJsonDocument(), appName);
    const auto isRefused = [](unsigned char character) {
        return std::ispunct(character) || std::isalpha(character);
    };
    if (std::ranges::any_of(text, isRefused))
        return Unordered;
    const auto isSpace = [](unsigned char character) { return std::isspace(character) != 0; };
    // from_chars skips no leading space itself: " 12" gives 12, while empty text is an error and
    // gives 127.
    const auto digits = std::ranges::find_if_not(text, isSpace);
    int order = 0;
    const auto result =
        std::from_chars(text.data() + (digits - text.begin()), text.data() + text.size(), order);
    return result.ec == std::errc() ? static_cast<signed char>(order) : Unordered;
}
