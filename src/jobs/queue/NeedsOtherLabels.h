#pragma once

#include "core/PrinterIF.h"

#include <string>

/// Whether a job was made for other labels than the loaded ones. Labels without ID fit every job.
inline bool NeedsOtherLabels(const std::string &jobPart, bool fitsAll,
                             const std::string &loadedPart, std::uint32_t substrateMode) {
    return substrateMode == PrinterIF::MediaModeSmart() && !fitsAll && jobPart != loadedPart;
}
