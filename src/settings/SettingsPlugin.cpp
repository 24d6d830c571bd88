/*
 * Runs the Settings plug-in through its life. Create registers the QML pages and runs the rows
 * that build the facades, Init connects these to the printer, and Close releases them. Create has
 * to come before Init, which uses objects without asking whether it exists.
 */
#include "settings/SettingsPlugin.h"

#include "Subjects.h"
#include "core/platform/DebugZones.h"

static constexpr auto Module = "Talvo.ZEKOPlugins.Settings";

// Defined here, as is the destructor, because unique_ptr needs the complete SettingsObjects to
// delete it.
SettingsPlugin::SettingsPlugin() = default;

SettingsPlugin::~SettingsPlugin() { SettingsPlugin::Close(); }

static void RegisterPages() {
    for (const auto &[name, url] :
         {std::pair("SettingsSettings", "qrc:///Settings/SettingsSettings.qml"),
          std::pair("NetworkSettings", "qrc:///Settings/Network/NetworkSettings.qml"),
          std::pair("DiagnosticsSettings", "qrc:///Settings/Diagnostics/DiagnosticsSettings.qml"),
          std::pair("ExternalHardwareSettings", "qrc:///Settings/ExternalHardwareSettings.qml"),
          std::pair("PrinterAccessoryModeSettings",
                    "qrc:///Settings/PrinterAccessoryModeSettings.qml"),
          std::pair("RfidEncoderSettings", "qrc:///Settings/RfidEncoderSettings.qml")})
        qmlRegisterSingletonType(QUrl(url), Module, 1, 0, name);
    // A plain type, unlike the singletons above: each use in QML makes its own slider.
    qmlRegisterType(QUrl("qrc:///Settings/RfidPowerSlider.qml"), Module, 1, 0, "RfidPowerSlider");
}

void SettingsPlugin::Create(const QString &, std::shared_ptr<QQmlApplicationEngine> engine) {
    RegisterPages();
    objects = std::make_unique<SettingsObjects>(std::move(engine));
    RunRows(*objects, RowsOfSubjects(&Subject::settings));
}

void SettingsPlugin::Init(std::shared_ptr<PublishingPropertyManager> propertyManager,
                          std::shared_ptr<VOXLServerAgent> serverAgent) {
    if (!propertyManager || !serverAgent)
        return;
    DebugZoneSetupHelper::ConnectDebugZones(propertyManager);
    objects->Connect(propertyManager, serverAgent);
}

void SettingsPlugin::Close() {
    // Close may come without a Create. The objects themselves stay, since pages may still use
    // appInterface.
    if (objects)
        objects->Release();
}

#include "moc_SettingsPlugin.cpp"
