#include "mechanics/KQAnalogSensorsInfoInterface.h"

void KQAnalogSensorsInfoInterface::ConnectModel(
    const std::shared_ptr<KQAnalogSensorsInfoInterface> &facade,
    const std::shared_ptr<AnalogSensorsInfoInterface> &model) {
    if (!facade || !model)
        return;
    facade->model.Set(model);
    Follow(facade, model->thermistorAmbientTemperature,
           &KQAnalogSensorsInfoInterface::ambientTemperatureChanged);
    Follow(facade, model->gapSensor, &KQAnalogSensorsInfoInterface::gapSensorChanged);
    Follow(facade, model->centerNotchAnalogSensor,
           &KQAnalogSensorsInfoInterface::centerNotchAnalogSensorChanged);
    Follow(facade, model->edgeNotchAnalogSensor,
           &KQAnalogSensorsInfoInterface::edgeNotchAnalogSensorChanged);
    Follow(facade, model->leadingEdgeAnalogSensor,
           &KQAnalogSensorsInfoInterface::leadingEdgeAnalogSensorChanged);
    Follow(facade, model->mediaAnalogSensor,
           &KQAnalogSensorsInfoInterface::mediaAnalogSensorChanged);
    Follow(facade, model->printHeadTemp, &KQAnalogSensorsInfoInterface::printHeadTempChanged);
    Follow(facade, model->printHeadVoltage, &KQAnalogSensorsInfoInterface::printHeadVoltageChanged);
    Follow(facade, model->batteryVoltage, &KQAnalogSensorsInfoInterface::batteryVoltageChanged);
    Follow(facade, model->inboardSensor, &KQAnalogSensorsInfoInterface::inboardValueChanged);
    Follow(facade, model->outboardSensor, &KQAnalogSensorsInfoInterface::outboardValueChanged);
    Follow(facade, model->inboardGapSensor,
           &KQAnalogSensorsInfoInterface::inboardGapSensorValueChanged);
    Follow(facade, model->inboardEdgeNotchSensor,
           &KQAnalogSensorsInfoInterface::inboardNotchSensorValueChanged);
    Follow(facade, model->outboardGapSensor,
           &KQAnalogSensorsInfoInterface::outboardGapSensorValueChanged);
    Follow(facade, model->outboardEdgeNotchSensor,
           &KQAnalogSensorsInfoInterface::outboardNotchSensorValueChanged);
    Follow(facade, model->printHeadVoltageAdc,
           &KQAnalogSensorsInfoInterface::printHeadVoltageAdcValueChanged);
    Follow(facade, model->printheadTemperature,
           &KQAnalogSensorsInfoInterface::printHeadTemperatureMonoValueChanged);
    Follow(facade, model->printheadTemperatureCmy,
           &KQAnalogSensorsInfoInterface::printHeadTemperatureCmyValueChanged);
}

void KQAnalogSensorsInfoInterface::startMonitoringSensors() {
    if (const auto sensors = model.Get())
        sensors->StartMonitorProperties();
}

void KQAnalogSensorsInfoInterface::stopMonitoringSensors() {
    if (const auto sensors = model.Get())
        sensors->StopMonitorProperties();
}

#include "moc_KQAnalogSensorsInfoInterface.cpp"
