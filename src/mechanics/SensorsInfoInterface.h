#pragma once

#include "FeatureNames.h"
#include "properties/FirmwareDriver.h"
#include "property/PrinterModel.h"

/// The printer's sensors and switches that are either on or off.
class SensorsInfoInterface : public PrinterModel {
public:
    using PrinterModel::PrinterModel;

    Bound<BoolProperty> headOpenError = Bind(FirmwareDriver::Error::HeadOpenError);
    Bound<BoolProperty> doorOpenError = Bind(FirmwareDriver::Error::DoorOpenError);
    Bound<BoolProperty> headOpen = Bind(FirmwareDriver::General::HeadOpen);
    Bound<BoolProperty> ribbonStallSensor = Bind(FirmwareDriver::Gpio::RibbonStallSensor);
    Bound<BoolProperty> ribbonDirSensor = Bind(FirmwareDriver::Gpio::RibbonDirSensor);
    Bound<BoolProperty> mediaSensor = Bind(FirmwareDriver::Gpio::MediaSensor);
    Bound<BoolProperty> mediaSensorMoverHomeSensor =
        Bind(FirmwareDriver::Gpio::MediaSensorMoverHomeSensor);
    Bound<BoolProperty> mediaTofSensorBlocked =
        Bind(FirmwareDriver::SubstratePrinterProperties::MediaTofSensorBlocked.Needs(
            FeatureNames::haldenMediaSupport));
    Bound<BoolProperty> peelLabelTakenTofSensorBlocked =
        Bind(FirmwareDriver::General::PeelLabelTakenTofSensorBlocked);
    Bound<BoolProperty> rewindFullSensor = Bind(FirmwareDriver::Gpio::RewindFullSensor);
    Bound<BoolProperty> leadingEdgeSensor = Bind(FirmwareDriver::Gpio::LeadingEdgeSensor);
    Bound<BoolProperty> cutterHomeSensor = Bind(FirmwareDriver::Gpio::CutterHomeSensor);
    Bound<BoolProperty> cutterAwaySensor = Bind(FirmwareDriver::Gpio::CutterAwaySensor);
    Bound<BoolProperty> postPrintAccessoryPresent =
        Bind(FirmwareDriver::Gpio::PostPrintAccessoryPresent);
    Bound<BoolProperty> wiperSensor = Bind(FirmwareDriver::Gpio::WiperSensor);
    Bound<BoolProperty> edgeNotchSensor = Bind(FirmwareDriver::Gpio::EdgeNotchSensor);
    Bound<BoolProperty> centerNotchSensor = Bind(FirmwareDriver::Gpio::CenterNotchSensor);
    Bound<BoolProperty> printheadLiftSensor = Bind(FirmwareDriver::Gpio::PrintheadLiftSensor);
    Bound<BoolProperty> printheadLiftSensor1 = Bind(FirmwareDriver::Gpio::PrintheadLiftSensor1);
    Bound<BoolProperty> printheadLiftSensor2 = Bind(FirmwareDriver::Gpio::PrintheadLiftSensor2);
    Bound<BoolProperty> ribbonOut = Bind(FirmwareDriver::Gpio::RibbonOut);
    Bound<BoolProperty> xyPinchSensor = Bind(FirmwareDriver::Gpio::XYPinchSensor);
    Bound<BoolProperty> xyUnPinchSensor = Bind(FirmwareDriver::Gpio::XYUnPinchSensor);
    Bound<BoolProperty> encoderLiftHomeSensor = Bind(FirmwareDriver::Gpio::EncoderLiftHomeSensor);
    Bound<BoolProperty> xyCrosswebHomeSensor = Bind(FirmwareDriver::Gpio::XYCrosswebHomeSensor);
    Bound<BoolProperty> ribbonClutchSensor = Bind(FirmwareDriver::Gpio::RibbonClutchSensor);
    Bound<BoolProperty> endOfRollDetected = Bind(FirmwareDriver::Sensors::EndOfRollDetected);
};
