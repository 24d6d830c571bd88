#pragma once

#include "mechanics/AnalogSensorsInfoInterface.h"
#include "property/Mirror.h"

/// The readings of the analog sensors for QML. A page that shows them starts the monitoring and
/// stops it when it is left.
class KQAnalogSensorsInfoInterface : public QObject {
    Q_OBJECT
    KQ_MODEL(KQAnalogSensorsInfoInterface, AnalogSensorsInfoInterface)
    KQ_MIRROR(uint, ambientTemperature, thermistorAmbientTemperature)
    KQ_MIRROR(uint, gapSensor, gapSensor)
    KQ_MIRROR(uint, centerNotchAnalogSensor, centerNotchAnalogSensor)
    KQ_MIRROR(uint, edgeNotchAnalogSensor, edgeNotchAnalogSensor)
    KQ_MIRROR(uint, leadingEdgeAnalogSensor, leadingEdgeAnalogSensor)
    KQ_MIRROR(uint, mediaAnalogSensor, mediaAnalogSensor)
    KQ_MIRROR(uint, printHeadTemp, printHeadTemp)
    KQ_MIRROR(uint, inboardValue, inboardSensor)
    KQ_MIRROR(uint, outboardValue, outboardSensor)
    KQ_MIRROR(double, printHeadVoltage, printHeadVoltage)
    KQ_MIRROR(double, batteryVoltage, batteryVoltage)
    KQ_MIRROR(uint, inboardGapSensorValue, inboardGapSensor)
    KQ_MIRROR(uint, inboardNotchSensorValue, inboardEdgeNotchSensor)
    KQ_MIRROR(uint, outboardGapSensorValue, outboardGapSensor)
    KQ_MIRROR(uint, outboardNotchSensorValue, outboardEdgeNotchSensor)
    KQ_MIRROR(double, printHeadVoltageAdcValue, printHeadVoltageAdc)
    KQ_MIRROR(double, printHeadTemperatureMonoValue, printheadTemperature)
    KQ_MIRROR(double, printHeadTemperatureCmyValue, printheadTemperatureCmy)
    KQ_COMMAND(startMonitoringSensors, StartMonitorProperties)
    KQ_COMMAND(stopMonitoringSensors, StopMonitorProperties)

public:
    using QObject::QObject;
};
