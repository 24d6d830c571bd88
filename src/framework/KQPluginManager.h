#pragma once

#include "framework/KQPluginInterface.h"

#include <QMap>
#include <QPluginLoader>

class KQInstalledApps;
class VOXLPrinter;

/// Loads the libraries of the apps and drives them. A library stays loaded until the process ends.
class KQPluginManager : public QObject {
    Q_OBJECT

public:
    static inline const QString PluginArgsSeparator = ";";

    KQPluginManager(std::shared_ptr<VOXLPrinter> printer,
                    std::shared_ptr<QQmlApplicationEngine> engine, QObject *parent = nullptr);
    ~KQPluginManager() override;

    /// Takes up the apps and creates those that are always loaded.
    void createApps(const KQInstalledApps &apps);
    /// Gives the connection to everything that is open, and to what comes later.
    void initApps(const std::shared_ptr<PublishingPropertyManager> &newPropertyManager,
                  const std::shared_ptr<VOXLServerAgent> &newServerAgent);
    /// Takes up apps that came later, or that moved before they were loaded.
    void updateApps(const KQInstalledApps &apps);

    /// An app is loaded at most once, also when it was closed since.
    Q_INVOKABLE void loadAppPlugin(const QString &appName);
    Q_INVOKABLE void appExited(const QString &appName);
    Q_INVOKABLE bool exists(const QString &appName) const;

    /// For a library that belongs to no app.
    bool LoadNonAppPlugin(const QString &path);
    void UnloadNonAppPlugin();

private:
    enum PluginType { Other, LoadAlways, LoadWhenAppActive };

    struct PluginDetails {
        QString pluginPath;
        QString pluginArgs;
        PluginType pluginType = Other;
        QString appPath;
        std::shared_ptr<QPluginLoader> loader;
        KQPluginInterface *plugin = nullptr; ///< only once it is created
        bool isClosed = false;               ///< for good
    };
    struct Connection {
        std::shared_ptr<PublishingPropertyManager> propertyManager;
        std::shared_ptr<VOXLServerAgent> serverAgent;
    };
    /// A new plug-in with the connection of that moment. Every later one reaches it by itself.
    struct Created {
        KQPluginInterface *plugin = nullptr;
        Connection connection;
    };

    static PluginType GetPluginType(const QString &text);
    /// Gives whether the app is always loaded.
    bool TakeUp(const KQInstalledApps &apps, int row);
    static std::shared_ptr<QPluginLoader> CreateQPluginLoader(const QString &appName,
                                                              const QString &pluginPath);
    /// Without a plug-in when the app has none or was loaded before.
    Created LoadAndCreate(const QString &appName);
    void unloadAppPlugin(const QString &appName);
    /// Empty for an unknown app.
    PluginDetails Find(const QString &appName) const;
    Connection CurrentConnection() const;

    const std::shared_ptr<VOXLPrinter> printer; ///< outlives the plug-ins
    const std::shared_ptr<QQmlApplicationEngine> engine;

    /// Guards what follows; not held while a plug-in works.
    mutable std::mutex mutex;
    Connection connection;
    QMap<QString, PluginDetails> records;

    QPluginLoader nonAppLoader;
};
