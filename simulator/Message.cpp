#include "simulator/Message.h"

#include <rapidjson/reader.h>

namespace {
/// Keeps the members of the outermost object and passes over everything else.
class MessageReader : public rapidjson::BaseReaderHandler<rapidjson::UTF8<>, MessageReader> {
public:
    explicit MessageReader(Message &target) : message(target) {}

    bool StartObject() {
        ++depth;
        return true;
    }
    bool EndObject(rapidjson::SizeType) {
        --depth;
        return true;
    }
    bool StartArray() { return depth++ > 0; }
    bool EndArray(rapidjson::SizeType) {
        --depth;
        return true;
    }
    bool Key(const char *text, rapidjson::SizeType length, bool) {
        if (depth == 1)
            key = {text, length};
        return true;
    }
    bool String(const char *text, rapidjson::SizeType length, bool) {
        if (std::string_view *field = depth == 1 ? Field() : nullptr)
            *field = {text, length};
        return depth > 0;
    }
    bool Uint(unsigned number) {
        if (depth == 1 && key == "id")
            message.id = number;
        return depth > 0;
    }
    bool Bool(bool value) {
        if (depth == 1 && key == "event")
            message.event = value;
        return depth > 0;
    }
    bool Default() { return depth > 0; }

private:
    std::string_view *Field() {
        return key == "do"          ? &message.action
               : key == "component" ? &message.component
               : key == "group"     ? &message.group
               : key == "name"      ? &message.name
               : key == "value"     ? &message.value
               : key == "groupText" ? &message.groupText
               : key == "nameText"  ? &message.nameText
                                    : nullptr;
    }

    Message &message;
    std::string_view key;
    int depth = 0;
};
} // namespace

bool Message::Read(char *json) {
    constexpr unsigned flags = rapidjson::kParseInsituFlag | rapidjson::kParseIterativeFlag;
    rapidjson::InsituStringStream stream(json);
    MessageReader reader(*this);
    return !rapidjson::Reader().Parse<flags>(stream, reader).IsError();
}
