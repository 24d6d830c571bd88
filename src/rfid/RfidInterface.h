/*
 * Gathers the encoder's settings, results and commands in one model, each bound to a property
 * shared with the printer or the application. A caller writes the settings first, then calls an
 * operation, which sends only a trigger, and then watches the properties for the outcome. The
 * simple operations are generated from the rows of RFID_COMMANDS; those with several steps are
 * written out in the source file. Tests with other antennas go between NoteAntenna and
 * GiveBackAntenna.
 */
#pragma once

#include "properties/Application.h"
#include "properties/FirmwareDriver.h"
#include "property/PrinterModel.h"
#include "rfid/RfidCommands.h"

/// The RFID encoder: its settings, the tag at its antenna, and the commands for both. No command
/// waits: what comes of it shows in the properties.
class RfidInterface : public PrinterModel {
// Makes one method from a row. RfidKillTag, for instance, sends
// FirmwareDriver::RfidEncoderOperations::TriggerUhfKillTag with true. The slot is not used here,
// as it names the operation for the facade.
#define RFID_OPERATION(Operation, slot, row)                                                       \
    void Operation() const { Send(FirmwareDriver::row, true); }

public:
    // Also sends commands when an earlier run has left an antenna to be given back.
    RfidInterface(const std::shared_ptr<PropertyManager> &manager,
                  const std::shared_ptr<VOXLServerAgent> &client);

    // Expanded after "public:", so the operations can be called from outside. A new row in
    // RFID_COMMANDS is enough for a new operation. The macro is undefined afterwards so that its
    // name is free again.
    RFID_COMMANDS(RFID_OPERATION)
#undef RFID_OPERATION

    /// Also stores it, unlike the power to read.
    void RfidSetTxPower() const;
    // Needed after RfidSetRxPower if that power is to be stored; the transmit power and the
    // antenna number do it themselves.
    void StoreCurrentSetup() const;
    // Changes the primary antenna's setting as well, so tests must call NoteAntenna before it. The
    // number is passed on unchecked.
    void RfidSetActiveAntennaNumber(std::uint32_t antennaNumber) const;
    /// Around tests with other antennas. The second start of them keeps what the first has noted.
    void NoteAntenna() const;
    // Changes no antenna when nothing was noted, so an extra call does no harm.
    void GiveBackAntenna() const;
    void ResetDefaultRfidEncodingAction() const;
    void InvalidateSmartPowerVerification() const;

    /// Feeds one label. The feed length stays until it is reset.
    void MoveToNextLabel() const;
    // Sends a length of 0. Call it once the feeding of single labels is over.
    void ResetFeedLengthInMils() const;

    // Back to what is recommended for the loaded labels.
    void ResetToTalvoDefaultsCommon() const;
    // Takes the values named rfidRecommended for both antennas, then does the common part.
    void ResetToTalvoDefaultsSmart() const;
    // Takes the values named manualRfidRecommended, including the strongest field, and ends the
    // manual override.
    void ResetToTalvoDefaultsManual() const;
    // Resets only what does not depend on a loaded label's antenna values.
    void ResetToTalvoDefaultsNoLabel() const;

    // The states of the power's calibration.
    static constexpr std::uint32_t CalibrationStateUnknown() { return 0; }
    static constexpr std::uint32_t CalibrationStateInProgress() { return 1; }
    static constexpr std::uint32_t CalibrationStateInVerifying() { return 2; }
    // Failure is 3 or 5 to 8, while 4 is success, so a comparison such as "at least 3" does not
    // find the failures.
    static constexpr std::uint32_t CalibrationStateFailed() { return 3; }
    static constexpr std::uint32_t CalibrationStateSuccess() { return 4; }
    static constexpr std::uint32_t CalibrationStateFrontAntennaFailed() { return 5; }
    static constexpr std::uint32_t CalibrationStateBottomAntennaFailed() { return 6; }
    static constexpr std::uint32_t CalibrationStateTopAntennaFailed() { return 7; }
    static constexpr std::uint32_t CalibrationStateBackAntennaFailed() { return 8; }

    // The bindings are made in the order of declaration and before the constructor's body, which
    // already uses some of them.
    Bound<BoolProperty> encodeRfidDataSupported =
        Bind(FirmwareDriver::RfidEncoderOperations::EncodeRfidDataSupported);
    Bound<UInt32Property> rfidUhfRegion =
        Bind(FirmwareDriver::RfidEncoderOperations::RfidUhfRegion);
    // Serves both directions: the text to write must be here before RfidWriteEPCMemory, whose
    // command carries no data. A read uses the same property, so keep a copy of a text that is
    // still needed.
    Bound<StringProperty> uhfEPCReadWriteData =
        Bind(FirmwareDriver::RfidEncoderOperations::UhfEPCReadWriteData);
    // Only read: RFID_COMMANDS has no operation that writes the tag's ID.
    Bound<StringProperty> uhfTidReadData =
        Bind(FirmwareDriver::RfidEncoderOperations::UhfTidReadData);
    // Shared by reading and writing, as for the EPC.
    Bound<StringProperty> uhfUserMemoryReadWriteData =
        Bind(FirmwareDriver::RfidEncoderOperations::UhfUserMemoryReadWriteData);
    // Set it before RfidWriteAccessPassword, which sends only the trigger.
    Bound<StringProperty> uhfAccessPwdReadWriteData =
        Bind(FirmwareDriver::RfidEncoderOperations::UhfAccessPwdReadWriteData);
    // Set it before RfidWriteKillPassword, which sends only the trigger.
    Bound<StringProperty> uhfKillPwdReadWriteData =
        Bind(FirmwareDriver::RfidEncoderOperations::UhfKillPwdReadWriteData);
    // In a PC word the top five of 16 bits give the EPC's length in words: 0x3000 stands for 6
    // words, or 12 bytes.
    Bound<UInt32Property> rfidUhfTagPc = Bind(FirmwareDriver::RfidEncoderOperations::RfidUhfTagPc);
    // The antenna that NoteAntenna remembers and RfidSetActiveAntennaNumber changes. The smart and
    // the manual reset overwrite it too, but without sending the command for it.
    Bound<UInt32Property> rfidEncoderPrimaryAntennaNumber =
        Bind(FirmwareDriver::RfidEncoderOperations::RfidEncoderPrimaryAntennaNumber);
    // Written in this class only by the smart and the manual reset; tests change just the primary
    // one.
    Bound<UInt32Property> rfidEncoderSecondaryAntennaNumber =
        Bind(FirmwareDriver::RfidEncoderOperations::RfidEncoderSecondaryAntennaNumber);
    // The source for the smart reset. It is read at the moment of the reset, so a later
    // recommendation has no effect until the next one.
    Bound<UInt32Property> rfidRecommendedPrimaryAntennaNumber =
        Bind(FirmwareDriver::RfidEncoderOperations::RfidRecommendedPrimaryAntennaNumber);
    Bound<UInt32Property> rfidRecommendedSecondaryAntennaNumber =
        Bind(FirmwareDriver::RfidEncoderOperations::RfidRecommendedSecondaryAntennaNumber);
    // The manual reset's counterpart to the smart recommendation. The two sets are kept apart, so
    // pick the one that fits how the label was set up.
    Bound<UInt32Property> manualRfidRecommendedPrimaryAntennaNumber =
        Bind(FirmwareDriver::RfidEncoderOperations::ManualRfidRecommendedPrimaryAntennaNumber);
    Bound<UInt32Property> manualRfidRecommendedSecondaryAntennaNumber =
        Bind(FirmwareDriver::RfidEncoderOperations::ManualRfidRecommendedSecondaryAntennaNumber);
    // ResetManualTag clears this together with its manual counterpart, so that the two do not
    // contradict each other after a reset.
    Bound<BoolProperty> substrateRfidMediaTypeIsOnMetal =
        Bind(FirmwareDriver::SubstratePrinterProperties::SubstrateRfidMediaTypeIsOnMetal);
    Bound<BoolProperty> substrateRfidManualMediaTypeIsOnMetal =
        Bind(FirmwareDriver::SubstratePrinterProperties::SubstrateRfidManualMediaTypeIsOnMetal);
    // Signed, unlike the powers. rfid_encoder_common has -9999 for an invalid offset, so 0 is an
    // ordinary one.
    Bound<Int32Property> rfidEncoderPrimaryAntennaTagOffset =
        Bind(FirmwareDriver::RfidEncoderOperations::RfidEncoderPrimaryAntennaTagOffset);
    Bound<Int32Property> rfidEncoderSecondaryAntennaTagOffset =
        Bind(FirmwareDriver::RfidEncoderOperations::RfidEncoderSecondaryAntennaTagOffset);
    Bound<Int32Property> rfidRecommendedPrimaryTagOffsetMils =
        Bind(FirmwareDriver::RfidEncoderOperations::RfidRecommendedPrimaryTagOffsetMils);
    Bound<Int32Property> rfidRecommendedSecondaryTagOffsetMils =
        Bind(FirmwareDriver::RfidEncoderOperations::RfidRecommendedSecondaryTagOffsetMils);
    Bound<Int32Property> manualRfidRecommendedPrimaryTagOffsetMils =
        Bind(FirmwareDriver::RfidEncoderOperations::ManualRfidRecommendedPrimaryTagOffsetMils);
    Bound<Int32Property> manualRfidRecommendedSecondaryTagOffsetMils =
        Bind(FirmwareDriver::RfidEncoderOperations::ManualRfidRecommendedSecondaryTagOffsetMils);
    // RfidSetTxPower carries no power of its own, so the wanted value has to be set beforehand.
    Bound<UInt32Property> rfidEncoderPrimaryAntennaTxPower =
        Bind(FirmwareDriver::RfidEncoderOperations::RfidEncoderPrimaryAntennaTxPower);
    Bound<UInt32Property> rfidEncoderSecondaryAntennaTxPower =
        Bind(FirmwareDriver::RfidEncoderOperations::RfidEncoderSecondaryAntennaTxPower);
    Bound<UInt32Property> rfidRecommendedPrimaryTxPower =
        Bind(FirmwareDriver::RfidEncoderOperations::RfidRecommendedPrimaryTxPower);
    Bound<UInt32Property> rfidRecommendedSecondaryTxPower =
        Bind(FirmwareDriver::RfidEncoderOperations::RfidRecommendedSecondaryTxPower);
    Bound<UInt32Property> manualRfidRecommendedPrimaryTxPower =
        Bind(FirmwareDriver::RfidEncoderOperations::ManualRfidRecommendedPrimaryTxPower);
    Bound<UInt32Property> manualRfidRecommendedSecondaryTxPower =
        Bind(FirmwareDriver::RfidEncoderOperations::ManualRfidRecommendedSecondaryTxPower);
    // RfidSetRxPower likewise sends only a trigger, and does not store the setup.
    Bound<UInt32Property> rfidEncoderPrimaryAntennaRxPower =
        Bind(FirmwareDriver::RfidEncoderOperations::RfidEncoderPrimaryAntennaRxPower);
    Bound<UInt32Property> rfidEncoderSecondaryAntennaRxPower =
        Bind(FirmwareDriver::RfidEncoderOperations::RfidEncoderSecondaryAntennaRxPower);
    Bound<UInt32Property> rfidRecommendedPrimaryRxPower =
        Bind(FirmwareDriver::RfidEncoderOperations::RfidRecommendedPrimaryRxPower);
    Bound<UInt32Property> rfidRecommendedSecondaryRxPower =
        Bind(FirmwareDriver::RfidEncoderOperations::RfidRecommendedSecondaryRxPower);
    Bound<UInt32Property> manualRfidRecommendedPrimaryRxPower =
        Bind(FirmwareDriver::RfidEncoderOperations::ManualRfidRecommendedPrimaryRxPower);
    Bound<UInt32Property> manualRfidRecommendedSecondaryRxPower =
        Bind(FirmwareDriver::RfidEncoderOperations::ManualRfidRecommendedSecondaryRxPower);
    // The resets leave this one alone; they change only the manual strength.
    Bound<UInt32Property> substrateRfidMaxRfFieldPowerStrength =
        Bind(FirmwareDriver::SubstratePrinterProperties::SubstrateRfidMaxRfFieldPowerStrength);
    // Set from manualRfidRecommendedMaxPowerStrength by the manual reset and by the one without a
    // label.
    Bound<UInt32Property> substrateRfidManualMaxRfFieldPowerStrength = Bind(
        FirmwareDriver::SubstratePrinterProperties::SubstrateRfidManualMaxRfFieldPowerStrength);
    Bound<UInt32Property> manualRfidRecommendedMaxPowerStrength =
        Bind(FirmwareDriver::RfidEncoderOperations::ManualRfidRecommendedMaxPowerStrength);
    // Signed because signal strengths in dBm are negative here: rfid_encoder_common takes -70 as
    // the default minimum and -100 as invalid.
    Bound<Int32Property> rfidUhfTagRssi =
        Bind(FirmwareDriver::RfidEncoderOperations::RfidUhfTagRssi);
    // Every public reset brings it back to 1.
    Bound<UInt32Property> rfidLabelRetryCount =
        Bind(FirmwareDriver::RfidEncoderOperations::RfidLabelRetryCount);
    // The lifetime counts come from another group of properties than the session's, and no reset
    // here touches either.
    Bound<UInt32Property> rfidLifetimeGoodTagsCount =
        Bind(FirmwareDriver::AnalyticsLifetime::RfidLifetimeGoodTagsCount);
    Bound<UInt32Property> rfidLifetimeBadTagsCount =
        Bind(FirmwareDriver::AnalyticsLifetime::RfidLifetimeBadTagsCount);
    Bound<UInt32Property> rfidSessionGoodTagsCount =
        Bind(FirmwareDriver::RfidEncoderOperations::RfidSessionGoodTagsCount);
    Bound<UInt32Property> rfidSessionBadTagsCount =
        Bind(FirmwareDriver::RfidEncoderOperations::RfidSessionBadTagsCount);
    // On after every reset, so errors are printed unless someone turns it off again.
    Bound<BoolProperty> rfidErrorPrintEnable =
        Bind(FirmwareDriver::RfidEncoderOperations::RfidErrorPrintEnable);
    // The resets do not write it; the common part only sends RefreshRfidEncoderPrintFlow.
    Bound<BoolProperty> rfidUhfPrintEncodePrintFlowEnabled =
        Bind(FirmwareDriver::RfidEncoderOperations::RfidUhfPrintEncodePrintFlowEnabled);
    Bound<BoolProperty> rfidUhfPrintEncodePrintSupported =
        Bind(FirmwareDriver::RfidEncoderOperations::RfidUhfPrintEncodePrintSupported);
    // Not written by the resets either, which send ResetDefaultRfidEncodingAction and leave the
    // choice to the printer.
    Bound<UInt32Property> manualRfidLabelEncodingAction =
        Bind(FirmwareDriver::RfidEncoderOperations::ManualRfidLabelEncodingAction);
    // Off after every reset.
    Bound<BoolProperty> rfidEncodingInReleaseMode =
        Bind(FirmwareDriver::RfidEncoderOperations::RfidEncodingInReleaseMode);
    Bound<BoolProperty> rfidEncodingInDiagnosticsMode =
        Bind(FirmwareDriver::RfidEncoderOperations::RfidEncodingInDiagnosticsMode);
    Bound<StringProperty> rfidUhfEncoderVer =
        Bind(FirmwareDriver::RfidEncoderOperations::RfidUhfEncoderVer);
    // Holds one of the calibration states above, 0 to 8.
    Bound<UInt32Property> rfidEncoderTxPowerCalibrationState =
        Bind(FirmwareDriver::CalibrationRoutine::RfidEncoderTxPowerCalibrationState);
    Bound<BoolProperty> rfidEncoderCalibrateAntennaPositionDone =
        Bind(FirmwareDriver::RfidEncoderOperations::RfidEncoderCalibrateAntennaPositionDone);
    Bound<BoolProperty> rfidEncoderCalibrationDone =
        Bind(FirmwareDriver::RfidEncoderOperations::RfidEncoderCalibrationDone);
    Bound<BoolProperty> rfidEncoderTxPowerVerificationDone =
        Bind(FirmwareDriver::CalibrationRoutine::RfidEncoderTxPowerVerificationDone);
    Bound<BoolProperty> rfidManualOverrideVerificationDone =
        Bind(FirmwareDriver::RfidEncoderOperations::RfidManualOverrideVerificationDone);
    Bound<BoolProperty> rfidManualOverrideVerificationResult =
        Bind(FirmwareDriver::RfidEncoderOperations::RfidManualOverrideVerificationResult);
    // Signed, while the antennas' power settings are unsigned. Check for a negative value before
    // copying it, since -1 is the invalid power in rfid_encoder_common and would become a huge
    // number.
    Bound<Int32Property> rfidManualOverrideRecommendedTxPower =
        Bind(FirmwareDriver::RfidEncoderOperations::RfidManualOverrideRecommendedTxPower);
    Bound<Int32Property> rfidManualOverrideRecommendedRxPower =
        Bind(FirmwareDriver::RfidEncoderOperations::RfidManualOverrideRecommendedRxPower);
    // Has the same signed type as the antennas' offsets, so it can be copied to them without
    // conversion.
    Bound<Int32Property> rfidManualOverrideTagOffsetMils =
        Bind(FirmwareDriver::RfidEncoderOperations::RfidManualOverrideTagOffsetMils);
    Bound<UInt32Property> rfidLogMode = Bind(FirmwareDriver::RfidEncoderOperations::RfidLogMode);
    Bound<BoolProperty> triggerRfidLogDelete =
        Bind(FirmwareDriver::RfidEncoderOperations::TriggerRfidLogDelete);
    Bound<BoolProperty> processingRfidAdhocRequest =
        Bind(FirmwareDriver::RfidEncoderOperations::ProcessingRfidAdhocRequest);
    // GetErrorMessage and GetErrorMessageTranslate in rfid_error give the text for such a code; 0
    // means no error.
    Bound<UInt32Property> rfidEncoderErrorCode =
        Bind(FirmwareDriver::RfidEncoderOperations::RfidEncoderErrorCode);
    // One of the few properties here of the application rather than the firmware driver, like the
    // next one and antennaBeforeTests.
    Bound<BoolProperty> notifyPrintJobAndInlayRfidMismatch =
        Bind(Application::RfidEncoderOperations::NotifyPrintJobAndInlayRfidMismatch);
    Bound<BoolProperty> suppressRfidCalibrationFailedError =
        Bind(Application::RfidEncoderOperations::SuppressRfidCalibrationFailedError);
    Bound<BoolProperty> substrateIsRfidMedia =
        Bind(FirmwareDriver::SubstratePrinterProperties::SubstrateIsRfidMedia);
    Bound<BoolProperty> manualLabelIsRfidMedia =
        Bind(FirmwareDriver::SubstratePrinterProperties::ManualLabelIsRfidMedia);
    // Cleared with its manual counterpart by ResetManualTag, but kept by the smart reset.
    Bound<BoolProperty> substrateRfidMediaTypeIsWriteOnce =
        Bind(FirmwareDriver::SubstratePrinterProperties::SubstrateRfidMediaTypeIsWriteOnce);
    Bound<BoolProperty> substrateRfidManualMediaTypeIsWriteOnce =
        Bind(FirmwareDriver::SubstratePrinterProperties::SubstrateRfidManualMediaTypeIsWriteOnce);
    // On after every reset, so that written data is checked by default.
    Bound<BoolProperty> verifyWrittenEpcUserData =
        Bind(FirmwareDriver::RfidEncoderOperations::VerifyWrittenEpcUserData);
    // Ended by the manual reset and the one without a label. The smart reset does not touch it.
    Bound<BoolProperty> rfidEncoderManualOverrideEnabled =
        Bind(FirmwareDriver::RfidEncoderOperations::RfidEncoderManualOverrideEnabled);
    // The distance MoveToNextLabel feeds. It is read at each call, so a change of labels counts
    // from the next feed.
    Bound<UInt32Property> substrateNotchToNotch =
        Bind(FirmwareDriver::SubstratePrinterProperties::SubstrateNotchToNotch);
    Bound<BoolProperty> isFeedCutInProgress = Bind(FirmwareDriver::General::IsFeedCutInProgress);
    // The limits come in pairs for each antenna and are in mils, 40 to the millimetre as
    // rfid_encoder_common counts: 1200 mils are 30 mm. That namespace also has fixed limits under
    // similar names; these are the ones shared through properties.
    Bound<UInt32Property> printLineToFrontAntennaMinDistanceMils =
        Bind(FirmwareDriver::Calibration::PrintLineToFrontAntennaMinDistanceMils);
    Bound<UInt32Property> printLineToFrontAntennaMaxDistanceMils =
        Bind(FirmwareDriver::Calibration::PrintLineToFrontAntennaMaxDistanceMils);
    Bound<UInt32Property> printLineToBackAntennaMinDistanceMils =
        Bind(FirmwareDriver::Calibration::PrintLineToBackAntennaMinDistanceMils);
    Bound<UInt32Property> printLineToBackAntennaMaxDistanceMils =
        Bind(FirmwareDriver::Calibration::PrintLineToBackAntennaMaxDistanceMils);
    Bound<UInt32Property> printLineToTopAntennaMinDistanceMils =
        Bind(FirmwareDriver::Calibration::PrintLineToTopAntennaMinDistanceMils);
    Bound<UInt32Property> printLineToTopAntennaMaxDistanceMils =
        Bind(FirmwareDriver::Calibration::PrintLineToTopAntennaMaxDistanceMils);
    Bound<UInt32Property> printLineToBottomAntennaMinDistanceMils =
        Bind(FirmwareDriver::Calibration::PrintLineToBottomAntennaMinDistanceMils);
    Bound<UInt32Property> printLineToBottomAntennaMaxDistanceMils =
        Bind(FirmwareDriver::Calibration::PrintLineToBottomAntennaMaxDistanceMils);
    // Kept apart from the plain distance below. Nothing in this class copies one to the other or
    // checks it against the limits.
    Bound<UInt32Property> printLineToFrontAntennaCalibratedDistanceMils =
        Bind(FirmwareDriver::Calibration::PrintLineToFrontAntennaCalibratedDistanceMils);
    Bound<UInt32Property> printLineToBackAntennaCalibratedDistanceMils =
        Bind(FirmwareDriver::Calibration::PrintLineToBackAntennaCalibratedDistanceMils);
    Bound<UInt32Property> printLineToTopAntennaCalibratedDistanceMils =
        Bind(FirmwareDriver::Calibration::PrintLineToTopAntennaCalibratedDistanceMils);
    Bound<UInt32Property> printLineToBottomAntennaCalibratedDistanceMils =
        Bind(FirmwareDriver::Calibration::PrintLineToBottomAntennaCalibratedDistanceMils);
    Bound<UInt32Property> printLineToFrontAntennaDistanceMils =
        Bind(FirmwareDriver::Calibration::PrintLineToFrontAntennaDistanceMils);
    Bound<UInt32Property> printLineToBackAntennaDistanceMils =
        Bind(FirmwareDriver::Calibration::PrintLineToBackAntennaDistanceMils);
    Bound<UInt32Property> printLineToTopAntennaDistanceMils =
        Bind(FirmwareDriver::Calibration::PrintLineToTopAntennaDistanceMils);
    Bound<UInt32Property> printLineToBottomAntennaDistanceMils =
        Bind(FirmwareDriver::Calibration::PrintLineToBottomAntennaDistanceMils);
    Bound<BoolProperty> rfidEncoderAntennaFunctionTestDone =
        Bind(FirmwareDriver::RfidEncoderOperations::RfidEncoderAntennaFunctionTestDone);

private:
    // Also clears the flags without "manual" in their names. The smart reset must not call it, as
    // it would lose what is known of the loaded tag.
    void ResetManualTag() const;
    // The part that every public reset shares: directly without a label, otherwise through
    // ResetToTalvoDefaultsCommon.
    void ResetEncoding() const;

    /// Archived, so that the next start can give it back when the screen ended during a test.
    const Bound<UInt32Property> antennaBeforeTests =
        Bind(Application::RfidDiagnostics::RfidAntennaBeforeTests);
};
