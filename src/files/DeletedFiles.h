#pragma once

#include "core/PrinterIF.h"
#include "engine/FileOperation.h"

/// Files that no list shows any more, and that go for good at the next start.
namespace DeletedFiles {
inline constexpr wchar_t Extension[] = L"del";

/// A name for a file in the folder, which the next start looks through. Of a long name only the
/// beginning has room.
inline std::wstring NameFor(const std::wstring &file, const std::wstring &folder,
                            const std::wstring &mark = PrinterIF::GetCurrentTimeString()) {
    static constexpr std::size_t LongestBeginning = 50; // letters, of up to four bytes
    return FileOperation::AppendFileName(
               folder, FileOperation::GetFileName(file).substr(0, LongestBeginning)) +
           mark + L"." + Extension;
}
} // namespace DeletedFiles
