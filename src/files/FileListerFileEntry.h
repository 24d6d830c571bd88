#pragma once

#include "common/CopyableAtomic.h"

#include <cstdint>
#include <ctime>
#include <functional>
#include <string>

/// A file as lists show it.
class FileListerFileEntry {
public:
    enum SortBy : unsigned { NameAscending, NameDescending, DateAscending, DateDescending };
    using Order = std::function<bool(const FileListerFileEntry &, const FileListerFileEntry &)>;

    FileListerFileEntry() = default;
    explicit FileListerFileEntry(const std::wstring &path);
    FileListerFileEntry(const std::wstring &path, const std::wstring &name);

    /// Whether the first entry stands before the second. Unknown orders are the first one.
    static Order CompareFunction(unsigned sortBy);

    /// Of its creation, in seconds.
    std::time_t Time() const;
    /// Month, day and year.
    std::string CreationDateTimeString() const;

    void SetName(std::wstring newName);

    std::wstring path;
    std::wstring name;      ///< set by SetName
    std::wstring lowerName; ///< what orders and searches compare
    std::tm creationTime{};
    CopyableAtomic<bool> selected = false;
    CopyableAtomic<std::uint32_t> size = 0; ///< bytes
};
