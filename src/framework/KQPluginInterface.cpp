#include "framework/KQPluginInterface.h"

#include "ComponentIdentifierStrings.h"
#include "ComponentIdentifiers.h"
#include "property/AppSettings.h"

KQPluginInterface::KQPluginInterface() {
    AppSettings &settings = *AppSettings::GetInstance();
    // Other threads read the identity while a plug-in is loaded late, so it is not written again.
    if (settings.GetComponentIdentifier() == ComponentIdentifiers::PerMainAndApps)
        return;
    settings.SetComponentName(AppSettings::GetComponentNamePerMain());
    settings.SetComponentIdentifier(ComponentIdentifiers::PerMainAndApps);
    settings.SetComponentIdentifierString(ComponentIdentifierStrings::PerMainAndApps);
}
