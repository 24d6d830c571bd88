#include "printer/VersionInterface.h"

#include "FeatureNames.h"
#include "Names.h"
#include "core/Features.h"
#include "core/platform/IniFileReader.h"
#include "media/WJJsonReader.h"
#include "property/RootPath.h"

static constexpr char DefaultProductName[] = "ZEKO Printer";
static constexpr char DefaultVersion[] = "---";
static constexpr unsigned ProductNameTimeoutMS = 2000;
static constexpr unsigned AllPropertiesTimeoutMS = 3500;

static std::string FpgaVersion() {
    const std::wstring file = RootPath(std::wstring(L"/boot/fpga_version.ini"));
    return IniFileReader::ReadField(file, "FpgaVersion") + "." +
           IniFileReader::ReadField(file, "FpgaBuildNumber");
}

VersionInterface::VersionInterface(const std::shared_ptr<PublishingPropertyManager> &manager,
                                   const std::shared_ptr<VOXLServerAgent> &client,
                                   const std::string &version, const std::string &buildNumber)
    : client(client) {
    const auto has = [](const std::string &feature) {
        return Features::GetInstance()->Exists(feature);
    };
    const bool importsWandJ = has(FeatureNames::importWandJfiles);
    const bool importsWJ =
        has(FeatureNames::importJsonWJfiles) || has(FeatureNames::importLabelLibraryFiles);
    const std::string &group = PropertyGroups::ProductInfo;

    VOXLGetSetHelper::WaitUntilPropertyAvailable(client, ComponentIdentifiers::FirmwareDriver,
                                                 group, PropertyNames::ProductName,
                                                 ProductNameTimeoutMS);
    const PropertyBinder firmware(manager, client, ComponentIdentifiers::FirmwareDriver, group);
    firmware.Bind(productName, PropertyNames::ProductName, DefaultProductName);
    firmware.Bind(firmwareVersion, PropertyNames::ComponentVersion, DefaultVersion);

    const auto general = firmware.In(PropertyGroups::General);
    general.Bind(wjFileName, PropertyNames::WJFileName, "", importsWJ);
    general.Bind(dotsPerInch, PropertyNames::DotsPerInch, 0);

    const auto supplies = firmware.In(PropertyGroups::SubstratePrinterProperties);
    supplies.Bind(fileRevisionW, PropertyNames::FileRevisionW, DefaultVersion, importsWandJ);
    supplies.Bind(fileRevisionJ, PropertyNames::FileRevisionJ, DefaultVersion, importsWandJ);
    supplies.Bind(wjFileRevision, PropertyNames::WJFileRevision, DefaultVersion, importsWJ);

    const PropertyBinder system(manager, client, ComponentIdentifiers::PropertyServer, group);
    system.Bind(osVersion, PropertyNames::OSVersion, DefaultVersion);
    system.Bind(osBuildNumber, PropertyNames::OSBuildNumber, DefaultVersion);

    PropertyBinder(manager, client, ComponentIdentifiers::PerMainAndApps, group)
        .Bind(printEngineVersion, PropertyNames::PrintEngineVersion, version);

    const OwnProperties own(manager, group);
    own.Add(qtVersion, PropertyNames::QtVersion, DefaultVersion);
    own.Add(qtBuildNumber, PropertyNames::QtBuildNumber, buildNumber);
    own.Add(qtCommonVersion, PropertyNames::QtCommonVersion, version);
    own.Add(qtCommonBuildNumber, PropertyNames::QtCommonBuildNumber, buildNumber);
    own.Add(qtZEKOAppsVersion, PropertyNames::QtZEKOAppsVersion, version);
    own.Add(qtZEKOAppsBuildNumber, PropertyNames::QtZEKOAppsBuildNumber, buildNumber);
    own.Add(qtZEKOErrorDetectorsVersion, PropertyNames::QtZEKOErrorDetectorsVersion, version);
    own.Add(qtZEKOErrorDetectorsBuildNumber, PropertyNames::QtZEKOErrorDetectorsBuildNumber,
            buildNumber);
    own.Add(fpgaVersionNumber, PropertyNames::FPGAVersionNumber, FpgaVersion());
    own.Add(componentVersion, PropertyNames::ComponentVersion, version);
    own.Add(componentBuildNumber, PropertyNames::ComponentBuildNumber, buildNumber);
}

static bool isComponentVersion(const PropertyGetResponse &response) {
    return response.GetGroup() == PropertyGroups::ProductInfo &&
           response.GetName() == PropertyNames::ComponentVersion;
}

void VersionInterface::GetComponentVersionProperties(std::deque<std::string> &versions) const {
    if (!client)
        return;
    std::deque<PropertyGetResponse> responses;
    client->GetAllProperties(responses, AllPropertiesTimeoutMS);
    for (const auto &response : responses)
        if (isComponentVersion(response))
            versions.push_back(response.GetComponentString() + ": " + response.GetValue());
}

unsigned VersionInterface::GetInactiveDpi() const {
    return dotsPerInch->GetValue() == 300 ? 600 : 300;
}

std::string VersionInterface::GetInactiveWJFileRevision() const {
    std::string active = "600WJ", inactive = "300WJ";
    if (GetInactiveDpi() == 600)
        active.swap(inactive);
    std::string path = wjFileName->GetValue();
    const auto place = path.find(active);
    if (place == std::string::npos)
        return "0";
    const WJJsonReader reader(path.replace(place, active.size(), inactive),
                              WJJsonReader::HeaderOnly);
    return std::to_string(reader.IsLoaded() ? reader.GetFileVersion() : 0);
}
