#pragma once

#include <cstdint>
#include <string>
#include <vector>

/// Reads the media data of the printer. The file goes with a J file of the same revision.
class WFileReader {
public:
    explicit WFileReader(const std::wstring &path);

    bool ReadSuccess() const { return readSuccess; }
    std::uint32_t DataRevision() const { return header.dataRevision; }
    std::uint32_t FormatRevision() const { return header.formatRevision; }
    std::uint32_t ByteOffsetToStartOfData() const { return header.byteOffsetToStartOfData; }
    std::uint32_t TotalNumberOfColumns() const { return header.totalNumberOfColumns; }
    std::uint32_t TotalNumberOfRibbons() const { return header.totalNumberOfRibbons; }
    std::uint32_t TotalNumberOfAreas() const { return header.totalNumberOfAreas; }
    std::uint32_t MediaCount() const { return mediaCount; }
    /// 12 bytes a ribbon.
    const std::string &RibbonData() const { return ribbonData; }
    /// Row after row.
    const std::vector<std::uint32_t> &MediaData() const { return mediaData; }

private:
    /// As the file begins.
    struct Header {
        std::uint32_t dataRevision = 0;
        std::uint32_t formatRevision = 0;
        std::uint32_t byteOffsetToStartOfData = 0;
        std::uint32_t totalNumberOfColumns = 0;
        std::uint32_t totalNumberOfRibbons = 0;
        std::uint32_t totalNumberOfAreas = 0;
    };

    bool readSuccess = false;
    Header header;
    std::uint32_t mediaCount = 0;
    std::string ribbonData;
    std::vector<std::uint32_t> mediaData;
};
