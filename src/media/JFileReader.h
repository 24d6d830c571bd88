#pragma once

#include <string>
#include <vector>

/// A kind of ribbon. The colour is 0xRRGGBB.
struct RibbonSeriesColor {
    bool operator==(const RibbonSeriesColor &) const = default;
    /// Reads it and leaves the cursor behind its last separator. The text ends with a zero.
    void Init(const char *&cursor);

    unsigned series = 0;
    unsigned color = 0;
};

/// The ribbons for which a J file has energies, one a column.
class RibbonIndexTable {
public:
    RibbonIndexTable() = default;
    RibbonIndexTable(unsigned count, const char *&cursor);

    /// The column of the ribbon, else the first of its series; else false and the number of
    /// columns.
    bool GetRibbonIndex(unsigned series, unsigned color, unsigned &index) const;

private:
    std::vector<RibbonSeriesColor> ribbons;
};

/// One label material.
struct EnergyTableRow {
    std::string jNumber;
    unsigned revision = 0;
    RibbonSeriesColor primaryRibbon;
    std::vector<unsigned> energies; ///< one a column
};

/// Reads which energy each label material needs with each ribbon. The file goes with a W file of
/// the same revision.
class JFileReader {
public:
    explicit JFileReader(const std::wstring &path);

    bool ReadSuccess() const { return readSuccess; }
    unsigned DataRevision() const { return dataRevision; }
    unsigned FormatRevision() const { return formatRevision; }
    unsigned NumberOfRibbons() const { return numberOfRibbons; }
    const RibbonIndexTable &GetRibbonIndexTable() const { return ribbonIndexTable; }
    const std::vector<EnergyTableRow> &EnergyTable() const { return energyTable; }

private:
    bool readSuccess = false;
    unsigned dataRevision = 0;
    unsigned formatRevision = 0;
    unsigned numberOfRibbons = 0;
    RibbonIndexTable ribbonIndexTable;
    std::vector<EnergyTableRow> energyTable;
};
