#pragma once

#include <list>
#include <string>
#include <vector>

/// Where things live, who the running component is, and how long it waits for the printer service.
class AppSettings {
public:
    static AppSettings *GetInstance();

    // The identity is set at start-up, before anything reads it.
    void SetComponentName(const std::string &name) { componentName = name; }
    std::string ComponentName() const { return componentName; }
    void SetComponentIdentifier(std::string id) { componentIdentifier = std::move(id); }
    std::string GetComponentIdentifier() const { return componentIdentifier; }
    void SetComponentIdentifierString(std::string text) {
        componentIdentifierString = std::move(text);
    }
    std::string GetComponentIdentifierString() const { return componentIdentifierString; }
    unsigned ExternalPropertySubscriptionTimeoutMS() const { return subscriptionTimeoutMs; }
    void ExternalPropertySubscriptionTimeoutMS(unsigned ms) { subscriptionTimeoutMs = ms; }
    bool RunningOnTarget() const { return true; }

    /// The folders in which apps are looked for, each ending with "/".
    std::list<std::wstring> AppsScanPathList() const;
    /// The name itself when no such folder exists.
    std::wstring FindFullAppDir(const std::wstring &appName) const;
    /// The shared QML modules of a folder.
    std::list<std::string> ScanCommonModules(const std::wstring &folder) const;
    std::string LanguageJsonFilePath() const;
    std::list<std::string> LanguageFilePathList() const;

    static std::wstring AppBin();
    static std::wstring StorageDir();
    static std::wstring StorageCardAppPath();
    static std::wstring StorageCardStorePath();
    static std::wstring StoreAppPath();
    static std::wstring USBVolume1();
    static std::wstring DevDir() { return USBVolume1(); }
    static std::wstring ExternalStorage() { return USBVolume1(); }
    static std::wstring GetExternalAppPathRegular();
    static std::wstring GetExternalAppPathSafe();
    static std::wstring GetExternalAppFolder() { return L"/TalvoPrinterApps"; }
    static std::wstring GetAppPath() { return L"./ZEKOApps"; }
    static std::wstring GetAlternateAppPath() { return L"../../../../ZEKOApps"; }
    static std::wstring GetAlternateZekoAppsPath() { return L"../../../../artifacts/ZEKOApps"; }
    static std::wstring AppPreferencesPropertyFilename();
    static std::wstring AppPreferencesPropertyOverrideFilename();
    static std::wstring AppFontsDir() { return SystemFontsDir(); }
    static std::wstring SystemFontsDir();
    static std::wstring SystemDir();
    static std::wstring UserFontsDir();
    static std::wstring UserGraphicsDir();
    static std::wstring UserLogDir();
    static std::wstring SystemFeaturesFolder();
    static std::wstring SystemFeaturesFilePath();
    static std::wstring GetDefaultExternalJobPath();
    static std::wstring GetDefaultUSBVolumeName();
    static std::wstring GetDefaultUSBVolumeSafeName() { return L"HardDisk"; }
    static std::wstring GetDefaultUSBVolumeSafePath();
    /// The mounted USB volumes.
    static std::vector<std::wstring> GetAllUsbVolumes();
    static std::string GetComponentNamePerMain() { return "PerMain"; }
    static std::string GetComponentNameUpgradeUI() { return "UpgradeUI"; }
    static std::string GetComponentNameZplHost() { return "ZplHost"; }
    static std::wstring GetComponentNameComplianceHelper();
    static std::wstring GetComponentNamePrinterAnalytics();
    static bool IsExternalAppPath(const std::wstring &path);
    static bool ExternalAppFolderExists();
    static std::wstring MaintenanceConfigLocation() { return L"/Settings/Maintenance/Config/"; }
    static std::wstring MaintenanceConfigFileName() { return L"maintenanceconfig.json"; }
    static std::wstring MaintenanceConfigPathFileName();
    static std::wstring CommonModulesPrefix() { return L"KC"; }
    static bool IsShipBuild() { return true; }

    // Extensions have no dot.
    static std::wstring AppPluginExtension() { return L"dll"; }
    static std::wstring PrnExtension() { return L"prn"; }
    static std::wstring ScriptingFontExtension() { return L"ttf"; }
    static std::wstring TWXExtension() { return L"twx"; }
    static std::wstring TWKExtension() { return L"twk"; }
    static int FileExtensionOffset() { return 1; }
    static std::wstring FileNameDelimiter() { return L"/\\"; }
    static std::vector<std::wstring> GetQtSupportedFontTypes();
    static std::vector<std::wstring> ScriptingGraphicFilesExtension();
    static std::vector<std::wstring> ScriptingUdfFilesExtension();
    static std::vector<std::wstring> ScriptingLogFilesExtension();

private:
    AppSettings() = default;

    std::string componentName;
    std::string componentIdentifier;
    std::string componentIdentifierString;
    unsigned subscriptionTimeoutMs = 3000;
};
