#pragma once

#include <cstdint>
#include <functional>
#include <map>
#include <optional>
#include <string>
#include <vector>

/// An error that the printer has logged.
struct LogDetails {
    const std::string *errorName; ///< as the user reads it
    std::int64_t time;            ///< the fourteen digits of the log, or NoTime

    static constexpr std::int64_t NoTime = -1;

    /// Month, day, year and time of day; empty when the log has no valid time.
    std::string ReadableTime() const;
};

/// What users read for the names that errors have in the logs.
using ErrorNames = std::map<std::string, std::string, std::less<>>;

/// The errors of one log that have a name, in its order. Nothing of a damaged log. They point into
/// the names.
std::optional<std::vector<LogDetails>> ReadErrorLog(const std::string &path,
                                                    const ErrorNames &names);
