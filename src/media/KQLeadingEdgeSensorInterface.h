#pragma once

#include "media/LeadingEdgeSensorInterface.h"
#include "property/Mirror.h"

/// The calibration of the leading-edge sensor for QML.
class KQLeadingEdgeSensorInterface : public QObject {
    Q_OBJECT
    KQ_MODEL(KQLeadingEdgeSensorInterface, LeadingEdgeSensorInterface)
    KQ_MIRROR(bool, leadingEdgeSensorCalibrationDone, calibrationDone)
    KQ_MIRROR(bool, calibrateLeadingEdgeSensor, calibrate)
    KQ_MIRROR(uint, leadingEdgeSensorCalibrationMode, calibrationMode)
    KQ_MIRROR(bool, leadingEdgeCalibratedSaturatedIntensityValid, saturatedIntensityValid)
    KQ_COMMAND(resetLeadingEdgeUserSaturatedIntensityFactoryDefault,
               ResetLeadingEdgeUserSaturatedIntensityFactoryDefault)
    KQ_WATCH(reset, resetChanged)

public:
    using QObject::QObject;

signals:
    void resetChanged(bool isObeyed);
};
