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

/// The order in which the printer's models are made.
enum class ModelStep {
    Supplies,
    DateTime,
    General,
    MemoryInfo,
    Upgrade,
    PrintOperations,
    JobsDeleteHandler,
    StoredJobFiles,
    PrintQueue,
    ImportProgress,
    StoredJobs,
    PrintManager,
    RemoteControl,
    Bluetooth,
    Script,
    JobArrival,
    PrintHead,
    Sensors,
    Wires,
    AnalogSensors,
    AccessoryParts,
    Fonts,
    Graphics,
    PrintJobWatcher,
    WJFileWatcher,
    FontWatcher,
    GraphicWatcher,
    JsonWJFileWatcher,
    LabelLibraryFileWatcher,
    RemoteUpgrade,
    LogFiles,
    RfidRegion,
    RfidVoidTag,
    HaldenMedia,
    Suspend,
    Bookmarks,
    DataPipeline,
    PrintPosition,
    AccessoryMode,
    PeelSetup,
    ZPLJobSender,
    PrinterConfigurationStrip,
    PixelArrayStrip,
    DeviceListStrip,
};

/// What the models are made from.
struct ModelSetup {
    using Step = ModelStep;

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
