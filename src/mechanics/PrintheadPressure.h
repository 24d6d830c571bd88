#pragma once

#include "property/PropertyBinder.h"

/// How hard the printhead presses on the label: 40 low, 60 medium, 80 high.
class PrintheadPressure {
public:
    PrintheadPressure(const std::shared_ptr<PropertyManager> &manager,
                      const std::shared_ptr<VOXLServerAgent> &client);

    Bound<UInt32Property> current;
    Bound<UInt32Property> recommended;
};
