#pragma once

#include "jobs/store/PrintJobInfo.h"
#include "properties/JobHandler.h"
#include "property/PrinterModel.h"

/// Jobs for demonstrations and trials. They have no files.
class PrintJobsEmulator : public PrinterModel {
public:
    using PrinterModel::PrinterModel;

    /// New ones at each call, half a year old at most.
    std::vector<std::shared_ptr<PrintJobInfo>> GetDummyListOfJobs() const;

private:
    Bound<StringProperty> pathToJobs =
        Bind(JobHandler::PrintOperations::PathToJobs,
             Bind(JobHandler::PrintOperations::InternalPathToStoredJobs)->GetValue());
};
