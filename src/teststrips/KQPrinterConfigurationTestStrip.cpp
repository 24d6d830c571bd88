#include "teststrips/KQPrinterConfigurationTestStrip.h"

#include "app/TalvoTimeZone.h"

#include <cmath>

using namespace TestStripString;
using Strip = PrinterConfigurationTestStrip;

static const std::string NotAvailable = "---";
static constexpr double MilsInAFoot = 12000;

namespace {

/// In which language a value is written.
struct Words {
    std::string (*const translated)(const QString &text, bool translate);
    const bool translate;

    std::string operator()(const QString &text) const { return translated(text, translate); }
    std::string operator()(const std::string &text) const {
        return operator()(QString::fromStdString(text));
    }
    std::string OnOff(bool on) const { return operator()(on ? ST_On : ST_Off); }
};

} // namespace

static std::string Known(bool known, const std::string &value) {
    return known ? value : NotAvailable;
}

/// Cut, not rounded.
static std::string Decimals(double number, int count) {
    const QString text = QString::number(number, 'f', 6);
    return text.left(text.indexOf('.') + 1 + count).toStdString();
}

static std::string Length(double mils, const Strip &s) {
    return Decimals(s.IsMeasurementUnitMM() ? mils / 1000 * 25.4 : mils / 1000, 2);
}

static std::string RoundedLength(double mils, const Strip &s) {
    return Decimals(
        s.IsMeasurementUnitMM() ? std::round(mils / 1000 * 25.4 * 10) / 10 : mils / 1000, 1);
}

/// A step of an offset is a hundredth of an inch or a quarter of a millimetre.
static std::string Offset(int mils, const Strip &s) {
    return Decimals(mils / 1000.0 / 0.01 * (s.IsMeasurementUnitMM() ? 0.25 : 0.01), 2);
}

static std::string Unit(const std::string &unit, const Strip &s) {
    const auto place = unit.find("mm");
    return s.IsMeasurementUnitMM() || place == std::string::npos
               ? unit
               : std::string(unit).replace(place, 2, "inch");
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
    const auto text = [](const char *words) { return QString(words); };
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
    return (all.count(',') <= 2 ? all : all.section(',', 0, 2) + "...").toStdString();
}

static std::string TimeZone(const Strip &s) {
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

static std::string PowerSaveTime(const Strip &s, const Words &t) {
    const unsigned minutes = s.GetSleepTimerAcPower();
    return minutes ? std::to_string(minutes) : t(ST_Never);
}

namespace {

struct Line {
    enum Kind { Section, Heading, Value };

    Kind kind;
    const char *getter;
    const QString &label;
    std::string (*value)(const Strip &s, const Words &t);
    const char *unit;
};

} // namespace

#define SECTION(title) {Line::Section, "", title, nullptr, ""},
#define HEADING(label) {Line::Heading, "", label, nullptr, ""},
#define PRINTED(label, value) LINE("", label, value, "")
#define ROW(getter, label, value, unit) LINE(#getter, label, value, unit)
#define LINE(getter, label, value, unit)                                                           \
    {Line::Value, getter, label,                                                                   \
     []([[maybe_unused]] const Strip &s, [[maybe_unused]] const Words &t) -> std::string {         \
         return value;                                                                             \
     },                                                                                            \
     unit},
static const Line Lines[] = {STRIP_ROWS(SECTION, HEADING, PRINTED, ROW)};

KQPrinterConfigurationTestStrip::KQPrinterConfigurationTestStrip() {
    lines.Add([](const auto &facade, const auto &) { facade->LookUpIfWanted(); });
}

void KQPrinterConfigurationTestStrip::lookUp() {
    lookUpWanted = true;
    LookUpIfWanted();
}

void KQPrinterConfigurationTestStrip::LookUpIfWanted() {
    const auto strip = model.Get();
    if (strip && lookUpWanted.exchange(false))
        strip->LookUp();
}

void KQPrinterConfigurationTestStrip::BuildZPLScript() {
    const auto strip = model.Get();
    const Words english{handleTranslate, false};
    const auto rule = [this] {
        SetPostion(50, y);
        AppendHorizonalLine(1100, 3);
    };
    const auto endSection = [&] {
        y += 80;
        BreakPage();
        rule();
    };

    BeginStrip(6800, *strip);
    AppendHeader(100, ST_Status_print, *strip);
    y += 80;
    rule();
    bool indented = false;
    for (const Line &line : Lines) {
        if (line.kind == Line::Section) {
            if (&line != Lines)
                endSection();
            y += 40;
            BreakPage(110);
            SetFontC(45);
            AppendStringAt(50, y, english(line.label));
            y += 10;
            SetFontD(35);
            indented = false;
            continue;
        }
        y += 70;
        BreakPage();
        const bool heading = line.kind == Line::Heading;
        AppendStringAt(50, y, (indented && !heading ? "  " : "") + english(line.label));
        indented |= heading;
        const std::string value = heading ? "" : line.value(*strip, english);
        AppendStringAt(600, y, value);
        if (value != NotAvailable && value != english(ST_Never))
            AppendStringAt(900, y, Unit(line.unit, *strip));
    }
    endSection();
    if (strip->IsCutterPresent())
        SetLastPagePrintModeCutter();
}

QString KQPrinterConfigurationTestStrip::Shown(const char *getter) const {
    const auto strip = model.Get();
    if (!strip)
        return {};
    const Words words{handleTranslate, strip->IsTranslationEnabled()};
    const auto line = std::ranges::find(Lines, std::string_view(getter),
                                        [](const Line &line) { return line.getter; });
    std::string text = line->value(*strip, words);
    if (*line->unit && text != words(ST_Never))
        text += ' ' + Unit(line->unit, *strip);
    return QString::fromStdString(text);
}

bool KQPrinterConfigurationTestStrip::printheadAutoLiftDisabled() const {
    const auto strip = model.Get();
    return strip && strip->GetPrintheadAutoLiftDisabled();
}
void KQPrinterConfigurationTestStrip::setPrintheadAutoLiftDisabled(bool disabled) {
    if (const auto strip = model.Get())
        strip->SetPrintheadAutoLiftDisabled(disabled);
}

QString KQPrinterConfigurationTestStrip::getSystemDateTime() const {
    return QString::fromStdString(Strip::GetSystemDateTime());
}
QString KQPrinterConfigurationTestStrip::getProductName() const {
    const auto strip = model.Get();
    return strip ? QString::fromStdString(strip->GetProductName()) : QString();
}
QString KQPrinterConfigurationTestStrip::getFirmwareVersion() const {
    const auto strip = model.Get();
    return strip ? QString::fromStdString(strip->GetFirmwareVersion()) : QString();
}
QString KQPrinterConfigurationTestStrip::getSerialNumber() const {
    const auto strip = model.Get();
    return strip ? QString::fromStdString(strip->GetSerialNumber()) : QString();
}
QString KQPrinterConfigurationTestStrip::getWrongLabel() {
    const auto strip = model.Get();
    return strip
               ? QString::fromStdString(Words{handleTranslate, strip->IsTranslationEnabled()}.OnOff(
                     strip->GetShowWrongLabelWarning()))
               : QString();
}

#include "moc_KQPrinterConfigurationTestStrip.cpp"
