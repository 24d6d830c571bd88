#include "jobs/queue/KQPrintQueueManager.h"

using namespace std::chrono_literals;

KQPrintQueueManager::KQPrintQueueManager(QObject *parent) : QObject(parent) {
    connect(&timer, &QTimer::timeout, this, &KQPrintQueueManager::checkThumbnailView);
    timer.setInterval(500ms);
    timer.setSingleShot(true);
}

uint KQPrintQueueManager::numJobs() const {
    const auto queue = model.Get();
    return queue ? static_cast<uint>(queue->NumJobs()) : 0;
}

void KQPrintQueueManager::moveJobUp(uint i) {
    if (const auto queue = model.Get())
        queue->MoveJobUp(i);
}

void KQPrintQueueManager::moveJobDown(uint i) {
    if (const auto queue = model.Get())
        queue->MoveJobDown(i);
}

void KQPrintQueueManager::refreshJobsInQueue() {
    if (const auto queue = model.Get())
        queue->RefreshJobsInQueue();
}

void KQPrintQueueManager::refreshThumbnailView(uint pageIndex) {
    if (numJobs() == 0)
        return;
    awaitedPage = pageIndex;
    retries = 0;
    timer.start();
}

void KQPrintQueueManager::checkThumbnailView() {
    static constexpr uint MostRetries = 3;
    if (numJobs() == 0)
        return;
    if (!row.thumbnailAt(awaitedPage).isEmpty())
        refresh();
    else if (retries++ < MostRetries)
        timer.start();
}
