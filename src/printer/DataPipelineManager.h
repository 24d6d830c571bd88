#pragma once

#include "property/PropertyBinder.h"

class DataPipelineManager {
public:
    static std::shared_ptr<DataPipelineManager>
    Create(const std::shared_ptr<PropertyManager> &manager,
           const std::shared_ptr<VOXLServerAgent> &client);

    Bound<BoolProperty> dataPipelineActive;
};
