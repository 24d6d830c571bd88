#pragma once

#include <limits>
#include <string>
#include <string_view>

/// Which values a property takes. Without a type it takes texts.
class ValueRule {
public:
    /// In bytes. JSON makes up to six of one, and clients take no message above 16 MiB.
    static constexpr std::size_t LongestText = 2 << 20;

    ValueRule() = default;

    /// The limits, if any, are "0..10".
    ValueRule(std::string_view type, std::string_view limits);

    /// Brings an accepted value into the form in which it is kept.
    bool Accepts(std::string &value) const;

    bool IsFlag() const { return type == Type::Flag; }

private:
    template <typename Number> bool AcceptsNumber(std::string &value) const;

    enum class Type { Text, Flag, Outcome, Int32, UInt32, UInt64, Double } type = Type::Text;
    double lowest = std::numeric_limits<double>::lowest();
    double highest = std::numeric_limits<double>::max();
};
