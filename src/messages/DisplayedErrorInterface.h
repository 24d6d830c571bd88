#pragma once

#include "property/PropertyBinder.h"

/// Tells the printer which user error the screen shows.
class DisplayedErrorInterface {
public:
    static std::shared_ptr<DisplayedErrorInterface>
    Create(const std::shared_ptr<PropertyManager> &manager);
    explicit DisplayedErrorInterface(const std::shared_ptr<PropertyManager> &manager);
    virtual ~DisplayedErrorInterface() = default;

    std::shared_ptr<StringProperty> title;
    std::shared_ptr<StringProperty> body;
    std::shared_ptr<StringProperty> remedy;
    std::shared_ptr<StringProperty> shortTitle;
    std::shared_ptr<StringProperty> severity;
    std::shared_ptr<BoolProperty> okButtonActive;
};
