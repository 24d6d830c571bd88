#pragma once

#include "simulator/ValueRule.h"

#include <functional>
#include <list>
#include <memory>
#include <span>
#include <string>
#include <string_view>
#include <unordered_map>
#include <vector>

class Connection;
class Profile;
class QObject;
struct TableRow;

/// How a command ends from now on.
enum class Outcome { Success, Late, Refusal, Silence };

/// What the printer does after a property was set.
struct Procedure {
    std::vector<std::function<void(bool succeeds)>> reactions;
    bool ownFailure = false;         ///< it reports a failure itself
    std::shared_ptr<QObject> timers; ///< of the last start: a new one ends them
};

struct PropertyKey {
    std::string_view component, group, name;
    bool operator==(const PropertyKey &) const = default;
};

/// A property as the service keeps it.
struct PropertyEntry {
    PropertyKey Key() const { return {component, group, name}; }

    std::string component, group, name;
    std::string identity;    ///< the members of a message that name the property
    std::string description; ///< the same with the texts for people
    std::size_t ownPart = 0; ///< where it leaves the group and goes on to the property itself
    std::string value, startValue;
    ValueRule rule;
    bool offered = true; ///< false: this printer lacks it, or its application has withdrawn it
    bool secret = false;
    bool oneShot = false; ///< a command that reads "false" again once it is obeyed
    bool event = false;   ///< equal values are passed on too
    bool kept = false;    ///< outlives a restart of the printer
    Outcome outcome = Outcome::Success;
    bool foreign = false;        ///< belongs to the application, not to the printer
    Connection *owner = nullptr; ///< the client that has published it
    std::vector<Connection *> subscribers;
    std::unique_ptr<Procedure> procedure;
    std::function<void()> changed; ///< told of each new value, whoever has set it
};

/// All properties, those of one component side by side.
class PropertyStore {
public:
    /// Fills the store from the property table.
    explicit PropertyStore(const Profile &profile);

    PropertyEntry *Find(const PropertyKey &key);
    /// A new property, or one that comes back with its subscribers.
    PropertyEntry &Add(const PropertyKey &key, std::string_view groupText,
                       std::string_view nameText);
    /// Makes the rows that the table has for a placeholder, such as "SSID <i>", into a group.
    void AddGroup(std::string_view component, std::string_view placeholder, std::string_view group);
    /// The property is no longer offered. It is forgotten once nobody waits for its return.
    void Withdraw(PropertyEntry &entry);

    std::list<PropertyEntry> &All() { return entries; }
    /// In the same order.
    std::span<PropertyEntry *const> Group(std::string_view component, std::string_view group) const;

private:
    static std::string GroupKey(std::string_view component, std::string_view group) {
        return std::string(component).append(1, '\0').append(group);
    }
    void AddRow(const TableRow &row, std::string_view group, std::string_view groupText);

    struct Hash {
        std::size_t operator()(const PropertyKey &key) const;
    };

    const Profile &profile;
    std::list<PropertyEntry> entries;
    std::unordered_map<PropertyKey, std::list<PropertyEntry>::iterator, Hash> places;
    std::unordered_map<std::string, std::vector<PropertyEntry *>> groups;
};
