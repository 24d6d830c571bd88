#pragma once

#include <QFont>

#include <map>
#include <string>

namespace UdfFontMapping {
inline const std::string Arial = "Arial";
inline const std::string ArialForKmx = "Arial for KMX";
inline const std::string TimesNewRoman = "Times New Roman";
inline const std::string TimesNewRomanForKmx = "Times New Roman for KMX";
} // namespace UdfFontMapping

namespace PrintEngine::UDF {
class UdfFont {
public:
    UdfFont(const std::string &family, double points) : family(family), points(points) {}

    const std::string &GetFamily() const { return family; }
    double GetPoints() const { return points; }
    QFont ToFont() const;
    /// Whether the printer has it.
    bool IsInstalled() const;

    /// Families of the printer's own font files, with the names under which users know them.
    static const std::map<std::string, std::string> &GetFontMap();

private:
    std::string family;
    double points;
};
} // namespace PrintEngine::UDF
