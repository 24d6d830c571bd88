#pragma once

#include "media/CartridgeModel.h"

/// The colour cartridge as the printer reports it.
class CartridgeInterfaceCmy : public CartridgeModel {
public:
    static std::shared_ptr<CartridgeInterfaceCmy>
    Create(const std::shared_ptr<PropertyManager> &manager,
           const std::shared_ptr<VOXLServerAgent> &client);
};
