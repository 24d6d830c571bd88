#pragma once

#include "properties/JobHandler.h"
#include "property/PrinterModel.h"

class DataPipelineManager : public PrinterModel {
public:
    using PrinterModel::PrinterModel;

    Bound<BoolProperty> dataPipelineActive = Bind(JobHandler::DataPipeline::DataPipelineActive);
};
