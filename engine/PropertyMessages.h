/*
 * Carries a request for a property and the answer to it as plain values: both build on the same
 * six texts, and the response adds a value and a status.
 */
#pragma once

#include <string>

/// Which property of the printer service: component, group and name, as identifiers and as texts
/// for people.
class PropertyInfo {
public:
    // Each identifier is followed by its text for people, and all six have one type, so a swapped
    // pair compiles.
    PropertyInfo(std::string component, std::string componentString, std::string group,
                 std::string groupString, std::string name, std::string nameString)
        : component(std::move(component)), componentString(std::move(componentString)),
          group(std::move(group)), groupString(std::move(groupString)), name(std::move(name)),
          nameString(std::move(nameString)) {}

    const std::string &GetComponent() const { return component; }
    const std::string &GetComponentString() const { return componentString; }
    const std::string &GetGroup() const { return group; }
    const std::string &GetGroupString() const { return groupString; }
    const std::string &GetName() const { return name; }
    const std::string &GetNameString() const { return nameString; }

private:
    std::string component, componentString, group, groupString, name, nameString;
};

/// As a name: every property of the group.
inline const std::string PropertyNameForGroupRequest = "*";

class PropertyGetRequest : public PropertyInfo {
public:
    // A request has no texts for people, so each identifier also fills the place of its text: for
    // the group "a", GetGroupString returns "a" too.
    PropertyGetRequest(const std::string &component, const std::string &group,
                       const std::string &name)
        : PropertyInfo(component, component, group, group, name, name) {}
};

namespace PropertyGetStatus {
inline const std::string Successful = "Successful";
}

class PropertyGetResponse : public PropertyInfo {
public:
    // Takes the info by value, so a request can be passed as well: its PropertyInfo part is
    // copied.
    PropertyGetResponse(PropertyInfo info, std::string value, std::string status)
        : PropertyInfo(std::move(info)), value(std::move(value)), status(std::move(status)) {}

    std::string GetValue() const { return value; }
    std::string GetStatus() const { return status; }

private:
    std::string value, status;
};
