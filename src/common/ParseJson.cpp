#include "common/ParseJson.h"

#include <rapidjson/reader.h>

#include <cmath>
#include <cstdint>
#include <string>

using rapidjson::SizeType;

static constexpr unsigned MaximumDepth = 100;

/// Hands the parser's events on to the document until they nest too deeply.
struct DepthLimit {
    rapidjson::Document &document;
    unsigned depth = 0;

    bool Null() { return document.Null(); }
    bool Bool(bool value) { return document.Bool(value); }
    bool Int(int value) { return document.Int(value); }
    bool Uint(unsigned value) { return document.Uint(value); }
    bool Int64(std::int64_t value) { return document.Int64(value); }
    bool Uint64(std::uint64_t value) { return document.Uint64(value); }
    // What is too large becomes infinity, for which JSON has no form.
    bool Double(double value) { return std::isfinite(value) && document.Double(value); }
    // The text that is parsed does not outlive the parser.
    bool RawNumber(const char *text, SizeType length, bool) {
        return document.RawNumber(text, length, true);
    }
    bool String(const char *text, SizeType length, bool) {
        return document.String(text, length, true);
    }
    bool Key(const char *text, SizeType length, bool) { return document.Key(text, length, true); }
    bool StartObject() { return ++depth <= MaximumDepth && document.StartObject(); }
    bool EndObject(SizeType members) { return --depth, document.EndObject(members); }
    bool StartArray() { return ++depth <= MaximumDepth && document.StartArray(); }
    bool EndArray(SizeType elements) { return --depth, document.EndArray(elements); }
};

bool ParseJson(rapidjson::Document &document, std::string_view text) {
    // Parsing in place is faster than reading from text that has no zero at its end.
    std::string copy(text);
    rapidjson::InsituStringStream stream(copy.data());
    bool parsed = false;
    auto parse = [&](rapidjson::Document &events) {
        DepthLimit limit{events};
        constexpr unsigned flags = rapidjson::kParseInsituFlag | rapidjson::kParseIterativeFlag;
        // A zero inside the text would end it early.
        parsed = rapidjson::Reader().Parse<flags>(stream, limit) && stream.Tell() == text.size();
        return parsed;
    };
    // With a new document the memory of the former one is given back.
    rapidjson::Document result(rapidjson::kObjectType);
    result.Populate(parse);
    document.Swap(result);
    return parsed;
}
