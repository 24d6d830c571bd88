/*
 * Declares a bool property with a name and a group, which several threads may read and set.
 */
#pragma once

#include "engine/Property.h"

#include <atomic>

class BoolProperty : public Property {
public:
    BoolProperty(bool value, std::string name, std::string nameString, std::string group,
                 std::string groupString);
    BoolProperty(const std::string &valueText, std::string name, std::string nameString,
                 std::string group, std::string groupString);
    /// A literal would otherwise become a bool.
    BoolProperty(const char *valueText, std::string name, std::string nameString, std::string group,
                 std::string groupString);

    std::string ToString() const override;
    // False means the text was not understood; true does not tell whether the value changed.
    bool SetValueFromString(const std::string &text) override;
    bool SetValueFromStringNoEvent(const std::string &text) override;
    bool SetValueFromArray(const unsigned char *bytes, unsigned length) override;
    std::string SaveValueToString() const override;
    int SaveValueToArray(unsigned char *buffer, unsigned capacity) const override;

    // The text and byte functions go through these three, so an override changes them as well.
    virtual bool SetValue(bool newValue);
    virtual bool SetValueNoEvent(bool newValue);
    virtual bool GetValue() const;

    bool ConvertStringToPropertyValue(const std::string &text) const;

private:
    // Protects the value alone: OnSet runs after the store, so a listener may already read a newer
    // value.
    std::atomic<bool> value;
};
