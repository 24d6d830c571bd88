#pragma once

#include "media/CartridgeModel.h"

/// A colour cartridge where the printer itself reports none.
class InkSupplyEmulatorCmy : public CartridgeModel {
public:
    InkSupplyEmulatorCmy(const std::shared_ptr<PropertyManager> &manager,
                         const std::shared_ptr<VOXLServerAgent> &client);
};
