/*
 * Prepares the file system that the application expects of a printer. Folders come first, then the
 * supply data, the error logs and last the feature list, with paths taken from the property store
 * where a property names them. So the store has to be filled before. Later the same writing
 * function also keeps what others have sent.
 */
#include "simulator/PrinterFiles.h"

#include "ComponentIdentifiers.h"
#include "PropertyGroups.h"
#include "PropertyNames.h"
#include "common/ReplaceFile.h"
#include "common/RootPath.h"
#include "engine/FileOperation.h"
#include "engine/PlatformStrings.h"
#include "engine/StringOperation.h"
#include "simulator/ErrorLogs.h"
#include "simulator/Log.h"
#include "simulator/Profile.h"
#include "simulator/PropertyStore.h"

/// One label material with one ribbon.
static constexpr char SupplyData[] =
    R"({"header": {"dataRevision": 1, "formatRevision": 2},
"substrateWNumber": [{"wNumber": 1, "ribbon": [{"rNumber": 1, "panels": [{"printEnergy": 50}]}]}],
"substrateJNumber": []})";

// The replacement is tried only once the folder is there. Either failure ends in the same log line
// and false.
bool WritePrinterFile(const std::string &path, const std::string &content) {
    if (FileOperation::MakeDirectory(FileOperation::GetDirectory(path)) &&
        ReplaceFile(path, content))
        return true;
    Log("cannot write " + path);
    return false;
}

// Stops at the first folder or file that cannot be made, leaving what was made before in place.
bool MakePrinterFiles(const Profile &profile, PropertyStore &store) {
    const auto pathOf = [&](const std::string &component, const std::string &group,
                            const std::string &name) -> const std::string & {
        // Find gives null for an unknown key, so each property asked for here must be in the
        // table. One whose feature the printer lacks is still found, since the store keeps it as
        // not offered.
        return store.Find({component, group, name})->value;
    };
    std::vector<std::string> folders{
        PlatformStrings::Devices::UsbRootPath.string(),
        StringOperation::WStringToUtf8(PlatformStrings::FilePaths::AppBin),
        RootPath(std::string("/Store/Config")),
        pathOf(ComponentIdentifiers::JobHandler, PropertyGroups::PrintOperations,
               PropertyNames::PathToStoredJobs),
        pathOf(ComponentIdentifiers::JobHandler, PropertyGroups::PrintOperations,
               PropertyNames::PathToSpooledJobs),
        pathOf(ComponentIdentifiers::NetworkConfigManager, PropertyGroups::General,
               PropertyNames::CertificateStore),
        RootPath(std::string("/run"))};
    if (profile.Meets("sdCard"))
        folders.push_back(RootPath(std::string("/Storage_Card/Store")));
    for (const std::string &folder : folders) {
        if (!FileOperation::MakeDirectory(folder)) {
            Log("cannot make the folder " + folder);
            return false;
        }
    }
    // Both files start with the same supply data. One that exists is left alone, so an import
    // survives the next start.
    for (const std::string &name :
         {PropertyNames::WJFileName, PropertyNames::SecondaryWJFileName}) {
        const std::string &path =
            pathOf(ComponentIdentifiers::FirmwareDriver, PropertyGroups::General, name);
        // A newer one may have been imported.
        if (!FileOperation::Exists(path) && !WritePrinterFile(path, SupplyData))
            return false;
    }
    MakeErrorLogs(FileOperation::GetDirectory(pathOf(ComponentIdentifiers::PrinterAnalytics,
                                                     PropertyGroups::General,
                                                     PropertyNames::AnalyticsLogFileName)));
    const std::string features =
        StringOperation::WStringToUtf8(PlatformStrings::FilePaths::SystemFeaturesDir);
    // Written anew at each start, unlike the supply data, so it follows the present profile.
    return WritePrinterFile(features + "/systemfeatures.json", profile.ToJson());
}

std::string RfidLogPath() { return RootPath(std::string("/Store/Rfid/RfidLogFile.csv")); }

std::string ReceivedPath(const std::string &name) { return RootPath("/run/received/" + name); }

// The caller does not learn of a failure, which is only logged.
void KeepReceived(const std::string &name, const std::string &content) {
    WritePrinterFile(ReceivedPath(name), content);
}
