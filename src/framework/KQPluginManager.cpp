#include "framework/KQPluginManager.h"

#include "common/FileNames.h"
#include "common/OpenRegular.h"
#include "engine/FileOperation.h"
#include "engine/JobFileSystemStrings.h"
#include "framework/KQAppManager.h"
#include "property/AppSettings.h"

#include <QFile>

/// A library that misses a function is refused. It would end the program where it calls it.
static constexpr QLibrary::LoadHints Hints =
    QLibrary::ResolveAllSymbolsHint | QLibrary::PreventUnloadHint;

KQPluginManager::KQPluginManager(std::shared_ptr<VOXLPrinter> printer,
                                 std::shared_ptr<QQmlApplicationEngine> engine, QObject *parent)
    : QObject(parent), printer(std::move(printer)), engine(std::move(engine)) {
    nonAppLoader.setLoadHints(Hints);
}

KQPluginManager::~KQPluginManager() {
    for (const QString &appName : records.keys())
        unloadAppPlugin(appName);
    UnloadNonAppPlugin();
    // Their objects may hold the engine, which has to end before Qt does.
    for (const PluginDetails &details : std::as_const(records))
        if (details.loader)
            details.loader->unload();
    nonAppLoader.unload();
}

KQPluginManager::PluginType KQPluginManager::GetPluginType(const QString &text) {
    if (text == "LoadAlways")
        return LoadAlways;
    return text == "LoadWhenAppActive" ? LoadWhenAppActive : Other;
}

bool KQPluginManager::TakeUp(const KQInstalledApps &apps, int row) {
    // The pages of the first one open.
    if (apps.getAppIndex(apps.at(row, KQAppManager::AppName), KQAppManager::AppName) != row)
        return false;
    const PluginType type = GetPluginType(apps.at(row, KQAppManager::PluginType));
    const std::lock_guard lock(mutex);
    records[apps.at(row, KQAppManager::AppName)] = {
        .pluginPath = apps.at(row, KQAppManager::PluginName),
        .pluginArgs = apps.at(row, KQAppManager::PluginArgs),
        .pluginType = type,
        .appPath = apps.at(row, KQAppManager::AppPath),
        .loader = {}};
    return type == LoadAlways;
}

void KQPluginManager::createApps(const KQInstalledApps &apps) {
    for (int row = 0; row < static_cast<int>(apps.count()); ++row)
        if (TakeUp(apps, row))
            LoadAndCreate(apps.at(row, KQAppManager::AppName));
}

void KQPluginManager::updateApps(const KQInstalledApps &apps) {
    for (int row = 0; row < static_cast<int>(apps.count()); ++row)
        if (const QString appName = apps.at(row, KQAppManager::AppName);
            !Find(appName).loader && TakeUp(apps, row))
            loadAppPlugin(appName);
}

void KQPluginManager::initApps(const std::shared_ptr<PublishingPropertyManager> &newPropertyManager,
                               const std::shared_ptr<VOXLServerAgent> &newServerAgent) {
    QStringList created;
    {
        const std::lock_guard lock(mutex);
        connection = {newPropertyManager, newServerAgent};
        for (auto record = records.cbegin(); record != records.cend(); ++record)
            if (record->plugin)
                created += record.key();
    }
    for (const QString &appName : created)
        if (const PluginDetails details = Find(appName); !details.isClosed)
            details.plugin->Init(newPropertyManager, newServerAgent);
}

void KQPluginManager::loadAppPlugin(const QString &appName) {
    if (const auto [plugin, current] = LoadAndCreate(appName); plugin)
        plugin->Init(current.propertyManager, current.serverAgent);
}

void KQPluginManager::appExited(const QString &appName) {
    if (Find(appName).pluginType != LoadAlways)
        unloadAppPlugin(appName);
}

KQPluginManager::PluginDetails KQPluginManager::Find(const QString &appName) const {
    const std::lock_guard lock(mutex);
    return records.value(appName);
}

bool KQPluginManager::exists(const QString &appName) const {
    const std::lock_guard lock(mutex);
    return records.contains(appName);
}

std::shared_ptr<QPluginLoader> KQPluginManager::CreateQPluginLoader(const QString &appName,
                                                                    const QString &pluginPath) {
    const auto liesIn = [&pluginPath](const std::wstring &folder) {
        return pluginPath.contains(QString::fromStdWString(folder));
    };
    QString path = pluginPath;
    // A library on a USB volume must stay readable after the volume is gone.
    if (IsPlainFileName(appName.toStdString()) &&
        (liesIn(AppSettings::GetExternalAppPathRegular()) ||
         liesIn(AppSettings::GetExternalAppPathSafe()))) {
        const QString folder = QString::fromStdString(JobFileSystemStrings::Temp);
        const QString copy = folder + "/" + appName + "." +
                             QString::fromStdWString(AppSettings::AppPluginExtension());
        if (FileOperation::MakeDirectory(folder.toStdString()) &&
            FileOperation::CopyFile(pluginPath.toStdString(), copy.toStdString()))
            path = copy;
    }
    auto loader = std::make_shared<QPluginLoader>(path);
    loader->setLoadHints(Hints);
    return loader;
}

/// A library ends in the table of its sections, never in zeros. One that was copied by half may,
/// and would end the program.
static bool IsCutOff(const QString &library) {
    const QByteArray zeros(64, '\0');
    QFile file(library);
    return OpenRegular(file) && file.seek(std::max<qint64>(0, file.size() - zeros.size())) &&
           file.readAll() == zeros;
}

KQPluginManager::Created KQPluginManager::LoadAndCreate(const QString &appName) {
    PluginDetails details;
    {
        const std::lock_guard lock(mutex);
        const auto record = records.find(appName);
        if (record == records.end() || record->loader || record->pluginPath.isEmpty())
            return {};
        record->loader = CreateQPluginLoader(appName, record->pluginPath);
        details = *record;
    }
    if (IsCutOff(details.loader->fileName())) {
        qWarning().noquote() << "Cannot load" << appName + ": its library is cut off";
        return {};
    }
    auto *plugin = qobject_cast<KQPluginInterface *>(details.loader->instance());
    if (!plugin) {
        qWarning().noquote() << "Cannot load" << appName + ":" << details.loader->errorString();
        return {};
    }
    plugin->Create(details.pluginArgs + PluginArgsSeparator + details.appPath, engine);
    const std::lock_guard lock(mutex);
    records[appName].plugin = plugin;
    return {plugin, connection};
}

void KQPluginManager::unloadAppPlugin(const QString &appName) {
    KQPluginInterface *plugin = nullptr;
    {
        const std::lock_guard lock(mutex);
        const auto record = records.find(appName);
        if (record == records.end() || !record->plugin)
            return;
        record->isClosed = true;
        plugin = record->plugin;
    }
    plugin->Close();
}

KQPluginManager::Connection KQPluginManager::CurrentConnection() const {
    const std::lock_guard lock(mutex);
    return connection;
}

bool KQPluginManager::LoadNonAppPlugin(const QString &path) {
    if (nonAppLoader.isLoaded())
        UnloadNonAppPlugin();
    nonAppLoader.setFileName(path);
    if (!nonAppLoader.instance())
        return false;
    if (auto *plugin = qobject_cast<KQPluginInterface *>(nonAppLoader.instance())) {
        const Connection current = CurrentConnection();
        plugin->Create("", engine);
        plugin->Init(current.propertyManager, current.serverAgent);
    }
    return true;
}

void KQPluginManager::UnloadNonAppPlugin() {
    if (!nonAppLoader.isLoaded())
        return;
    if (auto *plugin = qobject_cast<KQPluginInterface *>(nonAppLoader.instance()))
        plugin->Close();
}

#include "moc_KQPluginManager.cpp"
