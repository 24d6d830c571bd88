#pragma once

#include "jobs/spooler/JobGatekeeper.h"
#include "jobs/spooler/SpoolerPrintQueue.h"

/// Holds a job that was made for other labels than the loaded ones.
class JobGatekeeperMediaMismatch : public JobGatekeeper {
public:
    /// Writing 0 to the last argument cancels the current job.
    static std::shared_ptr<JobGatekeeperMediaMismatch>
    Create(const std::shared_ptr<PropertyManager> &manager,
           const std::shared_ptr<VOXLServerAgent> &client,
           const std::shared_ptr<SpoolerPrintQueue> &queue,
           const Bound<UInt32Property> &cancelPrintJobByIndex);
    JobGatekeeperMediaMismatch(const std::shared_ptr<PropertyManager> &manager,
                               const std::shared_ptr<VOXLServerAgent> &client,
                               std::shared_ptr<SpoolerPrintQueue> queue,
                               Bound<UInt32Property> cancelPrintJobByIndex);

    // Of the loaded labels.
    Bound<StringProperty> substratePartNumber =
        Bind(FirmwareDriver::SubstratePrinterProperties::SubstratePartNumber, "");
    Bound<UInt32Property> substrateMode;
    // Of the current job; the spooler tells it before it asks.
    Bound<StringProperty> currentPrintJobSubstratePartNumber =
        Bind(Application::PrintOperations::CurrentPrintJobSubstratePartNumber);
    Bound<BoolProperty> disablePrintJobSubstratePartNumberMatch =
        Bind(Application::PrintOperations::DisablePrintJobSubstratePartNumberMatch);
    /// The user is asked.
    Bound<BoolProperty> mediaMismatchWaitingForACK =
        Bind(Application::PrintOperations::MediaMismatchWaitingForACK);

    void OnShowWrongLabelWarningChanged(bool show) const {
        show ? AskSpoolerToValidate() : AskSpoolerNotToValidate();
    }
    void OnPrintQueueJobsUpdated();

    void ShouldProceed() override;
    void OnApprove() override;
    /// A job that prints already is canceled.
    void OnReject() override;
    void TakeQuestionBack() const override { mediaMismatchWaitingForACK->SetValue(false); }

private:
    /// A job by its path and the spooler's name of it, since one may be queued twice.
    struct ReportedPrintJobInfo {
        std::wstring path;
        std::string internalName;
        bool operator==(const ReportedPrintJobInfo &) const = default;
    };

    ReportedPrintJobInfo CurrentJob() const;
    bool IsAnswered(const ReportedPrintJobInfo &job) const;
    void Remember(const ReportedPrintJobInfo &job, bool isStillToBeNamed = false);

    const std::shared_ptr<SpoolerPrintQueue> queue;
    const Bound<UInt32Property> cancelPrintJobByIndex;
    mutable std::mutex mutex;      ///< guards the two below
    ReportedPrintJobInfo reported; ///< the job that was answered last
    bool isToBeNamed = false;      ///< it was answered before the queue listed it
};
