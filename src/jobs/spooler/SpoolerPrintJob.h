#pragma once

#include "engine/PropertyMessages.h"
#include "jobs/queue/PrintQueue.h"

#include <deque>
#include <optional>

/// A job as the printer's spooler lists it.
struct SpoolerPrintJob : QueuedJob {
    /// The number of labels until the spooler knows it.
    static constexpr std::uint32_t UnknownNumOfLabels = 0x7FFFFFFF;

    std::string internalName;          ///< stands for the job in commands to the spooler
    std::wstring externalId;           ///< the name of the folder or file that was printed
    std::string storedJobInternalPath; ///< the stored job's folder, with its pages
    std::string sourcePath;            ///< the file from which the job was made
    std::uint32_t queuePosition = 0;
    std::uint32_t numOfCopies = 0;
    std::uint32_t numOfOriginalPages = 0; ///< of one copy
    bool collatedPrinting = false;
    std::string printSidesOption;
    std::string status; ///< the text of a PrintStatus

    /// From the properties of the job's group. Empty unless all are there.
    static std::optional<SpoolerPrintJob> Read(const std::string &internalName,
                                               const std::deque<PropertyGetResponse> &properties);

    /// The page that a label shows, both counted from 0.
    std::uint32_t OriginalPageOf(std::uint32_t label) const;
    bool IsPrinted() const;
};
