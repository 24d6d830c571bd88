/*
 * Looks up members of JSON whose shape is not certain, without tripping RapidJSON's assertions on
 * a wrong type. The other functions go through Get, which answers with a shared null value when it
 * finds nothing. Their type check then fails, and they return their fallback.
 */
#include "engine/JsonMember.h"

using rapidjson::Value;

const Value &JsonMember::Get(const Value &object, const char *key) {
    static const Value none;
    if (!object.IsObject())
        return none;
    const auto member = object.FindMember(key);
    return member == object.MemberEnd() ? none : member->value;
}

// The view points into object, so it must not outlive it.
std::string_view JsonMember::Text(const Value &object, const char *key) {
    const Value &text = Get(object, key);
    return text.IsString() ? std::string_view(text.GetString(), text.GetStringLength()) : "";
}

std::uint32_t JsonMember::Number(const Value &object, const char *key) {
    const Value &number = Get(object, key);
    return number.IsUint() ? number.GetUint() : 0;
}

double JsonMember::Real(const Value &object, const char *key, double otherwise) {
    const Value &number = Get(object, key);
    return number.IsNumber() ? number.GetDouble() : otherwise;
}

bool JsonMember::Flag(const Value &object, const char *key) { return Get(object, key).IsTrue(); }

Value::ConstArray JsonMember::Elements(const Value &object, const char *key) {
    static const Value none(rapidjson::kArrayType);
    const Value &array = Get(object, key);
    return (array.IsArray() ? array : none).GetArray();
}
