#pragma once

#include "network/GenericNetwork.h"

#include <memory>

/// A network adapter of the printer.
class GenericNetworkController {
public:
    virtual ~GenericNetworkController() = default;

    virtual std::shared_ptr<GenericNetwork> GetNetwork() const = 0;
    virtual std::wstring PrinterName() const = 0;
    virtual void SaveSettings() = 0;
    /// Blocks while the printer applies them. Without saved settings it does nothing.
    virtual void RestoreSettings() = 0;
};
