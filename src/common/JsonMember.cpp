/*
 * Reads members of JSON objects without trusting that they exist or have the expected type, and
 * writes or changes them. The readers all go through Get, which answers with a null value where
 * nothing is found, so that one type check covers both a missing and a mistyped member.
 */
#include "common/JsonMember.h"

using rapidjson::Value;

const Value &JsonMember::Get(const Value &object, const char *key) {
    // Static because the caller gets a reference to it.
    static const Value none;
    if (!object.IsObject())
        return none;
    const auto member = object.FindMember(key);
    return member == object.MemberEnd() ? none : member->value;
}

Value::ConstArray JsonMember::Elements(const Value &object, const char *key) {
    // Has the array type because GetArray asserts on any other; a loop over it simply ends at
    // once.
    static const Value none(rapidjson::kArrayType);
    const Value &array = Get(object, key);
    return (array.IsArray() ? array : none).GetArray();
}

std::string_view JsonMember::Text(const Value &object, const char *key) {
    const Value &text = Get(object, key);
    // The view points into the document's memory and must not outlive it.
    return text.IsString() ? std::string_view(text.GetString(), text.GetStringLength()) : "";
}

void JsonMember::Read(const Value &object, const char *key, std::string &field) {
    const Value &value = Get(object, key);
    if (value.IsString())
        field.assign(value.GetString(), value.GetStringLength());
}

void JsonMember::Read(const Value &object, const char *key, std::uint32_t &field) {
    const Value &value = Get(object, key);
    // For example, -1, 1.5 and 4294967296 all leave the field unchanged.
    if (value.IsUint())
        field = value.GetUint();
}

void JsonMember::Read(const Value &object, const char *key, std::int32_t &field) {
    const Value &value = Get(object, key);
    if (value.IsInt())
        field = value.GetInt();
}

void JsonMember::Read(const Value &object, const char *key, double &field) {
    const Value &value = Get(object, key);
    // Whole numbers count too: 3 is read as 3.0.
    if (value.IsNumber())
        field = value.GetDouble();
}

void JsonMember::Read(const Value &object, const char *key, bool &field) {
    const Value &value = Get(object, key);
    if (value.IsBool())
        field = value.GetBool();
}

void JsonMember::Set(Value &object, const std::string &key, Value value,
                     rapidjson::Document::AllocatorType &allocator) {
    // Copies the key into the allocator's memory, since the caller's string may vanish before the
    // object does.
    Value name(key.data(), static_cast<rapidjson::SizeType>(key.size()), allocator);
    const auto member = object.FindMember(name);
    // RapidJSON moves on assignment, so nothing is copied here.
    if (member != object.MemberEnd())
        member->value = value;
    else
        object.AddMember(name, value, allocator);
}

void JsonMember::Write(Writer &writer, const char *key, const std::string &value) {
    writer.Key(key);
    writer.String(value.data(), static_cast<rapidjson::SizeType>(value.size()));
}

void JsonMember::Write(Writer &writer, const char *key, const char *value) {
    writer.Key(key);
    writer.String(value);
}

void JsonMember::Write(Writer &writer, const char *key, std::uint32_t value) {
    writer.Key(key);
    writer.Uint(value);
}

// This is Writer's own Double, so an infinite value makes IsSound false for good.
void JsonMember::Write(Writer &writer, const char *key, double value) {
    writer.Key(key);
    writer.Double(value);
}

void JsonMember::Write(Writer &writer, const char *key, bool value) {
    writer.Key(key);
    writer.Bool(value);
}
