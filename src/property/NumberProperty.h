#pragma once

#include "engine/Property.h"

#include <atomic>
#include <cstdint>
#include <limits>

/// A number with limits. An equal value is accepted and changes nothing, one outside the limits is
/// refused.
template <typename V> class NumberProperty : public Property {
public:
    NumberProperty(V value, std::string name, std::string nameString, std::string group,
                   std::string groupString);
    /// A text that is no such number gives 0.
    NumberProperty(const std::string &valueText, std::string name, std::string nameString,
                   std::string group, std::string groupString);

    /// A double has six digits after the point.
    static std::string ToText(V number);

    std::string ToString() const override;
    bool SetValueFromString(const std::string &text) override;
    bool SetValueFromStringNoEvent(const std::string &text) override;
    /// Least significant byte first.
    bool SetValueFromArray(const unsigned char *bytes, unsigned length) override;
    std::string SaveValueToString() const override;
    int SaveValueToArray(unsigned char *buffer, unsigned capacity) const override;

    virtual bool SetValue(V newValue);
    V GetValue() const { return value; }

private:
    bool Allows(V number) const { return number >= minimum && number <= maximum; }

    std::atomic<V> value;
    const V minimum = std::numeric_limits<V>::lowest();
    const V maximum = std::numeric_limits<V>::max();
};

extern template class NumberProperty<std::uint32_t>;
extern template class NumberProperty<std::int32_t>;
extern template class NumberProperty<unsigned long long>;
extern template class NumberProperty<double>;

class UInt32Property : public NumberProperty<std::uint32_t> {
public:
    using NumberProperty::NumberProperty;
};

class Int32Property : public NumberProperty<std::int32_t> {
public:
    using NumberProperty::NumberProperty;
};

class UInt64Property : public NumberProperty<unsigned long long> {
public:
    using NumberProperty::NumberProperty;
};

/// Refuses what is not a number, and the infinities.
class DoubleProperty : public NumberProperty<double> {
public:
    using NumberProperty::NumberProperty;
};
