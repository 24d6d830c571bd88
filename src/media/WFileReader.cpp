/*
 * Splits a little-endian file into a header of six 32-bit words, a block of raw ribbon bytes and a
 * table of media values. Success is set last, so after an early return the header or the ribbons
 * may be filled while ReadSuccess is still false.
 */
#include "media/WFileReader.h"

#include "media/SupplyFile.h"

#include <QtEndian>

static constexpr std::uint32_t KnownFormat = 1;
static constexpr std::size_t RibbonSize = 12;

WFileReader::WFileReader(const std::wstring &path) {
    const std::string file = ReadSupplyFile(path);
    if (file.size() < sizeof header)
        return;
    qFromLittleEndian<quint32>(file.data(), sizeof header / sizeof(quint32), &header);
    const std::size_t offset = header.byteOffsetToStartOfData;
    const std::size_t columns = header.totalNumberOfColumns;
    // Dividing the space left avoids overflow in multiplying a huge count. A file of 60 bytes has
    // room for (60 - 24) / 12 = 3 ribbons.
    if (header.formatRevision != KnownFormat ||
        header.totalNumberOfRibbons > (file.size() - sizeof header) / RibbonSize)
        return;
    ribbonData = file.substr(sizeof header, header.totalNumberOfRibbons * RibbonSize);

    if (columns == 0 || offset > file.size())
        return;
    // A partial last row is dropped: 52 bytes of data with 4 columns give 52 / 16 = 3 rows.
    const std::size_t rows = (file.size() - offset) / (columns * sizeof(quint32));
    mediaCount = static_cast<std::uint32_t>(rows);
    mediaData.resize(rows * columns);
    const char *next = file.data() + offset;
    for (std::uint32_t &value : mediaData) {
        value = qFromLittleEndian<quint32>(next);
        next += sizeof value;
    }
    readSuccess = true;
}
