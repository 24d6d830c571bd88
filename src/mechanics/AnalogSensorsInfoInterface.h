#pragma once

#include "core/platform/Worker.h"
#include "properties/Application.h"
#include "property/PrinterModel.h"

/// The readings of the analog sensors. The printer has to be asked for each, which a thread does
/// while a page shows them.
class AnalogSensorsInfoInterface : public PrinterModel {
public:
    AnalogSensorsInfoInterface(const std::shared_ptr<PropertyManager> &manager,
                               const std::shared_ptr<VOXLServerAgent> &client);
    ~AnalogSensorsInfoInterface();

    void StartMonitorProperties();
    void StopMonitorProperties();

    Bound<DoubleProperty> thermistorAmbientTemperature =
        Bind(Application::PollingList::ThermistorAmbientTemperature);
    Bound<UInt32Property> gapSensor = Bind(Application::PollingList::GapSensor);
    Bound<UInt32Property> centerNotchAnalogSensor =
        Bind(Application::PollingList::CenterNotchAnalogSensor);
    Bound<UInt32Property> edgeNotchAnalogSensor =
        Bind(Application::PollingList::EdgeNotchAnalogSensor);
    Bound<UInt32Property> leadingEdgeAnalogSensor =
        Bind(Application::PollingList::LeadingEdgeAnalogSensor);
    Bound<UInt32Property> mediaAnalogSensor = Bind(Application::PollingList::MediaAnalogSensor);
    Bound<UInt32Property> printHeadTemp = Bind(Application::PollingList::PrintHeadTemp);
    Bound<DoubleProperty> printHeadVoltage = Bind(Application::PollingList::PrintHeadVoltage);
    Bound<DoubleProperty> batteryVoltage = Bind(Application::PollingList::BatteryVoltage);
    Bound<UInt32Property> inboardSensor = Bind(Application::PollingList::InboardSensor);
    Bound<UInt32Property> outboardSensor = Bind(Application::PollingList::OutboardSensor);
    Bound<UInt32Property> inboardGapSensor = Bind(Application::PollingList::InboardGapSensor);
    Bound<UInt32Property> inboardEdgeNotchSensor =
        Bind(Application::PollingList::InboardEdgeNotchSensor);
    Bound<UInt32Property> outboardGapSensor = Bind(Application::PollingList::OutboardGapSensor);
    Bound<UInt32Property> outboardEdgeNotchSensor =
        Bind(Application::PollingList::OutboardEdgeNotchSensor);
    Bound<DoubleProperty> printHeadVoltageAdc = Bind(Application::PollingList::PrintHeadVoltageAdc);
    Bound<DoubleProperty> printheadTemperature =
        Bind(Application::PollingList::PrintheadTemperature);
    Bound<DoubleProperty> printheadTemperatureCmy =
        Bind(Application::PollingList::PrintheadTemperatureCmy);

private:
    struct State;

    const std::shared_ptr<State> state;
    Worker worker;
};
