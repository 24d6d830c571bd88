/*
 * Holds the measurements of a label material and gathers them step by step. LabelPartInfo fills
 * one private Region through its setters, and LoadRegionFromPart then copies the result into a
 * region of the caller. A Region holds its page properties and zones by value, so that copy shares
 * nothing with the collector. The setters store what they are given without a check.
 */
#pragma once

#include "engine/TalvoConvertHelper.h"

#include <algorithm>
#include <vector>

/// The material that a design is made for. Lengths are inches.
namespace PrintEngine::UDF {
/// A printable area of a label.
struct LabelPartZone {
    // Unlike the fields of Region, these numbers and the flag have no defaults: whoever makes a
    // zone sets them before they are read.
    double width;
    double height;
    double horizontalOffset;
    double verticalOffset;
    std::string identifier;
    std::string name;
    bool isRectangle;
};

struct PageProperties {
    /// How many labels lie side by side, whatever a file says.
    unsigned GetColumns() const { return std::clamp(columnsPerSheet, 1U, 100U); }

    double webWidth = 1.2;
    double verticalGap = 0;
    double horizontalGap = 0; ///< thousandths of an inch, unlike all others
    TalvoConvertHelper::PageOrientation orientation = TalvoConvertHelper::PageOrientation::Portrait;
    double leftMargin = 0;
    double topMargin = 0;
    double unprintableLeft = 0;
    double unprintableTop = 0;
    // Keeps the raw number; GetColumns makes 1 of 0 and 100 of 250.
    unsigned columnsPerSheet = 1;
    unsigned rowsPerSheet = 1;
    unsigned rotation = 0;
    std::uint32_t color = 0xffffffff;
    bool isContinuous = false;
    bool isDoubleSided = false;
};

struct Region {
    std::string name;
    double width = 1;
    double height = 1;
    PageProperties pageProperties;
    std::vector<LabelPartZone> zones;
};

/// Collects what is known about a material, then writes it into a design.
class LabelPartInfo {
public:
    void SetName(const std::string &name) { part.name = name; }
    void SetHeight(double height) { part.height = height; }
    void SetWidth(double width) { part.width = width; }
    void SetWebWidth(double width) { part.pageProperties.webWidth = width; }
    void SetColumnsPerSheet(unsigned count) { part.pageProperties.columnsPerSheet = count; }
    void SetRowsPerSheet(unsigned count) { part.pageProperties.rowsPerSheet = count; }
    void SetColor(std::uint32_t color) { part.pageProperties.color = color; }
    void SetGapVertical(double gap) { part.pageProperties.verticalGap = gap; }
    // Takes thousandths of an inch where SetGapVertical takes inches: an eighth of an inch is 125
    // here and 0.125 there.
    void SetGapHorizontal(double gap) { part.pageProperties.horizontalGap = gap; }
    void SetIsContinuous(bool continuous) { part.pageProperties.isContinuous = continuous; }
    void SetIsDoubleSided(bool doubleSided) { part.pageProperties.isDoubleSided = doubleSided; }
    void SetOutputOrientation(TalvoConvertHelper::PageOrientation orientation) {
        part.pageProperties.orientation = orientation;
    }
    void SetMarginLeft(double margin) { part.pageProperties.leftMargin = margin; }
    void SetMarginTop(double margin) { part.pageProperties.topMargin = margin; }
    void SetUnPrintableLeft(double length) { part.pageProperties.unprintableLeft = length; }
    void SetUnPrintableTop(double length) { part.pageProperties.unprintableTop = length; }
    void SetRotation(unsigned rotation) { part.pageProperties.rotation = rotation; }
    // Has to come before a second set of zones, as AddZone would append them to the first.
    void ClearZones() { part.zones.clear(); }
    void AddZone(const LabelPartZone &zone) { part.zones.push_back(zone); }

    // Replaces the whole region, including the name and zones it had before. The collector keeps
    // its values and can fill further regions.
    void LoadRegionFromPart(Region &region) const { region = part; }

private:
    Region part;
};
} // namespace PrintEngine::UDF
