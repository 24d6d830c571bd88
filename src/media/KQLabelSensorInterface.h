#pragma once

#include "media/LabelSensorInterface.h"
#include "property/Mirror.h"

/// The calibration of the label sensor for QML.
class KQLabelSensorInterface : public QObject {
    Q_OBJECT
    KQ_MODEL(KQLabelSensorInterface, LabelSensorInterface)
    KQ_MIRROR(bool, labelQualifiedAutoCalibration, qualifiedAutoCalibration)
    KQ_MIRROR(bool, calibrateLabelSensor, calibrateLabelSensor)
    KQ_MIRROR(uint, labelSensorCalibrationDone, calibrationDone)
    KQ_MIRROR(bool, sensorCalibrationMoreMenuActive, moreMenuActive)
    KQ_WRITABLE(bool, sensorCalibrationSensorPositionActive, sensorPositionActive)
    KQ_WRITABLE(bool, sensorCalibrationLabelRollTypeActive, labelRollTypeActive)
    KQ_WRITABLE(bool, sensorCalibrationThermalTransferMethodActive, thermalTransferMethodActive)
    KQ_COMMAND(setLabelSensorCalibrationState_MeasureLabelHeight,
               SetLabelSensorCalibrationState_MeasureLabelHeight)
    KQ_COMMAND(setLabelSensorCalibrationState_AtNoLabel, SetLabelSensorCalibrationState_AtNoLabel)
    KQ_COMMAND(setLabelSensorCalibrationState_AtLinerOnly,
               SetLabelSensorCalibrationState_AtLinerOnly)
    KQ_COMMAND(setLabelSensorCalibrationState_AtLabelOnly,
               SetLabelSensorCalibrationState_AtLabelOnly)
    KQ_COMMAND(setLabelSensorCalibrationState_CollectRuntimeData,
               SetLabelSensorCalibrationState_CollectRuntimeData)
    KQ_COMMAND(setLabelSensorCalibrationState_PerformAutoCalibration,
               SetLabelSensorCalibrationState_PerformAutoCalibration)
    KQ_COMMAND(setLabelSensorCalibrationState_CalibrationDone,
               SetLabelSensorCalibrationState_CalibrationDone)
    KQ_COMMAND(resetSensorIntensityFactoryDefault, ResetSensorIntensityFactoryDefault)
    KQ_COMMAND(verifyCalibration, VerifyCalibration)

public:
    using QObject::QObject;

    /// Only kept for the pages: whether one of them calibrates.
    Q_INVOKABLE void setLabelSensorCalibrationActiveState(bool isActive) { calibrates = isActive; }
    Q_INVOKABLE bool isLabelSensorCalibrationActive() const { return calibrates; }

private:
    bool calibrates = false;
};
