/*
 * Carries out the encoder's commands that need more than one step: switching the antenna, lending
 * it to tests, feeding a label and going back to recommended settings. Settings are written to
 * properties and commands are sent as a property with the value true. The resets are built from
 * shared parts, so a change in one part reaches several of them.
 */
#include "rfid/RfidInterface.h"

namespace Encoder = FirmwareDriver::RfidEncoderOperations;
namespace General = FirmwareDriver::General;

// The properties are bound before this body runs, so the note of an earlier run can be read here.
RfidInterface::RfidInterface(const std::shared_ptr<PropertyManager> &manager,
                             const std::shared_ptr<VOXLServerAgent> &client)
    : PrinterModel(manager, client) {
    // A screen that ended during a test could not.
    GiveBackAntenna();
}

void RfidInterface::StoreCurrentSetup() const { Send(Encoder::UhfStoreCurrentSetup, true); }

// Storing comes last so that the setup kept is the one with the new power.
void RfidInterface::RfidSetTxPower() const {
    Send(Encoder::SetUhfTxPowerLevel, true);
    StoreCurrentSetup();
}

// The command carries no number, so the setting is written before it is sent.
void RfidInterface::RfidSetActiveAntennaNumber(std::uint32_t antennaNumber) const {
    rfidEncoderPrimaryAntennaNumber->SetValue(antennaNumber);
    Send(Encoder::SetUhfPrimaryAntennaNumber, true);
    StoreCurrentSetup();
}

// With antenna 2 set, the first call notes 2. A call while a test uses antenna 3 finds the note
// and leaves it at 2.
void RfidInterface::NoteAntenna() const {
    if (!antennaBeforeTests->GetValue())
        antennaBeforeTests->SetValue(rfidEncoderPrimaryAntennaNumber->GetValue());
}

void RfidInterface::GiveBackAntenna() const {
    // 0: the printer had not told it.
    if (const std::uint32_t antenna = antennaBeforeTests->GetValue())
        RfidSetActiveAntennaNumber(antenna);
    // Without a connection the note is kept, so a later call can still give the antenna back.
    if (IsConnected())
        antennaBeforeTests->SetValue(0);
}

void RfidInterface::ResetDefaultRfidEncodingAction() const {
    Send(Encoder::ResetDefaultRfidEncodingAction, true);
}

void RfidInterface::InvalidateSmartPowerVerification() const {
    Send(Encoder::InvalidateSmartRfidPowerVerification, true);
}

// The length goes out before the feed that is to use it.
void RfidInterface::MoveToNextLabel() const {
    Send(General::FeedLengthInMils, substrateNotchToNotch->GetValue());
    Send(General::FeedLabel, true);
}

void RfidInterface::ResetFeedLengthInMils() const { Send(General::FeedLengthInMils, 0); }

// Both sides must have the same property type, so a signed value cannot slip into an unsigned
// setting.
template <typename P> static void Copy(const Bound<P> &recommended, const Bound<P> &setting) {
    setting->SetValue(recommended->GetValue());
}

void RfidInterface::ResetEncoding() const {
    rfidLabelRetryCount->SetValue(1);
    rfidErrorPrintEnable->SetValue(true);
    rfidEncodingInReleaseMode->SetValue(false);
    verifyWrittenEpcUserData->SetValue(true);
}

void RfidInterface::ResetToTalvoDefaultsCommon() const {
    ResetEncoding();
    RefreshRfidEncoderPrintFlow();
    ResetDefaultRfidEncodingAction();
}

// The smart power's verification belongs to the old settings, so it is invalidated once the new
// ones are in place.
void RfidInterface::ResetToTalvoDefaultsSmart() const {
    Copy(rfidRecommendedPrimaryAntennaNumber, rfidEncoderPrimaryAntennaNumber);
    Copy(rfidRecommendedPrimaryTagOffsetMils, rfidEncoderPrimaryAntennaTagOffset);
    Copy(rfidRecommendedPrimaryTxPower, rfidEncoderPrimaryAntennaTxPower);
    Copy(rfidRecommendedPrimaryRxPower, rfidEncoderPrimaryAntennaRxPower);
    Copy(rfidRecommendedSecondaryAntennaNumber, rfidEncoderSecondaryAntennaNumber);
    Copy(rfidRecommendedSecondaryTagOffsetMils, rfidEncoderSecondaryAntennaTagOffset);
    Copy(rfidRecommendedSecondaryTxPower, rfidEncoderSecondaryAntennaTxPower);
    Copy(rfidRecommendedSecondaryRxPower, rfidEncoderSecondaryAntennaRxPower);
    InvalidateSmartPowerVerification();
    ResetToTalvoDefaultsCommon();
}

void RfidInterface::ResetManualTag() const {
    substrateRfidMediaTypeIsOnMetal->SetValue(false);
    substrateRfidManualMediaTypeIsOnMetal->SetValue(false);
    substrateRfidMediaTypeIsWriteOnce->SetValue(false);
    substrateRfidManualMediaTypeIsWriteOnce->SetValue(false);
    rfidEncoderManualOverrideEnabled->SetValue(false);
}

// Unlike the smart reset, this one clears the tag's flags and leaves the smart power's
// verification alone.
void RfidInterface::ResetToTalvoDefaultsManual() const {
    Copy(manualRfidRecommendedPrimaryAntennaNumber, rfidEncoderPrimaryAntennaNumber);
    ResetManualTag();
    Copy(manualRfidRecommendedPrimaryTagOffsetMils, rfidEncoderPrimaryAntennaTagOffset);
    Copy(manualRfidRecommendedPrimaryTxPower, rfidEncoderPrimaryAntennaTxPower);
    Copy(manualRfidRecommendedPrimaryRxPower, rfidEncoderPrimaryAntennaRxPower);
    Copy(manualRfidRecommendedSecondaryAntennaNumber, rfidEncoderSecondaryAntennaNumber);
    Copy(manualRfidRecommendedSecondaryTagOffsetMils, rfidEncoderSecondaryAntennaTagOffset);
    Copy(manualRfidRecommendedSecondaryTxPower, rfidEncoderSecondaryAntennaTxPower);
    Copy(manualRfidRecommendedSecondaryRxPower, rfidEncoderSecondaryAntennaRxPower);
    Copy(manualRfidRecommendedMaxPowerStrength, substrateRfidManualMaxRfFieldPowerStrength);
    ResetToTalvoDefaultsCommon();
}

// Without a label the antennas, offsets and powers keep their values, and neither the print flow
// nor the encoding action is reset.
void RfidInterface::ResetToTalvoDefaultsNoLabel() const {
    InvalidateSmartPowerVerification();
    ResetManualTag();
    Copy(manualRfidRecommendedMaxPowerStrength, substrateRfidManualMaxRfFieldPowerStrength);
    ResetEncoding();
}
