#pragma once

#include "engine/PropertyManager.h"

/// How the property manager takes a property that the application makes. An archived one survives a
/// restart.
enum class Registration { Plain, Archived, Event, None };

inline void RegisterProperty(PropertyManager &manager, std::shared_ptr<Property> property,
                             Registration registration) {
    if (registration == Registration::Plain)
        manager.RegisterProperty(std::move(property));
    else if (registration == Registration::Archived)
        manager.RegisterArchivedProperty(std::move(property));
    else if (registration == Registration::Event)
        manager.RegisterEventProperty(std::move(property));
}
