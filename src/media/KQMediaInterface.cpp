#include "media/KQMediaInterface.h"

using namespace std::chrono_literals;

KQMediaInterface::KQMediaInterface(QObject *parent) : QObject(parent) {
    // The model tells both on any thread.
    connect(this, &KQMediaInterface::mediaDetected, this, &KQMediaInterface::startFeedTimer);
    connect(this, &KQMediaInterface::feedDetected, this, &KQMediaInterface::stopFeedTimer);
    connect(&feedTimer, &QTimer::timeout, this, &KQMediaInterface::feedTimerElapsed);
    feedTimer.setInterval(30s);
    feedTimer.setSingleShot(true);
}

void KQMediaInterface::tellMedia(bool waitsForFeed) {
    if (waitsForFeed)
        emit mediaDetected();
}

void KQMediaInterface::tellFeed(bool notLoaded) {
    if (!notLoaded)
        emit feedDetected();
}

void KQMediaInterface::startFeedTimer() {
    setWaitingForFeed(true);
    feedTimer.start();
}

void KQMediaInterface::stopFeedTimer() {
    if (!feedTimer.isActive())
        return;
    feedTimer.stop();
    setWaitingForFeed(false);
}

void KQMediaInterface::feedTimerElapsed() {
    setWaitingForFeed(false);
    Mirror::Write(model, &MediaModel::leadingEdgeError, true);
}

void KQMediaInterface::setWaitingForFeed(bool value) {
    waiting = value;
    emit waitingForFeedChanged();
}

#include "moc_KQMediaInterface.cpp"
