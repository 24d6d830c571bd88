#pragma once

#include "jobs/queue/KQPrintQueueObject.h"

#include <QTimer>

/// The print queue for QML.
class KQPrintQueueManager : public QObject {
    Q_OBJECT
    KQ_MODEL(KQPrintQueueManager, PrintQueue)
    KQ_FOLLOW(printQueueJobsUpdated, printQueueJobsUpdated)

    // In QML a size_t would be no number.
    Q_PROPERTY(uint numJobs READ numJobs NOTIFY printQueueJobsUpdated)
    Q_PROPERTY(QObject *object READ object NOTIFY printQueueJobsUpdated)

public:
    explicit KQPrintQueueManager(QObject *parent = nullptr);

    uint numJobs() const;
    QObject *object() { return model.Get() ? &row : nullptr; }

Q_SIGNALS:
    void printQueueJobsUpdated();

public Q_SLOTS:
    void moveJobUp(uint i);
    void moveJobDown(uint i);
    void refresh() { Q_EMIT printQueueJobsUpdated(); }
    /// Shows the queue again as soon as the page of the current job has a picture.
    void refreshThumbnailView(uint pageIndex);
    void checkThumbnailView();
    void refreshJobsInQueue();

private:
    KQPrintQueueObject row{model, this};
    QTimer timer{this};
    uint awaitedPage = 0;
    uint retries = 0;
};
