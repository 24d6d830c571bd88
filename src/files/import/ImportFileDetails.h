#pragma once

#include "engine/BoolProperty.h"

#include <cstdint>
#include <memory>
#include <string>

/// What is done with a file after it was copied.
class ImportFileStrategy {
public:
    /// Runs once, on the thread of the import. False means that the import failed. "addedToQueue"
    /// is set when a job went to the print queue, and never cleared.
    virtual bool Process(bool &addedToQueue) = 0;
    virtual ~ImportFileStrategy() = default;
};

/// A file to import.
struct ImportFileDetails {
    std::wstring source;
    std::wstring destination; ///< the copy's full path; empty: nothing is copied
    std::uint32_t size = 0;   ///< bytes of the source as the list was made
    std::shared_ptr<ImportFileStrategy> step{};
    std::shared_ptr<BoolProperty> added{}; ///< set after an import in which a step queued a job
};
