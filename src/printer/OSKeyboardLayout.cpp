#include "printer/OSKeyboardLayout.h"

#include "Names.h"

OSKeyboardLayout::OSKeyboardLayout(const std::shared_ptr<PropertyManager> &manager,
                                   const std::shared_ptr<VOXLServerAgent> &client) {
    const PropertyBinder system(manager, client, ComponentIdentifiers::SystemManager,
                                PropertyGroups::General);
    system.Bind(osLocalKeyboardLayout, PropertyNames::OSLocalKeyboardLayout, "QWERTYNA");
}
