/*
 * Reads and changes the JSON configuration in an app folder. GetAppConfig fills an AppConfig from
 * it, but only after IsThisAppValid has found the library that the file names; otherwise the
 * result is an empty pointer. SetAppConfig changes one member in a copy of the parsed document and
 * replaces the file with it.
 */
#include "framework/AppConfigParser.h"

#include "common/ReplaceFile.h"
#include "core/platform/RapidJsonFileReader.h"
#include "engine/FileOperation.h"
#include "engine/JsonImporterExporter.h"

#include <QDebug>

bool AppConfigParser::IsThisAppValid(const std::string &pluginName) const {
    if (pluginName.empty() || !FileOperation::IsFile(folder + "/" + pluginName)) {
        qWarning().noquote() << "No application in" << folder.c_str() << "without its library"
                             << pluginName.c_str();
        return false;
    }
    // These two libraries don't count as apps even when their files are present, and they are
    // passed over without a message.
    return pluginName != "libManualIntensityCalibrator.so" &&
           pluginName != "libSmartBlackMarkIntensityCalibrator.so";
}

std::unique_ptr<AppConfig> AppConfigParser::GetAppConfig() const {
    const std::string path = folder + ConfigFileName;
    if (!FileOperation::Exists(path))
        return {};
    ZekoJsonFileReader reader(path);
    const auto read = [&reader](const char *key) {
        return reader.ReadString(reader.GetJsonDocument(), key);
    };
    if (reader.HasParseError())
        qWarning().noquote() << path.c_str() << "is not valid JSON.";
    const std::string plugin = read(PluginNameTag);
    if (!IsThisAppValid(plugin))
        return {};
    // The order isn't read from the file: 0 stands until AppManagerInterface::BuildAppsDetails
    // sets it.
    return std::make_unique<AppConfig>(AppConfig{
        .order = 0,
        .name = read(NameTag),
        .version = read(VersionTag),
        .buttonQml = read(ButtonQml),
        .appPath = folder,
        .qml = read(QmlNameTag),
        .appType = read(AppTypeTag),
        .qmlArguments = read(QmlArgsTag),
        .arguments = read(ArgsTag),
        .plugin = folder + "/" + plugin,
        .pluginType = read(PluginTypeTag),
    });
}

void AppConfigParser::SetAppConfig(const std::string &key, const std::string &value) const {
    const std::string path = folder + ConfigFileName;
    ZekoJsonFileReader reader(path);
    // A file that can't be parsed, or whose root is no object, stays as it is.
    if (reader.HasParseError() || !reader.GetJsonDocument().IsObject())
        return;
    JsonImporterExporter config;
    // rapidjson values take their memory from an allocator, so the copy has to use that of the
    // document which will own it.
    config.GetDocument().CopyFrom(reader.GetJsonDocument(), config.GetDocument().GetAllocator());
    config.UpdateTag(key, value);
    rapidjson::StringBuffer text;
    if (config.ExportDataNoHeader(text))
        ReplaceFile(path, {text.GetString(), text.GetSize()});
}
