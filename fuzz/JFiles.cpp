/*
 * Reads the input with JFileReader and aborts if the ribbon index table gives a row a column
 * beyond the end of its energies.
 */
#include "fuzz/InputFile.h"
#include "media/JFileReader.h"

extern "C" int LLVMFuzzerTestOneInput(const unsigned char *data, std::size_t size) {
    const JFileReader reader(InputFile(data, size).Path());
    unsigned column = 0;
    for (const EnergyTableRow &row : reader.EnergyTable())
        if (reader.GetRibbonIndexTable().GetRibbonIndex(row.primaryRibbon.series,
                                                        row.primaryRibbon.color, column) &&
            column >= row.energies.size())
            std::abort();
    return 0;
}
