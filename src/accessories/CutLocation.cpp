#include "accessories/CutLocation.h"

#include "Names.h"
#include "core/PrinterIF.h"

#include <algorithm>

namespace {
enum CutPosition : unsigned {
    EndOfLabel,
    EndOfJob,
    Never,
    UsePrintFileSettings,
    CutAfterSet,
    CutAfterSetBothCut
};

struct MenuEntry {
    unsigned index;
    unsigned position;
};

constexpr MenuEntry menu[] = {{0, EndOfLabel},         {1, EndOfJob},
                              {2, CutAfterSet},        {3, Never},
                              {4, CutAfterSetBothCut}, {-1u, UsePrintFileSettings}};
} // namespace

CutLocation::CutLocation(const std::shared_ptr<PropertyManager> &manager,
                         const std::shared_ptr<VOXLServerAgent> &client)
    : fullCutRows(PrinterIF::GetCutAfterSetShear(manager)),
      perforationCutRows(PrinterIF::GetCutAfterSetPerforated(manager)),
      endOfJobCutType(PrinterIF::GetEndOfJobCutType(manager)),
      cutAfterSetCutType(PrinterIF::GetCutAfterSetCutType(manager)) {
    const PropertyBinder general(manager, client, ComponentIdentifiers::JobHandler,
                                 PropertyGroups::General);
    general.Bind(position, PropertyNames::SubstrateCutPosition, EndOfJob);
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
    if (entry != std::end(menu) && index != MenuIndex())
        position->SetValue(entry->position);
}
