#pragma once

#include "property/Mirror.h"
#include "mechanics/AnalogSensorsInfoInterface.h"

/// The readings of the analog sensors for QML. A page that shows them starts the monitoring and
/// stops it when it is left.
class KQAnalogSensorsInfoInterface : public QObject {
    Q_OBJECT
    KQ_MIRROR(uint, ambientTemperature, thermistorAmbientTemperature, 0)
    KQ_MIRROR(uint, gapSensor, gapSensor, 0)
    KQ_MIRROR(uint, centerNotchAnalogSensor, centerNotchAnalogSensor, 0)
    KQ_MIRROR(uint, edgeNotchAnalogSensor, edgeNotchAnalogSensor, 0)
    KQ_MIRROR(uint, leadingEdgeAnalogSensor, leadingEdgeAnalogSensor, 0)
    KQ_MIRROR(uint, mediaAnalogSensor, mediaAnalogSensor, 0)
    KQ_MIRROR(uint, printHeadTemp, printHeadTemp, 0)
    KQ_MIRROR(uint, inboardValue, inboardSensor, 0)
    KQ_MIRROR(uint, outboardValue, outboardSensor, 0)
    KQ_MIRROR(double, printHeadVoltage, printHeadVoltage, 0)
    KQ_MIRROR(double, batteryVoltage, batteryVoltage, 0)
    KQ_MIRROR(uint, inboardGapSensorValue, inboardGapSensor, 0)
    KQ_MIRROR(uint, inboardNotchSensorValue, inboardEdgeNotchSensor, 0)
    KQ_MIRROR(uint, outboardGapSensorValue, outboardGapSensor, 0)
    KQ_MIRROR(uint, outboardNotchSensorValue, outboardEdgeNotchSensor, 0)
    KQ_MIRROR(double, printHeadVoltageAdcValue, printHeadVoltageAdc, 0)
    KQ_MIRROR(double, printHeadTemperatureMonoValue, printheadTemperature, 0)
    KQ_MIRROR(double, printHeadTemperatureCmyValue, printheadTemperatureCmy, 0)

public:
    using QObject::QObject;

    static void ConnectModel(const std::shared_ptr<KQAnalogSensorsInfoInterface> &facade,
                             const std::shared_ptr<AnalogSensorsInfoInterface> &model);

public slots:
    void startMonitoringSensors();
    void stopMonitoringSensors();

private:
    ModelRef<AnalogSensorsInfoInterface> model;
};
