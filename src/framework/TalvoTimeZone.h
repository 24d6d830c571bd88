#pragma once

#include <QObject>

/// The printer's time zones, also for QML.
namespace TalvoTimeZone {
Q_NAMESPACE

enum TimeZone {
    TimeZoneStartValue = 0,
    CoordinatedUniversalTime = 0,
    PacificStandardTime,
    MountainStandardTime,
    CentralStandardTime,
    EasternStandardTime,
    EuropeanStandardTime,
    ArabicEgyptStandardTime,
    MiddleEastTime,
    IndiaStandardTime,
    BangladeshStandardTime,
    VietnamStandardTime,
    ChinaTaiwanTime,
    JapanStandardTime,
    AustraliaCentralTime,
    AustraliaEasternTime,
    SolomonStandardTime,
    NewZealandStandardTime,
    TimeZoneEndValue,
};
Q_ENUM_NS(TimeZone)
} // namespace TalvoTimeZone
