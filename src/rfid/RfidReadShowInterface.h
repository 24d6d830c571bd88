#pragma once

#include "engine/RfidOperation.h"
#include "properties/Application.h"
#include "properties/FirmwareDriver.h"
#include "property/PrinterModel.h"
#include "property/TriggerProperty.h"
#include "rfid/RfidTagDataCollector.h"

#include <atomic>
#include <mutex>

/// Reads the tags of some labels. The printer reads tags while it prints, so each run is a job of
/// empty labels. It begins when "inProgress" is set and ends with the job.
class RfidReadShowInterface : public PrinterModel {
public:
    using TagRecord = RfidTagDataCollector::TagRecord;
    using PrinterModel::PrinterModel;

    static std::shared_ptr<RfidReadShowInterface>
    Create(const std::shared_ptr<PropertyManager> &manager,
           const std::shared_ptr<VOXLServerAgent> &client);

    void CancelPrintJob() const;
    /// After a run that had to print all labels at once.
    void ResetOriginalPrintStyle();
    /// The number of the tag, then what was read from it. Empty behind the last one.
    TagRecord GetTagFileDataRecord(std::uint32_t index) const;

    Bound<UInt32Property> numLabels = Bind(Application::RfidDiagnostics::RfidReadAndShowNumLabels);
    // What is read.
    Bound<BoolProperty> epc = Bind(Application::RfidDiagnostics::RfidReadAndShowEPC);
    Bound<BoolProperty> tagId = Bind(Application::RfidDiagnostics::RfidReadAndShowTagId);
    Bound<BoolProperty> user = Bind(Application::RfidDiagnostics::RfidReadAndShowUser);
    Bound<BoolProperty> accessPwd = Bind(Application::RfidDiagnostics::RfidReadAndShowAccessPwd);
    Bound<BoolProperty> killPwd = Bind(Application::RfidDiagnostics::RfidReadAndShowKillPwd);

    Bound<BoolProperty> inProgress = Bind(Application::RfidDiagnostics::RfidReadAndShowInProgress);
    Bound<UInt32Property> numOfRecords =
        Bind(Application::RfidDiagnostics::RfidReadAndShowNumOfRecords);
    Bound<BoolProperty> hasProcessingJob = Bind(FirmwareDriver::PrintOperations::HasProcessingJob);
    Bound<BoolProperty> printJobError = Bind(FirmwareDriver::Error::PrintJobError);

private:
    void StartReadingRfidTags();
    void SwitchToPrintAllMode();
    bool WriteMetaDataFile(const std::string &timeStamp, const std::string &folder) const;
    bool WritePrintPageFile(const std::string &timeStamp, const std::string &folder) const;
    std::vector<RfidOperation> GetRfidOperations() const;
    void OnPrintJobStatusChanged();
    void OnJobGone();
    void OnPrintJobErrorChanged();
    void EndRun();
    void Keep(std::vector<TagRecord> tags);

    Bound<StringProperty> substratePartNumber =
        Bind(FirmwareDriver::SubstratePrinterProperties::SubstratePartNumber, "");
    Bound<UInt32Property> substrateWidth =
        Bind(FirmwareDriver::SubstratePrinterProperties::SubstrateWidth);
    Bound<UInt32Property> substrateHeight =
        Bind(FirmwareDriver::SubstratePrinterProperties::SubstrateHeight, 0);
    Bound<StringProperty> printJobStatus = Bind(FirmwareDriver::PrintOperations::PrintJobStatus);
    Bound<UInt32Property> printStyle = Bind(Application::PrintingPreferences::PrintStyle);
    /// The user refuses the job, since the labels have no tags.
    Bound<TriggerProperty> jobRefused =
        Bind(Application::RfidEncoderOperations::RfidUndetectedCloseJob);

    /// From the moment when the printer gets it until the printer has no job any more, which may be
    /// after its end.
    std::atomic<bool> ownsJob = false;
    std::atomic<bool> printStyleSwitched = false;
    mutable std::mutex mutex;
    std::vector<TagRecord> records;
};
