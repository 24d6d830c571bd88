/*
 * Creates two properties for one app and registers them with the manager: its name, in the group
 * of all apps, and its launch count, which starts at zero and is registered as archived.
 */
#include "core/AppUsageDataCollector.h"

#include "PropertyGroupStrings.h"
#include "PropertyGroups.h"
#include "PropertyNameStrings.h"
#include "PropertyNames.h"

AppUsageDataCollector::AppUsageDataCollector(const std::string &appName,
                                             const std::shared_ptr<PropertyManager> &manager)
    : app(std::make_shared<StringProperty>(appName, appName, appName, PropertyGroups::AllAppsGroup,
                                           PropertyGroupStrings::AllAppsGroup)),
      launchCount(std::make_shared<UInt32Property>(0u, PropertyNames::LifeTimeAppLaunchedCount,
                                                   PropertyNameStrings::LifeTimeAppLaunchedCount,
                                                   appName, appName)) {
    manager->RegisterProperty(app);
    // The count's property name is the same for every app; the app's name as its group tells them
    // apart.
    manager->RegisterArchivedProperty(launchCount);
}
