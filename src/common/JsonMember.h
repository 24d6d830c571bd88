#pragma once

#include <rapidjson/document.h>
#include <rapidjson/stringbuffer.h>
#include <rapidjson/writer.h>

#include <cstdint>
#include <string>

/// Members of an object. What comes from outside may lack them or give them another type.
namespace JsonMember {
/// Null for a missing member.
const rapidjson::Value &Get(const rapidjson::Value &object, const char *key);
/// Empty for what is no array.
rapidjson::Value::ConstArray Elements(const rapidjson::Value &object, const char *key);
/// Empty for what is no text.
std::string_view Text(const rapidjson::Value &object, const char *key);

/// These leave the field as it was where there is no such value.
void Read(const rapidjson::Value &object, const char *key, std::string &field);
void Read(const rapidjson::Value &object, const char *key, std::uint32_t &field);
void Read(const rapidjson::Value &object, const char *key, std::int32_t &field);
void Read(const rapidjson::Value &object, const char *key, double &field);
void Read(const rapidjson::Value &object, const char *key, bool &field);

/// Changes a member in its place, or adds it.
void Set(rapidjson::Value &object, const std::string &key, rapidjson::Value value,
         rapidjson::Document::AllocatorType &allocator);

/// Knows whether what it wrote is JSON, which has no form for infinity.
class Writer : public rapidjson::Writer<rapidjson::StringBuffer> {
public:
    using rapidjson::Writer<rapidjson::StringBuffer>::Writer;
    bool Double(double value) {
        return isSound = rapidjson::Writer<rapidjson::StringBuffer>::Double(value) && isSound;
    }
    bool IsSound() const { return isSound; }

private:
    bool isSound = true;
};
void Write(Writer &writer, const char *key, const std::string &value);
void Write(Writer &writer, const char *key, const char *value);
void Write(Writer &writer, const char *key, std::uint32_t value);
void Write(Writer &writer, const char *key, double value);
void Write(Writer &writer, const char *key, bool value);

/// An array of one object for each element, whose members the function writes.
template <typename Elements, typename Function>
void WriteObjects(Writer &writer, const char *key, const Elements &elements, Function members) {
    writer.Key(key);
    writer.StartArray();
    for (const auto &element : elements) {
        writer.StartObject();
        members(element);
        writer.EndObject();
    }
    writer.EndArray();
}
} // namespace JsonMember
