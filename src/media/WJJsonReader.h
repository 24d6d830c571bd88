/*
 * Loads a JSON file on construction and then serves its records from maps held in memory. Callers
 * check IsLoaded first, then use the getters; Reload repeats the reading with the same path and
 * option.
 */
#pragma once

#include "core/platform/RapidJsonFileReader.h"
#include "media/WJRecords.h"

/// Reads a database of supplies. Where a key comes twice, the first record stays.
class WJJsonReader {
public:
    enum ReadOption { Everything = 0, HeaderOnly = 1, Nothing = 2 };

    WJJsonReader(const std::string &path, ReadOption option);
    WJJsonReader(const std::wstring &path, ReadOption option);

    void Reload();

    bool IsLoaded() const { return loaded; }
    unsigned GetFileVersion() const { return dataRevision; }
    std::string GetPrinterFamily() const { return printerFamily; }
    // Load relies on this once the header is read. Before that the revision is 0 and the answer is
    // true.
    bool WNumberHasRibbonData() const { return formatRevision != 3; }

    // The map is returned by reference, and Reload clears it, so references to its records must
    // not be kept across that call.
    const std::map<unsigned, WJ::SubstrateWNumber> &GetSubstratesByWNumber() const {
        return substratesByWNumber;
    }
    const std::map<std::string, WJ::SubstrateJNumber> &GetSubstratesByJNumber() const {
        return substratesByJNumber;
    }
    const WJ::Inks &GetSubstrateDefaults() const { return substrateDefaults; }
    /// The sensed colour of each reported one, both 0xRRGGBB.
    const std::map<unsigned, unsigned> &GetMultipanelRibbons() const { return multipanelRibbons; }

private:
    void Load();
    void ReadSubstrateWNumber();
    void ReadSubstrateJNumber();
    void ReadMultipanelRibbons();

    // Being const, it also rules out assigning one reader to another.
    const ReadOption option;
    ZekoJsonFileReader file;
    bool loaded = false;
    unsigned dataRevision = 0;
    unsigned formatRevision = 0;
    std::string printerFamily;
    std::map<unsigned, WJ::SubstrateWNumber> substratesByWNumber;
    std::map<unsigned, unsigned> multipanelRibbons;
    std::map<std::string, WJ::SubstrateJNumber> substratesByJNumber;
    WJ::Inks substrateDefaults;
};
