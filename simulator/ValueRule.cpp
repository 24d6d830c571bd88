/*
 * Checks the text of a value against the type and limits of its property and rewrites accepted
 * numbers into one form. Because values are compared as texts elsewhere, "007" and "7" have to
 * become the same.
 */
#include "simulator/ValueRule.h"

#include "simulator/ValueText.h"

#include <charconv>
#include <cstdint>

ValueRule::ValueRule(std::string_view typeName, std::string_view limits) {
    type = typeName == "bool" || typeName == "trigger" ? Type::Flag
           : typeName == "int32"                       ? Type::Int32
           : typeName == "uint32"                      ? Type::UInt32
           : typeName == "uint64"                      ? Type::UInt64
           : typeName == "double"                      ? Type::Double
           : typeName == "outcome"                     ? Type::Outcome
                                                       : Type::Text;
    // "0..10" gives 0 and 10, both included. Both ends must be whole numbers that fit an int, or
    // std::stoi throws. Without dots the range stays open.
    if (const std::size_t dots = limits.find(".."); dots != std::string_view::npos) {
        lowest = std::stoi(std::string(limits.substr(0, dots)));
        highest = std::stoi(std::string(limits.substr(dots + 2)));
    }
}

bool ValueRule::Accepts(std::string &value) const {
    switch (type) {
    case Type::Text:
        return value.size() <= LongestText;
    case Type::Flag:
        return value == "true" || value == "false";
    case Type::Outcome:
        return value == "success" || value == "late" || value == "refusal" || value == "silence";
    case Type::Int32:
        return AcceptsNumber<std::int32_t>(value);
    case Type::UInt32:
        return AcceptsNumber<std::uint32_t>(value);
    case Type::UInt64:
        return AcceptsNumber<std::uint64_t>(value);
    case Type::Double:
        return AcceptsNumber<double>(value);
    }
    return false;
}

// The whole text has to be the number: "12a", " 12" and the empty text are refused, as is one too
// large for the type. A double is kept with six decimals, so "1.5" becomes "1.500000".
template <typename Number> bool ValueRule::AcceptsNumber(std::string &value) const {
    Number number = 0;
    const char *end = value.data() + value.size();
    const auto [last, error] = std::from_chars(value.data(), end, number);
    // Written so that it is also false for "nan".
    const bool inside =
        static_cast<double>(number) >= lowest && static_cast<double>(number) <= highest;
    if (error != std::errc() || last != end || !inside)
        return false;
    value = ValueText(number);
    return true;
}
