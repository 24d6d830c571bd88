#pragma once

#include "framework/AppConfigParser.h"

#include <list>
#include <vector>

/// The apps under a few root folders.
class AppManagerInterface {
public:
    explicit AppManagerInterface(const std::list<std::wstring> &roots) : roots(roots) {}

    /// Every valid app, in the order in which they are shown.
    std::list<AppConfig> BuildAppsDetails() const;
    /// Hides or shows every app of that name.
    void hideApp(const std::string &appName, bool hide) const;

private:
    std::vector<std::string> AppFolders() const;

    const std::list<std::wstring> roots;
};
