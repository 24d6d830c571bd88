#include "engine/UdfFont.h"

#include <algorithm>

using PrintEngine::UDF::UdfFont;

QFont UdfFont::ToFont() const {
    static constexpr double Smallest = 1;
    static constexpr double Largest = 1000;
    const auto mapped = GetFontMap().find(family);
    QFont font(QString::fromStdString(mapped == GetFontMap().end() ? family : mapped->second));
    font.setPointSizeF(std::clamp(points, Smallest, Largest));
    return font;
}

const std::map<std::string, std::string> &UdfFont::GetFontMap() {
    static const std::map<std::string, std::string> map = {
        {UdfFontMapping::ArialForKmx, UdfFontMapping::Arial},
        {UdfFontMapping::TimesNewRomanForKmx, UdfFontMapping::TimesNewRoman}};
    return map;
}
