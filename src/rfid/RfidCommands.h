#pragma once

// What is done to the tag at the antenna and to the encoder without any value: each line has the
// model's operation, the facade's and the printer's command.

// clang-format off
#define RFID_COMMANDS(ROW) \
    ROW(RfidReadEPCMemory, rfidReadEPCMemory, RfidEncoderOperations::TriggerUhfEPCRead) \
    ROW(RfidWriteEPCMemory, rfidWriteEPCMemory, RfidEncoderOperations::TriggerUhfEPCWrite) \
    ROW(RfidLockEPCMemory, rfidLockEPCMemory, RfidEncoderOperations::TriggerUhfLockEpc) \
    ROW(RfidUnlockEPCMemory, rfidUnlockEPCMemory, RfidEncoderOperations::TriggerUhfUnlockEpc) \
    ROW(RfidPermalockEPCMemory, rfidPermalockEPCMemory, RfidEncoderOperations::TriggerUhfPermLockEpc) \
    ROW(RfidPermawriteEPCMemory, rfidPermawriteEPCMemory, RfidEncoderOperations::TriggerUhfPermWriteEpc) \
    ROW(RfidReadUserMemory, rfidReadUserMemory, RfidEncoderOperations::TriggerUhfUserMemoryRead) \
    ROW(RfidWriteUserMemory, rfidWriteUserMemory, RfidEncoderOperations::TriggerUhfUserMemoryWrite) \
    ROW(RfidLockUserMemory, rfidLockUserMemory, RfidEncoderOperations::TriggerUhfLockMem) \
    ROW(RfidUnlockUserMemory, rfidUnlockUserMemory, RfidEncoderOperations::TriggerUhfUnlockMem) \
    ROW(RfidPermalockUserMemory, rfidPermalockUserMemory, RfidEncoderOperations::TriggerUhfPermLockMem) \
    ROW(RfidPermawriteUserMemory, rfidPermawriteUserMemory, RfidEncoderOperations::TriggerUhfPermWriteMem) \
    ROW(RfidReadTagID, rfidReadTagID, RfidEncoderOperations::TriggerUhfTidRead) \
    ROW(RfidReadAccessPassword, rfidReadAccessPassword, RfidEncoderOperations::TriggerUhfAccessPwdRead) \
    ROW(RfidWriteAccessPassword, rfidWriteAccessPassword, RfidEncoderOperations::TriggerUhfAccessPwdWrite) \
    ROW(RfidLockAccessPassword, rfidLockAccessPassword, RfidEncoderOperations::TriggerUhfLockAccess) \
    ROW(RfidUnlockAccessPassword, rfidUnlockAccessPassword, RfidEncoderOperations::TriggerUhfUnlockAccess) \
    ROW(RfidPermalockAccessPassword, rfidPermalockAccessPassword, RfidEncoderOperations::TriggerUhfPermLockAccess) \
    ROW(RfidPermawriteAccessPassword, rfidPermawriteAccessPassword, RfidEncoderOperations::TriggerUhfPermWriteAccess) \
    ROW(RfidReadKillPassword, rfidReadKillPassword, RfidEncoderOperations::TriggerUhfKillPwdRead) \
    ROW(RfidWriteKillPassword, rfidWriteKillPassword, RfidEncoderOperations::TriggerUhfKillPwdWrite) \
    ROW(RfidLockKillPassword, rfidLockKillPassword, RfidEncoderOperations::TriggerUhfLockKill) \
    ROW(RfidUnlockKillPassword, rfidUnlockKillPassword, RfidEncoderOperations::TriggerUhfUnlockKill) \
    ROW(RfidPermalockKillPassword, rfidPermalockKillPassword, RfidEncoderOperations::TriggerUhfPermLockKill) \
    ROW(RfidPermawriteKillPassword, rfidPermawriteKillPassword, RfidEncoderOperations::TriggerUhfPermWriteKill) \
    ROW(RfidKillTag, rfidKillTag, RfidEncoderOperations::TriggerUhfKillTag) \
    ROW(PerformRfidTxCalibration, performRfidTxCalibration, RfidEncoderOperations::PerformRfidEncoderUserCalibration) \
    ROW(PerformManualOverrideVerification, performManualOverrideVerification, RfidEncoderOperations::PerformRfidManualOverrideVerification) \
    ROW(PerformRfidEncoderSmartMediaCalibration, performRfidEncoderSmartMediaCalibration, CalibrationRoutine::PerformRfidEncoderSmartMediaCalibration) \
    ROW(PerformRfidEncoderAntennaPositionCalibration, performRfidEncoderAntennaPositionCalibration, CalibrationRoutine::PerformRfidEncoderAntennaPositionCalibration) \
    ROW(PerformRfidEncoderTopAntennaFunctionTest, performRfidEncoderTopAntennaFunctionTest, RfidEncoderOperations::PerformRfidEncoderTopAntennaFunctionTest) \
    ROW(PerformRfidEncoderTopAntennaPositionCalibrationTest, performRfidEncoderTopAntennaPositionCalibrationTest, RfidEncoderOperations::PerformRfidEncoderTopAntennaPositionCalibrationTest) \
    ROW(SaveTopAntennaPositionToBookmark, saveTopAntennaPositionToBookmark, RfidEncoderOperations::SaveTopAntennaPositionToBookmark) \
    ROW(RfidSetRxPower, rfidSetRxPower, RfidEncoderOperations::SetUhfRxPowerLevel) \
    ROW(RefreshRfidEncoderPrintFlow, refreshRfidEncoderPrintFlow, RfidEncoderOperations::RefreshRfidEncoderPrintFlow)
// clang-format on
