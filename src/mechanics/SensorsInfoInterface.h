#pragma once

#include "property/PropertyBinder.h"

/// The printer's sensors and switches that are either on or off.
class SensorsInfoInterface {
public:
    static std::shared_ptr<SensorsInfoInterface>
    Create(const std::shared_ptr<PropertyManager> &manager,
           const std::shared_ptr<VOXLServerAgent> &client);

    Bound<BoolProperty> headOpenError;
    Bound<BoolProperty> doorOpenError;
    Bound<BoolProperty> headOpen;
    Bound<BoolProperty> ribbonStallSensor;
    Bound<BoolProperty> ribbonDirSensor;
    Bound<BoolProperty> mediaSensor;
    Bound<BoolProperty> mediaSensorMoverHomeSensor;
    Bound<BoolProperty> mediaTofSensorBlocked;
    Bound<BoolProperty> peelLabelTakenTofSensorBlocked;
    Bound<BoolProperty> rewindFullSensor;
    Bound<BoolProperty> leadingEdgeSensor;
    Bound<BoolProperty> cutterHomeSensor;
    Bound<BoolProperty> cutterAwaySensor;
    Bound<BoolProperty> postPrintAccessoryPresent;
    Bound<BoolProperty> wiperSensor;
    Bound<BoolProperty> edgeNotchSensor;
    Bound<BoolProperty> centerNotchSensor;
    Bound<BoolProperty> printheadLiftSensor;
    Bound<BoolProperty> printheadLiftSensor1;
    Bound<BoolProperty> printheadLiftSensor2;
    Bound<BoolProperty> ribbonOut;
    Bound<BoolProperty> xyPinchSensor;
    Bound<BoolProperty> xyUnPinchSensor;
    Bound<BoolProperty> encoderLiftHomeSensor;
    Bound<BoolProperty> xyCrosswebHomeSensor;
    Bound<BoolProperty> ribbonClutchSensor;
    Bound<BoolProperty> endOfRollDetected;

private:
    explicit SensorsInfoInterface(const PropertyBinder &gpio);
};
