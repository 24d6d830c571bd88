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

void KQMediaInterface::ConnectModel(const std::shared_ptr<KQMediaInterface> &facade,
                                    const std::shared_ptr<MediaModel> &model) {
    if (!facade || !model)
        return;
    facade->model.Set(model);
    Follow(facade, model->mediaExists, &KQMediaInterface::mediaExistsChanged);
    Follow(facade, model->substrateRemainingPercent, &KQMediaInterface::mediaRemainingChanged);
    Follow(facade, model->substratePartNumber, &KQMediaInterface::mediaNameChanged);
    Follow(facade, model->substrateWidth, &KQMediaInterface::mediaWidthChanged);
    Follow(facade, model->substrateHeight, &KQMediaInterface::mediaHeightChanged);
    Follow(facade, model->substrateLabelColor, &KQMediaInterface::mediaColorChanged);
    Follow(facade, model->substrateIsInvalid, &KQMediaInterface::substrateIsInvalidChanged);
    Follow(facade, model->substrateIsContinuous, &KQMediaInterface::substrateIsContinuousChanged);
    Follow(facade, model->substrateIsDirectThermal,
           &KQMediaInterface::substrateIsDirectThermalChanged);
    Follow(facade, model->substrateLinerWidth, &KQMediaInterface::substrateLinerWidthChanged);
    Follow(facade, model->substrateLinerThickness,
           &KQMediaInterface::substrateLinerThicknessChanged);

    Watch(facade, model->mediaNotLoadedError, [](KQMediaInterface &self) {
        if (!Mirror::Read<bool>(self.model, &MediaModel::mediaNotLoadedError, true))
            emit self.feedDetected();
    });
    Watch(facade, model->waitingForFeed, [](KQMediaInterface &self) {
        if (Mirror::Read<bool>(self.model, &MediaModel::waitingForFeed, false))
            emit self.mediaDetected();
    });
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
