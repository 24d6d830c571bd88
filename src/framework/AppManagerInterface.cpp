/*
 * Finds the apps in the folders directly below the roots and lets AppConfigParser read each.
 * BuildAppsDetails gives them their order numbers and sorts them; hideApp goes through the same
 * folders and rewrites the app type where the name matches. No list is kept between calls, so each
 * call reads the folders again.
 */
#include "framework/AppManagerInterface.h"

#include "core/AppOrderParser.h"
#include "engine/FileOperation.h"
#include "engine/StringOperation.h"

std::vector<std::string> AppManagerInterface::AppFolders() const {
    std::vector<std::string> folders;
    for (const std::wstring &root : roots)
        for (const std::wstring &name : FileOperation::DirectoryListing(root)) {
            // Also after a root that ends with "/": apps get the text as it has always been.
            const std::wstring folder = (root + L"/").append(name);
            if (FileOperation::IsDirectory(folder))
                folders.push_back(StringOperation::WStringToUtf8(folder));
        }
    return folders;
}

std::list<AppConfig> AppManagerInterface::BuildAppsDetails() const {
    AppOrderParser order(roots);
    std::list<AppConfig> apps;
    for (const std::string &folder : AppFolders())
        if (const auto app = AppConfigParser(folder).GetAppConfig()) {
            app->order = order.GetOrder(app->name);
            apps.push_back(*app);
        }
    // std::list::sort is stable: apps with equal order numbers stay in the sequence in which their
    // folders were found.
    apps.sort([](const AppConfig &a, const AppConfig &b) { return a.order < b.order; });
    return apps;
}

void AppManagerInterface::hideApp(const std::string &appName, bool hide) const {
    for (const std::string &folder : AppFolders()) {
        const AppConfigParser parser(folder);
        // The name compared is the one in the configuration file, not the folder's. Folders
        // without a valid app aren't written to.
        if (const auto app = parser.GetAppConfig(); app && app->name == appName)
            parser.SetAppConfig(AppConfigParser::AppTypeTag, hide ? AppConfigParser::appTypeHidden
                                                                  : AppConfigParser::appTypeButton);
    }
}
