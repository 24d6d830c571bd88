#pragma once

#include <cstdint>
#include <string>
#include <vector>

/// What the encoding of UHF tags (EPC Gen2) goes by.
namespace rfid_encoder_common {
// A tag's memory. Addresses count words.
inline constexpr std::uint32_t WordSizeInBytes = 2;
inline constexpr std::uint32_t TagEpcFullDataReadStartAddressWord = 0; ///< with CRC and PC word
inline constexpr std::uint32_t TagPcDataStartAddressWord = 1;
inline constexpr std::uint32_t TagEpcDataStartAddressWord = 2;
inline constexpr std::uint32_t EpcLengthPostion = 11;  ///< its lowest bit in the PC word
inline constexpr std::uint16_t EpcLengthMask = 0x07ff; ///< the bits below it
inline constexpr std::uint32_t TagEpcDataMaxLengthBytes = 510;
inline constexpr std::uint32_t TagEpcWriteDataMaxLengthBytes = 62;
inline constexpr std::uint32_t TagPcAndEpcWriteDataMaxLengthBytes = 64;
inline constexpr std::uint32_t TagUserMemDataMaxLengthBytes = 510;
inline constexpr std::uint8_t TagTidDataMaxLengthBytes = 64;
inline constexpr std::uint8_t TidSingulationLengthBytes = 16;
inline constexpr std::uint32_t DefaultEpcDataLengthBytes = 0;
inline constexpr std::uint16_t DefaultUserMemReadLengthBytes = 0;
inline constexpr std::uint16_t DefaultUserMemAddress = 0;
inline constexpr std::uint32_t DefaultRfidBankSizeBits = 65535;
inline constexpr std::uint16_t UnknownEpcOrUserMemoryBits = 0xffff;
inline constexpr std::uint8_t AccessPasswordAddress = 2;
inline constexpr std::uint8_t KillPasswordAddress = 0;
inline constexpr std::uint16_t DefaultBlockPermLockUserMemStartAddress = 0;
inline constexpr std::uint16_t DefaultBlockPermLockUserMemNumOfBlocks = 0;
inline constexpr std::uint16_t AfiCodeMaskByte = 0x00ff;
inline constexpr std::uint16_t LowByteMask = 0x00ff;

// Mask and action of the lock command, two bits for each memory: locked, and for ever.
inline constexpr std::uint16_t KillCodeLockMask = 0x0200;
inline constexpr std::uint16_t KillCodeLockAction = 0x0200;
inline constexpr std::uint16_t KillCodePermLockMask = 0x0300;
inline constexpr std::uint16_t KillCodePermLockAction = 0x0300;
inline constexpr std::uint16_t KillCodePermUnlockAction = 0x0100;
inline constexpr std::uint16_t AccessCodeLockMask = 0x0080;
inline constexpr std::uint16_t AccessCodeLockAction = 0x0080;
inline constexpr std::uint16_t AccessCodePermLockMask = 0x00c0;
inline constexpr std::uint16_t AccessCodePermLockAction = 0x00c0;
inline constexpr std::uint16_t AccessCodePermUnlockAction = 0x0040;
inline constexpr std::uint16_t EpcLockMask = 0x0020;
inline constexpr std::uint16_t EpcLockAction = 0x0020;
inline constexpr std::uint16_t EpcPermLockMask = 0x0030;
inline constexpr std::uint16_t EpcPermLockAction = 0x0030;
inline constexpr std::uint16_t EpcPermUnlockAction = 0x0010;
inline constexpr std::uint16_t UserMemLockMask = 0x0002;
inline constexpr std::uint16_t UserMemLockAction = 0x0002;
inline constexpr std::uint16_t UserMemPermLockMask = 0x0003;
inline constexpr std::uint16_t UserMemPermLockAction = 0x0003;
inline constexpr std::uint16_t UserMemPermUnlockAction = 0x0001;
inline constexpr std::uint8_t UnlockAction = 0;

// Power and signal strength, dBm.
inline constexpr std::int32_t MaxRfFieldLimit = 30;
inline constexpr std::uint32_t DefaultRfidTunePowerLimit = 3;
inline constexpr std::int32_t InvalidPower = -1;
inline constexpr std::int32_t InvalidRssi = -100;
inline constexpr std::int32_t DefaultRfidMinimumRssi = -70;
inline constexpr std::uint8_t DefaultRfProfile = 1;

// Lengths in mils; the antennas' from the print line.
inline constexpr std::uint32_t MilsPerMillimeter = 40;
inline constexpr std::uint32_t MaxRawTagOffsetMils = 12000;
inline constexpr std::int32_t InvalidTagOffset = -9999;
inline constexpr std::uint32_t MinSupportedInlayPitchMils = 590;
inline constexpr std::uint32_t ThickMediaThresholdInMils = 70;
inline constexpr std::uint32_t SmallLabelFlowMaxLabelHeightMils = 400;
inline constexpr std::uint32_t FrontAntennaMaxScanDistanceMils = 1300;
inline constexpr std::uint32_t PrintLineToFrontAntennaMinDistanceMils = 512;
inline constexpr std::uint32_t PrintLineToFrontAntennaMaxDistanceMils = 1200;
inline constexpr std::uint32_t PrintLineToTopAntennaMinDistanceMils = 400;
inline constexpr std::uint32_t PrintLineToTopAntennaMaxDistanceMils = 810;
inline constexpr std::uint32_t PrintLineToBottomAntennaMinDistanceMils = 400;
inline constexpr std::uint32_t PrintLineToBottomAntennaMaxDistanceMils = 993;
inline constexpr std::uint32_t PrintLineToBackAntennaMinDistanceMils = 1980;
inline constexpr std::uint32_t PrintLineToBackAntennaMaxDistanceMils = 2700;
inline constexpr std::uint32_t PrintlineToLedArrayAntennaMinDistanceMils = 2300;
inline constexpr std::uint32_t PrintlineToLedArrayAntennaMaxDistanceMils = 2900;
inline constexpr std::uint32_t PrintLineToBottomAndTopMinScanRangeMils = 250;
inline constexpr std::uint32_t PrintLineToBottomAndTopMaxScanRangeMils = 993;

inline constexpr std::uint32_t RfidAntennaConnectionErrorcode = 97;
inline constexpr std::uint32_t MultipleTagsFoundErrorcode = 5000;
inline constexpr std::uint32_t TagDataValidationErrorcode = 5001;
inline constexpr std::uint32_t PreviousTidDataReadErrorcode = 5002;

inline constexpr std::uint32_t PowerSettleWaitTimeMilliSeconds = 25;
inline constexpr std::uint32_t ChargeDissipationTimeMilliSeconds = 50;

inline const std::string DataNotAvailable = "Unknown";
inline const std::string RfidLogFilePath = "/Store/Rfid/";
inline const std::string RfidLogFileName = "RfidLogFile";
inline const std::string RfidLogFileExtn = ".csv";

/// Powers are counted down from the strongest. Without a power it is the other one.
std::int32_t CalculateRfPowerLevel(std::int32_t power, std::int32_t otherwise);
/// Five per cent of a length in mils, in whole millimetres; at least 1.
std::uint32_t CalculateMaxPositionTuneLimit(std::uint32_t length);
std::uint32_t ReverseUint32Bytes(std::uint32_t value);

// Hexadecimal text is written with capital letters and without a prefix.
std::string HexArrayToString(const unsigned char *data, std::uint32_t length);
std::string ToHexString(std::uint32_t value);
/// Reads up to the first character that is no digit: 0 without any, the largest number for more
/// than 32 bits.
std::uint32_t ToUInt32(const std::string &text);
/// Two digits a byte; none from an odd number of characters.
std::vector<unsigned char> HexStringToHexUIntArray(const std::string &text);

void Wait(std::uint32_t milliseconds);
void WaitForPowerToSettle();
void WaitForChargeToDissipate();

/// What is written into the tag's EPC memory: the PC word with the new length, then the EPC.
std::vector<unsigned char> PrependPcWordToEpcData(std::int16_t pcWord, const unsigned char *epcData,
                                                  std::uint32_t length);

void RemoveDuplicatesKeepOrder(std::vector<unsigned char> &values);
/// The value, then its neighbours between minimum and maximum, nearest and lower ones first.
std::vector<unsigned char> GenerateRangeAroundValue(std::uint8_t value, std::uint8_t range,
                                                    std::uint8_t minimum, std::uint8_t maximum);
} // namespace rfid_encoder_common
