#include "printer/DateTimeInterface.h"

#include "Names.h"

DateTimeInterface::DateTimeInterface(const std::shared_ptr<PropertyManager> &manager,
                                     const std::shared_ptr<VOXLServerAgent> &client)
    : general(manager, client, ComponentIdentifiers::SystemManager, PropertyGroups::General) {
    general.Bind(systemTimeZone, PropertyNames::SystemTimeZone, 0);
    general.Bind(daylightSavingEnabled, PropertyNames::DaylightSavingEnabled, true);
}

void DateTimeInterface::SetDateTime(DateTime dateTime) const {
    std::string text = std::to_string(dateTime.day);
    for (const int number : {dateTime.month + 1, int(dateTime.year), int(dateTime.hour),
                             int(dateTime.min), int(dateTime.sec)})
        text += ':' + std::to_string(number);
    general.Send(PropertyNames::SetSystemDateTime, text);
}
