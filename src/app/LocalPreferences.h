#pragma once

#include "property/PropertyBinder.h"

/// Settings of this controller, which survive a restart. The addresses of manufacturing are empty
/// until the preference files name them.
class LocalPreferences {
public:
    explicit LocalPreferences(const std::shared_ptr<PropertyManager> &manager);

    std::shared_ptr<StringProperty> mfgCalDataPath;
    std::shared_ptr<StringProperty> printerIPAddress;
    std::shared_ptr<StringProperty> mfgReportStoragePath;
    std::shared_ptr<StringProperty> mfgLabelLibraryServerIp;
    std::shared_ptr<StringProperty> mfgLabelLibraryServerPath;
    std::shared_ptr<BoolProperty> mfgMode;
    std::shared_ptr<BoolProperty> emulateSupplies;
    std::shared_ptr<BoolProperty> printerIsUSBConnected;
};
