#pragma once

#include "framework/KQInstalledApps.h"

#include <list>
#include <string>

/// The installed apps for QML.
class KQAppManager : public QObject {
    Q_OBJECT
    Q_PROPERTY(uint appsCount READ appsCount NOTIFY appDetailsChanged)
    Q_PROPERTY(uint visibleAppsCount READ visibleAppsCount NOTIFY appDetailsChanged)
    Q_PROPERTY(QString qmlFilePrefix READ qmlFilePrefix NOTIFY appDetailsChanged)
    Q_PROPERTY(QString qmlUrlPrefix READ qmlUrlPrefix NOTIFY appDetailsChanged)
    Q_PROPERTY(QObject *installedApps READ installedApps NOTIFY appDetailsChanged)

public:
    /// The columns of the table.
    enum AppDetailsOrder {
        AppName,
        AppPath,
        Version,
        ButtonQml,
        QmlName,
        QmlArguments,
        AppType,
        PluginArgs,
        PluginName,
        PluginType,
        LanguagesSupported,
    };
    Q_ENUM(AppDetailsOrder)

    explicit KQAppManager(QObject *parent);

    void BuildAppsDetails();
    void NotifyQml() { emit appDetailsChanged(); }
    const KQInstalledApps &GetInstalledAppsDetails() const { return apps; }

    uint appsCount() const { return apps.count(); }
    uint visibleAppsCount() const { return apps.visibleCount(); }
    QString qmlFilePrefix() const { return ":/"; }
    QString qmlUrlPrefix() const { return "qrc:///"; }
    QObject *installedApps() { return &apps; }

public slots:
    void refreshAppsDetails() { BuildAppsDetails(); }
    void showApp(const QString &appName) { SetHidden(appName, false); }
    void hideApp(const QString &appName) { SetHidden(appName, true); }

signals:
    void appDetailsChanged();
    void jumpToApp(QString app, int args);
    /// Comes before QML learns of the apps: their pages lie in their libraries.
    void appsListed();

private:
    void SetHidden(const QString &appName, bool hidden);

    KQInstalledApps apps;
    std::list<std::wstring> roots;
};
