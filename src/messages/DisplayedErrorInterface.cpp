/*
 * Ties the members for the shown error to property names in the group UserError through one
 * OwnProperties object. The texts are handed over with an empty string, the flag for the OK button
 * with false.
 */
#include "messages/DisplayedErrorInterface.h"

#include "Names.h"

std::shared_ptr<DisplayedErrorInterface>
DisplayedErrorInterface::Create(const std::shared_ptr<PropertyManager> &manager) {
    return std::make_shared<DisplayedErrorInterface>(manager);
}

DisplayedErrorInterface::DisplayedErrorInterface(const std::shared_ptr<PropertyManager> &manager) {
    const OwnProperties error(manager, PropertyGroups::UserError);
    error.Add(title, PropertyNames::DisplayedErrorTitle, "");
    error.Add(body, PropertyNames::DisplayedErrorBody, "");
    error.Add(remedy, PropertyNames::DisplayedErrorRemedy, "");
    error.Add(shortTitle, PropertyNames::DisplayedErrorShortTitle, "");
    error.Add(severity, PropertyNames::DisplayedErrorSeverity, "");
    error.Add(okButtonActive, PropertyNames::OkButtonActive, false);
}
