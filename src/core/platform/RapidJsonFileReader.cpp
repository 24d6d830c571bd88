#include "core/platform/RapidJsonFileReader.h"

#include "common/OpenRegular.h"
#include "common/ParseJson.h"

#include <rapidjson/schema.h>

#include <QFile>

using Value = RapidJsonFileReader::Value;

/// A parsed document may take twelve times the memory of its text.
static constexpr qint64 LargestFile = 64 << 20;

static bool ParseText(rapidjson::Document &document, std::string_view text) {
    constexpr std::string_view byteOrderMark = "\xEF\xBB\xBF";
    if (text.starts_with(byteOrderMark))
        text.remove_prefix(byteOrderMark.size());
    return ParseJson(document, text);
}

static bool ParseFile(rapidjson::Document &document, const std::string &path) {
    QFile file(QString::fromStdString(path));
    if (!OpenRegular(file) || file.size() > LargestFile)
        return false;
    const QByteArray text = file.readAll();
    return ParseText(document, {text.constData(), static_cast<std::size_t>(text.size())});
}

/// Null when missing.
template <typename AnyValue> static AnyValue *Find(AnyValue &object, const std::string &key) {
    if (!object.IsObject())
        return nullptr;
    const auto member = object.FindMember(Value(rapidjson::StringRef(key.data(), key.size())));
    return member == object.MemberEnd() ? nullptr : &member->value;
}

template <typename T> static T ConvertJsonValue(const Value &value) {
    return value.Is<T>() ? value.Get<T>() : T();
}

template <> std::string ConvertJsonValue(const Value &value) {
    return value.IsString() ? std::string(value.GetString(), value.GetStringLength())
                            : std::string();
}

template <typename T> static T ReadValue(const Value &object, const std::string &key) {
    const Value *value = Find(object, key);
    return value ? ConvertJsonValue<T>(*value) : T();
}

template <typename T> static std::vector<T> ReadArray(const Value &object, const std::string &key) {
    std::vector<T> elements;
    const Value *array = Find(object, key);
    if (array && array->IsArray())
        for (const Value &element : array->GetArray())
            elements.push_back(ConvertJsonValue<T>(element));
    return elements;
}

RapidJsonFileReader::RapidJsonFileReader(const std::string &path) : path(path) { Reload(); }

RapidJsonFileReader::RapidJsonFileReader(const char *text, unsigned length)
    : buffer(text, text ? length : 0) {
    Reload();
}

bool RapidJsonFileReader::Reload() {
    rapidjson::Document parsed;
    parseError = !(path.empty() ? ParseText(parsed, buffer) : ParseFile(parsed, path));
    if (!parseError)
        document.Swap(parsed);
    return !parseError;
}

bool RapidJsonFileReader::IsValidAgainstSchema(const std::string &schemaPath) const {
    rapidjson::Document schema;
    if (parseError || !ParseFile(schema, schemaPath))
        return false;
    const rapidjson::SchemaDocument rules(schema);
    rapidjson::SchemaValidator validator(rules);
    return document.Accept(validator);
}

bool RapidJsonFileReader::HasMember(const Value &object, const std::string &key) const {
    return Find(object, key);
}

bool RapidJsonFileReader::HasValue(const Value &object, const std::string &key) const {
    return HasMember(object, key);
}

bool RapidJsonFileReader::HasObject(const Value &object, const std::string &key) const {
    const Value *value = Find(object, key);
    return value && value->IsObject();
}

bool RapidJsonFileReader::GetBool(const Value &object, const std::string &key) const {
    return ReadValue<bool>(object, key);
}

unsigned RapidJsonFileReader::GetUInt(const Value &object, const std::string &key) const {
    return ReadValue<unsigned>(object, key);
}

int RapidJsonFileReader::GetInt(const Value &object, const std::string &key) const {
    return ReadValue<int>(object, key);
}

double RapidJsonFileReader::GetNumber(const Value &object, const std::string &key) const {
    const Value *value = Find(object, key);
    return value && value->IsNumber() ? value->GetDouble() : 0;
}

std::string RapidJsonFileReader::GetString(const Value &object, const std::string &key) const {
    return ReadValue<std::string>(object, key);
}

Value RapidJsonFileReader::GetJsonObject(Value &object, const std::string &key) {
    Value *value = Find(object, key);
    return value ? Value(std::move(*value)) : Value();
}

std::vector<unsigned> RapidJsonFileReader::ReadUIntArray(const Value &object,
                                                         const std::string &key) const {
    return ReadArray<unsigned>(object, key);
}

std::vector<int> RapidJsonFileReader::ReadIntArray(const Value &object,
                                                   const std::string &key) const {
    return ReadArray<int>(object, key);
}

std::vector<std::string> RapidJsonFileReader::ReadStringArray(const Value &object,
                                                              const std::string &key) const {
    return ReadArray<std::string>(object, key);
}

std::vector<Value> RapidJsonFileReader::ReadJsonObjectArray(Value &object, const std::string &key) {
    std::vector<Value> elements;
    Value *array = Find(object, key);
    if (array && array->IsArray())
        for (Value &element : array->GetArray())
            elements.emplace_back(rapidjson::kObjectType).Swap(element);
    return elements;
}
