#include "files/FileListerFileEntry.h"

#include "engine/FileOperation.h"
#include "engine/StringOperation.h"

#include <chrono>

FileListerFileEntry::FileListerFileEntry(const std::wstring &path)
    : FileListerFileEntry(path, FileOperation::GetFileName(path)) {}

FileListerFileEntry::FileListerFileEntry(const std::wstring &path, const std::wstring &name)
    : path(path), creationTime(FileOperation::GetFileTime(path, 0)),
      size(FileOperation::GetFileSize(path)) {
    SetName(name);
}

void FileListerFileEntry::SetName(std::wstring newName) {
    name = std::move(newName);
    lowerName = StringOperation::ToLower(name);
}

std::time_t FileListerFileEntry::Time() const {
    // Without the time zone's rules, which mktime would look up for each comparison.
    using namespace std::chrono;
    const std::tm &time = creationTime;
    const sys_days day = year(time.tm_year + 1900) / (time.tm_mon + 1) / time.tm_mday;
    const seconds moment = day.time_since_epoch() + hours(time.tm_hour) + minutes(time.tm_min) +
                           seconds(time.tm_sec - time.tm_gmtoff);
    return moment.count();
}

FileListerFileEntry::Order FileListerFileEntry::CompareFunction(unsigned sortBy) {
    using Entry = FileListerFileEntry;
    switch (sortBy) {
    case NameDescending:
        return [](const Entry &a, const Entry &b) { return b.lowerName < a.lowerName; };
    case DateAscending:
        return [](const Entry &a, const Entry &b) { return a.Time() < b.Time(); };
    case DateDescending:
        return [](const Entry &a, const Entry &b) { return b.Time() < a.Time(); };
    default:
        return [](const Entry &a, const Entry &b) { return a.lowerName < b.lowerName; };
    }
}

std::string FileListerFileEntry::CreationDateTimeString() const {
    char text[sizeof "mm/dd/yyyyyyyyyyy"];
    return {text, std::strftime(text, sizeof text, "%m/%d/%Y", &creationTime)};
}
