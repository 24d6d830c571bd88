#include "jobs/spooler/JobGatekeeperMediaMismatch.h"

#include "FeatureNames.h"
#include "core/PrinterIF.h"

bool MediaFits(const std::string &loaded, const std::string &wanted, bool isWaived,
               bool isCompared) {
    return !isCompared || isWaived || loaded == wanted;
}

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

void JobGatekeeperMediaMismatch::Remember(const ReportedPrintJobInfo &job, bool isStillToBeNamed,
                                          const std::optional<std::string> &otherLabels) {
    const std::lock_guard lock(mutex);
    reported = job;
    isToBeNamed = isStillToBeNamed;
    approved = otherLabels;
}

bool JobGatekeeperMediaMismatch::Fits() const {
    return MediaFits(substratePartNumber->GetValue(),
                     currentPrintJobSubstratePartNumber->GetValue(),
                     disablePrintJobSubstratePartNumberMatch->GetValue(),
                     substrateMode->GetValue() == PrinterIF::MediaModeSmart());
}

std::function<void()> JobGatekeeperMediaMismatch::TakeBack() {
    std::function<void()> asked;
    {
        const std::lock_guard lock(mutex);
        asked.swap(resume);
    }
    mediaMismatchWaitingForACK->SetValue(false);
    return asked;
}

void JobGatekeeperMediaMismatch::ShouldProceed() {
    // An answer that came late was for a job that is gone.
    TakeQuestionBack();
    Remember({});
    if (!Fits()) {
        mediaMismatchWaitingForACK->SetValue(true);
        return;
    }
    AskSpoolerToSendCurrentJobToPrint();
    const auto job = CurrentJob();
    Remember(job, job.path.empty());
}

bool JobGatekeeperMediaMismatch::MayGoOn(std::function<void()> resumption) {
    TakeQuestionBack();
    // The spooler tells them only when it asks, maybe before this program was started.
    const SpoolerPrintJob job = queue->GetJobAt(0);
    currentPrintJobSubstratePartNumber->SetValue(job.mediaPartNumber);
    disablePrintJobSubstratePartNumberMatch->SetValue(job.disableMediaPartNumberMatch);
    if (Fits())
        return true;
    {
        const std::lock_guard lock(mutex);
        if (approved == substratePartNumber->GetValue())
            return true;
        resume = std::move(resumption);
    }
    mediaMismatchWaitingForACK->SetValue(true);
    return false;
}

void JobGatekeeperMediaMismatch::OnApprove() {
    const auto job = CurrentJob();
    const auto goOn = TakeBack();
    if (!goOn && IsAnswered(job))
        return;
    Remember(job, false, substratePartNumber->GetValue());
    goOn ? goOn() : AskSpoolerToSendCurrentJobToPrint();
}

void JobGatekeeperMediaMismatch::OnReject() {
    const auto job = CurrentJob();
    if (TakeBack())
        return;
    if (IsAnswered(job)) {
        cancelPrintJobByIndex->SetValue(0);
    } else {
        AskSpoolerToRejectCurrentJob();
        Remember(job);
    }
}

void JobGatekeeperMediaMismatch::OnPrintQueueJobsUpdated() {
    const auto job = CurrentJob();
    const std::lock_guard lock(mutex);
    if (!isToBeNamed)
        return;
    reported = job;
    isToBeNamed = job.path.empty();
}
