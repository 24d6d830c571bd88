#pragma once

#include "media/MediaModel.h"
#include "property/Mirror.h"

#include <QTimer>

/// The loaded labels for QML. Whoever loads labels has 30 s to feed them.
class KQMediaInterface : public QObject {
    Q_OBJECT
    KQ_MODEL(KQMediaInterface, MediaModel)
    KQ_MIRROR(bool, mediaExists, mediaExists)
    KQ_MIRROR(uint, mediaRemaining, substrateRemainingPercent)
    KQ_MIRROR(QString, mediaName, substratePartNumber)
    KQ_MIRROR(uint, mediaWidth, substrateWidth)
    KQ_MIRROR(uint, mediaHeight, substrateHeight)
    KQ_MIRROR(uint, substrateLinerWidth, substrateLinerWidth)
    KQ_MIRROR(uint, mediaColor, substrateLabelColor)
    KQ_MIRROR(uint, substrateLinerThickness, substrateLinerThickness)
    KQ_MIRROR(bool, substrateIsInvalid, substrateIsInvalid)
    KQ_MIRROR(bool, substrateIsContinuous, substrateIsContinuous)
    KQ_MIRROR(bool, substrateIsDirectThermal, substrateIsDirectThermal)
    KQ_WATCH(mediaNotLoadedError, tellFeed)
    KQ_WATCH(waitingForFeed, tellMedia)
    Q_PROPERTY(bool waitingForFeed READ waitingForFeed NOTIFY waitingForFeedChanged)

public:
    explicit KQMediaInterface(QObject *parent = nullptr);

    bool waitingForFeed() const { return waiting; }

signals:
    void mediaDetected();
    void feedDetected();
    void waitingForFeedChanged();

public slots:
    void startFeedTimer();
    void stopFeedTimer();
    void feedTimerElapsed();

private:
    void tellMedia(bool waitsForFeed);
    void tellFeed(bool notLoaded);
    void setWaitingForFeed(bool value);

    QTimer feedTimer;
    bool waiting = false;
};
