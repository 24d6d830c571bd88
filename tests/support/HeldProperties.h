/*
 * Takes a snapshot of a manager's properties as a sorted map of texts, which stays the same when
 * the properties change later.
 */
#pragma once

#include "property/PublishingPropertyManager.h"

#include <QString>

#include <map>

/// The application's own properties with their texts, by "group/name".
inline std::map<QString, QString> HeldProperties(PropertyManager &manager) {
    std::deque<std::shared_ptr<Property>> properties;
    manager.GetAllProperties(properties);
    std::map<QString, QString> held;
    // Of two properties with the same group and name, the later one in the list wins.
    for (const auto &property : properties)
        held[QString::fromStdString(property->GetGroup() + "/" + property->GetName())] =
            QString::fromStdString(property->ToString());
    return held;
}
