#include "rfid/RfidReadShowInterface.h"

#include "engine/JSONPrintJob.h"
#include "engine/JobFileSystemStrings.h"
#include "engine/JobMetaData.h"
#include "engine/StringOperation.h"
#include "engine/TimeUtilities.h"
#include "jobs/queue/PrintStatus.h"
#include "jobs/queue/PrintingPreferences.h"
#include "property/Watch.h"
#include "rfid/RfidEncoderCommon.h"

static const std::string ReadRfidTagsJobName = "Read Rfid Tags - PrintJob";
static constexpr char RfidTagPositionString[] =
    QT_TRANSLATE_NOOP("KQRfidReadShowInterface", "Rfid Tag Sequence");

std::shared_ptr<RfidReadShowInterface>
RfidReadShowInterface::Create(const std::shared_ptr<PropertyManager> &manager,
                              const std::shared_ptr<VOXLServerAgent> &client) {
    auto model = std::make_shared<RfidReadShowInterface>(manager, client);
    Watch(model, model->inProgress, &RfidReadShowInterface::StartReadingRfidTags);
    Watch(model, model->printJobStatus, &RfidReadShowInterface::OnPrintJobStatusChanged);
    Watch(model, model->jobRefused, &RfidReadShowInterface::OnJobGone);
    Watch(model, model->printJobError, &RfidReadShowInterface::OnPrintJobErrorChanged);
    return model;
}

void RfidReadShowInterface::CancelPrintJob() const {
    Send(FirmwareDriver::PrintOperations::CancelPrinting, true);
}

void RfidReadShowInterface::SwitchToPrintAllMode() {
    static constexpr std::uint32_t TimeToSwitch = 2000;
    if (printStyle->GetValue() == PrintingPreferences::PrintAll)
        return;
    printStyle->SetValue(PrintingPreferences::PrintAll);
    printStyleSwitched = true;
    rfid_encoder_common::Wait(TimeToSwitch);
}

void RfidReadShowInterface::ResetOriginalPrintStyle() {
    if (printStyleSwitched.exchange(false))
        printStyle->SetValue(PrintingPreferences::PrintOnDemand);
}

void RfidReadShowInterface::StartReadingRfidTags() {
    if (!inProgress->GetValue())
        return;
    Keep({});
    numOfRecords->SetValue(0);
    RfidTagDataCollector::DeleteFile(); // from a run whose end nobody saw

    const std::string timeStamp = TimeUtilities::GetCurrentTimeStampString(1);
    const std::string folder =
        FileOperation::AppendDirSlash(JobFileSystemStrings::PathToSpooledJobsRoot +
                                      JobFileSystemStrings::SpooledJobsFolderName) +
        timeStamp;
    std::error_code error;
    std::filesystem::create_directory(folder, error);
    if (error)
        return;
    SwitchToPrintAllMode();
    if (!WriteMetaDataFile(timeStamp, folder) || !WritePrintPageFile(timeStamp, folder)) {
        FileOperation::DeleteDirectory(folder, true, {});
        return;
    }
    ownsJob = true;
    // The printer begins when it sees this file.
    FileStream(StringOperation::WStringFromUtf8(folder) +
                   JobFileSystemStrings::TransferDonePathName,
               FileStream::WRITE | FileStream::TRUNCATE);
}

bool RfidReadShowInterface::WriteMetaDataFile(const std::string &timeStamp,
                                              const std::string &folder) const {
    JobMetaDataContainer data;
    data.SubstratePart = substratePartNumber->GetValue();
    data.NumberOfPages = numLabels->GetValue();
    data.JobName = data.DisplayName = ReadRfidTagsJobName;
    data.JobTime = data.JobID = timeStamp;
    data.JobPath = folder;
    data.UserPostPrintOperation =
        PostPrintOperationHelper::SetPostPrintOperation(PostPrintOperationType::TearOff, false);
    data.PagesPerCopy = 1;
    data.Copies = numLabels->GetValue();
    data.HasRfidOperations = true;
    return JSONJobMetaData::WriteMetaData(folder, data);
}

bool RfidReadShowInterface::WritePrintPageFile(const std::string &timeStamp,
                                               const std::string &folder) const {
    auto page = std::make_unique<PrintPage>(0);
    page->SetEndOfJob(true);
    page->SetJobId(timeStamp);
    page->SetLabelHeight(substrateHeight->GetValue());
    page->SetLabelWidth(substrateWidth->GetValue());
    page->AddPostPrintOperation(PostPrintOperationType::TearOff);
    page->AddRfidOperations(GetRfidOperations());
    JSONPrintJob job;
    job.AddPrintPage(std::move(page));

    const std::string file = folder + "/0", draft = file + "_";
    FileStream stream(draft, FileStream::WRITE);
    const bool isWritten = job.ExportData(stream);
    stream.Close();
    return isWritten && FileOperation::RenameFile(draft, file);
}

std::vector<RfidOperation> RfidReadShowInterface::GetRfidOperations() const {
    std::vector<RfidOperation> operations;
    for (const auto &[isWanted, location] :
         {std::pair(epc, RfidLocation::Epc), std::pair(tagId, RfidLocation::TagIdentifier),
          std::pair(user, RfidLocation::UserMemory),
          std::pair(accessPwd, RfidLocation::AccessPassword),
          std::pair(killPwd, RfidLocation::KillPassword)}) {
        if (!isWanted->GetValue())
            continue;
        RfidOperation &operation = operations.emplace_back();
        operation.SetCommand(RfidCommand::Read);
        operation.SetLocation(location);
    }
    return operations;
}

void RfidReadShowInterface::OnPrintJobStatusChanged() {
    const std::string status = printJobStatus->GetValue();
    if (status.empty())
        OnJobGone();
    else if (status == PrintStatusToString(PrintStatus::PrintError))
        EndRun();
}

void RfidReadShowInterface::OnJobGone() {
    ownsJob = false;
    EndRun();
}

void RfidReadShowInterface::OnPrintJobErrorChanged() {
    // The printer holds a failed job until somebody cancels it.
    if (ownsJob && printJobError->GetValue())
        CancelPrintJob();
}

void RfidReadShowInterface::EndRun() {
    if (!inProgress->GetValue())
        return;
    std::vector<TagRecord> tags = RfidTagDataCollector::ReadFile();
    RfidTagDataCollector::DeleteFile();
    for (std::size_t i = 0; i < tags.size(); ++i)
        tags[i].emplace(tags[i].begin(), RfidTagPositionString, std::to_string(i + 1));
    const auto count = static_cast<std::uint32_t>(tags.size());
    Keep(std::move(tags));
    numOfRecords->SetValue(count);
    inProgress->SetValue(false);
}

void RfidReadShowInterface::Keep(std::vector<TagRecord> tags) {
    const std::lock_guard lock(mutex);
    records.swap(tags);
}

RfidReadShowInterface::TagRecord
RfidReadShowInterface::GetTagFileDataRecord(std::uint32_t index) const {
    const std::lock_guard lock(mutex);
    return index < records.size() ? records[index] : TagRecord();
}
