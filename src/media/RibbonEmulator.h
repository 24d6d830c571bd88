#pragma once

#include "media/RibbonModel.h"

/// A ribbon where the printer itself reports none.
class RibbonEmulator : public RibbonModel {
public:
    RibbonEmulator(const std::shared_ptr<PropertyManager> &manager,
                   const std::shared_ptr<VOXLServerAgent> &client);
};
