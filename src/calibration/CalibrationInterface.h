/*
 * Gathers printer values behind one object: sensor readings, stored distances, corrections,
 * routine triggers and outcome flags, each held as a Bound property for one key. The bindings are
 * default member initializers, so constructing the object through Create makes them from top to
 * bottom once the PrinterModel base stands. Callers then work on the property members directly;
 * the class itself adds no range checks, sequencing or unit conversion. Two things leave this
 * pattern: a limit copied into a plain constant during construction, and the commands at the end,
 * which go out through Send without a bound member.
 */
#pragma once

#include "FeatureNames.h"
#include "properties/Application.h"
#include "properties/FirmwareDriver.h"
#include "properties/JobHandler.h"
#include "properties/NetworkConfigManager.h"
#include "property/PrinterModel.h"

/// What factory and service read, adjust and test on a printer. The properties stand in the order
/// in which the printer is asked for them.
class CalibrationInterface : public PrinterModel {
public:
    using PrinterModel::PrinterModel;

    // Takes both handles by value and moves them on, so passing temporaries costs no extra
    // reference counting. make_shared reaches the constructor inherited by the using line above.
    // When Create returns, all bindings have been made and firmwareDefault has been read. A second
    // call builds a separate object with its own members.
    static std::shared_ptr<CalibrationInterface> Create(std::shared_ptr<PropertyManager> manager,
                                                        std::shared_ptr<VOXLServerAgent> client) {
        return std::make_shared<CalibrationInterface>(std::move(manager), std::move(client));
    }

    // C++ initializes members in declaration order, so a binding inserted here would be made ahead
    // of all the others. Place a new one where its request should fall in the sequence, not merely
    // beside a similar name.
    Bound<StringProperty> printJustificationPath =
        Bind(Application::Calibration::PrintJustification);
    Bound<StringProperty> printManufacturingPath =
        Bind(Application::Calibration::PrintManufacturing);
    // A number, unlike the boolean switches that follow. The key is that of the edge notch sensor;
    // the center notch has its own members further down.
    Bound<UInt32Property> notchSensor = Bind(FirmwareDriver::Sensors::EdgeNotchSensor);
    Bound<BoolProperty> tiltSensor = Bind(FirmwareDriver::Gpio::TiltHome);
    Bound<BoolProperty> shuttleSensor = Bind(FirmwareDriver::Gpio::ShuttleHome);
    Bound<BoolProperty> shuttleLimitSensor = Bind(FirmwareDriver::Gpio::ShuttleLimit);
    Bound<BoolProperty> wirePresence = Bind(FirmwareDriver::Gpio::WirePresence);
    // Up and down are two signals, so the types allow both to be false, as for a striker between
    // its ends. Do not derive one from the negation of the other.
    Bound<BoolProperty> strikerUpSensor = Bind(FirmwareDriver::Gpio::StrikerUp);
    Bound<BoolProperty> strikerDownSensor = Bind(FirmwareDriver::Gpio::StrikerDown);
    Bound<BoolProperty> wrapperSensor = Bind(FirmwareDriver::Gpio::WrapperHome);
    // The member speaks of stall tracking, the key of encoder feedback. The sense is negative:
    // true stands for disabled.
    Bound<BoolProperty> disableStallTracking =
        Bind(FirmwareDriver::CalibrationRoutine::DisableEncoderFeedback);
    // Calibrating the feed to wire and verifying its position are separate requests;
    // verifyFeedToWire below carries the second.
    Bound<BoolProperty> feedToWireTrigger =
        Bind(FirmwareDriver::CalibrationRoutine::CalibrateFeedToWire);
    Bound<BoolProperty> burnInTrigger =
        Bind(FirmwareDriver::CalibrationRoutine::ExecuteBurnInTestCycling);
    Bound<BoolProperty> reloadNimbits = Bind(FirmwareDriver::General::TriggerManualReloadNimbits);
    // Five bindings in this class hand Bind a second argument: true here, 0 for xAdjustment, false
    // for substrateIsInvalid, true for mediaNotLoadedError and a path for pathToJobs. It is part
    // of the binding, so dropping it for uniformity changes the call.
    Bound<BoolProperty> suspendMediaDetection =
        Bind(FirmwareDriver::PrintOperations::SuspendMediaDetection, true);
    Bound<BoolProperty> printJustificationTrigger =
        Bind(FirmwareDriver::CalibrationRoutine::CalibratePrintJustification);
    Bound<BoolProperty> verifyFeedToWire =
        Bind(FirmwareDriver::CalibrationRoutine::VerifyFeedToWirePosition);
    // The key covers a print and wrap cycle, so the request is wider than the member name
    // suggests.
    Bound<BoolProperty> triggerPrint = Bind(FirmwareDriver::Compliance::TriggerPrintAndWrapCycle);
    // The range stands in two further properties, minXAdjustment and maxXAdjustment, and nothing
    // in this class compares them. With limits of -50 and 50, a caller about to write 60 has to do
    // that check itself.
    Bound<Int32Property> xAdjustment = Bind(FirmwareDriver::Calibration::XOffsetAdj, 0);
    // A mil is a thousandth of an inch, so 125 means 0.125 inch. xAdjustment names no unit in its
    // member or its key, so the two should not be added on the assumption that they share one.
    Bound<Int32Property> manufacturingXOffset =
        Bind(FirmwareDriver::Calibration::ManufacturingXOffsetInMils);
    Bound<Int32Property> minXAdjustment = Bind(FirmwareDriver::Calibration::MinimumXOffsetAdj);
    Bound<Int32Property> maxXAdjustment = Bind(FirmwareDriver::Calibration::MaximumXOffsetAdj);
    Bound<Int32Property> printHeadToEdgeNotchDistance =
        Bind(FirmwareDriver::Calibration::PrintHeadToEdgeNotchDistance);
    Bound<BoolProperty> triggerEmitterCalibration =
        Bind(FirmwareDriver::Calibration::CalibrateEmitters);
    // Distinct from CalibrationChanged, which InitiateRegistration sends: this key is about
    // completion, that one announces a change.
    Bound<BoolProperty> calibrationComplete =
        Bind(FirmwareDriver::Calibration::CalibrationComplete);
    Bound<UInt32Property> substrateWNumber =
        Bind(FirmwareDriver::SubstratePrinterProperties::SubstrateWNumber);
    Bound<UInt32Property> substrateRemaining =
        Bind(FirmwareDriver::SubstratePrinterProperties::SubstrateRemaining);
    // The two error flags with an explicit second argument pass opposite values, false here and
    // true for mediaNotLoadedError. Keep that difference when copying one of the lines.
    Bound<BoolProperty> substrateIsInvalid = Bind(FirmwareDriver::Error::SubstrateIsInvalid, false);
    Bound<BoolProperty> substrateIsContinuous =
        Bind(FirmwareDriver::SubstratePrinterProperties::SubstrateIsContinuous);
    // The blocked and the unblocked point have a trigger each, so one write cannot ask for both.
    // The class sets no order between them; the caller decides which comes first.
    Bound<BoolProperty> triggerDetectorBlockedCalPoint =
        Bind(FirmwareDriver::Calibration::TriggerBlockedCalPoint);
    Bound<BoolProperty> triggerDetectorUnblockedCalPoint =
        Bind(FirmwareDriver::Calibration::TriggerUnblockedCalPoint);
    Bound<UInt32Property> mediaOutValue = Bind(FirmwareDriver::Sensors::MediaOutSensor);
    Bound<UInt32Property> peelNotchValue = Bind(FirmwareDriver::Sensors::PeelNotchSensor);
    // Three kinds of number exist for one sensor, all of type UInt32, so the compiler will not
    // catch a mix-up. For media out they are mediaOutValue from the Sensors keys,
    // mediaOutEmitterCal from SensorIntensity and mediaOutThreshold from SensorThreshold. Inboard
    // and outboard have the last two in this block.
    Bound<UInt32Property> inboardEmitterCal =
        Bind(FirmwareDriver::SensorIntensity::InboardSensorIntensity);
    Bound<UInt32Property> outboardEmitterCal =
        Bind(FirmwareDriver::SensorIntensity::OutboardSensorIntensity);
    Bound<UInt32Property> mediaOutEmitterCal =
        Bind(FirmwareDriver::SensorIntensity::MediaOutSensorIntensity);
    Bound<UInt32Property> peelNotchEmitterCal =
        Bind(FirmwareDriver::SensorIntensity::PeelNotchSensorIntensity);
    Bound<UInt32Property> inboardThreshold =
        Bind(FirmwareDriver::SensorThreshold::InboardSensorThreshold);
    Bound<UInt32Property> outboardThreshold =
        Bind(FirmwareDriver::SensorThreshold::OutboardSensorThreshold);
    Bound<UInt32Property> mediaOutThreshold =
        Bind(FirmwareDriver::SensorThreshold::MediaOutSensorThreshold);
    Bound<UInt32Property> peelNotchThreshold =
        Bind(FirmwareDriver::SensorThreshold::PeelNotchSensorThreshold);
    // Counted in rasters, not mils. A conversion needs the resolution: at 300 rasters per inch, 30
    // rasters are 0.1 inch or 100 mils. No such conversion happens in this class, so the caller
    // must bring the resolution.
    Bound<Int32Property> backlashRasters = Bind(FirmwareDriver::Calibration::BacklashRasters);
    Bound<Int32Property> printHeadToOutboardDistance =
        Bind(FirmwareDriver::Calibration::PrintHeadToOutboardDistance);
    Bound<Int32Property> printHeadToInboardDistance =
        Bind(FirmwareDriver::Calibration::PrintHeadToInboardDistance);
    Bound<Int32Property> printHeadToPeelNotchDistance =
        Bind(FirmwareDriver::Calibration::PrintHeadToPeelNotchDistance);
    // This distance exists seven times: plain, with the encoder disengaged, and for center notch,
    // edge notch, gap, direct thermal and stripe calibration. They are separate keys, and writing
    // the plain one does not update the others here. Each of the seven has a correction further
    // down whose member name is this one prefixed with adjust.
    Bound<Int32Property> printHeadToCutterDistance =
        Bind(FirmwareDriver::Calibration::PrintHeadToCutterDistance);
    Bound<Int32Property> printHeadToCutterDistanceEncoderDisengaged =
        Bind(FirmwareDriver::Calibration::PrintHeadToCutterDistanceEncoderDisengaged);
    Bound<Int32Property> printHeadToCutterDistanceInCenterNotchCalibration =
        Bind(FirmwareDriver::Calibration::PrintHeadToCutterDistanceInCenterNotchCalibration);
    Bound<Int32Property> printHeadToCutterDistanceInEdgeNotchCalibration =
        Bind(FirmwareDriver::Calibration::PrintHeadToCutterDistanceInEdgeNotchCalibration);
    Bound<Int32Property> printHeadToCutterDistanceInGapCalibration =
        Bind(FirmwareDriver::Calibration::PrintHeadToCutterDistanceInGapCalibration);
    Bound<Int32Property> printHeadToCutterDistanceInDirectThermalCalibration =
        Bind(FirmwareDriver::Calibration::PrintHeadToCutterDistanceInDirectThermalCalibration);
    Bound<Int32Property> printHeadToCutterDistanceInStripeCalibration =
        Bind(FirmwareDriver::Calibration::PrintHeadToCutterDistanceInStripeCalibration);
    // Factory values are bound for center notch, edge notch, gap and stripe. A loop over the seven
    // distances above therefore cannot expect a factory partner for the plain, encoder disengaged
    // or direct thermal one.
    Bound<Int32Property> factoryPrintheadToCutterDistanceCenterNotch =
        Bind(FirmwareDriver::Calibration::FactoryRestorePrintheadToCutterDistanceCenterNotch);
    Bound<Int32Property> factoryPrintheadToCutterDistanceEdgeNotch =
        Bind(FirmwareDriver::Calibration::FactoryRestorePrintheadToCutterDistanceEdgeNotch);
    Bound<Int32Property> factoryPrintheadToCutterDistanceGap =
        Bind(FirmwareDriver::Calibration::FactoryRestorePrintheadToCutterDistanceGap);
    Bound<Int32Property> factoryPrintheadToCutterDistanceStripe =
        Bind(FirmwareDriver::Calibration::FactoryRestorePrintheadToCutterDistanceStripe);
    // Measured from the cutter, whereas the distances above start at the print head. To place the
    // tearline relative to the print head, both numbers are needed. The signed type leaves room
    // for a position on either side of the cutter.
    Bound<Int32Property> tearlinePositionRelativeToCutterInRaster =
        Bind(FirmwareDriver::Calibration::TearlinePositionRelativeToCutterInRaster);
    Bound<Int32Property> peellinePositionRelativeToCutterInRaster =
        Bind(FirmwareDriver::Calibration::PeellinePositionRelativeToCutterInRaster);
    // Kept apart from printHeadToCutterDistance; the class does not add the two.
    // PerformCutterDistanceOffsetCalibration near the end sends the command named after this
    // offset.
    Bound<Int32Property> printHeadToCutterDistanceOffset =
        Bind(FirmwareDriver::Calibration::PrintHeadToCutterDistanceOffset);
    // The members are named by direction, the keys by geometry: crossweb is the way from home to
    // the start position, downweb is the offset of the knife tip. The two adjustXYCut members
    // follow the same pairing.
    Bound<Int32Property> xyCutCrosswebDistanceCalibration =
        Bind(FirmwareDriver::XYCutter::XYCutterHomeToStartPositionRasters);
    Bound<Int32Property> xyCutDownwebDistanceCalibration =
        Bind(FirmwareDriver::XYCutter::XYCutterKnifeTipOffsetRasters);
    // Unsigned, so it can express steps past the sensor but none short of it.
    Bound<UInt32Property> tiltStepsPastHome = Bind(FirmwareDriver::Motors::StepsPastTiltHomeSensor);
    // The boost circuit and WiFi checks share one shape: a boolean asks for the check and a text
    // property carries its status. The text is not interpreted here, so a caller that branches on
    // it depends on the exact wording.
    Bound<BoolProperty> verifyBoostCircuit =
        Bind(FirmwareDriver::Manufacturing::VerifyBoostCircuit);
    Bound<StringProperty> boostCircuitVerificationStatus =
        Bind(FirmwareDriver::Manufacturing::BoostCircuitVerificationStatus);
    Bound<BoolProperty> verifyWiFi = Bind(NetworkConfigManager::Manufacturing::VerifyWiFi);
    Bound<StringProperty> wiFiVerificationStatus =
        Bind(NetworkConfigManager::Manufacturing::WiFiVerificationStatus);
    // Presence of the adapter has its own flag, apart from the verification status, so a caller
    // can tell absent hardware from a check that went badly.
    Bound<BoolProperty> wiFiAdapterFound =
        Bind(NetworkConfigManager::General::WirelessAdapterFound);
    Bound<BoolProperty> triggerRfidReadTagUID =
        Bind(FirmwareDriver::General::TriggerRfidReadTagUID);
    Bound<BoolProperty> rfidTagWriteError = Bind(FirmwareDriver::Error::RfidTagWriteError);
    // The detected and the search channel are separate unsigned numbers. The names are close, so
    // check which one a screen or test really needs.
    Bound<UInt32Property> rfidDetectedChannel = Bind(FirmwareDriver::General::RfidDetectedChannel);
    Bound<UInt32Property> rfidSearchChannel = Bind(FirmwareDriver::General::RfidSearchChannel);
    Bound<BoolProperty> shutdownBattery = Bind(FirmwareDriver::General::BatteryShutdown);
    Bound<BoolProperty> fatalError = Bind(FirmwareDriver::Error::FatalError);
    Bound<BoolProperty> movePlaten = Bind(FirmwareDriver::Test::MovePlaten);
    Bound<BoolProperty> calibrateWirelessRadio =
        Bind(NetworkConfigManager::AdapterGS2KSD1::CalibrateWirelessRadio);
    // Despite the word status this is a boolean bound to the done key, not a text like
    // wiFiVerificationStatus. False cannot tell a run not yet started from one still going on.
    Bound<BoolProperty> calibrateWirelessRadioStatus =
        Bind(NetworkConfigManager::AdapterGS2KSD1::WirelessRadioCalibrationDone);
    Bound<BoolProperty> calibrateBacklash =
        Bind(FirmwareDriver::CalibrationRoutine::CalibrateBacklash);
    Bound<BoolProperty> sdCardExists = Bind(JobHandler::Calibration::SDCardExists);
    Bound<BoolProperty> movePlatenReverse = Bind(FirmwareDriver::Test::MovePlatenReverse);
    // The count is unsigned, so direction cannot be given by a sign. Moving back by 200 steps
    // means a count of 200 together with movePlatenReverse, not a count of -200.
    Bound<UInt32Property> movePlatenSteps = Bind(FirmwareDriver::Test::StepsToMovePlaten);
    Bound<BoolProperty> movePlatenRewindForward =
        Bind(FirmwareDriver::Test::MovePlatenRewindForward);
    Bound<BoolProperty> movePlatenRibbonForward =
        Bind(FirmwareDriver::Test::MovePlatenRibbonForward);
    Bound<BoolProperty> movePlatenRibbonReverse =
        Bind(FirmwareDriver::Test::MovePlatenRibbonReverse);
    // The ribbon moves have a count of their own. Setting movePlatenSteps leaves this one as it
    // was.
    Bound<UInt32Property> movePlatenRibbonSteps =
        Bind(FirmwareDriver::Test::StepsToMovePlatenRibbon);
    Bound<BoolProperty> activateCutter = Bind(FirmwareDriver::Test::ActivateCutter);
    // Bound from the Test keys although it reports an error. Code that gathers failures by looking
    // through the Error keys will pass it by.
    Bound<BoolProperty> cutError = Bind(FirmwareDriver::Test::CutError);
    Bound<BoolProperty> feedLabel = Bind(FirmwareDriver::General::FeedLabel);
    Bound<BoolProperty> unloadMaterial = Bind(FirmwareDriver::General::UnloadMaterial);
    // Nothing in this class resets the flag when calibrateLeadingEdgeSensor is set. A caller that
    // waits for true has to consider that the value may stem from an earlier run. The same holds
    // for the other done flags below.
    Bound<BoolProperty> leadingEdgeSensorCalibrationDone =
        Bind(FirmwareDriver::CalibrationRoutine::LeadingEdgeSensorCalibrationDone);
    Bound<BoolProperty> calibrateLeadingEdgeSensor =
        Bind(FirmwareDriver::CalibrationRoutine::CalibrateLeadingEdgeSensor);
    // A plain number: the accepted modes are not listed here, and no check is made before the
    // calibration is triggered.
    Bound<UInt32Property> leadingEdgeSensorCalibrationMode =
        Bind(FirmwareDriver::CalibrationRoutine::LeadingEdgeSensorCalibrationMode);
    // Limits come from the Minimum and Maximum keys, the value itself from SensorIntensity. With
    // limits of 20 and 200, an intensity of 210 is out of range, but that comparison is left to
    // the code using these members.
    Bound<UInt32Property> leadingEdgeMinIntensity =
        Bind(FirmwareDriver::Minimum::LeadingEdgeSensorMinimumIntensity);
    Bound<UInt32Property> leadingEdgeMaxIntensity =
        Bind(FirmwareDriver::Maximum::LeadingEdgeSensorMaximumIntensity);
    Bound<UInt32Property> edgeNotchMinIntensity =
        Bind(FirmwareDriver::Minimum::EdgeNotchSensorMinimumIntensity);
    Bound<UInt32Property> edgeNotchMaxIntensity =
        Bind(FirmwareDriver::Maximum::EdgeNotchSensorMaximumIntensity);
    Bound<UInt32Property> leadingEdgeIntensity =
        Bind(FirmwareDriver::SensorIntensity::LeadingEdgeSensorIntensity);
    // Bound to the outboard gap sensor among the Sensors keys, so this is not a second view of
    // leadingEdgeIntensity. edgeNotchIntensityTolvane is likewise bound to the inboard edge notch
    // sensor, not to the key of edgeNotchIntensity. Choose by the key, not by the shared beginning
    // of the names.
    Bound<UInt32Property> leadingEdgeIntensityTolvane =
        Bind(FirmwareDriver::Sensors::OutboardGapSensorIntensity);
    Bound<UInt32Property> leadingEdgeSaturatedIntensity =
        Bind(FirmwareDriver::SensorIntensity::LeadingEdgeSaturatedIntensity);
    Bound<UInt32Property> leadingEdgeRfidIntensity =
        Bind(FirmwareDriver::SensorIntensity::LeadingEdgeRfidIntensity);
    // The defaults cover cutter, tearbar and perf cutter, while the trigger limits below cover
    // cutter, tearbar and RFID. The two sets do not line up, so code cannot pair a default with a
    // limit for every variant.
    Bound<UInt32Property> leadingEdgeCutterDefaultSaturatedIntensity =
        Bind(FirmwareDriver::SensorIntensity::LeadingEdgeCutterDefaultSaturatedIntensity);
    Bound<UInt32Property> leadingEdgeTearbarDefaultSaturatedIntensity =
        Bind(FirmwareDriver::SensorIntensity::LeadingEdgeTearbarDefaultSaturatedIntensity);
    Bound<UInt32Property> leadingEdgePerfCutterDefaultSaturatedIntensity =
        Bind(FirmwareDriver::SensorIntensity::LeadingEdgePerfCutterDefaultSaturatedIntensity);
    Bound<UInt32Property> leadingEdgeCutterADCTriggerLimit =
        Bind(FirmwareDriver::SensorIntensity::LeadingEdgeCutterADCTriggerLimit);
    Bound<UInt32Property> leadingEdgeTearbarADCTriggerLimit =
        Bind(FirmwareDriver::SensorIntensity::LeadingEdgeTearbarADCTriggerLimit);
    Bound<UInt32Property> leadingEdgeRfidADCTriggerLimit =
        Bind(FirmwareDriver::SensorIntensity::LeadingEdgeRfidADCTriggerLimit);
    Bound<UInt32Property> leadingEdgeMinSaturatedIntensity =
        Bind(FirmwareDriver::Minimum::LeadingEdgeMinimumSaturatedIntensity);
    Bound<UInt32Property> leadingEdgeMaxSaturatedIntensity =
        Bind(FirmwareDriver::Maximum::LeadingEdgeMaximumSaturatedIntensity);
    // A second pair of limits beside leadingEdgeMinSaturatedIntensity and
    // leadingEdgeMaxSaturatedIntensity. Since the factory pair has its own keys, changing the
    // working pair here does not overwrite it.
    Bound<UInt32Property> factoryLeadingEdgeMinSaturatedIntensity =
        Bind(FirmwareDriver::Minimum::FactoryLeadingEdgeMinSaturatedIntensity);
    Bound<UInt32Property> factoryLeadingEdgeMaxSaturatedIntensity =
        Bind(FirmwareDriver::Maximum::FactoryLeadingEdgeMaxSaturatedIntensity);
    // An ADC figure is a different quantity from the intensity settings above, although both are
    // UInt32. Do not compare it with leadingEdgeSaturatedIntensity directly.
    Bound<UInt32Property> leadingEdgeCalibratedSaturatedIntensityADC =
        Bind(FirmwareDriver::SensorIntensity::LeadingEdgeCalibratedSaturatedIntensityADC);
    Bound<UInt32Property> leadingEdgeCalibratedRfidIntensityADC =
        Bind(FirmwareDriver::SensorIntensity::LeadingEdgeCalibratedRfidIntensityADC);
    // Tells whether the calibrated saturated intensity can be used, which the number alone does
    // not show: a zero there is still an ordinary UInt32 value. The flag's name does not extend to
    // the calibrated RFID intensity.
    Bound<BoolProperty> leadingEdgeCalibratedSaturatedIntensityValid =
        Bind(FirmwareDriver::CalibrationRoutine::LeadingEdgeCalibratedSaturatedIntensityValid);
    Bound<UInt32Property> edgeNotchIntensity =
        Bind(FirmwareDriver::SensorIntensity::EdgeNotchSensorIntensity);
    Bound<UInt32Property> edgeNotchIntensityTolvane =
        Bind(FirmwareDriver::Sensors::InboardEdgeNotchSensorIntensity);
    Bound<UInt32Property> inboardGapIntensity =
        Bind(FirmwareDriver::Sensors::InboardGapSensorIntensity);
    Bound<BoolProperty> fileUpdateWj =
        Bind(FirmwareDriver::SubstratePrinterProperties::FileUpdateWj);
    // The four read errors stand in the same order as the four file names below. As they are
    // separate flags, several can be set at once and a message should not stop at the first.
    Bound<BoolProperty> fileErrorW = Bind(FirmwareDriver::Error::WFileReadError);
    Bound<BoolProperty> fileErrorJ = Bind(FirmwareDriver::Error::JFileReadError);
    Bound<BoolProperty> fileErrorWJ = Bind(FirmwareDriver::Error::WJFileReadError);
    Bound<BoolProperty> fileErrorLabelLibrary =
        Bind(FirmwareDriver::Error::LabelLibraryFileReadError);
    Bound<StringProperty> fileNameW = Bind(FirmwareDriver::General::WFileName);
    Bound<StringProperty> fileNameJ = Bind(FirmwareDriver::General::JFileName);
    // Needs ties this key to the feature importJsonWJfiles; no other binding in this class carries
    // such a condition. Code using the member must allow for a printer without the feature. The
    // two file names above are bound unconditionally.
    Bound<StringProperty> fileNameWJ =
        Bind(FirmwareDriver::General::WJFileName.Needs(FeatureNames::importJsonWJfiles));
    Bound<StringProperty> fileNameLabelLibrary =
        Bind(FirmwareDriver::General::LabelLibraryFileName);
    // The adjust members are kept apart from the Calibration distances they are named after. Both
    // are Int32, yet a distance of 990 and a correction of -10 are different things, and this
    // class neither converts nor adds them.
    Bound<Int32Property> adjustPrintHeadToCenterNotchDistance =
        Bind(FirmwareDriver::CalibrationRoutine::AdjustPrintHeadToCenterNotchDistance);
    Bound<Int32Property> adjustPrintHeadToCutterDistance =
        Bind(FirmwareDriver::CalibrationRoutine::AdjustPrintHeadToCutterDistance);
    // The key wording changes here: some keys begin with Adjust, others carry Adjustment in the
    // middle. Searching for one spelling finds part of the group, so look for both before renaming
    // or removing a correction.
    Bound<Int32Property> adjustPrintHeadToCutterDistanceEncoderDisengaged = Bind(
        FirmwareDriver::CalibrationRoutine::PrintHeadToCutterDistanceAdjustmentEncoderDisengaged);
    Bound<Int32Property> adjustPrintHeadToCutterDistanceInCenterNotchCalibration =
        Bind(FirmwareDriver::CalibrationRoutine::
                 PrintHeadToCutterDistanceAdjustmentInCenterNotchCalibration);
    Bound<Int32Property> adjustPrintHeadToCutterDistanceInEdgeNotchCalibration =
        Bind(FirmwareDriver::CalibrationRoutine::
                 PrintHeadToCutterDistanceAdjustmentInEdgeNotchCalibration);
    Bound<Int32Property> adjustPrintHeadToCutterDistanceInGapCalibration = Bind(
        FirmwareDriver::CalibrationRoutine::PrintHeadToCutterDistanceAdjustmentInGapCalibration);
    Bound<Int32Property> adjustPrintHeadToCutterDistanceInDirectThermalCalibration =
        Bind(FirmwareDriver::CalibrationRoutine::
                 PrintHeadToCutterDistanceAdjustmentInDirectThermalCalibration);
    Bound<Int32Property> adjustPrintHeadToCutterDistanceInStripeCalibration = Bind(
        FirmwareDriver::CalibrationRoutine::PrintHeadToCutterDistanceAdjustmentInStripeCalibration);
    Bound<Int32Property> adjustPrintHeadToEdgeNotchDistance =
        Bind(FirmwareDriver::CalibrationRoutine::AdjustPrintHeadToEdgeNotchDistance);
    Bound<Int32Property> adjustPrintHeadToEdgeNotchDistanceEncoderDisengaged =
        Bind(FirmwareDriver::CalibrationRoutine::
                 PrintHeadToEdgeNotchDistanceAdjustmentEncoderDisengaged);
    // Its distance is printHeadToGapDistance, without the word sensor. The inboard gap sensor has
    // a separate correction, adjustPrintheadToInboardGapSensor.
    Bound<Int32Property> adjustPrintHeadToGapSensorDistance =
        Bind(FirmwareDriver::CalibrationRoutine::AdjustPrintHeadToGapDistance);
    Bound<Int32Property> adjustPrintHeadToStripeDistance =
        Bind(FirmwareDriver::CalibrationRoutine::AdjustPrintHeadToStripeDistance);
    // A correction to the edge notch distance for direct thermal calibration;
    // printHeadToDirectThermalEdgeNotchDistance is the matching distance.
    Bound<Int32Property> adjustPrintHeadToDirectThermalEdgeNotchDistance =
        Bind(FirmwareDriver::CalibrationRoutine::
                 PrintHeadToEdgeNotchDistanceAdjustmentInDirectThermalCalibration);
    // The leading edge corrections repeat the seven variants of the cutter distance. The distances
    // to match, beginning with printHeadToLeadingEdgeDistance, carry the same endings, so a new
    // variant needs a member in both lists.
    Bound<Int32Property> adjustPrintHeadToLeadingEdgeDistance =
        Bind(FirmwareDriver::CalibrationRoutine::AdjustPrintHeadToLeadingEdgeDistance);
    Bound<Int32Property> adjustPrintHeadToLeadingEdgeDistanceEncoderDisengaged =
        Bind(FirmwareDriver::CalibrationRoutine::
                 PrintHeadToLeadingEdgeDistanceAdjustmentEncoderDisengaged);
    Bound<Int32Property> adjustPrintHeadToLeadingEdgeDistanceInCenterNotchCalibration =
        Bind(FirmwareDriver::CalibrationRoutine::
                 PrintHeadToLeadingEdgeDistanceAdjustmentInCenterNotchCalibration);
    Bound<Int32Property> adjustPrintHeadToLeadingEdgeDistanceInEdgeNotchCalibration =
        Bind(FirmwareDriver::CalibrationRoutine::
                 PrintHeadToLeadingEdgeDistanceAdjustmentInEdgeNotchCalibration);
    Bound<Int32Property> adjustPrintHeadToLeadingEdgeDistanceInGapCalibration =
        Bind(FirmwareDriver::CalibrationRoutine::
                 PrintHeadToLeadingEdgeDistanceAdjustmentInGapCalibration);
    // The key ends in DirectThermalEdgeNotchCalibration, while the member and the matching
    // distance say direct thermal alone. Key names cannot be derived mechanically from member
    // names here.
    Bound<Int32Property> adjustPrintHeadToLeadingEdgeDistanceInDirectThermalCalibration =
        Bind(FirmwareDriver::CalibrationRoutine::
                 PrintHeadToLeadingEdgeDistanceAdjustmentInDirectThermalEdgeNotchCalibration);
    Bound<Int32Property> adjustPrintHeadToLeadingEdgeDistanceInStripeCalibration =
        Bind(FirmwareDriver::CalibrationRoutine::
                 PrintHeadToLeadingEdgeDistanceAdjustmentInStripeCalibration);
    // These corrections start from the print head, whereas
    // tearlinePositionRelativeToCutterInRaster and its peelline partner start from the cutter. The
    // origins differ, so a correction must not simply be added to such a position.
    Bound<Int32Property> adjustPrintHeadToTearlineDistanceInTearlineCalibration =
        Bind(FirmwareDriver::CalibrationRoutine::
                 PrintHeadToTearlineDistanceAdjustmentInTearlineCalibration);
    Bound<Int32Property> adjustPrintHeadToPeellineDistanceInPeellineCalibration =
        Bind(FirmwareDriver::CalibrationRoutine::
                 PrintHeadToPeellineDistanceAdjustmentInPeellineCalibration);
    Bound<Int32Property> adjustXYCutCrosswebDistanceCalibration =
        Bind(FirmwareDriver::XYCutter::AdjustXYCutterHomeToStartPosition);
    Bound<Int32Property> adjustXYCutDownwebDistanceCalibration =
        Bind(FirmwareDriver::XYCutter::AdjustXYCutterKnifeTipOffset);
    // In the sensor pairs that follow, the done flag is declared before its trigger, so it is also
    // bound first. Reversing a pair changes the order of the requests.
    Bound<BoolProperty> centerNotchSensorCalibrationDone =
        Bind(FirmwareDriver::CalibrationRoutine::CenterNotchSensorCalibrationDone);
    Bound<BoolProperty> calibrateCenterNotchSensor =
        Bind(FirmwareDriver::CalibrationRoutine::CalibrateCenterNotchSensor);
    Bound<BoolProperty> edgeNotchSensorCalibrationDone =
        Bind(FirmwareDriver::CalibrationRoutine::EdgeNotchSensorCalibrationDone);
    Bound<BoolProperty> calibrateEdgeNotchSensor =
        Bind(FirmwareDriver::CalibrationRoutine::CalibrateEdgeNotchSensor);
    Bound<BoolProperty> gapSensorCalibrationDone =
        Bind(FirmwareDriver::CalibrationRoutine::GapSensorCalibrationDone);
    Bound<BoolProperty> calibrateGapSensor =
        Bind(FirmwareDriver::CalibrationRoutine::CalibrateGapSensor);
    // The stripe sensor has two calibrations, one for its maximum intensity and one for the
    // sensor, each with its own done flag. After starting one, waiting on the flag of the other
    // gives the wrong answer.
    Bound<BoolProperty> stripeSensorMaxIntensityCalibrationDone =
        Bind(FirmwareDriver::CalibrationRoutine::StripeSensorMaximumIntensityCalibrationDone);
    Bound<BoolProperty> calibrateStripeSensorMaxIntensity =
        Bind(FirmwareDriver::CalibrationRoutine::CalibrateStripeSensorMaximumIntensity);
    Bound<BoolProperty> stripeSensorCalibrationDone =
        Bind(FirmwareDriver::CalibrationRoutine::StripeSensorCalibrationDone);
    Bound<BoolProperty> calibrateStripeSensor =
        Bind(FirmwareDriver::CalibrationRoutine::CalibrateStripeSensor);
    // This pair comes from the Calibration keys, unlike the sensor routines above. The distance
    // from home to center is bound much later, under the name crosswebHomeOffsetInMils.
    Bound<BoolProperty> mediaSensorHomeToCenterCalibrationDone =
        Bind(FirmwareDriver::Calibration::MediaSensorHomeToCenterCalibrationDone);
    Bound<BoolProperty> mediaSensorHomeToCenterCalibrate =
        Bind(FirmwareDriver::Calibration::MediaSensorHomeToCenterCalibrate);
    Bound<UInt32Property> centerNotchSensorMaxIntensity =
        Bind(FirmwareDriver::Maximum::CenterNotchSensorMaximumIntensity);
    Bound<UInt32Property> centerNotchSensorMinIntensity =
        Bind(FirmwareDriver::Minimum::CenterNotchSensorMinimumIntensity);
    Bound<UInt32Property> centerNotchSensorIntensity =
        Bind(FirmwareDriver::SensorIntensity::CenterNotchSensorIntensity);
    Bound<UInt32Property> gapSensorMaxIntensity =
        Bind(FirmwareDriver::Maximum::GapSensorMaximumIntensity);
    Bound<UInt32Property> gapSensorMinIntensity =
        Bind(FirmwareDriver::Minimum::GapSensorMinimumIntensity);
    Bound<UInt32Property> gapSensorIntensity =
        Bind(FirmwareDriver::SensorIntensity::GapSensorIntensity);
    Bound<UInt32Property> stripeSensorMaxIntensity =
        Bind(FirmwareDriver::Maximum::StripeSensorMaximumIntensity);
    Bound<UInt32Property> stripeSensorMinIntensity =
        Bind(FirmwareDriver::Minimum::StripeSensorMinimumIntensity);
    // Not the same key as stripeSensorMaxIntensity. A change to either maximum is not carried over
    // to the other by this class.
    Bound<UInt32Property> stripeSensorMaximumIntensityUsedInDetermine =
        Bind(FirmwareDriver::Maximum::StripeSensorMaximumIntensityUsedInDetermine);
    Bound<UInt32Property> stripeSensorIntensity =
        Bind(FirmwareDriver::SensorIntensity::StripeSensorIntensity);
    Bound<UInt32Property> mardenStripeSensorIntensity =
        Bind(FirmwareDriver::SensorIntensity::MardenStripeSensorIntensity);
    Bound<Int32Property> printHeadToCenterNotchDistance =
        Bind(FirmwareDriver::Calibration::PrintHeadToCenterNotchDistance);
    Bound<Int32Property> printHeadToGapDistance =
        Bind(FirmwareDriver::Calibration::PrintHeadToGapDistance);
    Bound<Int32Property> printHeadToStripeDistance =
        Bind(FirmwareDriver::Calibration::PrintHeadToStripeDistance);
    Bound<Int32Property> printHeadToEdgeNotchDistanceEncoderDisengaged =
        Bind(FirmwareDriver::Calibration::PrintHeadToEdgeNotchDistanceEncoderDisengaged);
    Bound<Int32Property> printHeadToDirectThermalEdgeNotchDistance =
        Bind(FirmwareDriver::Calibration::PrintHeadToEdgeNotchDistanceInDirectThermalCalibration);
    Bound<Int32Property> printHeadToLeadingEdgeDistance =
        Bind(FirmwareDriver::Calibration::PrintHeadToLeadingEdgeDistance);
    Bound<Int32Property> printHeadToLeadingEdgeDistanceEncoderDisengaged =
        Bind(FirmwareDriver::Calibration::PrintHeadToLeadingEdgeDistanceEncoderDisengaged);
    Bound<Int32Property> printHeadToLeadingEdgeDistanceInCenterNotchCalibration =
        Bind(FirmwareDriver::Calibration::PrintHeadToLeadingEdgeDistanceInCenterNotchCalibration);
    Bound<Int32Property> printHeadToLeadingEdgeDistanceInEdgeNotchCalibration =
        Bind(FirmwareDriver::Calibration::PrintHeadToLeadingEdgeDistanceInEdgeNotchCalibration);
    Bound<Int32Property> printHeadToLeadingEdgeDistanceInGapCalibration =
        Bind(FirmwareDriver::Calibration::PrintHeadToLeadingEdgeDistanceInGapCalibration);
    Bound<Int32Property> printHeadToLeadingEdgeDistanceInDirectThermalCalibration =
        Bind(FirmwareDriver::Calibration::PrintHeadToLeadingEdgeDistanceInDirectThermalCalibration);
    Bound<Int32Property> printHeadToLeadingEdgeDistanceInStripeCalibration =
        Bind(FirmwareDriver::Calibration::PrintHeadToLeadingEdgeDistanceInStripeCalibration);
    // Mils again, and unsigned: 62 stands for 0.062 inch, and a negative white space cannot be
    // expressed.
    Bound<UInt32Property> leadingWhiteSpaceMils =
        Bind(FirmwareDriver::General::LeadingWhiteSpaceMils);
    Bound<UInt32Property> trailingWhiteSpaceMils =
        Bind(FirmwareDriver::General::TrailingWhiteSpaceMils);
    // Separate from calibrateCenterNotchSensor, so setting one does not request the other.
    Bound<BoolProperty> autocalibrateCenterNotchSensor =
        Bind(FirmwareDriver::CalibrationRoutine::CenterNotchSensorAutoCalibrate);
    Bound<BoolProperty> leadingEdgeError = Bind(FirmwareDriver::Error::LeadingEdgeError);
    Bound<BoolProperty> printJobError = Bind(FirmwareDriver::Error::PrintJobError);
    Bound<BoolProperty> rotatePage = Bind(FirmwareDriver::PrintOperations::RotatePage);
    Bound<UInt32Property> testStrikerPosition = Bind(FirmwareDriver::Motors::TestStrikerPosition);
    // A toggle asks for a change, not for a target, so the outcome depends on where the part
    // stands. Where the end position matters, consult shuttleSensor, shuttleLimitSensor or
    // tiltSensor rather than counting requests.
    Bound<BoolProperty> toggleShuttle = Bind(FirmwareDriver::Motors::ToggleShuttle);
    Bound<BoolProperty> toggleTilt = Bind(FirmwareDriver::Motors::ToggleTilt);
    // Entering and leaving are two requests, not true and false on one key. The class declares no
    // destructor and does not pair them, so a caller that enters has to see to the exit on its
    // failure paths too.
    Bound<BoolProperty> enterLoadLabelsAction =
        Bind(FirmwareDriver::CalibrationRoutine::EnterLoadLabelsAction);
    Bound<BoolProperty> exitLoadLabelsAction =
        Bind(FirmwareDriver::CalibrationRoutine::ExitLoadLabelsAction);
    Bound<BoolProperty> initPositionsTrigger =
        Bind(FirmwareDriver::CalibrationRoutine::InitializePositions);
    Bound<UInt32Property> testTiltPosition = Bind(FirmwareDriver::Motors::TestTiltPosition);
    Bound<BoolProperty> toggleJaws = Bind(FirmwareDriver::Motors::ToggleJaws);
    // The reading itself, as a signed number, in contrast to the boolean members that switch
    // encoder feedback.
    Bound<Int32Property> encoderFeedback = Bind(FirmwareDriver::Sensors::EncoderFeedback);
    Bound<BoolProperty> mediaNotLoadedError =
        Bind(FirmwareDriver::Error::MediaNotLoadedError, true);
    Bound<BoolProperty> mediaFailedToLoadError =
        Bind(FirmwareDriver::Error::MediaFailedToLoadError);
    Bound<BoolProperty> calibrateSensorsTrigger =
        Bind(FirmwareDriver::CalibrationRoutine::CalibrateSensors);
    // Six slip rates are bound. Center notch, edge notch, gap, direct thermal and stripe also have
    // a calibrate trigger and a status text below; the leading edge has the rate alone.
    Bound<Int32Property> centerNotchMediaSlipRate =
        Bind(FirmwareDriver::Calibration::CenterNotchDistanceCalibrationMediaSlipRate);
    Bound<Int32Property> edgeNotchMediaSlipRate =
        Bind(FirmwareDriver::Calibration::EdgeNotchDistanceCalibrationMediaSlipRate);
    Bound<Int32Property> gapMediaSlipRate =
        Bind(FirmwareDriver::Calibration::GapDistanceCalibrationMediaSlipRate);
    Bound<Int32Property> leadingEdgeMediaSlipRate =
        Bind(FirmwareDriver::Calibration::LeadingEdgeDistanceCalibrationMediaSlipRate);
    Bound<Int32Property> directThermalMediaSlipRate =
        Bind(FirmwareDriver::Calibration::DirectThermalDistanceCalibrationMediaSlipRate);
    Bound<Int32Property> stripeMediaSlipRate =
        Bind(FirmwareDriver::Calibration::StripeDistanceCalibrationMediaSlipRate);
    // The member says crossweb where the key says media sensor. In mils, 1500 is 1.5 inches; being
    // signed, the offset can also lie in the opposite direction.
    Bound<Int32Property> crosswebHomeOffsetInMils =
        Bind(FirmwareDriver::Calibration::MediaSensorHomeToCenterDistanceMils);
    Bound<Int32Property> crosswebMovementBiDirDiffInMils =
        Bind(FirmwareDriver::Calibration::MediaSensorMovementBidirDifferenceInMils);
    Bound<BoolProperty> movePHLiftToIdlePosition =
        Bind(FirmwareDriver::Test::PrintHeadLiftTestMoveToIdlePosition);
    Bound<BoolProperty> movePHLiftToPrintPosition =
        Bind(FirmwareDriver::Test::PrintHeadLiftTestMoveToPrintPosition);
    // A switch from the TrackOperation keys, not a movement. The two lift triggers above are test
    // moves to named positions.
    Bound<BoolProperty> disablePrintheadLift =
        Bind(FirmwareDriver::TrackOperation::DisablePrintheadLift);
    // The default path goes through RootPath instead of being used as written. Any other use of
    // the job folder has to apply the same step, or it may point to a different place.
    Bound<StringProperty> pathToJobs =
        Bind(JobHandler::PrintOperations::PathToJobs, RootPath(std::string("/JobStore")));
    Bound<BoolProperty> applyOnTheFlyPositionCompensation =
        Bind(FirmwareDriver::TrackOperation::ApplyOnTheFlyPositionCompensation);
    Bound<BoolProperty> applyPartialLabelDetection =
        Bind(FirmwareDriver::TrackOperation::ApplyPartialLabelDetection);
    // A further slip figure, held with the TrackOperation keys; it is not one of the rates
    // measured per kind of media above.
    Bound<Int32Property> slipRateCompensation =
        Bind(FirmwareDriver::TrackOperation::SlipRateCompensation);
    // Must stay above firmwareDefault, whose initializer reads through this member. With the two
    // swapped, the constant would be initialized from a property not yet constructed.
    Bound<UInt32Property> maximumAllowedTravelDistanceInRasters =
        Bind(FirmwareDriver::Maximum::MaximumAllowedTravelDistanceInRasters);
    /// The printer's value at the start.
    const unsigned firmwareDefault = maximumAllowedTravelDistanceInRasters->GetValue();
    // Five slip rate calibrations have separate triggers, so one run can be requested without the
    // others. Their statuses further down are texts, not booleans, and have to be read for the
    // same kind of media as the trigger.
    Bound<BoolProperty> gapMediaSlipRateCalibrate =
        Bind(FirmwareDriver::Calibration::GapMediaSlipRateCalibrate);
    Bound<BoolProperty> centerNotchMediaSlipRateCalibrate =
        Bind(FirmwareDriver::Calibration::CenterNotchMediaSlipRateCalibrate);
    Bound<BoolProperty> edgeNotchMediaSlipRateCalibrate =
        Bind(FirmwareDriver::Calibration::EdgeNotchMediaSlipRateCalibrate);
    Bound<BoolProperty> directThermalMediaSlipRateCalibrate =
        Bind(FirmwareDriver::Calibration::DirectThermalMediaSlipRateCalibrate);
    Bound<BoolProperty> stripeMediaSlipRateCalibrate =
        Bind(FirmwareDriver::Calibration::StripeMediaSlipRateCalibrate);
    Bound<StringProperty> gapMediaSlipRateCalibrationStatus =
        Bind(FirmwareDriver::Calibration::GapMediaSlipRateCalibrationStatus);
    Bound<StringProperty> centerNotchMediaSlipRateCalibrationStatus =
        Bind(FirmwareDriver::Calibration::CenterNotchMediaSlipRateCalibrationStatus);
    Bound<StringProperty> edgeNotchMediaSlipRateCalibrationStatus =
        Bind(FirmwareDriver::Calibration::EdgeNotchMediaSlipRateCalibrationStatus);
    Bound<StringProperty> directThermalMediaSlipRateCalibrationStatus =
        Bind(FirmwareDriver::Calibration::DirectThermalMediaSlipRateCalibrationStatus);
    Bound<StringProperty> stripeMediaSlipRateCalibrationStatus =
        Bind(FirmwareDriver::Calibration::StripeMediaSlipRateCalibrationStatus);
    Bound<BoolProperty> substrateStallError = Bind(FirmwareDriver::Error::SubstrateStallError);
    // The default comes from the Test keys, the working value from Motors. Reading the default
    // restores nothing; going back to it takes a write to cutterMotorVoltageReference.
    Bound<UInt32Property> cutterMotorVoltageReferenceDefaultValue =
        Bind(FirmwareDriver::Test::CutterMotorVoltageReferenceDefaultValue);
    Bound<UInt32Property> cutterMotorVoltageReference =
        Bind(FirmwareDriver::Motors::CutterMotorVoltageReference);
    // Three energy figures stand side by side: the one of the substrate, a test value and a
    // recommended total. They are independent properties, so trying a test value does not change
    // the substrate's figure through this class.
    Bound<UInt32Property> substrateMediaEnergy =
        Bind(FirmwareDriver::SubstratePrinterProperties::SubstrateMediaEnergy);
    Bound<UInt32Property> substrateEnergyTestValue =
        Bind(FirmwareDriver::Test::SubstrateEnergyTestValue);
    Bound<UInt32Property> recommendedTotalMediaEnergy =
        Bind(FirmwareDriver::PrintEnergy::RecommendedTotalMediaEnergy);
    Bound<BoolProperty> substrateMediaEnergyNotFound =
        Bind(FirmwareDriver::Error::SubstrateMediaEnergyNotFound);
    Bound<Int32Property> cutSpeedTestValue = Bind(FirmwareDriver::Test::CutSpeedTestValue);
    Bound<BoolProperty> isPrintEnergyTesting = Bind(FirmwareDriver::Test::IsPrintEnergyTest);
    Bound<BoolProperty> isFeedOrCutInProgress = Bind(FirmwareDriver::General::IsFeedCutInProgress);
    Bound<UInt32Property> colorSensorMaxIntensity =
        Bind(FirmwareDriver::Maximum::ColorSensorMaximumIntensity);
    Bound<UInt32Property> colorSensorMinIntensity =
        Bind(FirmwareDriver::Minimum::ColorSensorMinimumIntensity);
    // Red, green and blue have an intensity each but share one minimum and one maximum. With a
    // maximum of 200 and values of 180, 190 and 210, blue alone is out of range, so check the
    // three separately.
    Bound<UInt32Property> colorSensorRedEmitterIntensity =
        Bind(FirmwareDriver::SensorIntensity::ColorSensorRedEmitterIntensity);
    Bound<UInt32Property> colorSensorGreenEmitterIntensity =
        Bind(FirmwareDriver::SensorIntensity::ColorSensorGreenEmitterIntensity);
    Bound<UInt32Property> colorSensorBlueEmitterIntensity =
        Bind(FirmwareDriver::SensorIntensity::ColorSensorBlueEmitterIntensity);
    Bound<BoolProperty> colorSensorCalibrationDone =
        Bind(FirmwareDriver::CalibrationRoutine::ColorSensorCalibrationDone);
    Bound<BoolProperty> calibrateColorSensor =
        Bind(FirmwareDriver::CalibrationRoutine::CalibrateColorSensor);
    Bound<BoolProperty> moveRibbonReadColorSensor =
        Bind(FirmwareDriver::Test::MoveRibbonAndReadColorSensor);
    Bound<DoubleProperty> xyCutForceValue_M =
        Bind(FirmwareDriver::XYCutter::XYCutCalibratedForce_M);
    Bound<DoubleProperty> xyCutForceValue_C =
        Bind(FirmwareDriver::XYCutter::XYCutCalibratedForce_C);
    Bound<BoolProperty> substrateOut = Bind(FirmwareDriver::Error::SubstrateOutError);
    Bound<BoolProperty> isPrinting = Bind(FirmwareDriver::PrintOperations::IsPrinting);
    Bound<StringProperty> printJobStatus = Bind(FirmwareDriver::PrintOperations::PrintJobStatus);
    Bound<BoolProperty> ribbonStallError = Bind(FirmwareDriver::Error::RibbonStallError);
    // Head change and temperature calibration are flagged separately for mono and CMY, while
    // automatic alignment has one flag. Handling a mono change therefore says nothing about the
    // CMY head.
    Bound<BoolProperty> monoPrintheadChanged =
        Bind(FirmwareDriver::PrintheadMemory::MonoHasPrintheadChanged);
    Bound<BoolProperty> monoTempCalRequired =
        Bind(FirmwareDriver::PrintheadMemory::MonoTemperatureCalibrationRequired);
    Bound<BoolProperty> printheadAutoAlignRequired =
        Bind(FirmwareDriver::PrintheadMemory::PrintheadAutoAlignNeeded);
    Bound<BoolProperty> cmyPrintheadChanged =
        Bind(FirmwareDriver::PrintheadMemory::CmyHasPrintheadChanged);
    Bound<BoolProperty> cmyTempCalRequired =
        Bind(FirmwareDriver::PrintheadMemory::CmyTemperatureCalibrationRequired);
    // The distance is unsigned and the offset signed, both in millimetres. Convert to a signed
    // type before adding them: in 32-bit unsigned arithmetic 5 plus -8 gives 4294967293 instead of
    // -3.
    Bound<UInt32Property> tofDistanceMM =
        Bind(FirmwareDriver::RollFeedForwardSubsystem::TofSensorDistanceMeasurement);
    Bound<Int32Property> tofOffsetMM =
        Bind(FirmwareDriver::RollFeedForwardSubsystem::TofOffsetInMm);
    Bound<DoubleProperty> printheadTemperatureCMY =
        Bind(FirmwareDriver::PrintheadControlSubSystem::PrintheadTemperatureCmy);
    // The mono key has no suffix, unlike the CMY key and both offset keys. Read the bare
    // PrintheadTemperature as the mono value, not as a figure for both heads.
    Bound<DoubleProperty> printheadTemperatureMono =
        Bind(FirmwareDriver::PrintheadControlSubSystem::PrintheadTemperature);
    Bound<DoubleProperty> printheadTemperatureOffsetCMY =
        Bind(FirmwareDriver::PrintheadControlSubSystem::PrintheadTempSensorOffsetDegCCmy);
    Bound<DoubleProperty> printheadTemperatureOffsetMono =
        Bind(FirmwareDriver::PrintheadControlSubSystem::PrintheadTempSensorOffsetDegCMono);
    Bound<BoolProperty> calibratePrintheadTempSensors =
        Bind(FirmwareDriver::Calibration::CalibratePrintheadTempSensors);
    // The calibration and the printing of its label are separate triggers. The label file, the
    // scanned file, tick spacing, tick count and scanner resolution below belong to the same
    // procedure; the class neither orders these steps nor checks that the inputs are set.
    Bound<BoolProperty> calibratePlatenMoveDistance =
        Bind(FirmwareDriver::CalibrationRoutine::CalibratePlatenMoveDistance);
    Bound<BoolProperty> printPlatenCalibrationLabel =
        Bind(FirmwareDriver::CalibrationRoutine::PrintPlatenMoveDistanceCalibrationLabel);
    // At 2000 ticks per inch, 500 ticks are a quarter of an inch. The type is a whole number, so a
    // computed 2000.6 cannot be kept exactly.
    Bound<UInt32Property> platenEncoderTicksPerInch =
        Bind(FirmwareDriver::PlatenControlSubsystem::PlatenEncoderTicksPerInch);
    Bound<StringProperty> platenCalibrationLabelFileName =
        Bind(FirmwareDriver::Calibration::PlatenMoveDistanceCalibrationLabelFileName);
    Bound<StringProperty> platenCalibrationScannedFileName =
        Bind(FirmwareDriver::Calibration::PlatenMoveDistanceCalibrationScannedLabelFileName);
    // Inches here, but platenCalibrationMeasuredErrorMils below uses mils. An error of 5 mils on a
    // spacing of 0.5 inch is 0.005 inch, or one percent.
    Bound<DoubleProperty> platenCalibrationTickSpacingInches =
        Bind(FirmwareDriver::Calibration::PlatenMoveDistanceCalibrationLabelTickSpacingInches);
    Bound<UInt32Property> platenCalibrationTickCount =
        Bind(FirmwareDriver::Calibration::PlatenMoveDistanceCalibrationLabelTickCount);
    // A double, since a calibrated resolution need not be whole: at 600.5 dots per inch, 1201
    // pixels are exactly 2 inches.
    Bound<DoubleProperty> calibratedScannerDPI =
        Bind(FirmwareDriver::Calibration::CalibratedFlatbedScannerImageResolutionDpi);
    // Completion, error and error message are three properties from two key groups. A wait should
    // watch the error as well as this flag, since a failed run could report through the error
    // alone.
    Bound<BoolProperty> platenEncoderCalibrationDone =
        Bind(FirmwareDriver::CalibrationRoutine::PlatenMoveDistanceCalibrationDone);
    Bound<BoolProperty> platenEncoderCalibrationError =
        Bind(FirmwareDriver::Error::PlatenMoveDistanceCalibrationError);
    Bound<StringProperty> platenEncoderCalibrationErrorMessage =
        Bind(FirmwareDriver::CalibrationRoutine::PlatenMoveDistanceCalibrationErrorMessage);
    Bound<DoubleProperty> platenCalibrationMeasuredErrorMils =
        Bind(FirmwareDriver::CalibrationRoutine::PlatenMoveDistanceCalibrationMeasuredErrorMils);
    // Unsigned and in mils, so not interchangeable with printHeadToCutterDistance, whose name
    // states no unit.
    Bound<UInt32Property> printheadToCutterMils =
        Bind(FirmwareDriver::Calibration::PrintheadToCutterDistanceInMils);
    // This key and that of printheadToInboardGapDistance further down differ in the capital H
    // alone. C++ treats them as two identifiers, so copy the spelling with care.
    Bound<Int32Property> printHeadToInboardGap =
        Bind(FirmwareDriver::Calibration::PrintHeadToInboardGapDistance);
    Bound<Int32Property> printHeadToInboardNotch =
        Bind(FirmwareDriver::Calibration::PrintHeadToInboardNotchDistance);
    Bound<BoolProperty> autoAlignPrintheads =
        Bind(FirmwareDriver::CalibrationRoutine::AutoAlignPrintheads);
    // Success and failure of the alignment are separate flags. Both false means that neither has
    // been reported, so the absence of failure must not be taken for success.
    Bound<BoolProperty> autoAlignSuccess = Bind(FirmwareDriver::Calibration::AutoAlignComplete);
    Bound<BoolProperty> autoAlignFailure = Bind(FirmwareDriver::Error::AutoAlignProcessError);
    Bound<BoolProperty> deletePrintJobAfterPrint =
        Bind(FirmwareDriver::PrintOperations::DeletePrintJobAfterPrint);
    Bound<UInt32Property> printSwathPassCount =
        Bind(FirmwareDriver::PrintingPreferences::PrintSwathPassCount);
    Bound<BoolProperty> calibratePrintheadToCutterDistance =
        Bind(FirmwareDriver::CalibrationRoutine::CalibratePrintheadToCutterDistance);
    Bound<BoolProperty> calibratePrintheadToLeadingEdgeSensor =
        Bind(FirmwareDriver::CalibrationRoutine::CalibratePrintheadToLeadingEdgeSensorDistance);
    Bound<Int32Property> substrateParkDistance =
        Bind(FirmwareDriver::Calibration::SubstrateParkingDistance);
    Bound<BoolProperty> calibratePrintheadToInboardNotchSensor =
        Bind(FirmwareDriver::CalibrationRoutine::CalibratePrintheadToInboardNotchSensorDistance);
    Bound<Int32Property> printHeadToInboardNotchAdjust =
        Bind(FirmwareDriver::CalibrationRoutine::AdjustPrintHeadToInboardNotchSensorDistance);
    // A switch for applying the downweb offset between CMY and mono; the offset itself is
    // printheadOffsetCmyMonoDownwebProperty below.
    Bound<BoolProperty> applyDownwebOffsetToDistanceCal =
        Bind(FirmwareDriver::CalibrationRoutine::ApplyCmyMonoDownwebOffsetToDistanceCalibration);
    Bound<Int32Property> printheadToOutboardGapDistance =
        Bind(FirmwareDriver::Calibration::PrintHeadToOutboardGapDistance);
    // Three members concern encoder use, from three key groups and with different senses: true
    // disables in disableStallTracking and here, but stands for use in useEncoderForPrinting. The
    // class does not keep them consistent.
    Bound<BoolProperty> enforceToDisableEncoder =
        Bind(FirmwareDriver::PrintOperations::EnforceToDisableEncoder);
    Bound<BoolProperty> useEncoderForPrinting =
        Bind(FirmwareDriver::SubstratePrinterProperties::UsesEncoderFeedback);
    Bound<Int32Property> printheadToInboardGapDistance =
        Bind(FirmwareDriver::Calibration::PrintheadToInboardGapDistance);
    Bound<BoolProperty> calibratePrintheadToInboardGapSensor =
        Bind(FirmwareDriver::CalibrationRoutine::CalibratePrintheadToInboardGapSensorDistance);
    Bound<Int32Property> adjustPrintheadToInboardGapSensor =
        Bind(FirmwareDriver::CalibrationRoutine::AdjustPrintHeadToInboardGapSensorDistance);
    Bound<UInt32Property> carriagePrintSpeed =
        Bind(FirmwareDriver::CarriageControlSubsystem::CarriagePrintingSpeedInIps);
    // The key calls the error latched, so true may still stand after the overflow itself has
    // passed.
    Bound<BoolProperty> fireOverflowError = Bind(FirmwareDriver::Error::FireOverflowLatchedError);
    Bound<StringProperty> jobToPrintPathName =
        Bind(FirmwareDriver::PrintOperations::JobToPrintPathName);
    Bound<BoolProperty> calibrateSlackSensor =
        Bind(FirmwareDriver::RollFeedForwardSubsystem::CalibrateSlackSensor);
    // Done and success are separate: done alone does not tell that the calibration worked. Read
    // the success flag once done has become true.
    Bound<BoolProperty> calibrateSlackSensorDone =
        Bind(FirmwareDriver::RollFeedForwardSubsystem::CalibrateSlackSensorDone);
    Bound<BoolProperty> calibrateSlackSensorSuccess =
        Bind(FirmwareDriver::RollFeedForwardSubsystem::CalibrateSlackSensorSuccess);
    Bound<BoolProperty> bluetoothHardwareDetected =
        Bind(FirmwareDriver::Bluetooth::BluetoothHardwareDetected);
    // Crossweb offsets exist for CMY, for mono and between the two, while the downweb offset is
    // bound between CMY and mono alone. The names state no unit, so do not assume the mils used
    // elsewhere.
    Bound<Int32Property> printOffsetCmyCrosswebProperty =
        Bind(FirmwareDriver::PrintheadControlSubSystem::PrintheadOffsetCmyCrossweb);
    Bound<Int32Property> printOffsetMonoCrosswebProperty =
        Bind(FirmwareDriver::PrintheadControlSubSystem::PrintheadOffsetMonoCrossweb);
    Bound<Int32Property> printOffsetCmyMonoCrosswebProperty =
        Bind(FirmwareDriver::PrintheadControlSubSystem::PrintheadOffsetCmyMonoCrossweb);
    Bound<Int32Property> printheadOffsetCmyMonoDownwebProperty =
        Bind(FirmwareDriver::PrintheadControlSubSystem::PrintheadOffsetCmyMonoDownweb);
    Bound<DoubleProperty> ambientTemp = Bind(FirmwareDriver::Sensors::ThermistorAmbientTemperature);
    // Asks for a new calculation, while the result is read from ambientTemp. Nothing here waits in
    // between, so a read straight after the trigger can still give the former temperature.
    Bound<BoolProperty> triggerAmbientTempCalc =
        Bind(FirmwareDriver::Sensors::TriggerAmbientTempCalculation);
    Bound<BoolProperty> emitterLedArrayTestEnable =
        Bind(FirmwareDriver::General::EmitterLedArrayTestEnable);
    // A number, not a pass flag; its coding is not given here, so do not treat nonzero as success.
    Bound<UInt32Property> emitterLedArrayTestResult =
        Bind(FirmwareDriver::General::EmitterLedArrayTestResult);
    // Smart and manual mode have a flag each, so the types permit both on or both off. A caller
    // that changes mode has to consider both flags, as this class does not make them exclusive.
    Bound<BoolProperty> emitterNormalizationSmartModeEnable =
        Bind(FirmwareDriver::General::EmitterNormalizationSmartModeEnable);
    Bound<BoolProperty> emitterNormalizationManualModeEnable =
        Bind(FirmwareDriver::General::EmitterNormalizationManualModeEnable);
    Bound<UInt32Property> emitterNormalizationSelectedMediaType =
        Bind(FirmwareDriver::General::EmitterNormalizationSelectedMediaType);
    Bound<UInt32Property> continuousFeedDistanceMils =
        Bind(FirmwareDriver::General::ContinuousFeedDistanceMils);

    // Returns the copy taken during construction, not the current limit. If that was 500 and
    // maximumAllowedTravelDistanceInRasters is later set to 800, this still gives 500, which a
    // caller can write back to restore the limit.
    unsigned MaximumAllowedTravelDistanceInRastersFirmwareDefault() const {
        return firmwareDefault;
    }

    // The name speaks of registration, but what goes out is the CalibrationChanged key. Like the
    // commands below, it sends true and returns nothing, so the caller learns no outcome here.
    void InitiateRegistration() const {
        Send(FirmwareDriver::Calibration::CalibrationChanged, true);
    }
    // Up and down are two keys, both sent with true; sending false to one is not how this class
    // asks for the opposite move. The methods are const because they leave the members of this
    // object alone.
    void MoveEncoderLiftUp() const { Send(FirmwareDriver::Test::EncoderLiftUp, true); }
    void MoveEncoderLiftDown() const { Send(FirmwareDriver::Test::EncoderLiftDown, true); }
    void MoveXYPinchToPinchPosition() const { Send(FirmwareDriver::Test::MoveToPinch, true); }
    void MoveXYPinchToUnPinchPosition() const { Send(FirmwareDriver::Test::MoveToUnPinch, true); }
    void RunEjecter() const { Send(FirmwareDriver::Test::RunEjector, true); }
    // Neither crossweb command carries a distance: the move away is a plain forward request, and
    // the way back names home as its target.
    void MoveCrosswebAwayFromHomePosition() const {
        Send(FirmwareDriver::Test::CrosswebMoveForward, true);
    }
    void MoveCrosswebBackToHomePosition() const {
        Send(FirmwareDriver::Test::CrosswebMoveToHome, true);
    }
    // Sent without looking at isPrinting, so a caller that wants to cancel solely during a job has
    // to test that first.
    void CancelPrinting() const { Send(FirmwareDriver::PrintOperations::CancelPrinting, true); }
    void PerformCutterDistanceOffsetCalibration() const {
        Send(FirmwareDriver::CalibrationRoutine::PerformCutterDistanceOffsetCalibration, true);
    }
    // The object does not record which clutch command was sent last, so it cannot be asked whether
    // the clutch is engaged.
    void EngageRibbonClutch() const { Send(FirmwareDriver::Test::EngageRibbonClutch, true); }
    void DisengageRibbonClutch() const { Send(FirmwareDriver::Test::DisengageRibbonClutch, true); }
    // Unlike the platen moves, the rewind motor commands have no step count bound beside them; the
    // direction is the choice of method.
    void MoveRewindMotorForward() const {
        Send(FirmwareDriver::Test::MoveRewindMotorForward, true);
    }
    void MoveRewindMotorReverse() const {
        Send(FirmwareDriver::Test::MoveRewindMotorReverse, true);
    }
    // Carries no value, just the request: the receiver has to supply the default. The factory
    // limits bound above are not read or sent here, and callers should not expect the bound
    // properties to have changed when this returns.
    void ResetLeadingEdgeUserSaturatedIntensityFactoryDefault() const {
        Send(FirmwareDriver::CalibrationRoutine::
                 LeadingEdgeUserSaturatedIntensityResetFactoryDefault,
             true);
    }
};
