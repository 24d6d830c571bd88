#include "property/StringProperty.h"

#include <algorithm>

StringProperty::StringProperty(std::string value, std::string name, std::string nameString,
                               std::string group, std::string groupString)
    : Property(std::move(name), std::move(nameString), std::move(group), std::move(groupString)),
      value(std::move(value)) {}

std::string StringProperty::ToString() const {
    const std::lock_guard lock(valueMutex);
    return value;
}

bool StringProperty::SetValueFromString(const std::string &text) { return SetValue(text); }

bool StringProperty::SetValueFromStringNoEvent(const std::string &text) {
    const std::lock_guard lock(valueMutex);
    value = text;
    return true;
}

bool StringProperty::SetValueFromArray(const unsigned char *bytes, unsigned length) {
    return SetValue(std::string(bytes, bytes + length));
}

std::string StringProperty::SaveValueToString() const { return ToString(); }

int StringProperty::SaveValueToArray(unsigned char *buffer, unsigned capacity) const {
    const std::string text = ToString();
    if (capacity < text.size())
        return -1;
    std::fill(std::ranges::copy(text, buffer).out, buffer + capacity, 0);
    return static_cast<int>(text.size());
}

bool StringProperty::SetValue(std::string text) {
    SetValueIf([](const std::string &) { return true; }, std::move(text));
    return true;
}

void StringProperty::SetValueIf(const std::function<bool(const std::string &)> &allows,
                                std::string text) {
    {
        const std::lock_guard lock(valueMutex);
        if (text == value || !allows(value))
            return;
        value = std::move(text);
    }
    OnSet();
}

std::string StringProperty::GetValue() const { return ToString(); }
