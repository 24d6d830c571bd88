#pragma once

#include "engine/BoolProperty.h"

/// True while one of its members is true. It can be set to false by hand, which lasts until a
/// member reports again.
class ClearableAggregateBoolProperty : public BoolProperty {
public:
    ClearableAggregateBoolProperty(const std::string &name, const std::string &nameString);
    using BoolProperty::BoolProperty;

    /// Ignored from the 33rd member on.
    void Register(const std::shared_ptr<BoolProperty> &member);
    bool IsAggregate(const std::shared_ptr<BoolProperty> &member) const;
    /// How many members were true when they last reported.
    int GetNumberOfAggregatesSet() const;
    /// Called when a member has changed.
    void SetValueCallback(const std::shared_ptr<Property> &changed);

    bool SetValue(bool newValue) override;

private:
    mutable std::mutex mutex; ///< guards the members, never held while callbacks run
    std::vector<std::shared_ptr<BoolProperty>> aggregates;
    std::atomic<unsigned> aggregatesSetMask = 0;
    std::atomic<unsigned> reports = 0;
};
