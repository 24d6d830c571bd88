#include "property/AppSettings.h"

#include "common/RootPath.h"
#include "engine/FileOperation.h"
#include "engine/PlatformStrings.h"
#include "engine/StringOperation.h"

#include <algorithm>

using namespace PlatformStrings;

static std::wstring InStore(const wchar_t *path) { return AppSettings::StorageDir() + path; }

static std::wstring InBin(const wchar_t *path) { return AppSettings::AppBin() + path; }

AppSettings *AppSettings::GetInstance() {
    static AppSettings instance;
    return &instance;
}

std::wstring AppSettings::AppBin() { return FilePaths::AppBin; }

std::wstring AppSettings::StorageDir() {
    return std::wstring(FilePaths::Store.begin(), FilePaths::Store.end());
}

std::wstring AppSettings::StorageCardAppPath() { return RootPath(L"/Storage_Card/ZEKOApps"); }

std::wstring AppSettings::StorageCardStorePath() { return RootPath(L"/Storage_Card/Store"); }

std::wstring AppSettings::StoreAppPath() { return RootPath(L"/Store/ZEKOApps"); }

std::wstring AppSettings::USBVolume1() { return Devices::UsbPath; }

std::wstring AppSettings::GetExternalAppPathRegular() {
    return USBVolume1() + GetExternalAppFolder();
}

std::wstring AppSettings::GetExternalAppPathSafe() {
    return GetDefaultUSBVolumeSafePath() + GetExternalAppFolder();
}

std::wstring AppSettings::AppPreferencesPropertyFilename() {
    return InStore(L"/AppPreferences.json");
}

std::wstring AppSettings::AppPreferencesPropertyOverrideFilename() {
    return InBin(L"/AppPreferencesOverride.json");
}

std::wstring AppSettings::SystemFontsDir() { return FilePaths::SystemFontsDir; }

std::wstring AppSettings::SystemDir() { return RootPath(L"/windows/"); }

std::wstring AppSettings::UserFontsDir() { return InStore(L"/fonts/"); }

std::wstring AppSettings::UserGraphicsDir() {
    return StorageDir() + StringOperation::WStringFromString(FilePaths::UserGraphic);
}

std::wstring AppSettings::UserLogDir() { return RootPath(L"/Store"); }

std::wstring AppSettings::SystemFeaturesFolder() {
    if (FileOperation::Exists(FilePaths::SystemFeaturesDir))
        return FilePaths::SystemFeaturesDir;
    std::wstring ofApps = FileOperation::GetAbsolutePath(GetAppPath()) + L"/SystemFeatures";
    if (FileOperation::Exists(ofApps))
        return ofApps;
    return FileOperation::GetAbsolutePath(GetAlternateZekoAppsPath()) + L"/SystemFeatures";
}

std::wstring AppSettings::SystemFeaturesFilePath() {
    return FileOperation::AppendFileName(SystemFeaturesFolder(), L"systemfeatures.json");
}

std::wstring AppSettings::GetDefaultExternalJobPath() { return USBVolume1() + L"/JobStore"; }

std::wstring AppSettings::GetDefaultUSBVolumeName() {
    return StringOperation::WStringFromUtf8(Devices::UsbName);
}

std::wstring AppSettings::GetDefaultUSBVolumeSafePath() { return RootPath(L"/HardDisk"); }

std::vector<std::wstring> AppSettings::GetAllUsbVolumes() {
    const std::wstring root = StringOperation::WStringFromUtf8(Devices::UsbRootPath.native());
    std::vector<std::wstring> volumes;
    for (const std::wstring &name : FileOperation::DirectoryListing(root))
        if (name.find(GetDefaultUSBVolumeName()) != name.npos &&
            name.find(GetDefaultUSBVolumeSafeName()) == name.npos)
            volumes.push_back(FileOperation::AppendFileName(root, name));
    return volumes;
}

std::wstring AppSettings::GetComponentNameComplianceHelper() {
    return InBin(L"/ComplianceHelper.exe");
}

std::wstring AppSettings::GetComponentNamePrinterAnalytics() {
    return InBin(L"/PrinterAnalytics.exe");
}

static std::wstring ToLower(std::wstring text) {
    for (wchar_t &character : text)
        if (character >= L'A' && character <= L'Z')
            character += L'a' - L'A';
    return text;
}

bool AppSettings::IsExternalAppPath(const std::wstring &path) {
    return ToLower(path).find(ToLower(GetExternalAppFolder())) != path.npos;
}

bool AppSettings::ExternalAppFolderExists() {
    return FileOperation::IsDirectory(GetExternalAppPathRegular()) ||
           FileOperation::IsDirectory(GetExternalAppPathSafe());
}

std::wstring AppSettings::MaintenanceConfigPathFileName() {
    const std::wstring file = MaintenanceConfigLocation() + MaintenanceConfigFileName();
    const std::wstring alternate = FileOperation::GetAbsolutePath(GetAlternateAppPath()) + file;
    return FileOperation::Exists(alternate) ? alternate
                                            : FileOperation::GetAbsolutePath(GetAppPath()) + file;
}

std::vector<std::wstring> AppSettings::GetQtSupportedFontTypes() {
    return {L"*.ttf", L"*.ttc", L"*.otf"};
}

std::vector<std::wstring> AppSettings::ScriptingGraphicFilesExtension() {
    return {L"bmp", L"jpeg", L"jpg", L"png", L"gif"};
}

std::vector<std::wstring> AppSettings::ScriptingUdfFilesExtension() { return {L"twx", L"qv2"}; }

std::vector<std::wstring> AppSettings::ScriptingLogFilesExtension() { return {L"csv"}; }

std::list<std::wstring> AppSettings::AppsScanPathList() const {
    return {
        GetAppPath() + L"/",   StorageCardAppPath() + L"/",        StoreAppPath() + L"/",
        L"../QtDev/ZEKOApps/", GetExternalAppPathRegular() + L"/", GetExternalAppPathSafe() + L"/"};
}

std::wstring AppSettings::FindFullAppDir(const std::wstring &appName) const {
    for (const std::wstring &folder : AppsScanPathList()) {
        std::wstring candidate = FileOperation::GetAbsolutePath(folder) + appName;
        if (FileOperation::IsDirectory(candidate))
            return candidate;
    }
    return appName;
}

std::list<std::string> AppSettings::ScanCommonModules(const std::wstring &folder) const {
    const std::wstring base = FileOperation::AppendDirSlash(FileOperation::GetAbsolutePath(folder));
    std::list<std::string> modules;
    for (const std::wstring &name : FileOperation::DirectoryListing(base))
        if (name.starts_with(CommonModulesPrefix()) && FileOperation::IsDirectory(base + name))
            modules.push_back(StringOperation::WStringToUtf8(base + name));
    return modules;
}

std::string AppSettings::LanguageJsonFilePath() const {
    return ":/" + componentName + "/translations";
}

std::list<std::string> AppSettings::LanguageFilePathList() const {
    std::list<std::string> folders{LanguageJsonFilePath()};

    std::list<std::string> modules = ScanCommonModules(L"./");
    if (modules.empty())
        modules = ScanCommonModules(L"../../../../QtCommon");
    for (const std::string &module : modules)
        folders.push_back(module + "/translations");

    for (const std::wstring &folder : AppsScanPathList()) {
        const std::wstring base = FileOperation::GetAbsolutePath(folder);
        for (const std::wstring &name : FileOperation::DirectoryListing(base))
            if (FileOperation::IsDirectory(base + name))
                folders.push_back(StringOperation::WStringToUtf8(base + name) + "/translations");
    }

    folders.push_back(std::filesystem::path(FilePaths::TranslationsPath) / componentName);
    folders.push_back(FilePaths::ErrorDetectorsTranslationsPath);
    return folders;
}
