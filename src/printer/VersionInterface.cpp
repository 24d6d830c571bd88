#include "printer/VersionInterface.h"

#include "common/RootPath.h"
#include "core/platform/IniFileReader.h"
#include "media/WJJsonReader.h"

#include <QtGlobal>

static constexpr char DefaultProductName[] = "ZEKO Printer";
static constexpr unsigned AllPropertiesTimeoutMS = 3500;

static std::string FpgaVersion() {
    const std::wstring file = RootPath(std::wstring(L"/boot/fpga_version.ini"));
    return IniFileReader::ReadField(file, "FpgaVersion") + "." +
           IniFileReader::ReadField(file, "FpgaBuildNumber");
}

Bound<StringProperty> VersionInterface::BindProductName() const {
    auto row = FirmwareDriver::ProductInfo::ProductName;
    row.value = DefaultProductName;
    return BindLate(row, std::chrono::seconds(2));
}

VersionInterface::VersionInterface(const std::shared_ptr<PublishingPropertyManager> &manager,
                                   const std::shared_ptr<VOXLServerAgent> &client,
                                   const std::string &version, const std::string &buildNumber)
    : PrinterModel(manager, client), productName(BindProductName()) {
    namespace Own = Application::ProductInfo;
    qtVersion = Bind(Own::QtVersion, QT_VERSION_STR);
    qtBuildNumber = Bind(Own::QtBuildNumber, buildNumber);
    qtCommonVersion = Bind(Own::QtCommonVersion, version);
    qtCommonBuildNumber = Bind(Own::QtCommonBuildNumber, buildNumber);
    qtZEKOAppsVersion = Bind(Own::QtZEKOAppsVersion, version);
    qtZEKOAppsBuildNumber = Bind(Own::QtZEKOAppsBuildNumber, buildNumber);
    qtZEKOErrorDetectorsVersion = Bind(Own::QtZEKOErrorDetectorsVersion, version);
    qtZEKOErrorDetectorsBuildNumber = Bind(Own::QtZEKOErrorDetectorsBuildNumber, buildNumber);
    fpgaVersionNumber = Bind(Own::FPGAVersionNumber, FpgaVersion());
    printEngineVersion = Bind(Own::PrintEngineVersion, version);
    componentVersion = Bind(Own::ComponentVersion, version);
    componentBuildNumber = Bind(Own::ComponentBuildNumber, buildNumber);
}

static bool isComponentVersion(const PropertyGetResponse &response) {
    constexpr auto row = Application::ProductInfo::ComponentVersion;
    return response.GetGroup() == row.group && response.GetName() == row.name;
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
