/*
 * Turns bytes from a socket into messages and messages into bytes; either way a message is a
 * 32-bit little-endian length followed by that many bytes of JSON. ProtocolInput gathers bytes
 * through Space and Add, and Next cuts out one message at a time and has it parsed in place, so
 * its texts point into the input buffer. ProtocolOutput lines up messages in one buffer. Call Next
 * until it returns Partial before asking for Space again, because Next still has to put back a
 * byte it replaced.
 */
#include "engine/PropertyProtocol.h"

#include <rapidjson/reader.h>

#include <QtEndian>

#include <algorithm>
#include <cstring>

using rapidjson::SizeType;

static constexpr std::size_t LengthBytes = sizeof(quint32);

namespace {
/// Keeps the members of the message and of its properties, and passes over everything else.
class MessageHandler : public rapidjson::BaseReaderHandler<rapidjson::UTF8<>, MessageHandler> {
public:
    explicit MessageHandler(ProtocolMessage &target) : message(target) {}

    // The message is at depth 1, its properties array at 2 and each entry at 3. Any other object
    // gets no target for its members.
    bool StartObject() {
        ++depth;
        fields = nullptr;
        if (depth == 1)
            fields = &message;
        else if (depth == 3 && outerKey == "properties")
            fields = &message.properties.emplace_back();
        return true;
    }
    bool EndObject(SizeType) { return Leave(); }
    // An array as the whole text is refused, since the depth is still 0 then. Clearing the target
    // keeps the "a" in "value":["a"] from being taken as the value.
    bool StartArray() {
        fields = nullptr;
        return depth++ > 0;
    }
    bool EndArray(SizeType) { return Leave(); }

    bool Key(const char *text, SizeType length, bool) {
        key = {text, length};
        if (depth == 1)
            outerKey = key;
        return true;
    }
    bool String(const char *text, SizeType length, bool) {
        if (std::string_view *field = fields ? Field() : nullptr)
            *field = {text, length};
        return depth > 0;
    }
    bool Uint(unsigned number) {
        if (fields == &message && key == "id")
            message.id = number;
        return depth > 0;
    }
    bool Bool(bool value) {
        if (fields == &message && key == "event")
            message.event = value;
        else if (fields == &message && key == "ahead")
            message.ahead = value;
        return depth > 0;
    }
    bool Default() { return depth > 0; }

private:
    // After an entry the depth is 2, so nothing is kept until the next one starts; back at 1 the
    // message's own members count again.
    bool Leave() {
        --depth;
        fields = depth == 1 ? &message : nullptr;
        return true;
    }

    std::string_view *Field() {
        return key == "value"           ? &fields->value
               : key == "name"          ? &fields->name
               : key == "group"         ? &fields->group
               : key == "component"     ? &fields->component
               : key == "nameText"      ? &fields->nameText
               : key == "groupText"     ? &fields->groupText
               : key == "componentText" ? &fields->componentText
               : fields != &message     ? nullptr
               : key == "do"            ? &message.action
               : key == "status"        ? &message.status
                                        : nullptr;
    }

    ProtocolMessage &message;
    PropertyFields *fields = nullptr;
    std::string_view outerKey, key;
    int depth = 0;
};
} // namespace

bool ProtocolMessage::Read(char *json) {
    // The list keeps its memory from message to message.
    auto list = std::move(properties);
    list.clear();
    *this = {};
    properties = std::move(list);

    // In place, escapes are resolved inside the buffer and the texts need no copies. Iterative
    // parsing keeps deep nesting off the call stack.
    constexpr unsigned flags = rapidjson::kParseInsituFlag | rapidjson::kParseIterativeFlag;
    rapidjson::InsituStringStream stream(json);
    MessageHandler handler(*this);
    return !rapidjson::Reader().Parse<flags>(stream, handler).IsError();
}

std::span<char> ProtocolInput::Space() {
    if (begin == end) {
        begin = end = 0;
    } else if (end + 1 == buffer.size()) {
        // With 65536 bytes, begin at 60000 and end at 65535, 5535 bytes move to the front and the
        // size stays. With begin at 0 all 65535 remain, more than half, and the buffer doubles.
        std::memmove(buffer.data(), buffer.data() + begin, end - begin);
        end -= std::exchange(begin, 0);
        if (end > buffer.size() / 2)
            buffer.resize(2 * buffer.size());
    }
    // The last byte stays free for the zero after a message.
    return std::span(buffer).subspan(end, buffer.size() - 1 - end);
}

ProtocolInput::Result ProtocolInput::Next(ProtocolMessage &message) {
    // The zero may stand on the first byte of the next message's length, so it has to go before
    // that length is read.
    if (cut)
        buffer[std::exchange(cut, 0)] = cutCharacter;
    if (end - begin < LengthBytes)
        return Partial;
    const auto length = qFromLittleEndian<quint32>(buffer.data() + begin);
    if (length > LongestMessage) {
        fault = "announces a message of " + std::to_string(length) + " bytes";
        return Invalid;
    }
    if (end - begin < LengthBytes + length)
        return Partial;

    char *text = buffer.data() + begin + LengthBytes;
    begin += LengthBytes + length;
    // A length of 10 at begin 0 moves begin to 14, and byte 14 gets the zero. The cut is never at
    // 0, since the length field alone takes 4 bytes, so 0 can mean that there is none.
    cut = begin;
    cutCharacter = std::exchange(text[length], '\0');
    if (message.Read(text))
        return Complete;
    fault = "sends text that is no message";
    return Invalid;
}

ProtocolOutput &ProtocolOutput::Begin(std::string_view action) {
    start = buffer.GetSize();
    // Leaves room for the length, which is known only at the end. The writer is reset because it
    // takes one root object per text.
    buffer.Push(LengthBytes);
    writer.Reset(buffer);
    writer.StartObject();
    return Add("do", action);
}

ProtocolOutput &ProtocolOutput::Add(std::string_view key, std::string_view text) {
    writer.Key(key.data(), static_cast<SizeType>(key.size()));
    writer.String(text.data(), static_cast<SizeType>(text.size()));
    return *this;
}

ProtocolOutput &ProtocolOutput::Add(std::string_view key, std::int64_t number) {
    writer.Key(key.data(), static_cast<SizeType>(key.size()));
    writer.Int64(number);
    return *this;
}

ProtocolOutput &ProtocolOutput::AddTrue(std::string_view key) {
    writer.Key(key.data(), static_cast<SizeType>(key.size()));
    writer.Bool(true);
    return *this;
}

void ProtocolOutput::End() {
    writer.EndObject();
    SetLength();
}

void ProtocolOutput::Add(std::string_view json) {
    start = buffer.GetSize();
    std::ranges::copy(json, buffer.Push(LengthBytes + json.size()) + LengthBytes);
    SetLength();
}

void ProtocolOutput::SetLength() {
    // For {"do":"x"} at start 0 the buffer holds 14 bytes, which gives 10; the next message then
    // starts at 14.
    const std::size_t length = buffer.GetSize() - start - LengthBytes;
    qToLittleEndian(static_cast<quint32>(length), const_cast<char *>(buffer.GetString()) + start);
}

std::span<const unsigned char> ProtocolOutput::Bytes() const {
    return {reinterpret_cast<const unsigned char *>(buffer.GetString()), buffer.GetSize()};
}
