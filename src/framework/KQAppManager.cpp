#include "framework/KQAppManager.h"

#include "FeatureNames.h"
#include "core/Features.h"
#include "framework/AppManagerInterface.h"
#include "property/AppSettings.h"

#include <QDir>

KQAppManager::KQAppManager(QObject *parent) : QObject(parent) {
    const bool internalOnly = Features::GetInstance()->Exists(FeatureNames::noExternalApps);
    for (const std::wstring &path : AppSettings::GetInstance()->AppsScanPathList()) {
        const QDir folder(QString::fromStdWString(path));
        const std::wstring root = folder.isRelative() ? folder.absolutePath().toStdWString() : path;
        if (!internalOnly || !AppSettings::IsExternalAppPath(root))
            roots.push_back(root);
    }
    BuildAppsDetails();
}

void KQAppManager::BuildAppsDetails() {
    QList<QStringList> visible;
    QList<QStringList> hidden;
    for (const AppConfig &app : AppManagerInterface(roots).BuildAppsDetails()) {
        QStringList row;
        for (const std::string &field :
             {app.name, app.appPath, app.version, app.buttonQml, app.qml, app.qmlArguments,
              app.appType, app.arguments, app.plugin, app.pluginType})
            row.append(QString::fromStdString(field));
        const bool isHidden = app.appType == AppConfigParser::appTypeBackground ||
                              app.appType == AppConfigParser::appTypeHidden;
        (isHidden ? hidden : visible).append(row);
    }
    apps.SetInstalledAppsList(visible, hidden);
    emit appsListed();
    NotifyQml();
}

void KQAppManager::SetHidden(const QString &appName, bool hidden) {
    AppManagerInterface(roots).hideApp(appName.toStdString(), hidden);
    BuildAppsDetails();
}

#include "moc_KQAppManager.cpp"
