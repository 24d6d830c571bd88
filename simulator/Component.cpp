/*
 * Lets reactions read and change the properties of one component in the simulator's store. A
 * property is looked up by group and name, and Set, Pulse, Increase and Reset all end in SetText,
 * which either asks the property's owner or checks the value against its rule. Values are kept as
 * text, which Flag and Number interpret when they are asked.
 */
#include "simulator/Component.h"

#include "ComponentIdentifiers.h"
#include "simulator/Log.h"

Component::Component(Simulator &printer, std::string name)
    : simulator(printer), component(std::move(name)) {}

PropertyEntry &Component::At(const std::string &group, const std::string &name) {
    PropertyEntry *entry = simulator.Store().Find({component, group, name});
    if (!entry && component == ComponentIdentifiers::PerMainAndApps) {
        // The application publishes it later, or never.
        entry = &simulator.Store().Add({component, group, name}, group, name);
        entry->offered = false;
        entry->foreign = true;
    }
    // Register comes through here as well, so a misspelt name shows when the reaction is added,
    // not when a client first uses it.
    if (!entry)
        qFatal("There is no property %s/%s/%s", component.c_str(), group.c_str(), name.c_str());
    return *entry;
}

void Component::Register(const std::string &group, const std::string &name, bool ownFailure,
                         std::function<void(bool)> reaction) {
    std::unique_ptr<Procedure> &procedure = At(group, name).procedure;
    if (!procedure)
        procedure = std::make_unique<Procedure>();
    // A property can have several reactions. One that takes the success itself is enough to mark
    // the whole procedure as handling its failure.
    procedure->reactions.push_back(std::move(reaction));
    procedure->ownFailure |= ownFailure;
}

void Component::OfferText(const std::string &group, const std::string &name,
                          const std::string &type, const std::string &value) {
    PropertyEntry &entry = simulator.Store().Add({component, group, name}, group, name);
    entry.rule = ValueRule(type, {});
    simulator.Change(entry, value);
}

void Component::OfferGroup(const std::string &placeholder, const std::string &group) {
    simulator.Store().AddGroup(component, placeholder, group);
}

void Component::Withdraw(const std::string &group, const std::string &name) {
    simulator.Store().Withdraw(At(group, name));
}

void Component::WithdrawGroup(const std::string &group) {
    auto &all = simulator.Store().All();
    for (auto next = all.begin(); next != all.end();) {
        // Steps on before the entry is withdrawn, so that the loop does not depend on the entry
        // staying in the list.
        PropertyEntry &entry = *next++;
        if (entry.component == component && entry.group == group)
            simulator.Store().Withdraw(entry);
    }
}

bool Component::IsOffered(const std::string &group, const std::string &name) {
    // Find and not At, which would add the entry or end the program where the answer is just
    // false.
    const PropertyEntry *entry = simulator.Store().Find({component, group, name});
    return entry && entry->offered;
}

void Component::SetText(const std::string &group, const std::string &name, std::string value) {
    PropertyEntry &entry = At(group, name);
    // With an owner the rule is not checked here. Without one, a value that the rule refuses is
    // logged and the old value stays.
    if (entry.owner)
        simulator.Ask(entry, value);
    else if (entry.rule.Accepts(value))
        simulator.Change(entry, value);
    else
        Log(component + "/" + group + "/" + name + " cannot take the value " + value);
}

void Component::Pulse(const std::string &group, const std::string &name,
                      std::chrono::milliseconds time) {
    Set(group, name, true);
    // Copies the names, since the caller's strings may be gone when the time is up.
    After(time, [=, this] { Set(group, name, false); });
}

void Component::Increase(const std::string &group, const std::string &name, long long by) {
    Set(group, name, Number(group, name) + by);
}

void Component::Reset(const std::string &group, const std::string &name) {
    SetText(group, name, At(group, name).startValue);
}

bool Component::Flag(const std::string &group, const std::string &name) {
    return Text(group, name) == "true";
}

long long Component::Number(const std::string &group, const std::string &name) {
    // Text that does not begin with a number counts as 0, so Increase starts from 0 there.
    return std::atoll(Text(group, name).c_str());
}

const std::string &Component::Text(const std::string &group, const std::string &name) {
    return At(group, name).value;
}

void Component::After(std::chrono::milliseconds time, std::function<void()> work, QObject *owner) {
    simulator.After(time, std::move(work), owner);
}
