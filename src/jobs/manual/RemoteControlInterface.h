#pragma once

#include "property/PropertyBinder.h"

/// The commands of a remote client. It writes them into properties of the application.
class RemoteControlInterface {
public:
    explicit RemoteControlInterface(const std::shared_ptr<PropertyManager> &manager);

    std::shared_ptr<StringProperty> remoteOpenApp; ///< the application that the screen shall open
};
