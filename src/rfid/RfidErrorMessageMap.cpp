/*
 * Turns an error code of the RFID encoder into a text, in English or in the language of the user.
 * Both ways go through one constant table: the English text is looked up by the code and then
 * serves as the key for the translation. A new code therefore needs only a new row, and a changed
 * English text loses its translation until the catalogues follow.
 */
#include "rfid/RfidErrorMessageMap.h"

#include "rfid/RfidEncoderCommon.h"

#include <QCoreApplication>

#include <map>

using namespace rfid_encoder_common;

// The texts are keys of the catalogues, as they stand.
static const std::map<std::uint32_t, const char *> &RfidErrorMessages() {
    // Built once, at the first call, and constant from then on. QT_TRANSLATE_NOOP only marks a
    // text for Qt's tools and leaves the literal as it is, so the rows hold English whatever the
    // language. The context has to be written out in each row because those tools read the source,
    // not the value of DefaultContext. The codes have gaps, such as 11, and if a code stood here
    // twice the first row would win.
    static const std::map<std::uint32_t, const char *> messages{
        {0, QT_TRANSLATE_NOOP("RfidErrorMessage", "No Error")},
        {1, QT_TRANSLATE_NOOP("RfidErrorMessage", "Invalid command sent to module")},
        {2, QT_TRANSLATE_NOOP("RfidErrorMessage", "Invalid packet length sent to module")},
        {3, QT_TRANSLATE_NOOP("RfidErrorMessage", "Command parametr(s) out of range")},
        {4, QT_TRANSLATE_NOOP("RfidErrorMessage", "Data receive timeout")},
        {5, QT_TRANSLATE_NOOP("RfidErrorMessage",
                              "Invalid command parameter(s); Invalid function parameter(s)")},
        {6, QT_TRANSLATE_NOOP("RfidErrorMessage", "Programming failure")},
        {7, QT_TRANSLATE_NOOP("RfidErrorMessage", "Parameter mismatch")},
        {8, QT_TRANSLATE_NOOP("RfidErrorMessage", "HW mismatch")},
        {9, QT_TRANSLATE_NOOP("RfidErrorMessage", "Reserved1")},
        {10, QT_TRANSLATE_NOOP("RfidErrorMessage", "Page programming failure")},
        {12, QT_TRANSLATE_NOOP("RfidErrorMessage", "CRC mismatch in parameter")},
        {13,
         QT_TRANSLATE_NOOP("RfidErrorMessage",
                           "Device not ready or region that is being programmed is not unlocked")},
        {16, QT_TRANSLATE_NOOP("RfidErrorMessage", "Generic, non-interpreted / unexpected error")},
        {32, QT_TRANSLATE_NOOP("RfidErrorMessage", "No tag(s) found")},
        {34, QT_TRANSLATE_NOOP("RfidErrorMessage", "G2 select error")},
        {36, QT_TRANSLATE_NOOP("RfidErrorMessage", "G2 access error")},
        {48, QT_TRANSLATE_NOOP("RfidErrorMessage", "G2 Read error, unspecified")},
        {49, QT_TRANSLATE_NOOP("RfidErrorMessage", "G2 Partially successful read")},
        {64, QT_TRANSLATE_NOOP("RfidErrorMessage", "G2 Write error, unspecified")},
        {65, QT_TRANSLATE_NOOP("RfidErrorMessage", "G2 Partially successful write")},
        {66, QT_TRANSLATE_NOOP("RfidErrorMessage", "G2 Tag read responded w/ error")},
        {80, QT_TRANSLATE_NOOP(
                 "RfidErrorMessage",
                 "Special error; Some additional debug data is returned with this error")},
        {96, QT_TRANSLATE_NOOP("RfidErrorMessage", "HW error")},
        {RfidAntennaConnectionErrorcode,
         QT_TRANSLATE_NOOP("RfidErrorMessage", "Antenna connection error")},
        {4096, QT_TRANSLATE_NOOP("RfidErrorMessage", "Invalid handle passed to function")},
        {4097, QT_TRANSLATE_NOOP("RfidErrorMessage", "Transport error")},
        {4098, QT_TRANSLATE_NOOP("RfidErrorMessage", "Transport not connected")},
        {4099, QT_TRANSLATE_NOOP("RfidErrorMessage", "Transport timeout")},
        {4100, QT_TRANSLATE_NOOP("RfidErrorMessage", "Buffer too small")},
        {4104, QT_TRANSLATE_NOOP("RfidErrorMessage", "Packet too long")},
        {4106, QT_TRANSLATE_NOOP("RfidErrorMessage", "Data not in WORD boundary")},
        {4110,
         QT_TRANSLATE_NOOP("RfidErrorMessage", "The specified memory location does not exists or "
                                               "the EPC length field is not supported by the tag")},
        {4111, QT_TRANSLATE_NOOP("RfidErrorMessage",
                                 "The specified memory location is locked and/or permalocked and "
                                 "is either not writeable or not readable")},
        {4112,
         QT_TRANSLATE_NOOP("RfidErrorMessage",
                           "The tag has insufficient power to perform the memory-write operation")},
        {4113,
         QT_TRANSLATE_NOOP("RfidErrorMessage", "The tag does not support error-specific codes")},
        {4115, QT_TRANSLATE_NOOP("RfidErrorMessage", "TCP/IP Server error")},
        {MultipleTagsFoundErrorcode, QT_TRANSLATE_NOOP("RfidErrorMessage", "Multiple tags found")},
        {TagDataValidationErrorcode,
         QT_TRANSLATE_NOOP("RfidErrorMessage", "Tag data validation error")},
        {PreviousTidDataReadErrorcode,
         QT_TRANSLATE_NOOP("RfidErrorMessage", "Previous tag still detected")},
    };
    // The table is static, so the reference and the texts in it stay valid after the return.
    return messages;
}

// Code 32 gives "No tag(s) found"; code 11 has no row and gives "Unknown Error: 11".
std::string rfid_error::GetErrorMessage(std::uint32_t code) {
    const auto message = RfidErrorMessages().find(code);
    // One branch is a std::string and the other a plain literal, so the result is a new string in
    // both cases.
    return message == RfidErrorMessages().end() ? "Unknown Error: " + std::to_string(code)
                                                : message->second;
}

// DefaultContext must equal the context in the rows of the table, or no translation is found.
std::string rfid_error::GetErrorMessageTranslate(std::uint32_t code) {
    // Qt returns the key itself when no catalogue has it, so an untranslated text appears in
    // English. The temporary string lives until the end of the statement, long enough for c_str().
    return QCoreApplication::translate(DefaultContext, GetErrorMessage(code).c_str()).toStdString();
}
