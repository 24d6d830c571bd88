#pragma once

#include "properties/SystemManager.h"
#include "property/PrinterModel.h"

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
class DateTimeInterface : public PrinterModel {
public:
    using PrinterModel::PrinterModel;

    void SetDateTime(DateTime dateTime) const;

    Bound<UInt32Property> systemTimeZone =
        Bind(SystemManager::General::SystemTimeZone); ///< a TalvoTimeZone::TimeZone
    Bound<BoolProperty> daylightSavingEnabled = Bind(SystemManager::General::DaylightSavingEnabled);
};
