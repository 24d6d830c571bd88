#include "jobs/spooler/CopyCollateHelper.h"

std::uint32_t CopyCollateHelper::GetOriginalPage(std::uint32_t label,
                                                 std::uint32_t numOfOriginalPages,
                                                 std::uint32_t numOfCopies, bool collatedPrinting,
                                                 bool manualDuplex) {
    if (numOfCopies <= 1)
        return label;
    const std::uint64_t pages = manualDuplex ? numOfOriginalPages / 2 : numOfOriginalPages;
    const std::uint64_t labels = pages * numOfCopies;
    const bool isSecondHalf = manualDuplex && label >= labels;
    const std::uint64_t place = isSecondHalf ? label - labels : label;
    if (place >= labels)
        return label;
    return static_cast<std::uint32_t>((isSecondHalf ? pages : 0) +
                                      (collatedPrinting ? place % pages : place / numOfCopies));
}

CopyCollateHelper::PageMap
CopyCollateHelper::GetCopyCollateRunningVsOriginalPage(std::uint32_t numOfOriginalPages,
                                                       std::uint32_t numOfCopies,
                                                       bool collatedPrinting, bool manualDuplex) {
    PageMap map;
    if (numOfCopies <= 1)
        return map;
    const auto add = collatedPrinting ? GetCollatedPageMap : GetNoCollatedPageMap;
    if (manualDuplex) {
        const std::uint32_t half = numOfOriginalPages / 2;
        add(map, half, numOfCopies, 0);
        add(map, half, numOfCopies, half);
    } else {
        add(map, numOfOriginalPages, numOfCopies, 0);
    }
    return map;
}

CopyCollateHelper::PageMap CopyCollateHelper::GetCollatedPageMap(PageMap &map, std::uint32_t pages,
                                                                 std::uint32_t copies,
                                                                 std::uint32_t firstPage) {
    for (std::uint32_t copy = 0; copy < copies; ++copy)
        for (std::uint32_t page = 0; page < pages; ++page)
            map.emplace(firstPage * copies + copy * pages + page, firstPage + page);
    return map;
}

CopyCollateHelper::PageMap CopyCollateHelper::GetNoCollatedPageMap(PageMap &map,
                                                                   std::uint32_t pages,
                                                                   std::uint32_t copies,
                                                                   std::uint32_t firstPage) {
    for (std::uint32_t page = 0; page < pages; ++page)
        for (std::uint32_t copy = 0; copy < copies; ++copy)
            map.emplace((firstPage + page) * copies + copy, firstPage + page);
    return map;
}

CopyCollateHelper::InversePageMap
CopyCollateHelper::GetCopyCollateOriginalVsRunningPages(const PageMap &map) {
    InversePageMap inverse;
    for (const auto &[label, page] : map)
        inverse[page].insert(label);
    return inverse;
}
