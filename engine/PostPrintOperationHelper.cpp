/*
 * Writes a post-print operation as one JSON object.
 */
#include "engine/PostPrintOperationHelper.h"

#include <rapidjson/writer.h>

std::string PostPrintOperationHelper::Text(PostPrintOperationType type,
                                           std::vector<unsigned> numbers) {
    // The last number is the flag and not a value: 2, 0, 1 become the values 2 and 0 with
    // Continuous true. There must be at least one number, which SetPostPrintOperation asserts.
    const bool continuous = numbers.back() != 0;
    numbers.pop_back();

    rapidjson::StringBuffer text;
    rapidjson::Writer writer(text);
    writer.StartObject();
    writer.Key("Type");
    writer.Int(static_cast<int>(type));
    writer.Key("Values");
    writer.StartArray();
    for (const unsigned number : numbers)
        writer.Uint(number);
    writer.EndArray();
    writer.Key("Continuous");
    writer.Bool(continuous);
    writer.EndObject();
    return {text.GetString(), text.GetSize()};
}
