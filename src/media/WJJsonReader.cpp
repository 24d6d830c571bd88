/*
 * Turns a JSON database of supplies into the records of WJRecords.h. Load reads the header first
 * and then, if everything is wanted, the substrate defaults, the substrates by W number and by J
 * number, and the multipanel ribbons. Small functions build one record each from one JSON object
 * and call one another for nested records. The header has to come first, since its format revision
 * decides whether substrates by W number are searched for ribbons.
 */
#include "media/WJJsonReader.h"

#include "common/JsonMember.h"
#include "engine/StringOperation.h"
#include "media/WJJsonObjects.h"

using namespace WJ;
namespace Key = WJJsonObjects;
using JsonMember::Elements, JsonMember::Get;
using rapidjson::Value;

// Gives plain and optional fields one name to call. For an optional field the overload below is
// more specialised and wins.
template <typename T> static void Read(const Value &object, const char *key, T &field) {
    JsonMember::Read(object, key, field);
}

template <typename T>
static void Read(const Value &object, const char *key, std::optional<T> &field) {
    // A null member leaves the option empty, so that later code can tell a missing value from a
    // zero.
    if (!Get(object, key).IsNull())
        JsonMember::Read(object, key, field.emplace());
}

// Keeps the order of the array, and adds a record for every element, even one that lacks members.
template <typename Record>
static std::vector<Record> ReadList(const Value::ConstArray &array, Record (*read)(const Value &)) {
    std::vector<Record> records;
    for (const Value &element : array)
        records.push_back(read(element));
    return records;
}

static Color ReadColor(const Value &object) {
    Color color;
    Read(object, Key::Red, color.red);
    Read(object, Key::Green, color.green);
    Read(object, Key::Blue, color.blue);
    return color;
}

static Panel ReadPanel(const Value &object) {
    Panel panel;
    panel.color = ReadColor(Get(object, Key::Color));
    Read(object, Key::PrintEnergy, panel.printEnergy);
    return panel;
}

static Ribbon ReadRibbon(const Value &object) {
    Ribbon ribbon;
    Read(object, Key::WNumber, ribbon.wNumber);
    Read(object, Key::RNumber, ribbon.rNumber);
    ribbon.panels = ReadList(Elements(object, Key::Panel), ReadPanel);
    Read(object, Key::PrintSpeed, ribbon.printSpeed);
    return ribbon;
}

static InkCartridge ReadCartridge(const Value &object) {
    InkCartridge cartridge;
    Read(object, Key::WNumber, cartridge.wNumber);
    Read(object, Key::INumber, cartridge.iNumber);
    Read(object, Key::CatalogNumber, cartridge.catalogNumber);
    cartridge.colors = ReadList(Elements(object, Key::Colors), ReadColor);
    return cartridge;
}

static InkjetSettings ReadSettings(const Value &object) {
    InkjetSettings settings;
    Read(object, Key::IccProfileFile, settings.iccProfileFile);
    Read(object, Key::LinearizationFile, settings.linearizationFile);
    Read(object, Key::TotalInkLimitingFile, settings.totalInkLimitingFile);
    Read(object, Key::SwathMaskFile, settings.swathMaskFile);
    Read(object, Key::HalftoneThresholdFile, settings.halftoneThresholdFile);
    Read(object, Key::PassCount, settings.passCount);
    return settings;
}

static Ink ReadInk(const Value &object) {
    Ink ink;
    ink.cartridges = ReadList(Elements(object, Key::Cartridges), ReadCartridge);
    // The settings end up in a map sorted by print mode, which loses the order of the file. This
    // flag preserves which entry came first: with "b" listed before "a", the map starts with "a"
    // but "b" is marked.
    bool first = true;
    for (const Value &element : Elements(object, Key::Settings)) {
        // The fallback for an entry without a print mode. Of two such entries the second is
        // dropped, as try_emplace keeps what is there.
        std::string printMode = Key::Generic;
        Read(element, Key::PrintQualityMode, printMode);
        InkjetSettings settings = ReadSettings(element);
        settings.firstEntry = std::exchange(first, false);
        ink.settings.try_emplace(std::move(printMode), std::move(settings));
    }
    return ink;
}

static std::string KeyOf(const Ink &ink) {
    std::string key;
    for (const InkCartridge &cartridge : ink.cartridges)
        key += (key.empty() ? "" : "-") + std::to_string(cartridge.iNumber);
    return key.empty() ? Key::Generic : key;
}

static Inks ReadInks(const Value &object) {
    Inks inks;
    for (const Value &element : Elements(object, Key::Ink)) {
        Ink ink = ReadInk(element);
        // Naming ink in both arguments is fine: std::move is just a cast, and the contents move
        // inside try_emplace, after KeyOf has returned.
        inks.try_emplace(KeyOf(ink), std::move(ink));
    }
    return inks;
}

static RfidConfig ReadRfidConfig(const Value &object) {
    RfidConfig config;
    Read(object, Key::RfidAntenna, config.antennaNumber);
    Read(object, Key::RfidTxPower, config.txPower);
    Read(object, Key::RfidRxPower, config.rxPower);
    Read(object, Key::RfidTagOffset, config.tagOffset);
    return config;
}

/// What prints on the material: ribbons, else inks, else heat alone.
static void ReadSupplies(const Value &object, bool withRibbons, SubstrateJNumber &substrate) {
    // Without this step the list stays empty and the search goes on to inks. The caller passes a
    // fresh substrate, since ribbons already in it would end the search.
    if (withRibbons)
        substrate.ribbons = ReadList(Elements(object, Key::Ribbon), ReadRibbon);
    if (!substrate.ribbons.empty())
        return;
    substrate.inks = ReadInks(object);
    const Value &directThermal = Get(object, Key::DirectThermal);
    // Heat alone counts only when no ink was found and the member is an object; otherwise all
    // three kinds stay empty.
    if (!substrate.inks.empty() || !directThermal.IsObject())
        return;
    DirectThermalMedia &media = substrate.directThermal.emplace();
    Read(directThermal, Key::PrintEnergy, media.printEnergy);
    Read(directThermal, Key::PrintSpeed, media.printSpeed);
}

static SubstrateWNumber ReadSubstrate(const Value &object, bool withRibbons) {
    SubstrateWNumber substrate;
    ReadSupplies(object, withRibbons, substrate);
    // An element that is not an integer becomes 0 instead of being skipped, so the later rotations
    // keep their positions: 90, "x", 180 gives 90, 0, 180.
    for (const Value &rotation : Elements(object, Key::AreaRotation))
        substrate.areaRotation.push_back(rotation.IsInt() ? rotation.GetInt() : 0);
    Read(object, Key::WireMode, substrate.wireMode);
    Read(object, Key::TearoffMode, substrate.tearoffMode);
    Read(object, Key::PrintHeadPressure, substrate.printheadPressure);
    Read(object, Key::CutSpeed, substrate.cutSpeed);
    Read(object, Key::CanXYCut, substrate.canXYCut);
    Read(object, Key::UseHighBackTensionForForwardMovement,
         substrate.useHighBackTensionForForwardMovement);
    Read(object, Key::UseLowBackTensionForReverseMovement,
         substrate.useLowBackTensionForReverseMovement);
    Read(object, Key::DoNotUseEncoder, substrate.doNotUseEncoder);
    Read(object, Key::UseExtendedRewindTime, substrate.useExtendedRewindTime);

    // The member names of this object are the regions, and each holds an array of configurations.
    // A region with any other type of value is left out.
    const Value &regions = Get(object, Key::RfidConfig);
    if (regions.IsObject())
        for (const auto &[region, configs] : regions.GetObject())
            if (configs.IsArray())
                substrate.rfidConfigs.try_emplace(region.GetString(),
                                                  ReadList(configs.GetArray(), ReadRfidConfig));
    return substrate;
}

WJJsonReader::WJJsonReader(const std::string &path, ReadOption option)
    : option(option), file(path) {
    Load();
}

WJJsonReader::WJJsonReader(const std::wstring &path, ReadOption option)
    : WJJsonReader(StringOperation::WStringToUtf8(path), option) {}

// Resets the header fields and both substrate maps before reading, because try_emplace would
// otherwise keep the old records. The option stays as constructed.
void WJJsonReader::Reload() {
    loaded = false;
    dataRevision = 0;
    formatRevision = 0;
    printerFamily.clear();
    substratesByWNumber.clear();
    substratesByJNumber.clear();
    file.Reload();
    Load();
}

void WJJsonReader::Load() {
    // Leaves loaded false, which is how a caller sees that nothing was read.
    if (option == Nothing || file.HasParseError())
        return;
    const Value &header = Get(file.GetJsonDocument(), Key::Header);
    Read(header, Key::DataRevision, dataRevision);
    Read(header, Key::FormatRevision, formatRevision);
    Read(header, Key::PrinterFamily, printerFamily);
    // With HeaderOnly the maps stay empty, yet the reader still counts as loaded.
    if (option == Everything) {
        substrateDefaults = ReadInks(Get(file.GetJsonDocument(), Key::SubstrateDefaults));
        ReadSubstrateWNumber();
        ReadSubstrateJNumber();
        ReadMultipanelRibbons();
    }
    loaded = true;
}

void WJJsonReader::ReadSubstrateWNumber() {
    for (const Value &element : Elements(file.GetJsonDocument(), Key::SubstrateWNumber)) {
        // An element without a number is filed under 0, and just the first of those is kept.
        unsigned wNumber = 0;
        Read(element, Key::WNumber, wNumber);
        substratesByWNumber.try_emplace(wNumber, ReadSubstrate(element, WNumberHasRibbonData()));
    }
}

void WJJsonReader::ReadSubstrateJNumber() {
    for (const Value &element : Elements(file.GetJsonDocument(), Key::SubstrateJNumber)) {
        std::string jNumber;
        Read(element, Key::JNumber, jNumber);
        SubstrateJNumber substrate;
        // Ribbons are looked for here whatever the format revision, unlike for the W numbers.
        ReadSupplies(element, true, substrate);
        substratesByJNumber.try_emplace(std::move(jNumber), std::move(substrate));
    }
}

void WJJsonReader::ReadMultipanelRibbons() {
    const Value &ribbons = Get(file.GetJsonDocument(), Key::MultiPanelRibbons);
    const auto panels = Elements(ribbons, Key::Panel);
    // Returning before the clear keeps the present map when a file lists no panels.
    if (panels.Empty())
        return;
    multipanelRibbons.clear();
    // Assignment replaces an earlier entry, so the last sensed colour for a reported one counts.
    // Red 255, green 128 and blue 0 make the key 0xFF8000.
    for (const Value &panel : panels)
        multipanelRibbons[ReadColor(Get(panel, Key::ReportedColor)).Packed()] =
            ReadColor(Get(panel, Key::SensedColor)).Packed();
}
