#pragma once

#include <string>

/// The bytes of a file of supply data. Empty when it cannot be read or is far too large for one.
std::string ReadSupplyFile(const std::wstring &path);
