#pragma once

#include "core/AppUsageDataCollector.h"

#include <QObject>

class KQInstalledApps;

/// Counts for the printer's lifetime how often each app was started.
class KQAppUsageDataCollector : public QObject {
    Q_OBJECT

public:
    using QObject::QObject;

    static void ConnectModel(const std::shared_ptr<KQAppUsageDataCollector> &facade,
                             const std::shared_ptr<PropertyManager> &propertyManager,
                             const KQInstalledApps &apps);

    Q_INVOKABLE void resetCount();

public slots:
    void appLaunched(const QString &appName);

private:
    std::mutex mutex; ///< the map is filled while QML runs
    std::map<std::string, AppUsageDataCollector> collectors;
};
