#include "jobs/spooler/JobGatekeeperRfidUndetected.h"

#include "core/PrinterIF.h"

JobGatekeeperRfidUndetected::JobGatekeeperRfidUndetected(
    const std::shared_ptr<PropertyManager> &manager, const std::shared_ptr<VOXLServerAgent> &client)
    : JobGatekeeper(manager, client, PrintSpooler::PrintOperations::CheckRfidUndetectedWarning,
                    Application::PrintOperations::CanSendCurrentRfidJobToPrint,
                    Application::RfidEncoderOperations::RfidUndetectedContinueJob,
                    Application::RfidEncoderOperations::RfidUndetectedCloseJob) {}

std::shared_ptr<JobGatekeeperRfidUndetected>
JobGatekeeperRfidUndetected::Create(const std::shared_ptr<PropertyManager> &manager,
                                    const std::shared_ptr<VOXLServerAgent> &client) {
    auto gatekeeper = std::make_shared<JobGatekeeperRfidUndetected>(manager, client);
    AddCallbacks(gatekeeper);
    Watch(gatekeeper, gatekeeper->notifyPrintJobAndInlayRfidMismatch,
          &JobGatekeeperRfidUndetected::OnNotifyRfidUndetectedChanged);
    gatekeeper->OnNotifyRfidUndetectedChanged();
    return gatekeeper;
}

void JobGatekeeperRfidUndetected::OnNotifyRfidUndetectedChanged() const {
    notifyPrintJobAndInlayRfidMismatch->GetValue() ? AskSpoolerToValidate()
                                                   : AskSpoolerNotToValidate();
}

void JobGatekeeperRfidUndetected::ShouldProceed() {
    TakeQuestionBack();
    if (!notifyPrintJobAndInlayRfidMismatch->GetValue())
        return;
    const bool jobHasTags = currentPrintJobHasRfidOperations->GetValue();
    const bool isManual = substrateMode->GetValue() == PrinterIF::MediaModeManual();
    if (jobHasTags == (isManual ? manualLabelIsRfidMedia : substrateIsRfidMedia)->GetValue())
        AskSpoolerToSendCurrentJobToPrint();
    else if (jobHasTags)
        receivedPrintJobHasRfidActionsButNoInlaysFound->SetValue(true);
    else
        receivedPrintJobHasNoRfidActionsButInlaysFound->SetValue(true);
}

// The answer comes last: with it the spooler may at once ask about the next job, on another thread.
void JobGatekeeperRfidUndetected::OnApprove() {
    TakeQuestionBack();
    AskSpoolerToSendCurrentJobToPrint();
}

void JobGatekeeperRfidUndetected::OnReject() {
    TakeQuestionBack();
    AskSpoolerToRejectCurrentJob();
}

void JobGatekeeperRfidUndetected::TakeQuestionBack() const {
    receivedPrintJobHasRfidActionsButNoInlaysFound->SetValue(false);
    receivedPrintJobHasNoRfidActionsButInlaysFound->SetValue(false);
}
