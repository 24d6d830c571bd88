/*
 * Writes the input as both JSON files into one temporary folder, which lasts as long as the
 * process, and runs the parsers over them. The app configuration is read, changed by SetAppConfig
 * and read again, and the two readings have to fit together.
 */
#include "core/AppOrderParser.h"
#include "framework/AppConfigParser.h"

#include <QTemporaryDir>

#include <filesystem>
#include <fstream>

/// One input for every file that tells of features, of an app and of the order of apps.
extern "C" int LLVMFuzzerTestOneInput(const unsigned char *data, std::size_t size) {
    static const QTemporaryDir directory;
    static const std::filesystem::path folder = directory.path().toStdString();
    static const std::ofstream plugin(folder / "libApp.so");
    for (const char *name : {"appconfig.json", "appsorder.json"})
        std::ofstream(folder / name, std::ios::binary)
            .write(reinterpret_cast<const char *>(data), static_cast<std::streamsize>(size));

    ZekoJsonFileReader features(folder / "appsorder.json");
    features.ReadStringArray(features.GetJsonDocument(), "features");
    AppOrderParser({folder.wstring()}).GetOrder("App");

    const AppConfigParser parser(folder);
    const auto before = parser.GetAppConfig();
    parser.SetAppConfig(AppConfigParser::AppTypeTag, AppConfigParser::appTypeHidden);
    const auto after = parser.GetAppConfig();
    // The negations compare only whether there is a configuration: the change may neither create
    // nor lose one. If there is one, its type must now be the hidden one and its name as before.
    if (!before != !after || (after && (after->appType != AppConfigParser::appTypeHidden ||
                                        after->name != before->name)))
        std::abort();
    return 0;
}
