#include "media/JFileReader.h"

#include "media/SupplyFile.h"

#include <algorithm>
#include <charconv>
#include <cstring>

static constexpr char DataRevisionString[] = "Data-Revision";
static constexpr char FormatRevisionString[] = "Format-Revision";
static constexpr char NumberOfRibbonsString[] = "Number-of-Ribbons";
static constexpr char JNumberString[] = "J-Number";
static constexpr char RevisionString[] = "Revision";
static constexpr char PrimaryString[] = "PrimaryRibbon";

/// Four numbers with a separator each.
static constexpr std::size_t ShortestRibbon = 8;

// The text ends with a zero, and no cursor moves beyond it.

static void Skip(const char *&cursor) {
    if (*cursor)
        ++cursor;
}

static bool SkipWord(const char *&cursor, const char *word) {
    const std::size_t length = std::strlen(word);
    if (std::strncmp(cursor, word, length) != 0)
        return false;
    cursor += length;
    Skip(cursor);
    return true;
}

static unsigned ReadNumber(const char *&cursor) {
    const char *const end = cursor + std::strspn(cursor, "0123456789");
    unsigned number = 0;
    std::from_chars(cursor, end, number);
    cursor = end;
    return number;
}

static unsigned ReadCell(const char *&cursor) {
    const unsigned number = ReadNumber(cursor);
    Skip(cursor);
    return number;
}

/// 0 when the line is missing.
static unsigned ReadKeyLine(const char *&cursor, const char *key) {
    if (!SkipWord(cursor, key))
        return 0;
    const unsigned number = ReadCell(cursor);
    Skip(cursor);
    return number;
}

static std::string ReadJNumber(const char *&cursor) {
    const std::string jNumber(cursor, std::strcspn(cursor, ","));
    cursor += jNumber.size();
    Skip(cursor);
    return "-" + jNumber;
}

static EnergyTableRow ReadRow(const char *&cursor, unsigned ribbons) {
    EnergyTableRow row;
    row.jNumber = ReadJNumber(cursor);
    row.revision = ReadCell(cursor);
    row.primaryRibbon.Init(cursor);
    for (unsigned i = 0; i < ribbons; ++i)
        row.energies.push_back(ReadCell(cursor));
    return row;
}

void RibbonSeriesColor::Init(const char *&cursor) {
    series = ReadCell(cursor);
    const unsigned red = ReadCell(cursor);
    const unsigned green = ReadCell(cursor);
    color = (red << 16) + (green << 8) + ReadCell(cursor);
}

RibbonIndexTable::RibbonIndexTable(unsigned count, const char *&cursor) : ribbons(count) {
    for (RibbonSeriesColor &ribbon : ribbons)
        ribbon.Init(cursor);
}

bool RibbonIndexTable::GetRibbonIndex(unsigned series, unsigned color, unsigned &index) const {
    auto found = std::ranges::find(ribbons, RibbonSeriesColor{series, color});
    if (found == ribbons.end())
        found = std::ranges::find(ribbons, series, &RibbonSeriesColor::series);
    index = static_cast<unsigned>(found - ribbons.begin());
    return found != ribbons.end();
}

JFileReader::JFileReader(const std::wstring &path) {
    const std::string text = ReadSupplyFile(path);
    const char *cursor = text.c_str();
    const char *const end = cursor + text.size();

    dataRevision = ReadKeyLine(cursor, DataRevisionString);
    formatRevision = ReadKeyLine(cursor, FormatRevisionString);
    numberOfRibbons = ReadKeyLine(cursor, NumberOfRibbonsString);
    if (!SkipWord(cursor, JNumberString) || !SkipWord(cursor, RevisionString) ||
        !SkipWord(cursor, PrimaryString))
        return;
    const std::size_t titles = std::strcspn(cursor, "\n");
    const char *const titlesEnd = cursor + titles;
    if (numberOfRibbons > titles / ShortestRibbon)
        return;
    ribbonIndexTable = RibbonIndexTable(numberOfRibbons, cursor);
    if (cursor > titlesEnd)
        return;
    cursor = titlesEnd;

    for (;;) {
        // A line that ends elsewhere belongs to a cut file or to another number of ribbons.
        if (*cursor != '\n')
            return;
        if (++cursor == end)
            break;
        energyTable.push_back(ReadRow(cursor, numberOfRibbons));
    }
    readSuccess = true;
}
