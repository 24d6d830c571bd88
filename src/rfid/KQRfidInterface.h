#pragma once

#include "property/Mirror.h"
#include "rfid/RfidInterface.h"

/// The RFID encoder for QML. The data of a tag are hexadecimal digits.
class KQRfidInterface : public QObject {
    Q_OBJECT
    KQ_MODEL(KQRfidInterface, RfidInterface)
    KQ_MIRROR(bool, encodeRfidDataSupported, encodeRfidDataSupported)
    KQ_MIRROR(uint, rfidUhfRegion, rfidUhfRegion)
    KQ_MIRROR(QString, rfidEPCData, uhfEPCReadWriteData, " ")
    KQ_MIRROR(QString, rfidTIDData, uhfTidReadData, " ")
    KQ_MIRROR(QString, rfidUserData, uhfUserMemoryReadWriteData, " ")
    KQ_MIRROR(QString, rfidAccessPwdData, uhfAccessPwdReadWriteData, " ")
    KQ_MIRROR(QString, rfidKillPwdData, uhfKillPwdReadWriteData, " ")
    KQ_MIRROR(uint, rfidPCData, rfidUhfTagPc)
    KQ_MIRROR(uint, rfidAntennaPosition, rfidEncoderPrimaryAntennaNumber)
    KQ_MIRROR(uint, recommendedPrimaryAntennaNumber, rfidRecommendedPrimaryAntennaNumber)
    KQ_MIRROR(uint, manualRecommendedPrimaryAntennaNumber,
              manualRfidRecommendedPrimaryAntennaNumber)
    KQ_MIRROR(bool, substrateRfidMediaTypeIsOnMetal, substrateRfidMediaTypeIsOnMetal)
    KQ_MIRROR(bool, substrateRfidManualMediaTypeIsOnMetal, substrateRfidManualMediaTypeIsOnMetal)
    KQ_MIRROR(int, rfidTagOffsetMils, rfidEncoderPrimaryAntennaTagOffset)
    KQ_MIRROR(int, rfidSecondaryTagOffsetMils, rfidEncoderSecondaryAntennaTagOffset)
    KQ_MIRROR(int, recommendedPrimaryTagOffsetMils, rfidRecommendedPrimaryTagOffsetMils)
    KQ_MIRROR(int, recommendedSecondaryTagOffsetMils, rfidRecommendedSecondaryTagOffsetMils)
    KQ_MIRROR(int, manualRecommendedPrimaryTagOffsetMils, manualRfidRecommendedPrimaryTagOffsetMils)
    KQ_MIRROR(int, manualRecommendedSecondaryTagOffsetMils,
              manualRfidRecommendedSecondaryTagOffsetMils)
    KQ_MIRROR(uint, rfidTxPower, rfidEncoderPrimaryAntennaTxPower)
    KQ_MIRROR(int, recommendedPrimaryTxPower, rfidRecommendedPrimaryTxPower)
    KQ_MIRROR(int, manualRecommendedPrimaryTxPower, manualRfidRecommendedPrimaryTxPower)
    KQ_MIRROR(uint, rfidRxPower, rfidEncoderPrimaryAntennaRxPower)
    KQ_MIRROR(int, recommendedPrimaryRxPower, rfidRecommendedPrimaryRxPower)
    KQ_MIRROR(int, manualRecommendedPrimaryRxPower, manualRfidRecommendedPrimaryRxPower)
    KQ_MIRROR(uint, rfidSecondaryAntennaPosition, rfidEncoderSecondaryAntennaNumber)
    KQ_MIRROR(uint, rfidSecondaryTxPower, rfidEncoderSecondaryAntennaTxPower)
    KQ_MIRROR(uint, rfidSecondaryRxPower, rfidEncoderSecondaryAntennaRxPower)
    KQ_MIRROR(int, recommendedSecondaryTxPower, rfidRecommendedSecondaryTxPower)
    KQ_MIRROR(int, manualRecommendedSecondaryTxPower, manualRfidRecommendedSecondaryTxPower)
    KQ_MIRROR(int, recommendedSecondaryRxPower, rfidRecommendedSecondaryRxPower)
    KQ_MIRROR(int, manualRecommendedSecondaryRxPower, manualRfidRecommendedSecondaryRxPower)
    KQ_MIRROR(uint, rfidMaxLabelPowerStrength, substrateRfidMaxRfFieldPowerStrength)
    KQ_MIRROR(uint, rfidManualMaxLabelPowerStrength, substrateRfidManualMaxRfFieldPowerStrength)
    KQ_MIRROR(uint, manualRecommendedMaxLabelPowerStrength, manualRfidRecommendedMaxPowerStrength)
    KQ_MIRROR(int, rfidUhfRSSI, rfidUhfTagRssi)
    KQ_MIRROR(uint, rfidLabelRetryCount, rfidLabelRetryCount)
    KQ_MIRROR(uint, rfidLifetimeGoodTagsCount, rfidLifetimeGoodTagsCount)
    KQ_MIRROR(uint, rfidLifetimeBadTagsCount, rfidLifetimeBadTagsCount)
    KQ_MIRROR(uint, rfidSessionGoodTagsCount, rfidSessionGoodTagsCount)
    KQ_MIRROR(uint, rfidSessionBadTagsCount, rfidSessionBadTagsCount)
    KQ_MIRROR(bool, rfidMarkBadTags, rfidErrorPrintEnable)
    KQ_MIRROR(bool, rfidPrintEncodePrintEnabled, rfidUhfPrintEncodePrintFlowEnabled)
    KQ_MIRROR(bool, rfidPrintEncodePrintSupported, rfidUhfPrintEncodePrintSupported)
    KQ_MIRROR(uint, manualRfidLabelEncodingAction, manualRfidLabelEncodingAction)
    KQ_MIRROR(bool, rfidEncodingInReleaseMode, rfidEncodingInReleaseMode)
    KQ_MIRROR(bool, rfidEncodingInDiagnosticsMode, rfidEncodingInDiagnosticsMode)
    KQ_MIRROR(QString, rfidEncoderVersion, rfidUhfEncoderVer, " ")
    KQ_MIRROR(uint, rfidTxPowerCalibrationState, rfidEncoderTxPowerCalibrationState)
    KQ_MIRROR(bool, rfidEncoderCalibrateAntennaPositionDone,
              rfidEncoderCalibrateAntennaPositionDone)
    KQ_MIRROR(bool, rfidCalibrationDone, rfidEncoderCalibrationDone)
    KQ_MIRROR(bool, rfidEncoderTxPowerVerificationDone, rfidEncoderTxPowerVerificationDone)
    KQ_MIRROR(bool, rfidManualOverrideVerificationDone, rfidManualOverrideVerificationDone)
    KQ_MIRROR(bool, rfidManualOverrideVerificationResult, rfidManualOverrideVerificationResult)
    KQ_MIRROR(int, rfidManualOverrideRecommendedTxPower, rfidManualOverrideRecommendedTxPower)
    KQ_MIRROR(int, rfidManualOverrideRecommendedRxPower, rfidManualOverrideRecommendedRxPower)
    KQ_MIRROR(int, rfidManualOverrideTagOffsetMils, rfidManualOverrideTagOffsetMils)
    KQ_MIRROR(uint, rfidLogMode, rfidLogMode)
    KQ_MIRROR(bool, triggerRfidLogDelete, triggerRfidLogDelete)
    KQ_MIRROR(bool, processingRfidAdhocRequest, processingRfidAdhocRequest)
    KQ_MIRROR(uint, rfidEncoderErrorCode, rfidEncoderErrorCode)
    KQ_MIRROR(bool, jobAndInlayRfidMismatch, notifyPrintJobAndInlayRfidMismatch)
    KQ_MIRROR(bool, suppressRfidCalibrationFailedError, suppressRfidCalibrationFailedError)
    KQ_MIRROR(bool, substrateIsRfidMedia, substrateIsRfidMedia)
    KQ_MIRROR(bool, manualLabelIsRfidMedia, manualLabelIsRfidMedia)
    KQ_MIRROR(bool, substrateRfidMediaTypeIsWriteOnce, substrateRfidMediaTypeIsWriteOnce)
    KQ_MIRROR(bool, substrateRfidManualMediaTypeIsWriteOnce,
              substrateRfidManualMediaTypeIsWriteOnce)
    KQ_MIRROR(bool, verifyWrittenEpcUserData, verifyWrittenEpcUserData)
    KQ_MIRROR(bool, rfidEncoderManualOverrideEnabled, rfidEncoderManualOverrideEnabled)
    KQ_MIRROR(bool, feedCutInProgress, isFeedCutInProgress)
    KQ_MIRROR(uint, printLineToFrontAntennaMinDistanceMils, printLineToFrontAntennaMinDistanceMils)
    KQ_MIRROR(uint, printLineToFrontAntennaMaxDistanceMils, printLineToFrontAntennaMaxDistanceMils)
    KQ_MIRROR(uint, printLineToBackAntennaMinDistanceMils, printLineToBackAntennaMinDistanceMils)
    KQ_MIRROR(uint, printLineToBackAntennaMaxDistanceMils, printLineToBackAntennaMaxDistanceMils)
    KQ_MIRROR(uint, printLineToTopAntennaMinDistanceMils, printLineToTopAntennaMinDistanceMils)
    KQ_MIRROR(uint, printLineToTopAntennaMaxDistanceMils, printLineToTopAntennaMaxDistanceMils)
    KQ_MIRROR(uint, printLineToBottomAntennaMinDistanceMils,
              printLineToBottomAntennaMinDistanceMils)
    KQ_MIRROR(uint, printLineToBottomAntennaMaxDistanceMils,
              printLineToBottomAntennaMaxDistanceMils)
    KQ_MIRROR(uint, printLineToFrontAntennaCalibratedDistanceMils,
              printLineToFrontAntennaCalibratedDistanceMils)
    KQ_MIRROR(uint, printLineToBackAntennaCalibratedDistanceMils,
              printLineToBackAntennaCalibratedDistanceMils)
    KQ_MIRROR(uint, printLineToTopAntennaCalibratedDistanceMils,
              printLineToTopAntennaCalibratedDistanceMils)
    KQ_MIRROR(uint, printLineToBottomAntennaCalibratedDistanceMils,
              printLineToBottomAntennaCalibratedDistanceMils)
    KQ_MIRROR(uint, printLineToFrontAntennaDistanceMils, printLineToFrontAntennaDistanceMils)
    KQ_MIRROR(uint, printLineToBackAntennaDistanceMils, printLineToBackAntennaDistanceMils)
    KQ_MIRROR(uint, printLineToTopAntennaDistanceMils, printLineToTopAntennaDistanceMils)
    KQ_MIRROR(uint, printLineToBottomAntennaDistanceMils, printLineToBottomAntennaDistanceMils)
    KQ_MIRROR(bool, rfidEncoderAntennaFunctionTestDone, rfidEncoderAntennaFunctionTestDone)
    Q_PROPERTY(bool markBadTagsInfoActive READ GetMarkBadTagsInfoActive WRITE
                   SetMarkBadTagsInfoActive NOTIFY markBadTagsInfoActiveChanged)
    Q_PROPERTY(bool txCalibrationInProgress READ GetTxCalibrationInProgress WRITE
                   SetTxCalibrationInProgress NOTIFY txCalibrationInProgressChanged)

#define RFID_SLOT(Operation, slot, row) KQ_COMMAND(slot, Operation)
    RFID_COMMANDS(RFID_SLOT)
#undef RFID_SLOT
    KQ_COMMAND(rfidSetTxPower, RfidSetTxPower)
    KQ_COMMAND(resetToTalvoDefaultsSmart, ResetToTalvoDefaultsSmart)
    KQ_COMMAND(resetToTalvoDefaultsManual, ResetToTalvoDefaultsManual)
    KQ_COMMAND(resetToTalvoDefaultsNoLabel, ResetToTalvoDefaultsNoLabel)
    KQ_COMMAND(noteAntenna, NoteAntenna)
    KQ_COMMAND(giveBackAntenna, GiveBackAntenna)
    KQ_COMMAND(moveToNextLabel, MoveToNextLabel)
    KQ_COMMAND(resetFeedLengthInMils, ResetFeedLengthInMils)

public:
    using QObject::QObject;

    Q_INVOKABLE void rfidSetActiveAntennaNumber(uint antennaNumber) const;

    void SetrfidEPCData(const QString &text) { Write_rfidEPCData(text); }
    void SetrfidTIDData(const QString &text) { Write_rfidTIDData(text); }
    void SetrfidUserData(const QString &text) { Write_rfidUserData(text); }
    void SetrfidAccessPwdData(const QString &text) { Write_rfidAccessPwdData(text); }
    void SetrfidKillPwdData(const QString &text) { Write_rfidKillPwdData(text); }
    void SetrfidEncoderVersion(const QString &text) { Write_rfidEncoderVersion(text); }

    bool GetMarkBadTagsInfoActive() const { return markBadTagsInfoActive; }
    void SetMarkBadTagsInfoActive(bool active);
    bool GetTxCalibrationInProgress() const { return txCalibrationInProgress; }
    void SetTxCalibrationInProgress(bool inProgress);

    Q_INVOKABLE uint calibrationStateUnknown() const {
        return RfidInterface::CalibrationStateUnknown();
    }
    Q_INVOKABLE uint calibrationStateInProgress() const {
        return RfidInterface::CalibrationStateInProgress();
    }
    Q_INVOKABLE uint calibrationStateInVerifying() const {
        return RfidInterface::CalibrationStateInVerifying();
    }
    Q_INVOKABLE uint calibrationStateFailed() const {
        return RfidInterface::CalibrationStateFailed();
    }
    Q_INVOKABLE uint calibrationStateSuccess() const {
        return RfidInterface::CalibrationStateSuccess();
    }
    Q_INVOKABLE uint calibrationStateFrontAntennaFailed() const {
        return RfidInterface::CalibrationStateFrontAntennaFailed();
    }
    Q_INVOKABLE uint calibrationStateBottomAntennaFailed() const {
        return RfidInterface::CalibrationStateBottomAntennaFailed();
    }
    Q_INVOKABLE uint calibrationStateTopAntennaFailed() const {
        return RfidInterface::CalibrationStateTopAntennaFailed();
    }
    Q_INVOKABLE uint calibrationStateBackAntennaFailed() const {
        return RfidInterface::CalibrationStateBackAntennaFailed();
    }
    Q_INVOKABLE QString getRfidErrorMessage(uint rfidErrorCode) const;

signals:
    void markBadTagsInfoActiveChanged();
    void txCalibrationInProgressChanged();

private:
    // Only the pages use them.
    bool markBadTagsInfoActive = false;
    bool txCalibrationInProgress = false;
};
