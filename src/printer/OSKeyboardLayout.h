#pragma once

#include "property/PropertyBinder.h"

class OSKeyboardLayout {
public:
    OSKeyboardLayout(const std::shared_ptr<PropertyManager> &manager,
                     const std::shared_ptr<VOXLServerAgent> &client);

    /// The layout of a keyboard on the printer's USB port, "QWERTZ" for instance.
    Bound<StringProperty> osLocalKeyboardLayout;
};
