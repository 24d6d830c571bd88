#pragma once

#include <QMetaType>

namespace PrintEngine::UDF {
/// Why a design was not opened, or a job not printed.
enum class OpenErrorTypes {
    None = 0,
    MissingFonts = 1,
    Unreadable = 2,
    NotStored = 3, ///< it found no room, or its stick has gone
    JobTooLarge = 10,
    NothingReported = 11
};

inline bool IsFatalError(OpenErrorTypes error) {
    return error != OpenErrorTypes::None && error != OpenErrorTypes::NothingReported;
}
} // namespace PrintEngine::UDF

Q_DECLARE_METATYPE(PrintEngine::UDF::OpenErrorTypes)
