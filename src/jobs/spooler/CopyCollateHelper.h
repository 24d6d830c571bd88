#pragma once

#include <cstdint>
#include <map>
#include <set>

/// A job with copies prints more labels than it has pages. The printer counts the labels through
/// all copies: this finds the page behind a label. Both are counted from 0.
class CopyCollateHelper {
public:
    using PageMap = std::map<std::uint32_t, std::uint32_t>;
    using InversePageMap = std::map<std::uint32_t, std::set<std::uint32_t>>;

    /// The label's own number for a job without copies, and for a label that the job does not have.
    static std::uint32_t GetOriginalPage(std::uint32_t label, std::uint32_t numOfOriginalPages,
                                         std::uint32_t numOfCopies, bool collatedPrinting,
                                         bool manualDuplex);

    /// The page of each label; empty without copies. With manual duplex all copies of the first
    /// half of the pages come before those of the second half.
    static PageMap GetCopyCollateRunningVsOriginalPage(std::uint32_t numOfOriginalPages,
                                                       std::uint32_t numOfCopies,
                                                       bool collatedPrinting, bool manualDuplex);
    /// Adds a range of pages that prints in whole sets, behind all copies of the pages before it.
    /// What the map holds already stays.
    static PageMap GetCollatedPageMap(PageMap &map, std::uint32_t pages, std::uint32_t copies,
                                      std::uint32_t firstPage);
    /// The same for pages that print one after the other, each with all its copies.
    static PageMap GetNoCollatedPageMap(PageMap &map, std::uint32_t pages, std::uint32_t copies,
                                        std::uint32_t firstPage);
    static InversePageMap GetCopyCollateOriginalVsRunningPages(const PageMap &map);
};
