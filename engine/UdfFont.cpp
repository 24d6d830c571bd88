/*
 * Turns a design's font into a QFont and tells whether it can be had, both by way of one map from
 * the printer's family names to the names that Qt is asked for.
 */
#include "engine/UdfFont.h"

#include <QFontDatabase>

#include <algorithm>

using PrintEngine::UDF::UdfFont;

QFont UdfFont::ToFont() const {
    static constexpr double Smallest = 1;
    static constexpr double Largest = 1000;
    const auto mapped = GetFontMap().find(family);
    QFont font(QString::fromStdString(mapped == GetFontMap().end() ? family : mapped->second));
    // Qt does not accept sizes of zero or less, so 0 becomes 1; 5000 becomes 1000.
    font.setPointSizeF(std::clamp(points, Smallest, Largest));
    return font;
}

// An empty family counts as installed, and so does either name of a pair in the map, whatever Qt's
// database holds.
bool UdfFont::IsInstalled() const {
    // Look-alikes stand in for the printer's own fonts.
    return family.empty() ||
           std::ranges::any_of(
               GetFontMap(),
               [this](const auto &own) { return own.first == family || own.second == family; }) ||
           QFontDatabase::hasFamily(QString::fromStdString(family));
}

const std::map<std::string, std::string> &UdfFont::GetFontMap() {
    static const std::map<std::string, std::string> map = {
        {UdfFontMapping::ArialForKmx, UdfFontMapping::Arial},
        {UdfFontMapping::TimesNewRomanForKmx, UdfFontMapping::TimesNewRoman}};
    return map;
}
