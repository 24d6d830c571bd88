#pragma once

#include "media/CartridgeModel.h"

/// The black cartridge as the printer reports it.
class CartridgeInterfaceMono : public CartridgeModel {
public:
    CartridgeInterfaceMono(const std::shared_ptr<PropertyManager> &manager,
                           const std::shared_ptr<VOXLServerAgent> &client);
};
