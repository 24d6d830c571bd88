#pragma once

#include "core/PrinterModels.h"
#include "core/Rows.h"
#include "engine/BoolProperty.h"
#include "property/NumberProperty.h"
#include "property/PublishingPropertyManager.h"
#include "property/StringProperty.h"

class ManualPrintQueue;
class PrintJobsDeleteHandler;
class ReadOnlyAggregateBoolProperty;
class SpoolerPrintQueue;

/// What the models are made from.
struct ModelSetup {
    PrinterModels &models;
    const std::shared_ptr<PublishingPropertyManager> manager;
    const std::shared_ptr<VOXLServerAgent> client;
    const std::shared_ptr<ThreadFactory> threadFactory;
    const bool emulateSupplies;

    // The models of print jobs share these with each other.
    std::shared_ptr<UInt32Property> deleteProgress{};
    std::shared_ptr<BoolProperty> emulatingPrintJobs{};
    std::shared_ptr<StringProperty> newPrintJobReceived{};
    std::shared_ptr<UInt32Property> addNextNewJobToQueue{};
    std::shared_ptr<ReadOnlyAggregateBoolProperty> importFilesInProgress{};
    std::shared_ptr<PrintJobsDeleteHandler> deleteHandler{};
    std::shared_ptr<ManualPrintQueue> manualQueue{};
    std::shared_ptr<SpoolerPrintQueue> spoolerQueue{};
};

/// For a row: makes the model from manager and client.
template <typename Model> auto Make(std::shared_ptr<Model> PrinterModels::*member) {
    return [member](ModelSetup &setup) {
        setup.models.*member = MakeModel<Model>(setup.manager, setup.client);
    };
}

// Each subsystem's models, in its Rows.cpp.
Rows<ModelSetup> JobModels();
Rows<ModelSetup> StateModels();
Rows<ModelSetup> CalibrationModels();
Rows<ModelSetup> RfidModels();
