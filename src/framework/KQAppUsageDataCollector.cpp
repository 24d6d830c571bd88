#include "framework/KQAppUsageDataCollector.h"

#include "framework/KQAppManager.h"

void KQAppUsageDataCollector::ConnectModel(const std::shared_ptr<KQAppUsageDataCollector> &facade,
                                           const std::shared_ptr<PropertyManager> &propertyManager,
                                           const KQInstalledApps &apps) {
    std::map<std::string, AppUsageDataCollector> counted;
    for (int row = 0; row < static_cast<int>(apps.count()); ++row) {
        const std::string name = apps.at(row, KQAppManager::AppName).toStdString();
        counted.try_emplace(name, name, propertyManager);
    }
    const std::lock_guard lock(facade->mutex);
    facade->collectors.swap(counted);
}

void KQAppUsageDataCollector::appLaunched(const QString &appName) {
    std::shared_ptr<UInt32Property> count;
    {
        const std::lock_guard lock(mutex);
        const auto found = collectors.find(appName.toStdString());
        if (found == collectors.end())
            return;
        count = found->second.launchCount;
    }
    count->SetValue(count->GetValue() + 1);
}

void KQAppUsageDataCollector::resetCount() {
    std::vector<std::shared_ptr<UInt32Property>> counts;
    {
        const std::lock_guard lock(mutex);
        for (const auto &[name, collector] : collectors)
            counts.push_back(collector.launchCount);
    }
    for (const auto &count : counts)
        count->SetValue(0);
}

#include "moc_KQAppUsageDataCollector.cpp"
