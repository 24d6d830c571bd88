#pragma once

#include "core/PrinterModels.h"
#include "core/VOXLIF.h"

/// The one printer object: the connection with every model of the printer.
class VOXLPrinter : public VOXLIF {
public:
    VOXLPrinter(const std::shared_ptr<ThreadFactory> &threadFactory,
                const std::shared_ptr<PublishingPropertyManager> &propertyManager);

    /// Makes what the screen needs before any connection.
    void SetupProperties() override;
    /// Makes all other models, from the rows of the folders (Subjects.h). Comes once.
    void SetupModels(bool emulateSupplies) { SetupModels(GetServerAgent(), emulateSupplies); }
    void SetupModels(const std::shared_ptr<VOXLServerAgent> &client, bool emulateSupplies);

    auto GetMediaModel() const { return models.media; }
    auto GetRibbonModel() const { return models.ribbon; }
    auto GetInkCmyModel() const { return models.inkCmy; }
    auto GetInkMonoModel() const { return models.inkMono; }
    auto GetGeneralInterface() const { return models.general; }
    auto GetPrintJobListerFiles() const { return models.storedJobFiles; }
    auto GetPrintQueue() const { return models.printQueue; }
    auto GetManualPrintManager() const { return models.manualPrintManager; }
    auto GetSpooledPrintManager() const { return models.spooledPrintManager; }
    auto GetStoredPrintJobsManager() const { return models.storedJobs; }
    auto GetPrintingPreferences() const { return models.printingPreferences; }
    auto GetDateTimeInterface() const { return models.dateTime; }
    auto GetRemoteControlInterface() const { return models.remoteControl; }
    auto GetBluetoothInterface() const { return models.bluetooth; }
    auto GetDisplayedErrorInterface() const { return models.displayedError; }
    auto GetScriptInterface() const { return models.script; }
    auto GetMemoryInfoInterface() const { return models.memoryInfo; }
    auto GetJobArrivalStatus() const { return models.jobArrival; }
    auto GetPrintHeadInfoInterface() const { return models.printHead; }
    auto GetSensorsInfoInterface() const { return models.sensors; }
    auto GetWireInfoInterface() const { return models.wires; }
    auto GetAnalogSensorsInfoInterface() const { return models.analogSensors; }
    auto GetFontsInterface() const { return models.fonts; }
    auto GetGraphicFileInterface() const { return models.graphics; }
    auto GetLogFileInterface() const { return models.logFiles; }
    auto GetPrintJobWatcher() const { return models.printJobWatcher; }
    auto GetWJFileWatcher() const { return models.wjFileWatcher; }
    auto GetFontWatcher() const { return models.fontWatcher; }
    auto GetGraphicWatcher() const { return models.graphicWatcher; }
    auto GetJsonWJFileWatcher() const { return models.jsonWJFileWatcher; }
    auto GetLabelLibraryFileWatcher() const { return models.labelLibraryFileWatcher; }
    auto GetAccessoryPartsInterface() const { return models.accessoryParts; }
    auto GetPrinterAccessoryMode() const { return models.postPrintOperation; }
    auto GetRemoteUpgradeInterface() const { return models.remoteUpgrade; }
    auto GetHaldenMediaInterface() const { return models.haldenMedia; }
    auto GetBookmarkInterface() const { return models.bookmarks; }
    auto GetPrintPositionInterface() const { return models.printPosition; }
    auto GetSuspendInterface() const { return models.suspend; }
    auto GetDeviceListTestStrip() const { return models.deviceListStrip; }
    auto GetPixelArrayTestStrip() const { return models.pixelArrayStrip; }
    auto GetPrinterConfigurationTestStrip() const { return models.printerConfigurationStrip; }
    auto GetPeelAccessorySetup() const { return models.peelSetup; }
    auto GetUpgradeInterface() const { return models.upgrade; }
    auto GetRfidRegionInterface() const { return models.rfidRegion; }
    auto GetRfidVoidTagJsonEncoderInterface() const { return models.rfidVoidTag; }
    auto GetDataPipelineManager() const { return models.dataPipeline; }

private:
    PrinterModels models;
};
