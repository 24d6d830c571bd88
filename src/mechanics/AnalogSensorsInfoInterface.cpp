#include "mechanics/AnalogSensorsInfoInterface.h"

#include "FeatureNames.h"
#include "Names.h"
#include "core/Features.h"
#include "engine/Events.h"

static constexpr unsigned PauseMS = 500;
static constexpr unsigned TimeoutMS = 1000;

struct AnalogSensorsInfoInterface::State {
    enum Bits { Monitor = 1, Stop = 2 };

    const std::shared_ptr<VOXLServerAgent> client;
    std::weak_ptr<BoolProperty> refresh{};
    std::vector<std::function<void()>> readings{};
    Event event{false};

    template <typename P> void Read(P &reading, const std::string &group) const {
        // One that fails reads 0.
        ValueOf<P> value = 0;
        client->GetPropertyValue<P>(value, ComponentIdentifiers::FirmwareDriver, group,
                                    reading.GetName(), TimeoutMS);
        reading.SetValue(value);
    }

    void ReadAll() const {
        if (!refresh.expired())
            client->SetRemotePropertyValue(
                ComponentIdentifiers::FirmwareDriver, PropertyGroups::General,
                PropertyNames::TriggerAdcValueRefresh, TalvoBoolToString(true));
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
    : state(new State{client}), worker(3) {
    const OwnProperties polled(manager, AppPropertyGroups::PollingList);
    const auto add = [&](auto &member, const std::string &name, const std::string &feature = {},
                         const std::string &group = PropertyGroups::Sensors) {
        polled.Add(member, name, 0);
        if (client && (feature.empty() || Features::GetInstance()->Exists(feature)))
            state->readings.push_back(
                [state = state.get(), member, group] { state->Read(*member, group); });
    };
    add(thermistorAmbientTemperature, PropertyNames::ThermistorAmbientTemperature);
    add(gapSensor, PropertyNames::GapSensor, FeatureNames::gapSensor);
    add(centerNotchAnalogSensor, PropertyNames::CenterNotchAnalogSensor,
        FeatureNames::centerNotchAnalogSensor);
    add(edgeNotchAnalogSensor, PropertyNames::EdgeNotchAnalogSensor,
        FeatureNames::edgeNotchAnalogSensor);
    add(leadingEdgeAnalogSensor, PropertyNames::LeadingEdgeAnalogSensor,
        FeatureNames::leadingEdgeAnalogSensor);
    add(mediaAnalogSensor, PropertyNames::MediaAnalogSensor,
        FeatureNames::singleMediaSensorNotchAndGap);
    add(printHeadTemp, PropertyNames::PrintHeadTemp);
    add(printHeadVoltage, PropertyNames::PrintHeadVoltage);
    add(batteryVoltage, PropertyNames::BatteryVoltage, FeatureNames::battery);
    add(outboardSensor, PropertyNames::OutboardSensor, FeatureNames::inboardOutboardSensors);
    add(inboardSensor, PropertyNames::InboardSensor, FeatureNames::inboardOutboardSensors);
    add(inboardGapSensor, PropertyNames::InboardGapSensor, FeatureNames::inkjet);
    add(inboardEdgeNotchSensor, PropertyNames::InboardEdgeNotchSensor, FeatureNames::inkjet);
    add(outboardGapSensor, PropertyNames::OutboardGapSensor, FeatureNames::inkjet);
    add(outboardEdgeNotchSensor, PropertyNames::OutboardEdgeNotchSensor, FeatureNames::inkjet);
    add(printHeadVoltageAdc, PropertyNames::PrintHeadVoltageAdc, FeatureNames::inkjet);
    add(printheadTemperature, PropertyNames::PrintheadTemperature, FeatureNames::inkjet,
        PropertyGroups::PrintheadControlSubSystem);
    add(printheadTemperatureCmy, PropertyNames::PrintheadTemperatureCmy, FeatureNames::inkjet,
        PropertyGroups::PrintheadControlSubSystem);

    if (client)
        state->refresh = client->SubscribeToProperty<BoolProperty>(
            ComponentIdentifiers::FirmwareDriver, PropertyGroups::General,
            PropertyNames::TriggerAdcValueRefresh, TimeoutMS);
    worker.Start([state = state] { state->Run(); }, "");
}

AnalogSensorsInfoInterface::~AnalogSensorsInfoInterface() { state->event.Set(State::Stop); }

void AnalogSensorsInfoInterface::StartMonitorProperties() { state->event.Set(State::Monitor); }

void AnalogSensorsInfoInterface::StopMonitorProperties() { state->event.Clear(State::Monitor); }
