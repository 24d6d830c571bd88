#pragma once

#include "property/PropertyBinder.h"

/// Print speeds in mils per second.
class PrintSpeed {
public:
    PrintSpeed(const std::shared_ptr<PropertyManager> &manager,
               const std::shared_ptr<VOXLServerAgent> &client);

    Bound<UInt32Property> current;
    Bound<UInt32Property> maximumRecommended;
    Bound<UInt32Property> maximumSupported;
};
