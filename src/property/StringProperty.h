#pragma once

#include "engine/Property.h"

#include <functional>

class StringProperty : public Property {
public:
    StringProperty(std::string value, std::string name, std::string nameString, std::string group,
                   std::string groupString);

    std::string ToString() const override;
    bool SetValueFromString(const std::string &text) override;
    bool SetValueFromStringNoEvent(const std::string &text) override;
    bool SetValueFromArray(const unsigned char *bytes, unsigned length) override;
    std::string SaveValueToString() const override;
    int SaveValueToArray(unsigned char *buffer, unsigned capacity) const override;

    virtual bool SetValue(std::string text);
    virtual std::string GetValue() const;
    /// Sets the text in one step with the look at the present one, which must allow it.
    void SetValueIf(const std::function<bool(const std::string &)> &allows, std::string text);

private:
    mutable std::mutex valueMutex;
    std::string value;
};
