/*
 * Keeps a bool in an atomic and converts it from and to text and single bytes. All text is read by
 * Parse, and the setters end in either SetValue, which reports a change through OnSet, or
 * SetValueNoEvent, which stores silently.
 */
#include "engine/BoolProperty.h"

#include <cstring>
#include <optional>

// Only these exact spellings count: "True" or " 1" gives no value, which is not the same as false.
static std::optional<bool> Parse(const std::string &text) {
    if (text == "true" || text == "1")
        return true;
    if (text == "false" || text == "0")
        return false;
    return {};
}

BoolProperty::BoolProperty(bool value, std::string name, std::string nameString, std::string group,
                           std::string groupString)
    : Property(std::move(name), std::move(nameString), std::move(group), std::move(groupString)),
      value(value) {}

// Unreadable text starts the property as false, whereas the setters refuse it and keep the old
// value.
BoolProperty::BoolProperty(const std::string &valueText, std::string name, std::string nameString,
                           std::string group, std::string groupString)
    : BoolProperty(Parse(valueText).value_or(false), std::move(name), std::move(nameString),
                   std::move(group), std::move(groupString)) {}

// The text must not be null, as a std::string is made of it.
BoolProperty::BoolProperty(const char *valueText, std::string name, std::string nameString,
                           std::string group, std::string groupString)
    : BoolProperty(std::string(valueText), std::move(name), std::move(nameString), std::move(group),
                   std::move(groupString)) {}

std::string BoolProperty::ToString() const { return GetValue() ? "true" : "false"; }

bool BoolProperty::SetValueFromString(const std::string &text) {
    const auto parsed = Parse(text);
    return parsed && SetValue(*parsed);
}

bool BoolProperty::SetValueFromStringNoEvent(const std::string &text) {
    const auto parsed = Parse(text);
    return parsed && SetValueNoEvent(*parsed);
}

// Takes exactly one byte, and any but zero is true: 2 gives true.
bool BoolProperty::SetValueFromArray(const unsigned char *bytes, unsigned length) {
    return length == 1 && SetValue(bytes[0] != 0);
}

std::string BoolProperty::SaveValueToString() const { return ToString(); }

// Clears the whole buffer but returns 1, the bytes used. Without room it returns -1 and leaves the
// buffer untouched.
int BoolProperty::SaveValueToArray(unsigned char *buffer, unsigned capacity) const {
    if (capacity < 1)
        return -1;
    std::memset(buffer, 0, capacity);
    buffer[0] = GetValue();
    return 1;
}

bool BoolProperty::SetValue(bool newValue) {
    // Storing and comparing are one step, so when two threads set true at once, only one of them
    // sees the change and calls OnSet. The result is true for an unchanged value too.
    if (value.exchange(newValue) != newValue)
        OnSet();
    return true;
}

bool BoolProperty::SetValueNoEvent(bool newValue) {
    value = newValue;
    return true;
}

bool BoolProperty::GetValue() const { return value; }

// Does not touch the property. Unreadable text and "false" give the same result.
bool BoolProperty::ConvertStringToPropertyValue(const std::string &text) const {
    return Parse(text).value_or(false);
}
