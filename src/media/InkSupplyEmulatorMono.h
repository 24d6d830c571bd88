#pragma once

#include "media/CartridgeModel.h"

/// A black cartridge where the printer itself reports none.
class InkSupplyEmulatorMono : public CartridgeModel {
public:
    InkSupplyEmulatorMono(const std::shared_ptr<PropertyManager> &manager,
                          const std::shared_ptr<VOXLServerAgent> &client);
};
