/*
 * Joins the printer's accessory properties and the program's own settings in one model. Binds
 * under FirmwareDriver name what is shared with the printer, those under Application what the
 * program and its pages use. Create makes the model, and FindAccessory starts its work later, when
 * the models that follow the mode exist. Changes are told apart as bits of a mask, which reaches
 * the model in Answer. Five Offset pairs tie the adjustments that the user edits to those that the
 * printer keeps.
 */
#pragma once

#include "accessories/AbstractPostPrintOperation.h"
#include "accessories/AccessoryRules.h"
#include "accessories/PeelSetupRules.h"

/// What stands behind the printhead and how it works. The printer tells which accessory it found;
/// this offers its modes, keeps or chooses one, and sends the operation that belongs to it.
class PrinterAccessoryMode : public AbstractPostPrintOperation {
public:
    // Only half of the start: the accessory is configured by FindAccessory, which Rows.cpp calls
    // in a later step, once the peel set-up is made.
    static std::shared_ptr<PrinterAccessoryMode>
    Create(const std::shared_ptr<PropertyManager> &manager,
           const std::shared_ptr<VOXLServerAgent> &client);
    /// Once all models that follow the mode are made: configures the accessory that is there, or
    /// else each that comes.
    static void FindAccessory(const std::shared_ptr<PrinterAccessoryMode> &model);

    static constexpr unsigned CutterTypeFullCutter() { return 1; }
    static constexpr unsigned CutterTypePerforatedCutter() { return 3; }

    // UserPostPrintOperation keeps the base version of this; here the operation to send depends on
    // the accessory and its mode as well.
    void SetUserPostPrintOperationCut() const override;
    bool IsCurrentSubstrateContinuous() const override;

    /// Asks for the next label where the user does so for each; false when that can't be done now.
    bool PlayButtonPressed();
    void PerformCutterDistanceCalibration();
    void ResetDefaultsPrintModeSettings();
    bool IsPostPrintAccessoryInstalled() const;
    // Taken from the declaration to which backfeedDelay is bound below, so that the number stands
    // in one place. That value has to stay a compile-time constant, or this can't be used in
    // constant expressions.
    static constexpr unsigned GetDefaultBackfeedDelayMS() {
        return Application::PrinterAccessoryOperations::BackfeedDelayInMs.value;
    }

    // The user's choice. Both count as in AccessoryRules.h.
    Bound<Int32Property> mode = Bind(Application::PrinterAccessoryOperations::PrinterAccessoryMode);
    Bound<UInt32Property> peelAndPresentMode =
        Bind(Application::PrinterAccessoryOperations::PeelAndPresentMode);

    Bound<UInt32Property> enumeratedAccessories =
        Bind(FirmwareDriver::General::EnumeratedAccessories);
    Bound<UInt32Property> postPrintAccessoryType =
        Bind(FirmwareDriver::AccessoryProperties::PostPrintAccessoryType);
    Bound<BoolProperty> completeCurrentLabelAndProceedNextLabel =
        Bind(FirmwareDriver::PrintOperations::CompleteCurrentLabelAndProceedNextLabel);
    Bound<BoolProperty> enablePrintingCutMark =
        Bind(FirmwareDriver::General::EnablePrintingCutMark);
    Bound<BoolProperty> perfCutPrintFeatureForwardOnly =
        Bind(FirmwareDriver::General::PerfCutPrintFeatureForwardOnly);
    Bound<BoolProperty> waitingPeelLabelTaken =
        Bind(FirmwareDriver::AccessoryProperties::WaitingPeelLabelTaken);
    // Given true as its starting value, where the other flags here name none: until the printer
    // reports, a reader sees a blocked sensor.
    Bound<BoolProperty> labelTakenSensorBlocked =
        Bind(FirmwareDriver::General::PeelLabelTakenTofSensorBlocked, true);
    Bound<BoolProperty> cancelAutoNextJobUserAction =
        Bind(FirmwareDriver::AccessoryProperties::CancelAutoNextJobUserAction);

    // What the user edits. The printer keeps them, under other names for a peel module.
    Bound<Int32Property> tearOffOffset =
        Bind(Application::PrinterAccessoryOperations::UserTearOffAdjustmentInMils);
    Bound<Int32Property> peelOffOffset =
        Bind(Application::PrinterAccessoryOperations::UserPeelOffAdjustmentInMils);
    Bound<UInt32Property> backfeedDelay =
        Bind(Application::PrinterAccessoryOperations::BackfeedDelayInMs);
    Bound<Int32Property> cutOffset =
        Bind(Application::PrinterAccessoryOperations::UserCutOffAdjustmentInMils);
    // Unsigned, while the offsets in mils above are signed. A direct comparison would turn an
    // offset of -5 into 4294967291, so convert one side before comparing.
    Bound<UInt32Property> userOffsetMaxInMils =
        Bind(FirmwareDriver::General::UsePostPrintOffAdjustmentMaxInMils);

    Bound<BoolProperty> accessoryDeviceCreated =
        Bind(FirmwareDriver::AccessoryProperties::AccessoryDeviceCreated);
    Bound<UInt32Property> printStyle = Bind(Application::PrintingPreferences::PrintStyle);
    // Apart from printStyle, which is the preference: the job in hand may have another style, so a
    // reader has to pick the one it means.
    Bound<UInt32Property> currentJobPrintStyle =
        Bind(Application::ManualPrintQueue::CurrentJobPrintStyle);
    Bound<BoolProperty> printOnDemandToggle =
        Bind(Application::PrintingPreferences::PrintOnDemandToggle);
    Bound<BoolProperty> mediaDetectionInvalid = Bind(FirmwareDriver::Error::MediaDetectionInvalid);
    Bound<UInt32Property> labelRollType =
        Bind(FirmwareDriver::SubstratePrinterProperties::HaldenLabelRollType);
    Bound<UInt32Property> endCutterSubType =
        Bind(FirmwareDriver::AccessoryProperties::EndCutterSubType);
    Bound<BoolProperty> peelLabelDetectorTest =
        Bind(FirmwareDriver::General::PeelLabelDetectorTest);

    // What the accessory offers.
    Bound<BoolProperty> tearBarEnabled =
        Bind(Application::PrinterAccessoryOperations::AccessoryTearBarEnabled);
    Bound<BoolProperty> peelModuleEnabled =
        Bind(Application::PrinterAccessoryOperations::AccessoryPeelModuleEnabled);
    Bound<BoolProperty> autoCutterEnabled =
        Bind(Application::PrinterAccessoryOperations::AccessoryAutoCutterEnabled);
    Bound<BoolProperty> internalRewinderEnabled =
        Bind(Application::PrinterAccessoryOperations::AccessoryInternalRewinderEnabled);
    Bound<BoolProperty> peelModeAutoNextEnabled =
        Bind(Application::PrinterAccessoryOperations::PeelModeAutoNextEnabled);
    // Not the setting itself, which is printOnDemandToggle, but whether the user is offered it.
    Bound<BoolProperty> allowUserPrintOnDemandToggle =
        Bind(Application::PrinterAccessoryOperations::AllowUserPrintOnDemandToggle);

    // The printer raises the two flags that a calibration is needed, one for a new cutter and one
    // for a new printhead. The walkthrough and show flags beside them are the program's own, so a
    // change to those tells the printer nothing about the need.
    Bound<BoolProperty> newCutterNeedsDistanceCalibration =
        Bind(FirmwareDriver::CalibrationRoutine::NewCutterNeedsDistanceCalibration);
    Bound<BoolProperty> walkthroughCutterDistanceCalibration =
        Bind(Application::PrinterAccessoryOperations::WalkthroughCutterDistanceCalibration);
    Bound<BoolProperty> showNewCutterInstalled =
        Bind(Application::PrinterAccessoryOperations::ShowNewCutterInstalled);
    Bound<BoolProperty> newPrintheadNeedsDistanceCalibration =
        Bind(FirmwareDriver::CalibrationRoutine::NewPrintheadNeedsDistanceCalibration);
    Bound<BoolProperty> showNewPrintheadInstalled =
        Bind(Application::PrinterAccessoryOperations::ShowNewPrintheadInstalled);
    Bound<BoolProperty> walkthroughPrintheadDistanceCalibration =
        Bind(Application::PrinterAccessoryOperations::WalkthroughPrintheadDistanceCalibration);
    Bound<UInt32Property> cutterDistanceCalibrationState =
        Bind(FirmwareDriver::CalibrationRoutine::CutterDistanceCalibrationState);

    Bound<BoolProperty> accessoryNotAttached =
        Bind(FirmwareDriver::Error::PostPrintAccessoryNotAttached);
    Bound<BoolProperty> substrateStallError = Bind(FirmwareDriver::Error::SubstrateStallError);
    Bound<BoolProperty> peelOrCutterNimbitReadError =
        Bind(FirmwareDriver::Error::PeelOrCutterNimbitReadError);
    Bound<BoolProperty> isPrinting = Bind(FirmwareDriver::PrintOperations::IsPrinting);
    Bound<UInt32Property> dcCutterCuttingType =
        Bind(FirmwareDriver::AccessoryProperties::DcCutterCuttingType);

private:
    // One bit for each kind of change, so that several fit into one mask. They go on above
    // CutChanged, which UserPostPrintOperation uses too: if that is 1, these are 2, 4, 8, 16 and
    // 32. A new bit next to CutChanged elsewhere would collide with AccessoryFound.
    enum Changes : unsigned {
        AccessoryFound = CutChanged << 1,
        ModeChanged = CutChanged << 2, ///< or something on which the operation of each mode depends
        PeelAndPresentChanged = CutChanged << 3,
        PrintStyleChanged = CutChanged << 4,
        OffsetsChanged = CutChanged << 5
    };

    /// The user edits the one, the printer keeps the other, where another program may change it.
    template <typename P> struct Offset {
        // With agreed at 10, edited at 10 and kept at 15, the 15 is the newer value and belongs in
        // both. The order of the members matters, as agreed is read from edited while the pair is
        // being made.
        Bound<P> edited, kept;
        ValueOf<P> agreed = edited->GetValue(); ///< Whichever differs from it is the newer one.
    };

    using AbstractPostPrintOperation::AbstractPostPrintOperation;

    // The argument is a mask that may hold several bits at once, so test the single bits instead
    // of comparing the whole number.
    void Answer(unsigned changes) override;
    // A template because the pairs have two types: ofBackfeed is unsigned, the other four are
    // signed. A visitor has to take both, as a generic lambda does.
    template <typename Visitor> void VisitOffsets(Visitor visit);
    // Whenever a value is passed on, agreed has to move with it. Were it left at 10 while both
    // sides hold 20, a later 30 on one side couldn't be told from the older 20, as both differ
    // from 10.
    void AgreeOnOffsets();
    void TakeOffer();
    void ApplyMode(unsigned changes);
    bool IsPrintingHeld() const;

    // The pairs have to stand below the edited members: members are initialised in the order of
    // their declaration, and each pair reads its edited value at once.
    Offset<Int32Property> ofTearBar{tearOffOffset,
                                    Bind(FirmwareDriver::General::UserTearOffAdjustmentInMils)};
    // Shares tearOffOffset with ofTearBar, but has its own kept and agreed values. What was agreed
    // for the one accessory therefore says nothing about the other.
    Offset<Int32Property> ofPeelModule{tearOffOffset,
                                       Bind(FirmwareDriver::General::UserPeelOffAdjustmentInMils)};
    Offset<Int32Property> ofPeeling{
        peelOffOffset, Bind(FirmwareDriver::General::UserOffsetLabelPrintableBottomToPeelLineMils)};
    // Both sides have the same name in different groups. They have the same type too, so the
    // compiler wouldn't notice if they were swapped.
    Offset<UInt32Property> ofBackfeed{backfeedDelay,
                                      Bind(FirmwareDriver::PrintOperations::BackfeedDelayInMs)};
    Offset<Int32Property> ofCutter{cutOffset,
                                   Bind(FirmwareDriver::General::UserCutOffAdjustmentInMils)};

    /// The accessory that was configured.
    std::atomic<unsigned> accessory = Accessory::TearBar;
    /// The mode in which it works. At a start that is still the last one.
    int applied = mode->GetValue();
    // Starts as ready, so that nothing seems to be in preparation until the printer reports
    // another state.
    Bound<UInt32Property> preparingState = Bind(
        FirmwareDriver::AccessoryProperties::AccessoryPreparingState, PeelSetup::ReadyForPrint);
    // Atomic like accessory, so that one thread may read it while another writes. The plain int
    // applied has no such protection and must not be shared between threads without a lock or
    // queue.
    std::atomic<bool> isModeHeldBack = false;
};
