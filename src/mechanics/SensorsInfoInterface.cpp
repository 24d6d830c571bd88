#include "mechanics/SensorsInfoInterface.h"

#include "FeatureNames.h"
#include "Names.h"
#include "core/Features.h"

std::shared_ptr<SensorsInfoInterface>
SensorsInfoInterface::Create(const std::shared_ptr<PropertyManager> &manager,
                             const std::shared_ptr<VOXLServerAgent> &client) {
    return std::shared_ptr<SensorsInfoInterface>(new SensorsInfoInterface(
        {manager, client, ComponentIdentifiers::FirmwareDriver, PropertyGroups::Gpio}));
}

SensorsInfoInterface::SensorsInfoInterface(const PropertyBinder &gpio) {
    const auto has = [](const std::string &feature) {
        return Features::GetInstance()->Exists(feature);
    };
    const bool inboardOutboard = has(FeatureNames::inboardOutboardSensors);
    const bool accessories = has(FeatureNames::plugAndPlayAccessory);
    const bool singleMediaSensor = has(FeatureNames::singleMediaSensorNotchAndGap);
    const bool liftPositions = has(FeatureNames::moveablePrintheadMultiplePositions);
    const bool xyCutter = has(FeatureNames::xyCutter);

    gpio.Bind(ribbonStallSensor, PropertyNames::RibbonStallSensor, false, !inboardOutboard);
    gpio.Bind(ribbonDirSensor, PropertyNames::RibbonDirSensor, false,
              has(FeatureNames::ribbonDirectionSensor));
    gpio.Bind(mediaSensor, PropertyNames::MediaSensor, false, singleMediaSensor);
    gpio.Bind(mediaSensorMoverHomeSensor, PropertyNames::MediaSensorMoverHomeSensor, false,
              singleMediaSensor);
    gpio.Bind(rewindFullSensor, PropertyNames::RewindFullSensor, false, accessories);
    gpio.Bind(leadingEdgeSensor, PropertyNames::LeadingEdgeSensor, false, !inboardOutboard);
    gpio.Bind(cutterHomeSensor, PropertyNames::CutterHomeSensor, false);
    gpio.Bind(cutterAwaySensor, PropertyNames::CutterAwaySensor, false);
    gpio.Bind(postPrintAccessoryPresent, PropertyNames::PostPrintAccessoryPresent, false,
              accessories);
    gpio.Bind(wiperSensor, PropertyNames::WiperSensor, false);
    gpio.Bind(edgeNotchSensor, PropertyNames::EdgeNotchSensor, false, !inboardOutboard);
    gpio.Bind(centerNotchSensor, PropertyNames::CenterNotchSensor, false,
              has(FeatureNames::centerNotchSensor));
    gpio.Bind(printheadLiftSensor, PropertyNames::PrintheadLiftSensor, false,
              has(FeatureNames::moveablePrinthead));
    gpio.Bind(printheadLiftSensor1, PropertyNames::PrintheadLiftSensor1, false, liftPositions);
    gpio.Bind(printheadLiftSensor2, PropertyNames::PrintheadLiftSensor2, false, liftPositions);
    gpio.Bind(ribbonOut, PropertyNames::RibbonOut, false, inboardOutboard);
    gpio.Bind(xyPinchSensor, PropertyNames::XYPinchSensor, false, xyCutter);
    gpio.Bind(xyUnPinchSensor, PropertyNames::XYUnPinchSensor, false, xyCutter);
    gpio.Bind(encoderLiftHomeSensor, PropertyNames::EncoderLiftHomeSensor, false,
              has(FeatureNames::encoderLift));
    gpio.Bind(xyCrosswebHomeSensor, PropertyNames::XYCrosswebHomeSensor, false, xyCutter);
    gpio.Bind(ribbonClutchSensor, PropertyNames::RibbonClutchSensor, false,
              has(FeatureNames::colorSensor));

    const auto error = gpio.In(PropertyGroups::Error);
    error.Bind(headOpenError, PropertyNames::HeadOpenError, false);
    error.Bind(doorOpenError, PropertyNames::DoorOpenError, false);

    const auto general = gpio.In(PropertyGroups::General);
    general.Bind(headOpen, PropertyNames::HeadOpen, false);
    general.Bind(peelLabelTakenTofSensorBlocked, PropertyNames::PeelLabelTakenTofSensorBlocked,
                 false, accessories);

    gpio.In(PropertyGroups::SubstratePrinterProperties)
        .Bind(mediaTofSensorBlocked, PropertyNames::MediaTofSensorBlocked, false,
              has(FeatureNames::haldenMediaSupport));
    gpio.In(PropertyGroups::Sensors)
        .Bind(endOfRollDetected, PropertyNames::EndOfRollDetected, false);
}
