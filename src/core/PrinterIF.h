#pragma once

#include "engine/PrintPage.h"
#include "engine/PropertyManager.h"
#include "property/NumberProperty.h"

/// What several models need of the printer and its files.
namespace PrinterIF {
inline const std::string PathSeparator = "/";
inline const std::wstring WidePathSeparator = L"/";
inline const std::string NullString;
inline const std::wstring WideNullString;

/// False leaves both values as they were.
bool freeMemory(const std::string &path, std::uint64_t &free, std::uint64_t &total);
bool validIPAddress(const std::string &text);
/// Makes names distinct: never the same text twice.
std::wstring GetCurrentTimeString();

constexpr unsigned MediaModeSmart() { return 2; }
constexpr unsigned MediaModeManual() { return 3; }
constexpr unsigned GetCutAfterSetDefaultValueShear() { return 5; }
constexpr unsigned GetCutAfterSetDefaultValuePerforated() { return 1; }

// The application's cut settings, made by whoever asks first.
std::shared_ptr<UInt32Property>
GetCutAfterSetShear(const std::shared_ptr<PropertyManager> &manager);
std::shared_ptr<UInt32Property>
GetCutAfterSetPerforated(const std::shared_ptr<PropertyManager> &manager);
std::shared_ptr<UInt32Property> GetEndOfJobCutType(const std::shared_ptr<PropertyManager> &manager);
std::shared_ptr<UInt32Property>
GetCutAfterSetCutType(const std::shared_ptr<PropertyManager> &manager);

/// Reads a page of a stored job. Empty when there is none.
std::unique_ptr<PrintPage> GetPrintPage(const std::wstring &jobFolder, unsigned page);
} // namespace PrinterIF
