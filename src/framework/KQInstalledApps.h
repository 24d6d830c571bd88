#pragma once

#include <QObject>
#include <QStringList>

#include <mutex>

/// The table of apps for QML: a row for each, the visible ones first. Columns are those of
/// KQAppManager::AppDetailsOrder.
class KQInstalledApps : public QObject {
    Q_OBJECT

public:
    void SetInstalledAppsList(const QList<QStringList> &visible, const QList<QStringList> &hidden);

    Q_INVOKABLE uint visibleCount() const;
    Q_INVOKABLE uint count() const;
    /// Empty outside the table.
    Q_INVOKABLE QString at(int i, int j) const;
    /// The first row with this text in the column, or -1.
    Q_INVOKABLE int getAppIndex(const QString &fieldName, int fieldIndex) const;

private:
    mutable std::mutex mutex; ///< the connection thread reads the table too
    QList<QStringList> rows;
    uint visibleRows = 0;
};
