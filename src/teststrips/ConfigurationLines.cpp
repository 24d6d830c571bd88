/*
 * Builds the table of rows behind the printed settings strip and its page, and turns the model's
 * readings into text. STRIP_ROWS is expanded with four macros into static ConfigurationLine
 * records; a value row carries a plain function that takes the strip's model and a Words, so
 * nothing is read until a caller runs it. The static helpers write lengths in the user's
 * measurement unit and codes as words. Units are kept apart from values, and UnitFor adapts them
 * to the same measurement unit.
 */
#include "teststrips/ConfigurationLines.h"

#include "framework/TalvoTimeZone.h"
#include "teststrips/StripRows.h"
#include "teststrips/TestStripString.h"
#include "teststrips/ZPLPrintJob.h"

#include <cmath>

using namespace TestStripString;
using Strip = PrinterConfigurationTestStrip;

// 1000 mils to the inch times 12 inches.
static constexpr double MilsInAFoot = 12000;

// The strip is printed with translate false, for English; the page passes the model's translation
// flag instead.
std::string Words::operator()(const QString &text) const {
    return ZPLPrintJob::handleTranslate(text, translate);
}

std::string Words::OnOff(bool on) const { return operator()(on ? ST_On : ST_Off); }

// The value is worked out before the call even when known is false, so the expression passed in
// must work without the data it describes.
static std::string Known(bool known, const std::string &value) {
    return known ? value : NotAvailable;
}

/// Cut, not rounded.
static std::string Decimals(double number, int count) {
    // Six decimals are written first, which rounds off binary noise before the cut: 0.29, held as
    // 0.28999999999999998, becomes "0.290000" and then "0.29" for a count of 2.
    const QString text = QString::number(number, 'f', 6);
    return text.left(text.indexOf('.') + 1 + count).toStdString();
}

// 4000 mils give "4.00" in inches and 4 * 25.4 = "101.60" in millimetres.
static std::string Length(double mils, const Strip &s) {
    return Decimals(s.IsMeasurementUnitMM() ? mils / 1000 * 25.4 : mils / 1000, 2);
}

// Millimetres are rounded to a tenth before the cut: 3937 mils are 99.9998 mm and give "100.0",
// where the cut alone would give "99.9". Inches are just cut, here to "3.9".
static std::string RoundedLength(double mils, const Strip &s) {
    return Decimals(
        s.IsMeasurementUnitMM() ? std::round(mils / 1000 * 25.4 * 10) / 10 : mils / 1000, 1);
}

/// A step of an offset is a hundredth of an inch or a quarter of a millimetre.
static std::string Offset(int mils, const Strip &s) {
    // Steps are counted and then scaled, so the millimetres are no exact conversion: 20 mils are 2
    // steps, shown as "0.50" or "0.02".
    return Decimals(mils / 1000.0 / 0.01 * (s.IsMeasurementUnitMM() ? 0.25 : 0.01), 2);
}

static std::string Pressure(const Strip &s, const Words &t) {
    switch (s.GetUserPrintheadPressure()) {
    case 40:
        return t(ST_Low);
    case 60:
        return t(ST_Medium);
    case 80:
        return t(ST_High);
    default:
        return t(ST_unknown);
    }
}

// The first kind that applies wins. A manual roll is judged by the user's setting, which knows one
// sort of notch; a detected roll by the substrate's flags, which tell edge, centre and offset
// notches apart.
static std::string RollType(const Strip &s, const Words &t) {
    const bool manual = s.IsSubstrateManual();
    if (manual ? s.IsManualLabelRollTypeGaped() : s.GetSubstrateIsGapSensed())
        return t(ST_gap_sensed);
    if (manual ? s.IsManualLabelRollTypeContinuous() : s.GetSubstrateIsContinuous())
        return t(ST_continuous);
    if (manual ? s.IsManualLabelRollTypeStriped() : s.GetSubstrateIsStriped())
        return t(ST_striped);
    if (manual)
        return t(s.IsManualLabelRollTypeNotched() ? ST_notched : ST_unknown);
    if (s.GetSubstrateIsEdgeNotched())
        return t(ST_edge_notched);
    if (s.GetSubstrateIsCenterNotched())
        return t(ST_center_notched);
    return t(s.GetSubstrateIsOffsetNotched() ? ST_offset_notched : ST_unknown);
}

// A percentage exists just for a roll that reports itself, so manual mode and the part number
// "MANUAL" both give "---".
static std::string LabelsLeft(const Strip &s) {
    return Known(!s.IsSubstrateManual() && s.GetSubstratePartNumber() != "MANUAL",
                 std::to_string(s.GetMediaRemaining()));
}

static std::string PrintingMethod(const Strip &s, const Words &t) {
    const bool direct = s.IsSubstrateManual() ? s.IsManualSubstrateDirectThermal()
                                              : s.GetSubstrateIsDirectThermal();
    return t(direct ? ST_Direct_Thermal : ST_Thermal_Transfer);
}

static std::string AccessoryMode(const Strip &s, const Words &t) {
    switch (s.GetPostPrintAccessoryType()) {
    case Accessory::TearBar:
        return t(ST_Tear_Bar);
    case Accessory::Cutter:
    case Accessory::PerforatingCutter:
        return t(ST_Cutter);
    case Accessory::PeelModule:
    case Accessory::PeelModuleWithSensor:
        return t(ST_Peel);
    default:
        return t(ST_unknown);
    }
}

// Tells apart what AccessoryMode merges: the two peel modules differ here by their sensor, the
// cutters by their subtype.
static std::string AccessorySubMode(const Strip &s, const Words &t) {
    switch (s.GetPostPrintAccessoryType()) {
    case Accessory::Cutter:
    case Accessory::PerforatingCutter:
        return t(CutterText(s.GetEndCutterSubType()));
    case Accessory::PeelModule:
        return t(ST_wo_labeltaken_snr);
    case Accessory::PeelModuleWithSensor:
        return t(ST_w_labeltaken_snr);
    default:
        return t(ST_not_applicable);
    }
}

static int AccessoryOffset(const Strip &s) {
    switch (s.GetPostPrintAccessoryType()) {
    case Accessory::TearBar:
        return s.GetUserTearOffsetInMils();
    case Accessory::Cutter:
    case Accessory::PerforatingCutter:
        return s.GetUserCutOffsetInMils();
    case Accessory::PeelModule:
    case Accessory::PeelModuleWithSensor:
        return s.GetUserPeelOffsetInMils();
    default:
        return 0;
    }
}

static std::string CutPosition(const Strip &s, const Words &t) {
    if (!s.IsCutterPresent())
        return NotAvailable;
    // A bare literal would convert to QString and to std::string alike, leaving the call of Words
    // ambiguous.
    const auto text = [](const char *words) { return QString(words); };
    // The low 16 bits alone select the case: 0x10001 is treated as 1, a cut at the end of the job.
    switch (s.GetCutPostion() & 0xFFFF) {
    case 0:
        return t(ST_End_Of_Label);
    case 1:
        return t(text(s.GetEndOfJobCutType()
                          ? QT_TRANSLATE_NOOP("TestStripMessage", "End Of Job - Perf Cut")
                          : QT_TRANSLATE_NOOP("TestStripMessage", "End Of Job - Full Cut")));
    case 2:
        return t(ST_Never);
    case 3:
        return t(ST_Use_Source_Option);
    case 4:
        return t(text(s.GetCutAfterSetCutType()
                          ? QT_TRANSLATE_NOOP("TestStripMessage", "Cut After Set - Perf Cut")
                          : QT_TRANSLATE_NOOP("TestStripMessage", "Cut After Set - Full Cut")));
    case 5:
        return t(ST_Cut_After_Set_Both_Cut);
    default:
        return t(ST_unknown);
    }
}

static std::string Keyboards(const Strip &s) {
    const QString all = QString::fromStdString(s.GetVirtualKeyboardLocales());
    // Two commas separate three locales, so up to three are shown whole; "a,b,c,d" becomes
    // "a,b,c...".
    return (all.count(',') <= 2 ? all : all.section(',', 0, 2) + "...").toStdString();
}

static std::string TimeZone(const Strip &s) {
    // Indexed by the zone's number, so the order must follow TalvoTimeZone. A zone added there
    // needs a name here too, or the last entry would be a null pointer, from which no std::string
    // can be made.
    static constexpr const char *Names[TalvoTimeZone::TimeZoneEndValue] = {
        "UTC",
        "PST (UTC-08:00)",
        "MST (UTC-07:00)",
        "CST (UTC-06:00)",
        "EST (UTC-05:00)",
        "CET (UTC+01:00)",
        "EET (UTC+02:00)",
        "MET (UTC+02:00)",
        "IST (UTC+05:30)",
        "BST (UTC+06:00)",
        "VST (UTC+07:00)",
        "CTT (UTC+08:00)",
        "JST (UTC+09:00)",
        "ACST (UTC+09:30)",
        "AET (UTC+10:00)",
        "SST (UTC+11:00)",
        "NZST (UTC+12:00)",
    };
    const unsigned zone = s.GetCurrentTimeZone();
    return zone < std::size(Names) ? Names[zone] : "Unknown";
}

// Zero minutes means that the printer does not go to sleep. Readers of the table compare with the
// same ST_Never text to leave out the unit.
static std::string PowerSaveTime(const Strip &s, const Words &t) {
    const unsigned minutes = s.GetSleepTimerAcPower();
    return minutes ? std::to_string(minutes) : t(ST_Never);
}

#define SECTION(title) {ConfigurationLine::Section, "", title, nullptr, ""},
#define HEADING(label) {ConfigurationLine::Heading, "", label, nullptr, ""},
// The empty getter keeps such a row out of reach of the page, which finds rows by getter name.
#define PRINTED(label, value) LINE("", label, value, "")
#define ROW(getter, label, value, unit) LINE(#getter, label, value, unit)
// The value expression becomes the body of a lambda and may use s and t by these names. Without a
// capture it converts to the function pointer in ConfigurationLine.
#define LINE(getter, label, value, unit)                                                           \
    {ConfigurationLine::Value, getter, label,                                                      \
     []([[maybe_unused]] const Strip &s, [[maybe_unused]] const Words &t) -> std::string {         \
         return value;                                                                             \
     },                                                                                            \
     unit},
// The page's class expands the same STRIP_ROWS to declare its getters, so a ROW added there
// appears on the strip and on the page.
static const ConfigurationLine Lines[] = {STRIP_ROWS(SECTION, HEADING, PRINTED, ROW)};

std::span<const ConfigurationLine> ConfigurationLines() { return Lines; }

// Replaces the first "mm" for a printer set to inches, so "mm/s" would become "inch/s"; a unit
// without "mm" stays as it is.
std::string ConfigurationLine::UnitFor(const Strip &strip) const {
    const std::string itsUnit = unit;
    const auto place = itsUnit.find("mm");
    return strip.IsMeasurementUnitMM() || place == std::string::npos
               ? itsUnit
               : std::string(itsUnit).replace(place, 2, "inch");
}
