#pragma once

#include <rapidjson/document.h>

#include <string>
#include <string_view>
#include <vector>

/// A parsed JSON text and its members. A member that is missing or of another kind reads as 0,
/// false, empty or null.
class RapidJsonFileReader {
public:
    using Value = rapidjson::Value;

    explicit RapidJsonFileReader(const std::string &path);
    /// The text stays the caller's and is read again by Reload().
    RapidJsonFileReader(const char *text, unsigned length);

    /// After a failure the document stays what it was.
    bool Reload();
    bool HasParseError() const { return parseError; }
    bool IsValidAgainstSchema(const std::string &schemaPath) const;

    /// Values taken from the document live until the next Reload().
    Value &GetJsonDocument() { return document; }

    bool HasMember(const Value &object, const std::string &key) const;
    bool HasValue(const Value &object, const std::string &key) const;
    bool HasObject(const Value &object, const std::string &key) const;

    bool GetBool(const Value &object, const std::string &key) const;
    unsigned GetUInt(const Value &object, const std::string &key) const;
    int GetInt(const Value &object, const std::string &key) const;
    double GetNumber(const Value &object, const std::string &key) const;
    std::string GetString(const Value &object, const std::string &key) const;
    /// Taken out of the document: reading it again gives null.
    Value GetJsonObject(Value &object, const std::string &key);

    bool ReadBool(const Value &object, const std::string &key) const {
        return GetBool(object, key);
    }
    unsigned ReadUInt(const Value &object, const std::string &key) const {
        return GetUInt(object, key);
    }
    int ReadInt(const Value &object, const std::string &key) const { return GetInt(object, key); }
    double ReadNumber(const Value &object, const std::string &key) const {
        return GetNumber(object, key);
    }
    std::string ReadString(const Value &object, const std::string &key) const {
        return GetString(object, key);
    }
    Value ReadJsonObject(Value &object, const std::string &key) {
        return GetJsonObject(object, key);
    }

    std::vector<unsigned> ReadUIntArray(const Value &object, const std::string &key) const;
    std::vector<int> ReadIntArray(const Value &object, const std::string &key) const;
    std::vector<std::string> ReadStringArray(const Value &object, const std::string &key) const;
    /// Taken out of the document, which keeps empty objects in their place.
    std::vector<Value> ReadJsonObjectArray(Value &object, const std::string &key);

private:
    const std::string path;
    const std::string_view buffer;
    rapidjson::Document document;
    bool parseError = true;
};

using ZekoJsonFileReader = RapidJsonFileReader;
