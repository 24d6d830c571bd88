#include "framework/KQInstalledApps.h"

void KQInstalledApps::SetInstalledAppsList(const QList<QStringList> &visible,
                                           const QList<QStringList> &hidden) {
    const std::lock_guard lock(mutex);
    rows = visible + hidden;
    visibleRows = static_cast<uint>(visible.size());
}

uint KQInstalledApps::visibleCount() const {
    const std::lock_guard lock(mutex);
    return visibleRows;
}

uint KQInstalledApps::count() const {
    const std::lock_guard lock(mutex);
    return static_cast<uint>(rows.size());
}

QString KQInstalledApps::at(int i, int j) const {
    const std::lock_guard lock(mutex);
    return rows.value(i).value(j);
}

int KQInstalledApps::getAppIndex(const QString &fieldName, int fieldIndex) const {
    const std::lock_guard lock(mutex);
    for (int i = 0; i < rows.size(); ++i)
        if (fieldIndex >= 0 && fieldIndex < rows[i].size() && rows[i][fieldIndex] == fieldName)
            return i;
    return -1;
}

#include "moc_KQInstalledApps.cpp"
