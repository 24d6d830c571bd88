#pragma once

#include <cstdint>
#include <string>

/// What the error codes of the RFID encoder mean.
namespace rfid_error {
/// The context of these texts in the catalogues.
inline constexpr const char *DefaultContext = "RfidErrorMessage";

/// In English. A code without a text is named by its number.
std::string GetErrorMessage(std::uint32_t code);
std::string GetErrorMessageTranslate(std::uint32_t code);
} // namespace rfid_error
