#pragma once

#include <memory>
#include <string>

/// An app that can be opened.
struct AppConfig {
    signed char order;
    std::string name;
    std::string version;
    std::string buttonQml;
    std::string appPath;
    std::string qml;
    std::string appType;
    std::string qmlArguments;
    std::string arguments;
    std::string plugin; ///< full path of the library
    std::string pluginType;
};

/// The configuration file of one app folder.
class AppConfigParser {
public:
    static constexpr auto ConfigFileName = "/appconfig.json";

    // Its members. Those of the button's text and pictures are for the app's own pages.
    static constexpr auto NameTag = "name";
    static constexpr auto VersionTag = "version";
    static constexpr auto LabelTag = "buttonLabel";
    static constexpr auto ButtonQml = "buttonQml";
    static constexpr auto QmlNameTag = "qml";
    static constexpr auto NormalBtnTag = "imageNormal";
    static constexpr auto DownBtnTag = "imageDown";
    static constexpr auto AppTypeTag = "appType";
    static constexpr auto QmlArgsTag = "qmlArguments";
    static constexpr auto ArgsTag = "arguments";
    static constexpr auto PluginNameTag = "plugin";
    static constexpr auto PluginTypeTag = "pluginType";

    // Types of apps
    static constexpr auto AppTypeQml = "qml";
    static constexpr auto AppTypePlugin = "plugin";
    static constexpr auto appTypeHidden = "hidden";
    static constexpr auto appTypeButton = "button";
    static constexpr auto appTypeBackground = "qmlBackground";

    explicit AppConfigParser(std::string appFolder) : folder(std::move(appFolder)) {}

    /// Empty for a folder without a valid app.
    std::unique_ptr<AppConfig> GetAppConfig() const;
    /// Changes one member of the file and keeps all others.
    void SetAppConfig(const std::string &key, const std::string &value) const;

private:
    bool IsThisAppValid(const std::string &pluginName) const;

    const std::string folder;
};
