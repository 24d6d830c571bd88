#pragma once

#include "core/platform/Worker.h"
#include "property/PropertyBinder.h"

/// The readings of the analog sensors. The printer has to be asked for each, which a thread does
/// while a page shows them.
class AnalogSensorsInfoInterface {
public:
    AnalogSensorsInfoInterface(const std::shared_ptr<PropertyManager> &manager,
                               const std::shared_ptr<VOXLServerAgent> &client);
    ~AnalogSensorsInfoInterface();

    void StartMonitorProperties();
    void StopMonitorProperties();

    std::shared_ptr<DoubleProperty> thermistorAmbientTemperature;
    std::shared_ptr<UInt32Property> gapSensor;
    std::shared_ptr<UInt32Property> centerNotchAnalogSensor;
    std::shared_ptr<UInt32Property> edgeNotchAnalogSensor;
    std::shared_ptr<UInt32Property> leadingEdgeAnalogSensor;
    std::shared_ptr<UInt32Property> mediaAnalogSensor;
    std::shared_ptr<UInt32Property> printHeadTemp;
    std::shared_ptr<DoubleProperty> printHeadVoltage;
    std::shared_ptr<DoubleProperty> batteryVoltage;
    std::shared_ptr<UInt32Property> inboardSensor;
    std::shared_ptr<UInt32Property> outboardSensor;
    std::shared_ptr<UInt32Property> inboardGapSensor;
    std::shared_ptr<UInt32Property> inboardEdgeNotchSensor;
    std::shared_ptr<UInt32Property> outboardGapSensor;
    std::shared_ptr<UInt32Property> outboardEdgeNotchSensor;
    std::shared_ptr<DoubleProperty> printHeadVoltageAdc;
    std::shared_ptr<DoubleProperty> printheadTemperature;
    std::shared_ptr<DoubleProperty> printheadTemperatureCmy;

private:
    struct State;

    const std::shared_ptr<State> state;
    Worker worker;
};
