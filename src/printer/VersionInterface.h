#pragma once

#include "property/PropertyBinder.h"
#include "property/PublishingPropertyManager.h"

#include <deque>

/// The versions of the printer, its software and its supply data.
class VersionInterface {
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
    Bound<StringProperty> osVersion;
    Bound<StringProperty> osBuildNumber;
    std::shared_ptr<StringProperty> qtVersion;
    std::shared_ptr<StringProperty> qtBuildNumber;
    std::shared_ptr<StringProperty> qtCommonVersion;
    std::shared_ptr<StringProperty> qtCommonBuildNumber;
    std::shared_ptr<StringProperty> qtZEKOAppsVersion;
    std::shared_ptr<StringProperty> qtZEKOAppsBuildNumber;
    std::shared_ptr<StringProperty> qtZEKOErrorDetectorsVersion;
    std::shared_ptr<StringProperty> qtZEKOErrorDetectorsBuildNumber;
    Bound<StringProperty> firmwareVersion;
    Bound<StringProperty> fileRevisionW;
    Bound<StringProperty> fileRevisionJ;
    Bound<StringProperty> wjFileRevision;
    Bound<StringProperty> wjFileName;
    std::shared_ptr<StringProperty> fpgaVersionNumber;
    Bound<StringProperty> printEngineVersion;
    std::shared_ptr<StringProperty> componentVersion; ///< of the application itself
    std::shared_ptr<StringProperty> componentBuildNumber;
    Bound<UInt32Property> dotsPerInch;

private:
    const std::shared_ptr<VOXLServerAgent> client;
};
