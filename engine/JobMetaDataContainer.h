#pragma once

#include <cstdint>
#include <string>

/// What is known about a print job besides its pages.
struct JobMetaDataContainer {
    static inline const std::string JobTypePrint = "Print";
    static inline const std::string JobTypeStore = "Store";
    static inline const std::string PrintSidesSimplex = "Simplex";
    static inline const std::string PrintSidesManualDuplex = "ManualDuplex";
    static inline const std::string UDFSourceName = "UDF";
    static inline const std::string ValidatedUDFSourceName = "ValidatedUDF";
    static inline const std::string TWXSourceName = "TWX";
    static inline const std::string TWKSourceName = "TWK";
    static inline const std::string PRNSourceName = "PRN";
    static inline const std::string ZPLSourceName = "ZPL";

    std::string SubstratePart;
    std::uint32_t NumberOfPages = 0; ///< labels to print, copies included
    std::uint32_t CurrentPage = 0;   ///< prints next
    std::uint32_t ResumePage = 0;    ///< in the job's own numbering, before copies and collation
    std::string JobName;
    std::string JobTime;
    std::string JobType = JobTypePrint;
    std::string DisplayName;
    std::uint32_t NumberOfDocuments = 1;
    std::uint32_t PrintStyle = 0; ///< 0 all labels, 1 on demand
    std::string JobPath;          ///< the folder that holds the pages
    std::string PrintSides = PrintSidesSimplex;
    bool Regenerate = false;
    std::string PrintOptions;
    std::string JobID; ///< names the job's folder
    std::string UserPostPrintOperation = "SetByPrinter";
    std::uint32_t PagesPerCopy = 0;
    std::uint32_t Copies = 1;
    bool Collate = false;
    bool HasRfidOperations = false;
    std::string JobSource;
    std::uint32_t LabelSizeX = 0; ///< dots
    std::uint32_t LabelSizeY = 0;
    bool DisableSubstratePartMatch = false;
    std::uint32_t PrintSpeed = 0;
    std::uint32_t PrintDensity = 0;
};
