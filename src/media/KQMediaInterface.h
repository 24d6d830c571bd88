#pragma once

#include "property/Mirror.h"
#include "media/MediaModel.h"

#include <QTimer>

/// The loaded labels for QML. Whoever loads labels has 30 s to feed them.
class KQMediaInterface : public QObject {
    Q_OBJECT
    KQ_MIRROR(bool, mediaExists, mediaExists, false)
    KQ_MIRROR(uint, mediaRemaining, substrateRemainingPercent, 0)
    KQ_MIRROR(QString, mediaName, substratePartNumber, "")
    KQ_MIRROR(uint, mediaWidth, substrateWidth, 0)
    KQ_MIRROR(uint, mediaHeight, substrateHeight, 0)
    KQ_MIRROR(uint, substrateLinerWidth, substrateLinerWidth, 0)
    KQ_MIRROR(uint, mediaColor, substrateLabelColor, 0)
    KQ_MIRROR(uint, substrateLinerThickness, substrateLinerThickness, 0)
    KQ_MIRROR(bool, substrateIsInvalid, substrateIsInvalid, false)
    KQ_MIRROR(bool, substrateIsContinuous, substrateIsContinuous, false)
    KQ_MIRROR(bool, substrateIsDirectThermal, substrateIsDirectThermal, false)
    Q_PROPERTY(bool waitingForFeed READ waitingForFeed NOTIFY waitingForFeedChanged)

public:
    explicit KQMediaInterface(QObject *parent = nullptr);

    static void ConnectModel(const std::shared_ptr<KQMediaInterface> &facade,
                             const std::shared_ptr<MediaModel> &model);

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
    void setWaitingForFeed(bool value);

    ModelRef<MediaModel> model;
    QTimer feedTimer;
    bool waiting = false;
};
