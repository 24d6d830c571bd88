#pragma once

#include "properties/PrintSpooler.h"
#include "property/PrinterModel.h"
#include "property/Watch.h"

/// A check that the spooler asks for before it prints its current job. The gatekeeper answers at
/// once or asks the user, and the spooler waits. There is one question at a time: all gatekeepers
/// answer through the same property.
class JobGatekeeper : public PrinterModel {
public:
    virtual ~JobGatekeeper() = default;

    Bound<TriggerProperty> canSendJob;  ///< the spooler's question
    Bound<TriggerProperty> continueJob; ///< the user's answers
    Bound<TriggerProperty> closeJob;

    virtual void ShouldProceed() = 0;
    virtual void OnApprove() { AskSpoolerToSendCurrentJobToPrint(); }
    virtual void OnReject() { AskSpoolerToRejectCurrentJob(); }
    /// The job that the user was asked about is gone, or nobody wants to be asked any more.
    virtual void TakeQuestionBack() const = 0;

    // Whether the spooler asks at all.
    void AskSpoolerToValidate() const { Send(check, true); }
    void AskSpoolerNotToValidate() const {
        TakeQuestionBack();
        Send(check, false);
    }

    void AskSpoolerToSendCurrentJobToPrint() const { Answer(true); }
    void AskSpoolerToRejectCurrentJob() const { Answer(false); }

protected:
    using Trigger = PropertyRow<TriggerProperty>;

    JobGatekeeper(const std::shared_ptr<PropertyManager> &manager,
                  const std::shared_ptr<VOXLServerAgent> &client, PropertyRow<BoolProperty> check,
                  Trigger canSendJob, Trigger continueJob, Trigger closeJob)
        : PrinterModel(manager, client), canSendJob(Bind(canSendJob)),
          continueJob(Bind(continueJob)), closeJob(Bind(closeJob)), check(check) {}

    static void AddCallbacks(const std::shared_ptr<JobGatekeeper> &gatekeeper) {
        Watch(gatekeeper, gatekeeper->canSendJob, &JobGatekeeper::ShouldProceed);
        Watch(gatekeeper, gatekeeper->continueJob, &JobGatekeeper::OnApprove);
        Watch(gatekeeper, gatekeeper->closeJob, &JobGatekeeper::OnReject);
    }

private:
    void Answer(bool print) const {
        Send(PrintSpooler::PrintOperations::CanSendCurrentJobToPrintResponse, print);
    }

    const PropertyRow<BoolProperty> check;
};
