#include "jobs/spooler/JobGatekeeperMediaMismatch.h"

#include "FeatureNames.h"
#include "jobs/queue/NeedsOtherLabels.h"

JobGatekeeperMediaMismatch::JobGatekeeperMediaMismatch(
    const std::shared_ptr<PropertyManager> &manager, const std::shared_ptr<VOXLServerAgent> &client,
    std::shared_ptr<SpoolerPrintQueue> queue, Bound<UInt32Property> cancelPrintJobByIndex)
    : JobGatekeeper(manager, client,
                    PrintSpooler::PrintOperations::CheckPrinterHasCorrectMediaBeforePrint,
                    Application::PrintOperations::CanSendCurrentJobToPrint,
                    Application::ManualPrintQueue::MediaMismatchContinueJob,
                    Application::ManualPrintQueue::MediaMismatchCloseJob),
      substrateMode(Bind(FirmwareDriver::SubstratePrinterProperties::SubstrateMode.Needs(
                             FeatureNames::haldenMediaSupport),
                         PrinterIF::MediaModeSmart())),
      queue(std::move(queue)), cancelPrintJobByIndex(std::move(cancelPrintJobByIndex)) {}

std::shared_ptr<JobGatekeeperMediaMismatch>
JobGatekeeperMediaMismatch::Create(const std::shared_ptr<PropertyManager> &manager,
                                   const std::shared_ptr<VOXLServerAgent> &client,
                                   const std::shared_ptr<SpoolerPrintQueue> &queue,
                                   const Bound<UInt32Property> &cancelPrintJobByIndex) {
    auto gatekeeper =
        std::make_shared<JobGatekeeperMediaMismatch>(manager, client, queue, cancelPrintJobByIndex);
    AddCallbacks(gatekeeper);
    Watch(gatekeeper, queue->printQueueJobsUpdated,
          &JobGatekeeperMediaMismatch::OnPrintQueueJobsUpdated);
    return gatekeeper;
}

JobGatekeeperMediaMismatch::ReportedPrintJobInfo JobGatekeeperMediaMismatch::CurrentJob() const {
    const SpoolerPrintJob job = queue->GetJobAt(0);
    return {job.path, job.internalName};
}

bool JobGatekeeperMediaMismatch::IsAnswered(const ReportedPrintJobInfo &job) const {
    const std::lock_guard lock(mutex);
    return !job.path.empty() && job == reported;
}

void JobGatekeeperMediaMismatch::Remember(const ReportedPrintJobInfo &job, bool isStillToBeNamed) {
    const std::lock_guard lock(mutex);
    reported = job;
    isToBeNamed = isStillToBeNamed;
}

void JobGatekeeperMediaMismatch::ShouldProceed() {
    TakeQuestionBack();
    // The spooler asks once more about a job that has stopped, and wants a new answer.
    Remember({});
    if (NeedsOtherLabels(currentPrintJobSubstratePartNumber->GetValue(),
                         disablePrintJobSubstratePartNumberMatch->GetValue(),
                         substratePartNumber->GetValue(), substrateMode->GetValue())) {
        mediaMismatchWaitingForACK->SetValue(true);
        return;
    }
    AskSpoolerToSendCurrentJobToPrint();
    const auto job = CurrentJob();
    Remember(job, job.path.empty());
}

void JobGatekeeperMediaMismatch::OnApprove() {
    const auto job = CurrentJob();
    TakeQuestionBack();
    if (IsAnswered(job))
        return;
    Remember(job);
    AskSpoolerToSendCurrentJobToPrint();
}

void JobGatekeeperMediaMismatch::OnReject() {
    const auto job = CurrentJob();
    TakeQuestionBack();
    if (IsAnswered(job))
        return cancelPrintJobByIndex->SetValue(0);
    Remember(job);
    AskSpoolerToRejectCurrentJob();
}

void JobGatekeeperMediaMismatch::OnPrintQueueJobsUpdated() {
    const auto job = CurrentJob();
    const std::lock_guard lock(mutex);
    if (!isToBeNamed)
        return;
    reported = job;
    isToBeNamed = job.path.empty();
}
