#pragma once

#include "property/PropertyBinder.h"

/// Tells from afar how severe the message on the screen is. An upgrade takes the bar over for its
/// time.
class LightBar {
public:
    static std::shared_ptr<LightBar> Create(const std::shared_ptr<PropertyManager> &manager,
                                            const std::shared_ptr<VOXLServerAgent> &client);
    LightBar(const std::shared_ptr<PropertyManager> &manager,
             const std::shared_ptr<VOXLServerAgent> &client);

    /// Takes a severity of the KQMessagePresenter; any other text changes nothing.
    void ShowSeverity(const std::string &severity);

private:
    void OnUpgradeChanged();
    void Light(unsigned newColor);

    const PropertyBinder firmware;
    Bound<UInt32Property> color;
    Bound<BoolProperty> upgradeInProgress;
    std::atomic<unsigned> colorAfterUpgrade;
};
