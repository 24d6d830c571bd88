#pragma once

#include "common/FileNames.h"
#include "core/PrinterIF.h"
#include "engine/FileOperation.h"

/// Files that no list shows any more, and that go for good at the next start.
namespace DeletedFiles {
inline constexpr wchar_t Extension[] = L"del";

/// A name for a file in the folder, which the next start looks through.
inline std::wstring NameFor(const std::wstring &file, const std::wstring &folder,
                            const std::wstring &mark = PrinterIF::GetCurrentTimeString()) {
    return FileOperation::AppendFileName(folder, BeginningOf(FileOperation::GetFileName(file))) +
           mark + L"." + Extension;
}
} // namespace DeletedFiles
