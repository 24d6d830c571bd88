#include "mechanics/KQSensorsInfoInterface.h"

void KQSensorsInfoInterface::ConnectModel(const std::shared_ptr<KQSensorsInfoInterface> &facade,
                                          const std::shared_ptr<SensorsInfoInterface> &model) {
    if (!facade || !model)
        return;
    facade->model.Set(model);
    Follow(facade, model->headOpenError, &KQSensorsInfoInterface::headOpenChanged);
    Follow(facade, model->doorOpenError, &KQSensorsInfoInterface::doorOpenChanged);
    Follow(facade, model->headOpen, &KQSensorsInfoInterface::headDoorOpenChanged);
    Follow(facade, model->ribbonStallSensor, &KQSensorsInfoInterface::ribbonSensorChanged);
    Follow(facade, model->ribbonDirSensor, &KQSensorsInfoInterface::ribbonDirectionSensorChanged);
    Follow(facade, model->mediaSensor, &KQSensorsInfoInterface::mediaSensorChanged);
    Follow(facade, model->mediaSensorMoverHomeSensor,
           &KQSensorsInfoInterface::mediaSensorMoverHomeSensorChanged);
    Follow(facade, model->mediaTofSensorBlocked,
           &KQSensorsInfoInterface::mediaTofSensorBlockedChanged);
    Follow(facade, model->peelLabelTakenTofSensorBlocked,
           &KQSensorsInfoInterface::peelLabelTakenTofSensorBlockedChanged);
    Follow(facade, model->rewindFullSensor, &KQSensorsInfoInterface::rewindFullSensorChanged);
    Follow(facade, model->leadingEdgeSensor, &KQSensorsInfoInterface::leadingEdgeSensorChanged);
    Follow(facade, model->cutterHomeSensor, &KQSensorsInfoInterface::cutterHomeSensorChanged);
    Follow(facade, model->cutterAwaySensor, &KQSensorsInfoInterface::cutterAwaySensorChanged);
    Follow(facade, model->postPrintAccessoryPresent,
           &KQSensorsInfoInterface::accessoryPresentSensorChanged);
    Follow(facade, model->wiperSensor, &KQSensorsInfoInterface::wiperSensorChanged);
    Follow(facade, model->edgeNotchSensor, &KQSensorsInfoInterface::edgeNotchSensorChanged);
    Follow(facade, model->centerNotchSensor, &KQSensorsInfoInterface::centerNotchSensorChanged);
    Follow(facade, model->printheadLiftSensor, &KQSensorsInfoInterface::printHeadLiftSensorChanged);
    Follow(facade, model->printheadLiftSensor1,
           &KQSensorsInfoInterface::printheadLiftSensor1Changed);
    Follow(facade, model->printheadLiftSensor2,
           &KQSensorsInfoInterface::printheadLiftSensor2Changed);
    Follow(facade, model->ribbonOut, &KQSensorsInfoInterface::ribbonOutSensorChanged);
    Follow(facade, model->xyPinchSensor, &KQSensorsInfoInterface::xyPinchSensorChanged);
    Follow(facade, model->xyUnPinchSensor, &KQSensorsInfoInterface::xyUnpinchSensorChanged);
    Follow(facade, model->encoderLiftHomeSensor,
           &KQSensorsInfoInterface::encoderLiftHomeSensorChanged);
    Follow(facade, model->xyCrosswebHomeSensor, &KQSensorsInfoInterface::crosswebHomeSensorChanged);
    Follow(facade, model->ribbonClutchSensor, &KQSensorsInfoInterface::ribbonClutchSensorChanged);
    Follow(facade, model->endOfRollDetected, &KQSensorsInfoInterface::endOfRollDetectedChanged);
}

#include "moc_KQSensorsInfoInterface.cpp"
