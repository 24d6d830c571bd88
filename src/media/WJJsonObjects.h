/*
 * Holds the member names that WJJsonReader looks up, together with one fallback key. The texts are
 * part of the data format: changing one changes what is found in a file, while renaming a constant
 * does not. Several names serve at more than one level of the document, so their meaning depends
 * on the object they are looked up in.
 */
#pragma once

/// The names in a database of supplies.
namespace WJJsonObjects {
inline constexpr char Header[] = "header";
inline constexpr char DataRevision[] = "dataRevision";
inline constexpr char FormatRevision[] = "formatRevision";
inline constexpr char PrinterFamily[] = "printerFamily";
inline constexpr char Ribbon[] = "ribbon";
// Used in two places with different contents: a ribbon's panels hold a colour and a print energy,
// those of the multipanel ribbons a reported and a sensed colour.
inline constexpr char Panel[] = "panels";
inline constexpr char Color[] = "color";
inline constexpr char ReportedColor[] = "reportedColor";
inline constexpr char SensedColor[] = "sensedColor";
inline constexpr char Red[] = "red";
inline constexpr char Green[] = "green";
inline constexpr char Blue[] = "blue";
inline constexpr char SubstrateDefaults[] = "substrateDefaults";
// Names an array of substrates, whereas the shorter wNumber below is the number inside one
// element, and also inside a ribbon or a cartridge.
inline constexpr char SubstrateWNumber[] = "substrateWNumber";
inline constexpr char SubstrateJNumber[] = "substrateJNumber";
inline constexpr char MultiPanelRibbons[] = "multipanelRibbons";
inline constexpr char JNumber[] = "jNumber";
inline constexpr char WNumber[] = "wNumber";
inline constexpr char RNumber[] = "rNumber";
inline constexpr char PrintEnergy[] = "printEnergy";
inline constexpr char PrintSpeed[] = "printSpeed";
inline constexpr char AreaRotation[] = "areaRotation";
inline constexpr char WireMode[] = "wireMode";
inline constexpr char TearoffMode[] = "tearoffMode";
inline constexpr char PrintHeadPressure[] = "printheadPressure";
inline constexpr char RfidConfig[] = "rfidConfig";
// Begins with a capital, unlike the other names here. JSON member names are case-sensitive, so the
// spelling matters.
inline constexpr char RfidRegion[] = "Region";
inline constexpr char RfidAntenna[] = "antennaNumber";
inline constexpr char RfidTxPower[] = "txPower";
inline constexpr char RfidRxPower[] = "rxPower";
inline constexpr char RfidTagOffset[] = "tagOffset";
inline constexpr char CutSpeed[] = "cutSpeed";
inline constexpr char DirectThermal[] = "directThermal";
inline constexpr char CanXYCut[] = "canXYCut";
inline constexpr char UseHighBackTensionForForwardMovement[] =
    "useHighBackTensionForForwardMovement";
inline constexpr char UseLowBackTensionForReverseMovement[] = "useLowBackTensionForReverseMovement";
inline constexpr char DoNotUseEncoder[] = "doNotUseEncoder";
inline constexpr char UseExtendedRewindTime[] = "useExtendedRewindTime";
inline constexpr char Cartridges[] = "cartridges";
inline constexpr char Colors[] = "colors";
inline constexpr char HalftoneThresholdFile[] = "halftoneThresholdFile";
inline constexpr char IccProfileFile[] = "iccProfileFile";
inline constexpr char Ink[] = "ink";
inline constexpr char INumber[] = "iNumber";
inline constexpr char CatalogNumber[] = "catalogNumber";
inline constexpr char LinearizationFile[] = "linearizationFile";
// The constant and its text differ; the data says printMode.
inline constexpr char PrintQualityMode[] = "printMode";
inline constexpr char Settings[] = "settings";
inline constexpr char SwathMaskFile[] = "swathMaskFile";
inline constexpr char TotalInkLimitingFile[] = "totalInkLimitingFile";
inline constexpr char PassCount[] = "passCount";
// Serves WJJsonReader as a map key, not as a member to look up: for an ink without cartridges and
// for settings that name no print mode.
inline constexpr char Generic[] = "generic";
} // namespace WJJsonObjects
