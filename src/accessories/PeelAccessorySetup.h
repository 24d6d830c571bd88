#pragma once

#include "accessories/AccessoryRules.h"
#include "accessories/PeelSetupRules.h"
#include "properties/Application.h"
#include "properties/FirmwareDriver.h"
#include "property/PrinterModel.h"

#include <vector>

/// How far the user has led the labels through a peel module or a rewinder. New labels, another
/// mode, an open printhead or an error begin it anew. The pages of the set-up write the later
/// steps.
class PeelAccessorySetup : public PrinterModel {
public:
    static std::shared_ptr<PeelAccessorySetup>
    Create(const std::shared_ptr<PropertyManager> &manager,
           const std::shared_ptr<VOXLServerAgent> &client);

    bool IsPeelAccessoryDetected() const;
    bool DoErrorsBlockPeelAccessorySetup() const;
    /// Looks again at a set-up that was completed for these labels.
    void ResetPeelInitState();
    /// Not while a job is printed.
    void SuppressPeelSetupWalkthrough(bool suppress);

    unsigned GetAccessoryPrepareState() const { return preparingState->GetValue(); }
    void SetAccessoryPrepareState_ReadyForPrepare() {
        preparingState->SetValue(PeelSetup::ReadyForPrepare);
    }
    void SetAccessoryPrepareState_Done() { preparingState->SetValue(PeelSetup::Done); }
    void SetAccessoryPrepareState_ReadyForPrint() {
        preparingState->SetValue(PeelSetup::ReadyForPrint);
    }

    void FeedLabelToPeelPath() const;
    void FeedLabelForThreaded() const;
    void ResetFeedLabelLengthMils() const;

    Bound<UInt32Property> state =
        Bind(Application::PrinterAccessoryOperations::PeelInitializationState);
    Bound<BoolProperty> performWalkthrough =
        Bind(Application::PrinterAccessoryOperations::PerformPeelSetupWalkthrough);
    Bound<BoolProperty> selectionDone =
        Bind(Application::PrinterAccessoryOperations::PeelSetupSelectionDone);
    Bound<BoolProperty> suppressAccessoryNotAttachedError =
        Bind(Application::PrinterAccessoryOperations::SuppressAccessoryNotAttachedError);
    Bound<StringProperty> displayedErrorSeverity =
        Bind(Application::UserError::DisplayedErrorSeverity);
    Bound<BoolProperty> dontShowWalkthrough =
        Bind(Application::PrinterAccessoryOperations::DontShowPeelSetupWalkthrough);
    Bound<BoolProperty> allowPeelSetupInMfgMode =
        Bind(Application::PrinterAccessoryOperations::AllowPeelSetupInMfgMode);
    Bound<BoolProperty> labelFeedInProgress = Bind(FirmwareDriver::General::IsFeedCutInProgress);
    Bound<BoolProperty> printJobError = Bind(FirmwareDriver::Error::PrintJobError);
    Bound<UInt32Property> preparingState =
        Bind(FirmwareDriver::AccessoryProperties::AccessoryPreparingState);
    Bound<UInt32Property> peelSetupFeedNumLabels =
        Bind(FirmwareDriver::AccessoryProperties::PeelSetupFeedNumLabels);
    Bound<BoolProperty> readyForHaldenPrinting =
        Bind(FirmwareDriver::PrintOperations::ReadyForHaldenPrinting);
    Bound<BoolProperty> readyForHaldenOnBoarding =
        Bind(FirmwareDriver::TrackOperation::ReadyForHaldenOnBoarding);
    Bound<BoolProperty> readyForRibbonDetection =
        Bind(FirmwareDriver::TrackOperation::ReadyForRibbonDetection);
    Bound<BoolProperty> walkthroughStepsDone =
        Bind(Application::PrinterAccessoryOperations::PeelAccessoryWalkthroughStepsDone);
    Bound<BoolProperty> settingsTriggeredModeChange =
        Bind(Application::PrinterAccessoryOperations::SettingsTriggeredPeelOperationModeChange);
    Bound<BoolProperty> peelAccessoryDeviceInitialized =
        Bind(FirmwareDriver::AccessoryProperties::PeelAccessoryDeviceInitialized);

private:
    using PrinterModel::PrinterModel;

    void PrinterReported();
    void ModeChanged();
    void StateChanged();
    void JobChanged();
    unsigned FeedLength() const;
    void Apply(const PeelSetup::Change &change);
    void SetFeedLength(unsigned mils, unsigned continuousMils) const;

    Bound<Int32Property> mode = Bind(Application::PrinterAccessoryOperations::PrinterAccessoryMode);
    Bound<BoolProperty> completedForLabels =
        Bind(Application::PrinterAccessoryOperations::NewLabelCompletedPeelAccessorySetup);
    Bound<BoolProperty> mediaTofSensorBlocked =
        Bind(FirmwareDriver::SubstratePrinterProperties::MediaTofSensorBlocked);
    Bound<BoolProperty> headOpenError = Bind(FirmwareDriver::Error::HeadOpenError);
    Bound<BoolProperty> hasProcessingJob = Bind(FirmwareDriver::PrintOperations::HasProcessingJob);
    Bound<UInt32Property> postPrintAccessoryType =
        Bind(FirmwareDriver::AccessoryProperties::PostPrintAccessoryType);
    Bound<UInt32Property> preTensionStepsOfRewind =
        Bind(FirmwareDriver::Motors::StepsForRewinderToPreTensionMediaInInternalRewindMode);
    Bound<UInt32Property> preTensionSteps =
        Bind(FirmwareDriver::Motors::StepsForRewinderToPreTensionMedia);
    Bound<UInt32Property> labelRollType =
        Bind(FirmwareDriver::SubstratePrinterProperties::HaldenLabelRollType);
    Bound<UInt32Property> thermalPrintingMethod =
        Bind(FirmwareDriver::SubstratePrinterProperties::HaldenLabelThermalPrintingMethod);
    Bound<UInt32Property> substrateMode =
        Bind(FirmwareDriver::SubstratePrinterProperties::SubstrateMode, 0);
    Bound<BoolProperty> substrateIsContinuous =
        Bind(FirmwareDriver::SubstratePrinterProperties::SubstrateIsContinuous);
    Bound<BoolProperty> mediaIsInvalid = Bind(FirmwareDriver::Error::MediaIsInvalid);
    const std::vector<Bound<BoolProperty>> errors{
        Bind(FirmwareDriver::Error::PrintHeadResolutionError),
        Bind(FirmwareDriver::Error::PrintheadLiftError),
        Bind(FirmwareDriver::Error::PrintHeadEepromNotFound),
        Bind(FirmwareDriver::Error::PrintHeadEepromReadError),
        Bind(FirmwareDriver::Error::RewindMoverStallError),
        Bind(FirmwareDriver::Error::RewindMoverMediaFullError),
        Bind(FirmwareDriver::Error::CrosswebFindHomeError),
        Bind(FirmwareDriver::Error::SubstrateStallError),
        Bind(FirmwareDriver::Error::SubstrateOutError),
        Bind(FirmwareDriver::Error::SubstrateRemainingOut),
        Bind(FirmwareDriver::Error::NoLabelsInstalled),
        Bind(FirmwareDriver::Error::RibbonIsInsertedWithDirectThermalMediaError),
        Bind(FirmwareDriver::Error::PeelOffWithContinuousMediaError),
        Bind(FirmwareDriver::Error::RibbonRemainingOut),
        Bind(FirmwareDriver::Error::RibbonInvalidChecksum),
        Bind(FirmwareDriver::Error::RibbonInvalidCRC),
        Bind(FirmwareDriver::Error::SubstrateInvalidChecksum),
        Bind(FirmwareDriver::Error::SubstrateInvalidCRC),
        Bind(FirmwareDriver::Error::SubstrateInvalidPrinterClass)};
    /// They count only where a ribbon is needed.
    const std::vector<Bound<BoolProperty>> ribbonErrors{
        Bind(FirmwareDriver::Error::RibbonStallError), Bind(FirmwareDriver::Error::RibbonDirError),
        Bind(FirmwareDriver::Error::NoRibbonInstalled)};
};
