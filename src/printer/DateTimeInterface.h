#pragma once

#include "property/PropertyBinder.h"

struct DateTime {
    std::uint16_t year;
    std::uint8_t month; ///< from 0
    std::uint8_t wDay;  ///< the printer finds it by itself
    std::uint8_t day;
    std::uint8_t hour;
    std::uint8_t min;
    std::uint8_t sec;
};

/// The printer's clock: it can be set here, but not read.
class DateTimeInterface {
public:
    DateTimeInterface(const std::shared_ptr<PropertyManager> &manager,
                      const std::shared_ptr<VOXLServerAgent> &client);

    void SetDateTime(DateTime dateTime) const;

    Bound<UInt32Property> systemTimeZone; ///< a TalvoTimeZone::TimeZone
    Bound<BoolProperty> daylightSavingEnabled;

private:
    const PropertyBinder general;
};
