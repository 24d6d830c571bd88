/*
 * Finds display texts by binary search, with one helper for both tables.
 */
#include "property/DisplayTexts.h"

#include <algorithm>

static std::string_view Find(std::span<const DisplayText> texts, std::string_view identifier) {
    const auto found = std::ranges::lower_bound(texts, identifier, {}, &DisplayText::identifier);
    // The fallback views the caller's own characters, so it lasts no longer than they do.
    return found != texts.end() && found->identifier == identifier ? found->text : identifier;
}

std::string_view DisplayTextOfName(std::string_view name) { return Find(nameDisplayTexts, name); }

std::string_view DisplayTextOfGroup(std::string_view group) {
    return Find(groupDisplayTexts, group);
}
