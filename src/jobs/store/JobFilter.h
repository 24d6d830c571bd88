#pragma once

#include "jobs/store/PrintJobInfo.h"

/// Which jobs a list shows: a sum of flags for where they lie and what they are.
namespace JobFilter {
enum Flag : unsigned {
    External = 1,
    Internal = 2,
    Twx = 4,  ///< designs
    Twk = 8,  ///< templates
    Prn = 16, ///< print streams
    Zpl = 32, ///< scripts
    AllFileTypes = Twx | Twk | Prn,
    AllFiles = External | Internal | AllFileTypes,
};

/// A job of unknown kind passes only with all file types.
bool Passes(const PrintJobInfo &job, unsigned flags);
} // namespace JobFilter
