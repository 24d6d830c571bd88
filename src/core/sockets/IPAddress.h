#pragma once

#include <string>

/// An IPv4 address in network byte order.
class IPAddress {
public:
    explicit IPAddress(unsigned value) : value(value), valid(true) {}
    explicit IPAddress(const std::string &text);

    bool IsValid() const { return valid; }
    unsigned ToUInt32() const { return value; }
    std::string ToString() const;

private:
    unsigned value = 0;
    bool valid = false;
};
