#pragma once

#include <map>
#include <optional>
#include <string>
#include <vector>

/// What the printer knows of supplies. An option without a value is not in the data.
namespace WJ {
struct Color {
    unsigned Packed() const { return (red << 16) + (green << 8) + blue; }

    unsigned red = 0;
    unsigned green = 0;
    unsigned blue = 0;
};

struct Panel {
    Color color;
    int printEnergy = 0;
};

struct Ribbon {
    int wNumber = 0;
    int rNumber = 0;
    std::vector<Panel> panels;
    std::optional<unsigned> printSpeed;
};

struct DirectThermalMedia {
    unsigned printEnergy = 0;
    std::optional<unsigned> printSpeed;
};

struct InkCartridge {
    unsigned wNumber = 0;
    unsigned iNumber = 0;
    std::string catalogNumber;
    std::vector<Color> colors;
};

struct InkjetSettings {
    std::string iccProfileFile;
    std::string linearizationFile;
    std::string totalInkLimitingFile;
    std::string swathMaskFile;
    std::string halftoneThresholdFile;
    int passCount = 0;
    bool firstEntry = false; ///< of its ink
};

struct Ink {
    std::vector<InkCartridge> cartridges;
    std::map<std::string, InkjetSettings> settings; ///< by print mode
};

/// By the I numbers of the cartridges, such as "12-7".
using Inks = std::map<std::string, Ink>;

struct RfidConfig {
    unsigned antennaNumber = 0;
    unsigned txPower = 0;
    unsigned rxPower = 0;
    unsigned tagOffset = 0;
};

/// A label material with what prints on it: ribbons, else inks, else heat alone.
struct SubstrateJNumber {
    std::vector<Ribbon> ribbons;
    std::optional<DirectThermalMedia> directThermal;
    Inks inks;
};

struct SubstrateWNumber : SubstrateJNumber {
    std::vector<int> areaRotation;
    bool wireMode = false;
    bool tearoffMode = false;
    int printheadPressure = 80;
    std::optional<int> cutSpeed;
    std::optional<bool> canXYCut;
    std::optional<bool> useHighBackTensionForForwardMovement;
    std::optional<bool> useLowBackTensionForReverseMovement;
    std::optional<bool> doNotUseEncoder;
    std::optional<bool> useExtendedRewindTime;
    std::map<std::string, std::vector<RfidConfig>> rfidConfigs; ///< by region
};
} // namespace WJ
