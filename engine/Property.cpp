#include "engine/Property.h"

#include <algorithm>

Property::Property(std::string name, std::string nameString, std::string group,
                   std::string groupString)
    : name(std::move(name)), nameString(std::move(nameString)), group(std::move(group)),
      groupString(std::move(groupString)) {}

Property::~Property() = default;

void Property::OnSet() {
    std::vector<Entry> current;
    {
        const std::lock_guard lock(callbacksMutex);
        current = callbacks;
    }
    const auto self = shared_from_this();
    for (const Entry &entry : current)
        entry.callback(self);
}

void Property::AddCallback(Callback callback) { AddTemporaryCallback(std::move(callback)); }

unsigned Property::AddTemporaryCallback(Callback callback) {
    const std::lock_guard lock(callbacksMutex);
    callbacks.push_back({++lastIdentifier, std::move(callback)});
    return lastIdentifier;
}

void Property::RemoveTemporaryCallback(unsigned identifier) {
    const std::lock_guard lock(callbacksMutex);
    std::erase_if(callbacks, [=](const Entry &entry) { return entry.identifier == identifier; });
}
