#include "mechanics/AnalogSensorsInfoInterface.h"

#include "engine/Events.h"
#include "properties/FirmwareDriver.h"
#include "property/AskPrinter.h"

static constexpr unsigned PauseMS = 500;
static constexpr unsigned TimeoutMS = 1000;
static constexpr auto Refresh = FirmwareDriver::General::TriggerAdcValueRefresh;

struct AnalogSensorsInfoInterface::State {
    enum Bits { Monitor = 1, Stop = 2 };

    const std::shared_ptr<VOXLServerAgent> client;
    std::weak_ptr<BoolProperty> refresh{};
    std::vector<std::function<void()>> readings{};
    Event event{false};

    void ReadAll() const {
        if (!refresh.expired())
            client->SetRemotePropertyValue(Refresh.component, Refresh.group, Refresh.name, "true");
        for (const auto &read : readings)
            if (!event.IsSignalled(Stop))
                read();
    }

    void Run() {
        while (!(event.WaitAny(Monitor | Stop) & Stop)) {
            ReadAll();
            event.WaitAny(Stop, PauseMS);
        }
    }
};

AnalogSensorsInfoInterface::AnalogSensorsInfoInterface(
    const std::shared_ptr<PropertyManager> &manager, const std::shared_ptr<VOXLServerAgent> &client)
    : PrinterModel(manager, client), state(new State{client}), worker(3) {
    namespace Sensors = FirmwareDriver::Sensors;
    namespace Printhead = FirmwareDriver::PrintheadControlSubSystem;
    const auto read = [&]<typename P>(const Bound<P> &reading, const PropertyRow<P> &row) {
        if (client && Features::GetInstance()->Meet(row.feature))
            state->readings.push_back([client, reading, row] {
                // One that fails reads 0.
                reading->SetValue(AskPrinter(client, row, TimeoutMS).value_or(0));
            });
    };
    read(thermistorAmbientTemperature, Sensors::ThermistorAmbientTemperature);
    read(gapSensor, Sensors::GapSensor);
    read(centerNotchAnalogSensor, Sensors::CenterNotchAnalogSensor);
    read(edgeNotchAnalogSensor, Sensors::EdgeNotchAnalogSensor);
    read(leadingEdgeAnalogSensor, Sensors::LeadingEdgeAnalogSensor);
    read(mediaAnalogSensor, Sensors::MediaAnalogSensor);
    read(printHeadTemp, Sensors::PrintHeadTemp);
    read(printHeadVoltage, Sensors::PrintHeadVoltage);
    read(batteryVoltage, Sensors::BatteryVoltage);
    read(outboardSensor, Sensors::OutboardSensor);
    read(inboardSensor, Sensors::InboardSensor);
    read(inboardGapSensor, Sensors::InboardGapSensor);
    read(inboardEdgeNotchSensor, Sensors::InboardEdgeNotchSensor);
    read(outboardGapSensor, Sensors::OutboardGapSensor);
    read(outboardEdgeNotchSensor, Sensors::OutboardEdgeNotchSensor);
    read(printHeadVoltageAdc, Sensors::PrintHeadVoltageAdc);
    read(printheadTemperature, Printhead::PrintheadTemperature);
    read(printheadTemperatureCmy, Printhead::PrintheadTemperatureCmy);

    if (client)
        state->refresh = client->SubscribeToProperty<BoolProperty>(Refresh.component, Refresh.group,
                                                                   Refresh.name, TimeoutMS);
    worker.Start([state = state] { state->Run(); }, "");
}

AnalogSensorsInfoInterface::~AnalogSensorsInfoInterface() { state->event.Set(State::Stop); }

void AnalogSensorsInfoInterface::StartMonitorProperties() { state->event.Set(State::Monitor); }

void AnalogSensorsInfoInterface::StopMonitorProperties() { state->event.Clear(State::Monitor); }
