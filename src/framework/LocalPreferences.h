#pragma once

#include "properties/Application.h"
#include "property/PrinterModel.h"

#include <QDir>

/// Settings of this controller, which survive a restart. The addresses of manufacturing are empty
/// until the preference files name them.
class LocalPreferences : public PrinterModel {
public:
    explicit LocalPreferences(const std::shared_ptr<PropertyManager> &manager)
        : PrinterModel(manager, nullptr) {}

    Bound<StringProperty> mfgCalDataPath =
        Bind(Application::LocalPreferences::MfgCalDataPath,
             QDir::current().filePath("MfgCalData").toStdString());
    Bound<StringProperty> printerIPAddress = Bind(Application::LocalPreferences::PrinterIPAddress);
    Bound<StringProperty> mfgReportStoragePath =
        Bind(Application::LocalPreferences::MfgReportStoragePath);
    Bound<StringProperty> mfgLabelLibraryServerIp =
        Bind(Application::LocalPreferences::MfgLabelLibraryServerIp);
    Bound<StringProperty> mfgLabelLibraryServerPath =
        Bind(Application::LocalPreferences::MfgLabelLibraryServerPath);
    Bound<BoolProperty> mfgMode = Bind(Application::LocalPreferences::MfgMode);
    Bound<BoolProperty> emulateSupplies = Bind(Application::LocalPreferences::EmulateSupplies);
    Bound<BoolProperty> printerIsUSBConnected =
        Bind(Application::LocalPreferences::PrinterIsUSBConnected);
};
