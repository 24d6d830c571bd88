#pragma once

#include "core/PrinterIF.h"
#include "engine/FileOperation.h"

/// Files that no list shows any more, and that go for good at the next start.
namespace DeletedFiles {
inline constexpr wchar_t Extension[] = L"del";

/// A new name for a file, in the folder that the next start looks through. Of a long name only the
/// beginning has room.
inline std::wstring NameFor(const std::wstring &file, const std::wstring &folder) {
    static constexpr std::size_t LongestBeginning = 50; // letters, of up to four bytes
    return FileOperation::AppendFileName(
               folder, FileOperation::GetFileName(file).substr(0, LongestBeginning)) +
           PrinterIF::GetCurrentTimeString() + L"." + Extension;
}
} // namespace DeletedFiles
