#include "simulator/Component.h"

#include "Names.h"
#include "simulator/Log.h"

Component::Component(Simulator &printer, std::string name)
    : simulator(printer), component(std::move(name)) {}

PropertyEntry &Component::At(const std::string &group, const std::string &name) {
    PropertyEntry *entry = simulator.Store().Find({component, group, name});
    if (!entry && component == ComponentIdentifiers::PerMainAndApps) {
        // The application publishes it later, or never.
        entry = &simulator.Store().Add({component, group, name}, group, name);
        entry->offered = false;
    }
    if (!entry)
        qFatal("There is no property %s/%s/%s", component.c_str(), group.c_str(), name.c_str());
    return *entry;
}

void Component::On(const std::string &group, const std::string &name,
                   std::function<void()> reaction, std::function<void()> refusal) {
    At(group, name).procedure =
        std::make_unique<Procedure>(Procedure{std::move(reaction), std::move(refusal), {}});
}

void Component::On(const std::string &group, const std::string &name, void (*reaction)(Component &),
                   void (*refusal)(Component &)) {
    On(group, name, std::bind_front(reaction, std::ref(*this)),
       refusal ? std::bind_front(refusal, std::ref(*this)) : std::function<void()>());
}

void Component::SetText(const std::string &group, const std::string &name, std::string value) {
    PropertyEntry &entry = At(group, name);
    if (entry.owner)
        simulator.Ask(entry, value);
    else if (entry.rule.Accepts(value))
        simulator.Change(entry, value);
    else
        Log(component + "/" + group + "/" + name + " cannot take the value " + value);
}

bool Component::Flag(const std::string &group, const std::string &name) {
    return Text(group, name) == "true";
}

long long Component::Number(const std::string &group, const std::string &name) {
    return std::atoll(Text(group, name).c_str());
}

const std::string &Component::Text(const std::string &group, const std::string &name) {
    return At(group, name).value;
}

void Component::After(std::chrono::milliseconds time, std::function<void()> work) {
    simulator.After(time, std::move(work));
}
