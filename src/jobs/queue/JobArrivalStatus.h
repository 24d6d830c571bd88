#pragma once

#include "properties/JobHandler.h"
#include "property/PrinterModel.h"

class JobArrivalStatus : public PrinterModel {
public:
    using PrinterModel::PrinterModel;

    /// True while the printer receives a job.
    Bound<BoolProperty> receivingPrintJob = Bind(JobHandler::PrintOperations::ReceivingPrintJob);
};
