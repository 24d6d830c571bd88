#pragma once

#include "mechanics/SensorsInfoInterface.h"
#include "property/Mirror.h"

/// The printer's sensors for QML.
class KQSensorsInfoInterface : public QObject {
    Q_OBJECT
    KQ_MODEL(KQSensorsInfoInterface, SensorsInfoInterface)
    KQ_MIRROR(bool, headOpen, headOpenError)
    KQ_MIRROR(bool, doorOpen, doorOpenError)
    KQ_MIRROR(bool, headDoorOpen, headOpen)
    KQ_MIRROR(bool, ribbonSensor, ribbonStallSensor)
    KQ_MIRROR(bool, ribbonDirectionSensor, ribbonDirSensor)
    KQ_MIRROR(bool, mediaSensor, mediaSensor)
    KQ_MIRROR(bool, mediaSensorMoverHomeSensor, mediaSensorMoverHomeSensor)
    KQ_MIRROR(bool, mediaTofSensorBlocked, mediaTofSensorBlocked)
    KQ_MIRROR(bool, peelLabelTakenTofSensorBlocked, peelLabelTakenTofSensorBlocked)
    KQ_MIRROR(bool, rewindFullSensor, rewindFullSensor)
    KQ_MIRROR(bool, leadingEdgeSensor, leadingEdgeSensor)
    KQ_MIRROR(bool, cutterHomeSensor, cutterHomeSensor)
    KQ_MIRROR(bool, cutterAwaySensor, cutterAwaySensor)
    KQ_MIRROR(bool, accessoryPresentSensor, postPrintAccessoryPresent)
    KQ_MIRROR(bool, wiperSensor, wiperSensor)
    KQ_MIRROR(bool, edgeNotchSensor, edgeNotchSensor)
    KQ_MIRROR(bool, centerNotchSensor, centerNotchSensor)
    KQ_MIRROR(bool, printHeadLiftSensor, printheadLiftSensor)
    KQ_MIRROR(bool, printheadLiftSensor1, printheadLiftSensor1)
    KQ_MIRROR(bool, printheadLiftSensor2, printheadLiftSensor2)
    KQ_MIRROR(bool, ribbonOutSensor, ribbonOut)
    KQ_MIRROR(bool, xyPinchSensor, xyPinchSensor)
    KQ_MIRROR(bool, xyUnpinchSensor, xyUnPinchSensor)
    KQ_MIRROR(bool, encoderLiftHomeSensor, encoderLiftHomeSensor)
    KQ_MIRROR(bool, crosswebHomeSensor, xyCrosswebHomeSensor)
    KQ_MIRROR(bool, ribbonClutchSensor, ribbonClutchSensor)
    KQ_MIRROR(bool, endOfRollDetected, endOfRollDetected)

public:
    using QObject::QObject;
};
