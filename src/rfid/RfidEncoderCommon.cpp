/*
 * Calculates and converts what the encoding of tags needs: power levels, tuning limits,
 * hexadecimal text, the data for the EPC memory and lists of values to try. The functions share no
 * state and can be called in any order. Only the waits have an effect beyond their result, as they
 * block the calling thread.
 */
#include "rfid/RfidEncoderCommon.h"

#include "core/platform/ByteUtilities.h"

#include <algorithm>
#include <bitset>
#include <chrono>
#include <limits>
#include <sstream>
#include <thread>

using Bytes = std::vector<unsigned char>;

// With the limit of 30, power 1 gives 29 and power 30 gives 0. Zero, negative and larger powers
// give the other value.
std::int32_t rfid_encoder_common::CalculateRfPowerLevel(std::int32_t power,
                                                        std::int32_t otherwise) {
    return power >= 1 && power <= MaxRfFieldLimit ? MaxRfFieldLimit - power : otherwise;
}

// 40 mils times 20 is 800, so 4000 mils give 5. The division cuts off: 700 mils would give 0 and
// are raised to 1.
std::uint32_t rfid_encoder_common::CalculateMaxPositionTuneLimit(std::uint32_t length) {
    static constexpr std::uint32_t TwentiethsOfWhole = 20;
    return std::max(length / (MilsPerMillimeter * TwentiethsOfWhole), 1U);
}

std::uint32_t rfid_encoder_common::ReverseUint32Bytes(std::uint32_t value) {
    ByteUtilities::ReverseBytes(reinterpret_cast<unsigned char *>(&value), sizeof value,
                                sizeof value);
    return value;
}

std::string rfid_encoder_common::HexArrayToString(const unsigned char *data, std::uint32_t length) {
    static constexpr char digits[] = "0123456789ABCDEF";
    std::string text;
    text.reserve(std::size_t(length) * 2);
    for (std::uint32_t i = 0; i < length; ++i) {
        text += digits[data[i] >> 4];
        text += digits[data[i] & 0x0f];
    }
    return text;
}

// Not padded: 10 gives "A", so two digits a byte need HexArrayToString.
std::string rfid_encoder_common::ToHexString(std::uint32_t value) {
    std::ostringstream text;
    text << std::hex << std::uppercase << value;
    return text.str();
}

// A failed extraction itself sets the value, so the stream's state needs no check.
std::uint32_t rfid_encoder_common::ToUInt32(const std::string &text) {
    std::uint32_t value = 0;
    std::istringstream(text) >> std::hex >> value;
    return value;
}

// "0AFF" gives 10 and 255. A pair without any hexadecimal digit still yields a byte, 0.
Bytes rfid_encoder_common::HexStringToHexUIntArray(const std::string &text) {
    Bytes bytes;
    if (text.size() % 2 == 0)
        for (std::size_t i = 0; i < text.size(); i += 2)
            bytes.push_back(static_cast<unsigned char>(ToUInt32(text.substr(i, 2))));
    return bytes;
}

void rfid_encoder_common::Wait(std::uint32_t milliseconds) {
    std::this_thread::sleep_for(std::chrono::milliseconds(milliseconds));
}
void rfid_encoder_common::WaitForPowerToSettle() { Wait(PowerSettleWaitTimeMilliSeconds); }
void rfid_encoder_common::WaitForChargeToDissipate() { Wait(ChargeDissipationTimeMilliSeconds); }

// The length counts words, rounded up, and replaces the top five bits of the PC word; the lower
// eleven stay. 16 bytes are 8 words, so 0x3000 becomes 0x4000. Five bits hold at most 31 words, or
// 62 bytes.
Bytes rfid_encoder_common::PrependPcWordToEpcData(std::int16_t pcWord, const unsigned char *epcData,
                                                  std::uint32_t length) {
    const std::uint32_t words = (length + 1) / WordSizeInBytes;
    const auto newPcWord =
        static_cast<std::uint16_t>(words << EpcLengthPostion | (pcWord & EpcLengthMask));
    Bytes data(length + WordSizeInBytes);
    data[0] = static_cast<unsigned char>(newPcWord >> 8);
    data[1] = static_cast<unsigned char>(newPcWord & LowByteMask);
    std::copy_n(epcData, length, data.begin() + WordSizeInBytes);
    return data;
}

void rfid_encoder_common::RemoveDuplicatesKeepOrder(Bytes &values) {
    // One flag for each possible byte. It is captured by reference because the algorithm may copy
    // the predicate, and the copies must share it.
    std::bitset<std::numeric_limits<unsigned char>::max() + 1> known;
    std::erase_if(values, [&](unsigned char value) {
        const bool isKnown = known[value];
        known.set(value);
        return isKnown;
    });
}

// Value 10 with range 2 between 9 and 20 gives 10, 9, 11, 12. The sums are done in int, so 0 - 1
// is -1 and not 255.
Bytes rfid_encoder_common::GenerateRangeAroundValue(std::uint8_t value, std::uint8_t range,
                                                    std::uint8_t minimum, std::uint8_t maximum) {
    if (value < minimum || value > maximum)
        return {};
    Bytes values{value};
    for (int distance = 1; distance <= range; ++distance) {
        if (value - distance >= minimum)
            values.push_back(static_cast<unsigned char>(value - distance));
        if (value + distance <= maximum)
            values.push_back(static_cast<unsigned char>(value + distance));
    }
    return values;
}
