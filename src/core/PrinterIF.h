#pragma once

#include "engine/PrintPage.h"
#include "properties/Application.h"
#include "property/PrinterModel.h"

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

// The application's cut settings.
inline auto GetCutAfterSetShear(const std::shared_ptr<PropertyManager> &manager) {
    return OwnProperty(manager, Application::PrintOperations::CutAfterSetIntervalPages);
}
inline auto GetCutAfterSetPerforated(const std::shared_ptr<PropertyManager> &manager) {
    return OwnProperty(manager, Application::PrintOperations::CutAfterSetIntervalPagesPerforated);
}
inline auto GetEndOfJobCutType(const std::shared_ptr<PropertyManager> &manager) {
    return OwnProperty(manager, Application::PrintOperations::EndOfJobCutType);
}
inline auto GetCutAfterSetCutType(const std::shared_ptr<PropertyManager> &manager) {
    return OwnProperty(manager, Application::PrintOperations::CutAfterSetCutType);
}

/// Reads a page of a stored job. Empty when there is none.
std::unique_ptr<PrintPage> GetPrintPage(const std::wstring &jobFolder, unsigned page);
} // namespace PrinterIF
