/*
 * Keeps a number and converts it to and from text and little-endian bytes. Text and byte input is
 * decoded first and then goes through SetValue, which checks Allows, stores and calls OnSet; the
 * NoEvent variant checks and stores by itself.
 */
#include "property/NumberProperty.h"

#include <algorithm>
#include <bit>
#include <cerrno>
#include <charconv>
#include <clocale>
#include <cstdlib>
#include <optional>
#include <type_traits>

// The whole text must be one number in range: "", "12a" and, for 32 unsigned bits, "4294967296"
// give nothing.
template <typename V> static std::optional<V> Parse(const std::string &text) {
    if constexpr (std::is_floating_point_v<V>) {
        // Under the user's locale a decimal comma would be expected.
        static const locale_t plain = newlocale(LC_ALL_MASK, "C", nullptr);
        char *end = nullptr;
        // strtod_l sets errno on a range error but does not reset it, so an older error would be
        // taken for its own.
        errno = 0;
        const V number = strtod_l(text.c_str(), &end, plain);
        if (errno != 0 || text.empty() || end != text.data() + text.size())
            return {};
        return number;
    } else {
        V number = 0;
        const char *end = text.data() + text.size();
        const auto [parsedEnd, error] = std::from_chars(text.data(), end, number);
        if (error != std::errc() || parsedEnd != end)
            return {};
        return number;
    }
}

// With sign, point and six decimals the longest text has 317 characters, so the conversion cannot
// run out of room.
template <typename V> std::string NumberProperty<V>::ToText(V number) {
    // The lowest double has 309 digits before the point.
    char buffer[330];
    std::to_chars_result result;
    if constexpr (std::is_floating_point_v<V>)
        result = std::to_chars(std::begin(buffer), std::end(buffer), number,
                               std::chars_format::fixed, 6);
    else
        result = std::to_chars(std::begin(buffer), std::end(buffer), number);
    return std::string(buffer, result.ptr);
}

template <typename V>
NumberProperty<V>::NumberProperty(V value, std::string name, std::string nameString,
                                  std::string group, std::string groupString)
    : Property(std::move(name), std::move(nameString), std::move(group), std::move(groupString)),
      value(value) {}

// Text that cannot be parsed gives 0. The starting value is not checked against Allows.
template <typename V>
NumberProperty<V>::NumberProperty(const std::string &valueText, std::string name,
                                  std::string nameString, std::string group,
                                  std::string groupString)
    : NumberProperty(Parse<V>(valueText).value_or(0), std::move(name), std::move(nameString),
                     std::move(group), std::move(groupString)) {}

template <typename V> std::string NumberProperty<V>::ToString() const { return ToText(value); }

template <typename V> bool NumberProperty<V>::SetValueFromString(const std::string &text) {
    const auto parsed = Parse<V>(text);
    return parsed && SetValue(*parsed);
}

// Unlike SetValue, this checks Allows even for a value equal to the present one.
template <typename V> bool NumberProperty<V>::SetValueFromStringNoEvent(const std::string &text) {
    const auto parsed = Parse<V>(text);
    if (!parsed || !Allows(*parsed))
        return false;
    value = *parsed;
    return true;
}

template <typename V>
bool NumberProperty<V>::SetValueFromArray(const unsigned char *bytes, unsigned length) {
    constexpr bool isDouble = std::is_floating_point_v<V>;
    // Shorter integers are widened, but a double needs all its bytes. A signed value needs at
    // least one, as its sign is read from the last; an empty array sets an unsigned one to 0.
    if (length > sizeof(V) || (isDouble && length < sizeof(V)) ||
        (std::is_signed_v<V> && length == 0))
        return false;

    const bool negative = std::is_signed_v<V> && !isDouble && (bytes[length - 1] & 0x80);
    // Starting from all ones extends the sign: the single byte FE becomes -2. The bytes 34 12 give
    // 0x1234, which is 4660.
    std::uint64_t bits = negative ? ~std::uint64_t(0) : 0;
    for (unsigned i = length; i-- > 0;)
        bits = bits << 8 | bytes[i];
    if constexpr (isDouble)
        return SetValue(std::bit_cast<V>(bits));
    else
        return SetValue(static_cast<V>(bits));
}

template <typename V> std::string NumberProperty<V>::SaveValueToString() const {
    return ToString();
}

template <typename V>
int NumberProperty<V>::SaveValueToArray(unsigned char *buffer, unsigned capacity) const {
    if (capacity < sizeof(V))
        return -1;
    std::uint64_t bits;
    if constexpr (std::is_floating_point_v<V>)
        bits = std::bit_cast<std::uint64_t>(value.load());
    else
        bits = static_cast<std::uint64_t>(value.load());
    // Bytes beyond the value are zeroed too, yet the result counts only those of the value.
    std::fill_n(buffer, capacity, 0);
    for (unsigned i = 0; i < sizeof(V); ++i)
        buffer[i] = static_cast<unsigned char>(bits >> 8 * i);
    return sizeof(V);
}

template <typename V> bool NumberProperty<V>::SetValue(V newValue) {
    // An equal value counts as success, without a check or an event.
    if (newValue == value)
        return true;
    if (!Allows(newValue))
        return false;
    // Stored before OnSet, so that whatever it runs reads the new value.
    value = newValue;
    OnSet();
    return true;
}

template class NumberProperty<std::uint32_t>;
template class NumberProperty<std::int32_t>;
template class NumberProperty<unsigned long long>;
template class NumberProperty<double>;
