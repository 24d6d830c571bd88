/*
 * Keeps each property twice, in a list by order of registration and in a map by name and group,
 * and changes both under one lock. Lookups hand out shared pointers, so a property that was found
 * stays alive after it is removed here. Both removals go through Remove with a condition of their
 * own. Conditions run under the lock, which is not recursive, so they must not call the table.
 */
#include "engine/PropertyManager.h"

#include <algorithm>

bool PropertyTable::RegisterProperty(std::shared_ptr<Property> property) {
    if (!property)
        return false;
    const std::lock_guard lock(mutex);
    auto &held = byName[{property->GetName(), property->GetGroup()}];
    // A second property with the same name and group takes the first one's place in the order,
    // instead of going to the end.
    if (held)
        std::ranges::replace(ordered, held, property);
    else
        ordered.push_back(property);
    held.swap(property); // a replaced one ends after the lock
    return true;
}

std::shared_ptr<Property> PropertyTable::GetProperty(std::string name, std::string group) {
    const std::lock_guard lock(mutex);
    const auto found = byName.find({std::move(name), std::move(group)});
    return found == byName.end() ? nullptr : found->second;
}

void PropertyTable::GetAllPropertiesInGroup(std::deque<std::shared_ptr<Property>> &properties,
                                            std::string group) {
    const std::lock_guard lock(mutex);
    std::ranges::copy_if(ordered, std::back_inserter(properties),
                         [&](const auto &property) { return property->GetGroup() == group; });
}

void PropertyTable::GetAllProperties(std::deque<std::shared_ptr<Property>> &properties) {
    const std::lock_guard lock(mutex);
    std::ranges::copy(ordered, std::back_inserter(properties));
}

void PropertyTable::GetGroupsRegistered(std::deque<std::string> &groups) {
    const std::lock_guard lock(mutex);
    for (const auto &property : ordered) {
        // Groups that the caller's deque already holds are not added again either.
        if (std::ranges::find(groups, property->GetGroup()) == groups.end())
            groups.push_back(property->GetGroup());
    }
}

void PropertyTable::RemoveProperty(const FullPropertyIdentifier &identifier) {
    Remove([&](const Property &property) {
        return property.GetName() == identifier.name && property.GetGroup() == identifier.group;
    });
}

void PropertyTable::RemoveGroup(const FullPropertyIdentifier &identifier) {
    Remove([&](const Property &property) { return property.GetGroup() == identifier.group; });
}

template <typename Condition> void PropertyTable::Remove(Condition condition) {
    // What ends here ends outside the lock, since its callbacks' owners may come back.
    std::vector<std::shared_ptr<Property>> removed;
    const std::lock_guard lock(mutex);
    for (const auto &property : ordered) {
        if (condition(*property)) {
            byName.erase({property->GetName(), property->GetGroup()});
            removed.push_back(property);
        }
    }
    // The vector above still shares these properties, so dropping them from the list destroys none
    // under the lock.
    std::erase_if(ordered, [&](const auto &property) { return condition(*property); });
}
