#pragma once

#include "core/PrinterIF.h"

/// Files that no list shows any more, and that go for good at the next start.
namespace DeletedFiles {
inline constexpr wchar_t Extension[] = L"del";

/// A new name for a file, beside its old one.
inline std::wstring NameFor(const std::wstring &file) {
    return file + PrinterIF::GetCurrentTimeString() + L"." + Extension;
}
} // namespace DeletedFiles
