#pragma once

#include "property/PropertyBinder.h"

class JobArrivalStatus {
public:
    JobArrivalStatus(const std::shared_ptr<PropertyManager> &manager,
                     const std::shared_ptr<VOXLServerAgent> &client);

    /// True while the printer receives a job.
    Bound<BoolProperty> receivingPrintJob;
};
