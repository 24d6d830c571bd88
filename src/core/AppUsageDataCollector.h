#pragma once

#include "engine/PropertyManager.h"
#include "property/NumberProperty.h"
#include "property/StringProperty.h"

/// Tells the printer service that an app exists and how often it was launched.
struct AppUsageDataCollector {
    AppUsageDataCollector(const std::string &appName,
                          const std::shared_ptr<PropertyManager> &manager);

    const std::shared_ptr<StringProperty> app;
    const std::shared_ptr<UInt32Property> launchCount;
};
