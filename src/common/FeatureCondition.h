#pragma once

#include <algorithm>
#include <string_view>

/// Whether a printer meets a condition: features joined by " or ", each with "not " before it where
/// it must be missing. An empty one holds for every printer.
template <typename Has> bool MeetsFeatures(std::string_view condition, Has has) {
    static constexpr std::string_view separator = " or ", negation = "not ";
    if (condition.empty())
        return true;
    while (!condition.empty()) {
        const std::size_t end = std::min(condition.find(separator), condition.size());
        std::string_view feature = condition.substr(0, end);
        const bool wanted = !feature.starts_with(negation);
        if (!wanted)
            feature.remove_prefix(negation.size());
        if (has(feature) == wanted)
            return true;
        condition.remove_prefix(std::min(end + separator.size(), condition.size()));
    }
    return false;
}
