/*
 * Translates between the printer's numbers for the cut positions and the order in the menu,
 * through one table that is searched in both directions.
 */
#include "accessories/CutLocation.h"

#include <algorithm>

namespace {
struct MenuEntry {
    unsigned index;
    unsigned position;
};

// Never is 2 for the printer but 3 in the menu. The last row gives the position without a menu
// entry an index that no entry has; without it, MenuIndex would report it as 0, the cut after each
// label.
constexpr MenuEntry menu[] = {
    {0, CutLocation::EndOfLabel},         {1, CutLocation::EndOfJob},
    {2, CutLocation::CutAfterSet},        {3, CutLocation::Never},
    {4, CutLocation::CutAfterSetBothCut}, {-1u, CutLocation::UsePrintFileSettings}};
} // namespace

CutLocation::CutLocation(const std::shared_ptr<PropertyManager> &manager,
                         const std::shared_ptr<VOXLServerAgent> &client)
    : CutterSettings(manager, client, EndOfJob) {
    // The menu doesn't offer this one.
    if (position->GetValue() == UsePrintFileSettings)
        position->SetValue(EndOfJob);
}

unsigned CutLocation::MenuIndex() const {
    const auto entry = std::ranges::find(menu, position->GetValue(), &MenuEntry::position);
    return entry == std::end(menu) ? 0 : entry->index;
}

void CutLocation::SetMenuIndex(unsigned index) {
    const auto entry = std::ranges::find(menu, index, &MenuEntry::index);
    // Choosing the current entry again writes nothing to the printer.
    if (entry != std::end(menu) && index != MenuIndex())
        position->SetValue(entry->position);
}
