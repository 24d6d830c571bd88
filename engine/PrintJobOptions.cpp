/*
 * Turns print options into a text of name=value entries and back. VisitOptions is the one list of
 * names and fields: ToString walks it to write and FromString to read, while the overloads of Text
 * and Parse fit the type of the field. An option that is not in the list, such as
 * wasResetFromPrinter, does not travel.
 */
#include "engine/PrintJobOptions.h"

#include "engine/StringOperation.h"

#include <algorithm>
#include <charconv>
#include <utility>

using namespace PrintEngine::Printing;

/// Digits only; the whole text. Pages show no larger numbers than an int.
template <typename Number> static bool Parse(const std::string &text, Number &number) {
    const char *end = text.data() + text.size();
    Number parsed = 0;
    const auto [stop, error] = std::from_chars(text.data(), end, parsed);
    if (error != std::errc() || stop != end || !std::in_range<int>(parsed))
        return false;
    number = parsed;
    return true;
}

static void Parse(const std::string &text, bool &flag) { flag = TalvoStringToBool(text); }
static void Parse(const std::string &text, std::string &field) { field = text; }

static std::string Text(bool flag) { return TalvoBoolToString(flag); }
static std::string Text(std::uint32_t number) { return std::to_string(number); }
// Without this overload a CutOption would convert equally well to bool and to std::uint32_t, and
// the call would be ambiguous.
static std::string Text(CutOption number) { return std::to_string(number); }
static std::string Text(const std::string &text) { return text; }

std::vector<PrintRange> PrintJobOptions::GetPrintRanges() const {
    std::vector<PrintRange> ranges;
    for (const std::string &entry :
         StringOperation::SplitString(printRange, RangeSingleSeperatorStr[0])) {
        // A single label is both front and back: "1,3-5" gives the ranges 1 to 1 and 3 to 5. One
        // bad entry, such as "5-3" or "1-2-3", discards them all.
        const auto ends = StringOperation::SplitString(entry, RangeMultipleSeperatorStr[0]);
        PrintRange range;
        if (ends.size() > 2 || !Parse(ends.front(), range.first) ||
            !Parse(ends.back(), range.second) || range.first < 1 || range.second < range.first)
            return {};
        ranges.push_back(range);
    }
    return ranges;
}

// Options is const for ToString and not for FromString, so that one list serves both. Its order is
// the order of the text.
template <typename Options, typename Visitor>
void PrintJobOptions::VisitOptions(Options &options, Visitor visit) {
    visit("PrintCopies", options.printCopies);
    visit("IsCollated", options.isCollated);
    visit("UseRange", options.useRange);
    visit("PrintRange", options.printRange);
    visit("MirrorPrint", options.mirrorPrint);
    visit("ReversePrint", options.reversePrint);
    visit("ReverseOrder", options.reverseOrder);
    visit("CutOption", options.cutOption);
    visit("SideToPrint", options.sideToPrint);
    visit("LockPrintCopies", options.lockPrintCopies);
    visit("LockPrintSorting", options.lockPrintSorting);
    visit("LockPageLayout", options.lockPageLayout);
}

std::string PrintJobOptions::ToString() const {
    std::string text;
    VisitOptions(*this, [&](const std::string &name, const auto &value) {
        // A range is free text until it parses.
        if (name != "PrintRange" || !GetPrintRanges().empty())
            text += name + "=" + Text(value) + PrintOptionsAsStrSeperator;
    });
    // Removes the separator after the last entry. The text cannot be empty here, since all options
    // but the range are written in any case.
    text.pop_back();
    return text;
}

// Unknown names and numbers that do not parse are passed over. If a name comes twice, the later
// readable value stays.
PrintJobOptions PrintJobOptions::FromString(const std::string &text) {
    PrintJobOptions options;
    for (const std::string &entry :
         StringOperation::SplitString(text, PrintOptionsAsStrSeperator[0]))
        VisitOptions(options, [&](const std::string &name, auto &field) {
            if (entry.starts_with(name + "="))
                Parse(entry.substr(name.size() + 1), field);
        });
    // Parse accepts "PrintCopies=0", which becomes 1 here.
    options.printCopies = std::max(options.printCopies, 1U);
    return options;
}
