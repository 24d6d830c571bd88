#pragma once

#include "core/platform/RapidJsonFileReader.h"

#include <list>
#include <optional>

/// The positions of apps in the list of apps, from an optional file.
class AppOrderParser {
public:
    /// The first folder that has the file counts.
    explicit AppOrderParser(const std::list<std::wstring> &folders);

    /// 127 for an app without a usable position.
    signed char GetOrder(const std::string &appName);

private:
    std::optional<ZekoJsonFileReader> reader;
};
