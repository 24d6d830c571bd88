#pragma once

#include <rapidjson/stringbuffer.h>
#include <rapidjson/writer.h>

#include <cstdint>
#include <span>
#include <string>
#include <string_view>
#include <vector>

/// A property as messages tell of it. The texts lie in the buffer that was read.
struct PropertyFields {
    std::string_view component, componentText, group, groupText, name, nameText, value;
};

/// A message between the property service and its clients.
struct ProtocolMessage : PropertyFields {
    std::string_view action, status;
    std::int64_t id = -1; ///< -1: no answer is wanted
    bool event = false;
    bool ahead = false; ///< a subscription that takes the rest of the group too
    std::vector<PropertyFields> properties;

    /// Takes in JSON text that ends with a zero byte and is changed by it. False when it is no
    /// object.
    bool Read(char *json);
};

/// Cuts what a socket gives into messages.
class ProtocolInput {
public:
    enum Result { Complete, Partial, Invalid };
    static constexpr std::size_t LongestMessage = 16 << 20;

    /// Where the next bytes go.
    std::span<char> Space();
    void Add(std::size_t count) { end += count; }
    /// The texts of the message stay until the next call.
    Result Next(ProtocolMessage &message);
    /// What the sender did when the input is invalid.
    const std::string &Fault() const { return fault; }
    /// Whether bytes of an incomplete message wait.
    bool InMessage() const { return begin < end; }

private:
    std::vector<char> buffer = std::vector<char>(64 << 10);
    std::size_t begin = 0, end = 0;
    std::size_t cut = 0; ///< where a zero byte stands for the character below
    char cutCharacter = 0;
    std::string fault;
};

/// Messages to be sent together.
class ProtocolOutput {
public:
    ProtocolOutput &Begin(std::string_view action);
    ProtocolOutput &Add(std::string_view key, std::string_view text);
    ProtocolOutput &Add(std::string_view key, std::int64_t number);
    ProtocolOutput &AddTrue(std::string_view key);
    void End();
    /// A message that is written already.
    void Add(std::string_view json);

    std::span<const unsigned char> Bytes() const;
    void Clear() { buffer.Clear(); }

private:
    void SetLength();

    rapidjson::StringBuffer buffer;
    rapidjson::Writer<rapidjson::StringBuffer> writer{buffer};
    std::size_t start = 0;
};
