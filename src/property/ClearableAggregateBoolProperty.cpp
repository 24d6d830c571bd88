/*
 * Folds up to 32 bool properties into one by way of a bit mask. A member's report updates its bit
 * under the mutex, then the value is derived from the whole mask outside it. Clearing by hand
 * leaves the mask alone, so the next report brings true back if a bit is still set.
 */
#include "property/ClearableAggregateBoolProperty.h"

#include "PropertyGroupStrings.h"
#include "PropertyGroups.h"

#include <algorithm>
#include <bit>

// A member's index is its bit in an unsigned, and a shift by 32 would be undefined.
static constexpr std::size_t MaximumMembers = 32;

ClearableAggregateBoolProperty::ClearableAggregateBoolProperty(const std::string &name,
                                                               const std::string &nameString)
    : BoolProperty(false, name, nameString, PropertyGroups::General,
                   PropertyGroupStrings::General) {}

void ClearableAggregateBoolProperty::Register(const std::shared_ptr<BoolProperty> &member) {
    if (!member)
        return;
    {
        const std::lock_guard lock(mutex);
        if (aggregates.size() == MaximumMembers)
            return;
        aggregates.push_back(member);
    }
    // Held weakly, so that a member does not keep the aggregate alive. A shared_ptr must already
    // own the aggregate, or the callback finds nothing.
    member->AddCallback([weak = weak_from_this()](const std::shared_ptr<Property> &changed) {
        if (const auto self = weak.lock())
            static_cast<ClearableAggregateBoolProperty &>(*self).SetValueCallback(changed);
    });
    // Takes in the present value, after the callback is in place so that no change falls between.
    SetValueCallback(member);
}

void ClearableAggregateBoolProperty::SetValueCallback(const std::shared_ptr<Property> &changed) {
    {
        const std::lock_guard lock(mutex);
        const auto member = std::ranges::find(aggregates, changed);
        if (member != aggregates.end()) {
            const unsigned bit = 1u << (member - aggregates.begin());
            if ((*member)->GetValue())
                aggregatesSetMask |= bit;
            else
                aggregatesSetMask &= ~bit;
        }
        ++reports;
    }
    // Another thread's report may have been overtaken: the last one must stand.
    unsigned applied;
    do {
        applied = reports;
        // The base setter is named because the override ignores true.
        BoolProperty::SetValue(aggregatesSetMask != 0);
    } while (applied != reports);
}

bool ClearableAggregateBoolProperty::SetValue(bool newValue) {
    return newValue || BoolProperty::SetValue(false);
}

bool ClearableAggregateBoolProperty::IsAggregate(
    const std::shared_ptr<BoolProperty> &member) const {
    const std::lock_guard lock(mutex);
    return member && std::ranges::find(aggregates, member) != aggregates.end();
}

// A mask of 5, the first and third member, gives 2, also after a clear by hand.
int ClearableAggregateBoolProperty::GetNumberOfAggregatesSet() const {
    return std::popcount(aggregatesSetMask.load());
}
