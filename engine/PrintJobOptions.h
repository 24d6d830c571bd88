#pragma once

#include <cstdint>
#include <string>
#include <utility>
#include <vector>

namespace PrintEngine::Printing {
inline const std::string RangeSingleSeperatorStr = ",";
inline const std::string RangeMultipleSeperatorStr = "-";
inline const std::string PrintOptionsAsStrSeperator = ";";

/// First and last label, from 1.
using PrintRange = std::pair<std::uint32_t, std::uint32_t>;
using CutOption = std::uint16_t;

#define PRINT_OPTION(Type, Name, field, initial)                                                   \
public:                                                                                            \
    Type Get##Name() const { return field; }                                                       \
    void Set##Name(Type value) { this->field = value; }                                            \
                                                                                                   \
private:                                                                                           \
    Type field = initial;

/// How a design is to be printed.
class PrintJobOptions {
    PRINT_OPTION(bool, IsCollated, isCollated, false)
    PRINT_OPTION(bool, UseRange, useRange, false)
    PRINT_OPTION(bool, MirrorPrint, mirrorPrint, false)
    PRINT_OPTION(bool, ReversePrint, reversePrint, false)
    PRINT_OPTION(bool, ReverseOrder, reverseOrder, false)
    PRINT_OPTION(CutOption, CutOption, cutOption, 0)
    PRINT_OPTION(std::uint32_t, SideToPrint, sideToPrint, 0)
    PRINT_OPTION(bool, LockPrintCopies, lockPrintCopies, false)
    PRINT_OPTION(bool, LockPrintSorting, lockPrintSorting, false)
    PRINT_OPTION(bool, LockPageLayout, lockPageLayout, false)
    /// Set at the printer, so that the options stored in a design do not replace them.
    PRINT_OPTION(bool, WasResetFromPrinter, wasResetFromPrinter, false)

public:
    std::uint32_t GetPrintCopies() const { return printCopies; }
    /// What is no number of copies changes nothing.
    void SetPrintCopies(std::uint32_t copies) {
        if (copies > 0 && std::in_range<int>(copies))
            printCopies = copies;
    }

    /// "1,3-5"; comes back exactly as it was set.
    void SetPrintRange(const std::string &text) { printRange = text; }
    const std::string &GetPrintRangesAsString() const { return printRange; }
    /// Empty when the text does not parse.
    std::vector<PrintRange> GetPrintRanges() const;

    /// The form in which options travel to the printer service and lie in a job's metadata.
    std::string ToString() const;
    /// Options that the text does not name keep their defaults.
    static PrintJobOptions FromString(const std::string &text);

private:
    template <typename Options, typename Visitor>
    static void VisitOptions(Options &options, Visitor visit);

    std::uint32_t printCopies = 1;
    std::string printRange;
};
#undef PRINT_OPTION
} // namespace PrintEngine::Printing
