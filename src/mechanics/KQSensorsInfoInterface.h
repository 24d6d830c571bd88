#pragma once

#include "property/Mirror.h"
#include "mechanics/SensorsInfoInterface.h"

/// The printer's sensors for QML.
class KQSensorsInfoInterface : public QObject {
    Q_OBJECT
    KQ_MIRROR(bool, headOpen, headOpenError, false)
    KQ_MIRROR(bool, doorOpen, doorOpenError, false)
    KQ_MIRROR(bool, headDoorOpen, headOpen, false)
    KQ_MIRROR(bool, ribbonSensor, ribbonStallSensor, false)
    KQ_MIRROR(bool, ribbonDirectionSensor, ribbonDirSensor, false)
    KQ_MIRROR(bool, mediaSensor, mediaSensor, false)
    KQ_MIRROR(bool, mediaSensorMoverHomeSensor, mediaSensorMoverHomeSensor, false)
    KQ_MIRROR(bool, mediaTofSensorBlocked, mediaTofSensorBlocked, false)
    KQ_MIRROR(bool, peelLabelTakenTofSensorBlocked, peelLabelTakenTofSensorBlocked, false)
    KQ_MIRROR(bool, rewindFullSensor, rewindFullSensor, false)
    KQ_MIRROR(bool, leadingEdgeSensor, leadingEdgeSensor, false)
    KQ_MIRROR(bool, cutterHomeSensor, cutterHomeSensor, false)
    KQ_MIRROR(bool, cutterAwaySensor, cutterAwaySensor, false)
    KQ_MIRROR(bool, accessoryPresentSensor, postPrintAccessoryPresent, false)
    KQ_MIRROR(bool, wiperSensor, wiperSensor, false)
    KQ_MIRROR(bool, edgeNotchSensor, edgeNotchSensor, false)
    KQ_MIRROR(bool, centerNotchSensor, centerNotchSensor, false)
    KQ_MIRROR(bool, printHeadLiftSensor, printheadLiftSensor, false)
    KQ_MIRROR(bool, printheadLiftSensor1, printheadLiftSensor1, false)
    KQ_MIRROR(bool, printheadLiftSensor2, printheadLiftSensor2, false)
    KQ_MIRROR(bool, ribbonOutSensor, ribbonOut, false)
    KQ_MIRROR(bool, xyPinchSensor, xyPinchSensor, false)
    KQ_MIRROR(bool, xyUnpinchSensor, xyUnPinchSensor, false)
    KQ_MIRROR(bool, encoderLiftHomeSensor, encoderLiftHomeSensor, false)
    KQ_MIRROR(bool, crosswebHomeSensor, xyCrosswebHomeSensor, false)
    KQ_MIRROR(bool, ribbonClutchSensor, ribbonClutchSensor, false)
    KQ_MIRROR(bool, endOfRollDetected, endOfRollDetected, false)

public:
    using QObject::QObject;

    static void ConnectModel(const std::shared_ptr<KQSensorsInfoInterface> &facade,
                             const std::shared_ptr<SensorsInfoInterface> &model);

private:
    ModelRef<SensorsInfoInterface> model;
};
