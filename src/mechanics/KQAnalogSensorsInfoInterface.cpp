#include "mechanics/KQAnalogSensorsInfoInterface.h"

void KQAnalogSensorsInfoInterface::startMonitoringSensors() {
    if (const auto sensors = model.Get())
        sensors->StartMonitorProperties();
}

void KQAnalogSensorsInfoInterface::stopMonitoringSensors() {
    if (const auto sensors = model.Get())
        sensors->StopMonitorProperties();
}

#include "moc_KQAnalogSensorsInfoInterface.cpp"
