/*
 * Declares the plug-in that the host loads through Qt and drives by KQPluginInterface. Its one
 * member owns all facades and models.
 */
#pragma once

#include "framework/KQPluginInterface.h"

// A forward declaration suffices for the pointer and keeps the rows out of this header.
struct SettingsObjects;

/// The Settings application as a plug-in of the host.
class SettingsPlugin : public QObject, public KQPluginInterface {
    Q_OBJECT
    Q_PLUGIN_METADATA(IID "Talvo.ZEKOPlugins.SettingsPlugin")
    Q_INTERFACES(KQPluginInterface)

public:
    SettingsPlugin();
    ~SettingsPlugin() override;

    void Create(const QString &arguments, std::shared_ptr<QQmlApplicationEngine> engine) override;
    void Init(std::shared_ptr<PublishingPropertyManager> propertyManager,
              std::shared_ptr<VOXLServerAgent> serverAgent) override;
    void Close() override;

private:
    std::unique_ptr<SettingsObjects> objects;
};
