#pragma once

#include <cstdint>
#include <string_view>

/// One request of a client. The texts lie in the buffer that was read.
struct Message {
    std::string_view action, component, group, groupText, name, nameText, value;
    std::int64_t id = -1; ///< -1: the sender wants no answer
    bool event = false;

    /// Takes in JSON text that ends with a zero byte and is changed by it. False when it is no
    /// object.
    bool Read(char *json);
};
