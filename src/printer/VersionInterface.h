#pragma once

#include "properties/Application.h"
#include "properties/FirmwareDriver.h"
#include "properties/PropertyServer.h"
#include "property/PrinterModel.h"
#include "property/PublishingPropertyManager.h"

#include <deque>

/// The versions of the printer, its software and its supply data.
class VersionInterface : public PrinterModel {
public:
    /// Waits up to two seconds for the printer to tell its name.
    VersionInterface(const std::shared_ptr<PublishingPropertyManager> &manager,
                     const std::shared_ptr<VOXLServerAgent> &client, const std::string &version,
                     const std::string &buildNumber);

    /// Appends "component: version" for each component of the printer service.
    void GetComponentVersionProperties(std::deque<std::string> &versions) const;
    /// The print resolution that is not in use.
    unsigned GetInactiveDpi() const;
    /// The revision of that resolution's supply data; "0" when it is not installed.
    std::string GetInactiveWJFileRevision() const;

    Bound<StringProperty> productName;
    Bound<StringProperty> osVersion = Bind(PropertyServer::ProductInfo::OSVersion);
    Bound<StringProperty> osBuildNumber = Bind(PropertyServer::ProductInfo::OSBuildNumber);
    Bound<StringProperty> qtVersion;
    Bound<StringProperty> qtBuildNumber;
    Bound<StringProperty> qtCommonVersion;
    Bound<StringProperty> qtCommonBuildNumber;
    Bound<StringProperty> qtZEKOAppsVersion;
    Bound<StringProperty> qtZEKOAppsBuildNumber;
    Bound<StringProperty> qtZEKOErrorDetectorsVersion;
    Bound<StringProperty> qtZEKOErrorDetectorsBuildNumber;
    Bound<StringProperty> firmwareVersion = Bind(FirmwareDriver::ProductInfo::ComponentVersion);
    Bound<StringProperty> fileRevisionW =
        Bind(FirmwareDriver::SubstratePrinterProperties::FileRevisionW);
    Bound<StringProperty> fileRevisionJ =
        Bind(FirmwareDriver::SubstratePrinterProperties::FileRevisionJ);
    Bound<StringProperty> wjFileRevision =
        Bind(FirmwareDriver::SubstratePrinterProperties::WJFileRevision);
    Bound<StringProperty> wjFileName = Bind(FirmwareDriver::General::WJFileName);
    Bound<StringProperty> fpgaVersionNumber;
    Bound<StringProperty> printEngineVersion;
    Bound<StringProperty> componentVersion; ///< of the application itself
    Bound<StringProperty> componentBuildNumber;
    Bound<UInt32Property> dotsPerInch = Bind(FirmwareDriver::General::DotsPerInch, 0);

private:
    Bound<StringProperty> BindProductName() const;
};
