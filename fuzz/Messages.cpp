/*
 * Passes the input piece by piece to ProtocolInput and after each piece takes out the messages
 * that are complete, until the bytes run out or a message is invalid.
 */
#include "engine/PropertyProtocol.h"

#include <algorithm>
#include <cstring>

/// What a socket gives, in pieces as long as the first byte says.
extern "C" int LLVMFuzzerTestOneInput(const unsigned char *data, std::size_t size) {
    if (size == 0)
        return 0;
    // From 1 to 256 bytes; without the 1 a first byte of zero would never get the loop further.
    const std::size_t piece = data[0] + 1;
    ProtocolInput input;
    ProtocolMessage message;
    for (std::size_t read = 1; read < size;) {
        const auto space = input.Space();
        const std::size_t count = std::min({piece, size - read, space.size()});
        std::memcpy(space.data(), data + read, count);
        read += count;
        input.Add(count);
        auto result = ProtocolInput::Partial;
        while ((result = input.Next(message)) == ProtocolInput::Complete)
            for (const PropertyFields &property : message.properties)
                std::string(property.name).append(property.value);
        if (result == ProtocolInput::Invalid)
            return 0;
    }
    return 0;
}
