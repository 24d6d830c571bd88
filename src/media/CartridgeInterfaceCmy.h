#pragma once

#include "media/CartridgeModel.h"

/// The colour cartridge as the printer reports it.
class CartridgeInterfaceCmy : public CartridgeModel {
public:
    CartridgeInterfaceCmy(const std::shared_ptr<PropertyManager> &manager,
                          const std::shared_ptr<VOXLServerAgent> &client);
};
