#pragma once

#include "media/RibbonModel.h"

/// The ribbon as the printer reports it.
class RibbonInterface : public RibbonModel {
public:
    static std::shared_ptr<RibbonInterface> Create(const std::shared_ptr<PropertyManager> &manager,
                                                   const std::shared_ptr<VOXLServerAgent> &client);
};
