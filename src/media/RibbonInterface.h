#pragma once

#include "media/RibbonModel.h"

/// The ribbon as the printer reports it.
class RibbonInterface : public RibbonModel {
public:
    RibbonInterface(const std::shared_ptr<PropertyManager> &manager,
                    const std::shared_ptr<VOXLServerAgent> &client);
};
