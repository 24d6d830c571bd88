#pragma once

#include "jobs/spooler/JobGatekeeper.h"
#include "properties/Application.h"
#include "properties/FirmwareDriver.h"

/// Holds a job that writes RFID tags when the labels have none, and the other way round.
class JobGatekeeperRfidUndetected : public JobGatekeeper {
public:
    static std::shared_ptr<JobGatekeeperRfidUndetected>
    Create(const std::shared_ptr<PropertyManager> &manager,
           const std::shared_ptr<VOXLServerAgent> &client);
    JobGatekeeperRfidUndetected(const std::shared_ptr<PropertyManager> &manager,
                                const std::shared_ptr<VOXLServerAgent> &client);

    Bound<BoolProperty> substrateIsRfidMedia =
        Bind(FirmwareDriver::SubstratePrinterProperties::SubstrateIsRfidMedia);
    /// What the user tells of labels that tell nothing themselves.
    Bound<BoolProperty> manualLabelIsRfidMedia =
        Bind(FirmwareDriver::SubstratePrinterProperties::ManualLabelIsRfidMedia);
    Bound<UInt32Property> substrateMode =
        Bind(FirmwareDriver::SubstratePrinterProperties::SubstrateMode);
    /// The spooler tells it before it asks.
    Bound<BoolProperty> currentPrintJobHasRfidOperations =
        Bind(Application::PrintOperations::CurrentPrintJobHasRfidOperations);
    /// Whether the user wants the check.
    Bound<BoolProperty> notifyPrintJobAndInlayRfidMismatch =
        Bind(Application::RfidEncoderOperations::NotifyPrintJobAndInlayRfidMismatch);
    // The questions for the user.
    Bound<BoolProperty> receivedPrintJobHasNoRfidActionsButInlaysFound =
        Bind(Application::Error::ReceivedPrintJobHasNoRfidActionsButInlaysFound);
    Bound<BoolProperty> receivedPrintJobHasRfidActionsButNoInlaysFound =
        Bind(Application::Error::ReceivedPrintJobHasRfidActionsButNoInlaysFound);

    void OnNotifyRfidUndetectedChanged() const;

    void ShouldProceed() override;
    void OnApprove() override;
    void OnReject() override;
    void TakeQuestionBack() const override;
};
