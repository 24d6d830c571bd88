#pragma once

#include "calibration/CalibrationInterface.h"
#include "files/KQPrintHelper.h"
#include "property/Mirror.h"

#include <QVariantList>

/// A text, which is " " while no model is bound, with accessors of its own.
#define TEXT(LINE, name)                                                                           \
    LINE(QString, name, name, " ")                                                                 \
public:                                                                                            \
    QString Get##name() const { return name(); }                                                   \
    void Set##name(const QString &value) { Write_##name(value); }                                  \
                                                                                                   \
private:

/// All that the pages of factory and service read, adjust and test, and their tools.
class KQCalibrationInterface : public QObject {
    Q_OBJECT
    KQ_MODEL(KQCalibrationInterface, CalibrationInterface)
    KQ_MIRROR(uint, notchSensor, notchSensor)
    KQ_MIRROR(bool, tiltSensor, tiltSensor)
    KQ_MIRROR(bool, shuttleSensor, shuttleSensor)
    KQ_MIRROR(bool, shuttleLimitSensor, shuttleLimitSensor)
    KQ_MIRROR(bool, wirePresence, wirePresence)
    KQ_MIRROR(bool, strikerUpSensor, strikerUpSensor)
    KQ_MIRROR(bool, strikerDownSensor, strikerDownSensor)
    KQ_MIRROR(bool, wrapperSensor, wrapperSensor)
    KQ_MIRROR(bool, calibrationComplete, calibrationComplete)
    KQ_MIRROR(uint, substrateWNumber, substrateWNumber)
    KQ_MIRROR(uint, substrateRemaining, substrateRemaining)
    KQ_MIRROR(bool, substrateIsInvalid, substrateIsInvalid)
    KQ_MIRROR(bool, substrateIsContinuous, substrateIsContinuous)
    KQ_MIRROR(uint, inboardEmitterCal, inboardEmitterCal)
    KQ_MIRROR(uint, outboardEmitterCal, outboardEmitterCal)
    KQ_MIRROR(uint, mediaOutEmitterCal, mediaOutEmitterCal)
    KQ_MIRROR(uint, peelNotchEmitterCal, peelNotchEmitterCal)
    KQ_MIRROR(uint, mediaOutValue, mediaOutValue)
    KQ_MIRROR(uint, peelNotchValue, peelNotchValue)
    KQ_MIRROR(uint, inboardThreshold, inboardThreshold)
    KQ_MIRROR(uint, outboardThreshold, outboardThreshold)
    KQ_MIRROR(uint, mediaOutThreshold, mediaOutThreshold)
    KQ_MIRROR(uint, peelNotchThreshold, peelNotchThreshold)
    KQ_MIRROR(uint, tiltStepsPastHome, tiltStepsPastHome)
    KQ_MIRROR(int, printHeadToInboardDistance, printHeadToInboardDistance)
    KQ_MIRROR(int, printHeadToOutboardDistance, printHeadToOutboardDistance)
    KQ_MIRROR(int, printHeadToPeelNotchDistance, printHeadToPeelNotchDistance)
    KQ_MIRROR(int, printHeadToCutterDistance, printHeadToCutterDistance)
    KQ_MIRROR(int, printHeadToCutterDistanceInCenterNotchCalibration,
              printHeadToCutterDistanceInCenterNotchCalibration)
    KQ_MIRROR(int, printHeadToCutterDistanceInEdgeNotchCalibration,
              printHeadToCutterDistanceInEdgeNotchCalibration)
    KQ_MIRROR(int, printHeadToCutterDistanceInGapCalibration,
              printHeadToCutterDistanceInGapCalibration)
    KQ_MIRROR(int, printHeadToCutterDistanceInDirectThermalCalibration,
              printHeadToCutterDistanceInDirectThermalCalibration)
    KQ_MIRROR(int, printHeadToCutterDistanceInStripeCalibration,
              printHeadToCutterDistanceInStripeCalibration)
    KQ_MIRROR(int, factoryPrintheadToCutterDistanceCenterNotch,
              factoryPrintheadToCutterDistanceCenterNotch)
    KQ_MIRROR(int, factoryPrintheadToCutterDistanceEdgeNotch,
              factoryPrintheadToCutterDistanceEdgeNotch)
    KQ_MIRROR(int, factoryPrintheadToCutterDistanceGap, factoryPrintheadToCutterDistanceGap)
    KQ_MIRROR(int, factoryPrintheadToCutterDistanceStripe, factoryPrintheadToCutterDistanceStripe)
    KQ_MIRROR(int, tearlinePositionRelativeToCutterInRaster,
              tearlinePositionRelativeToCutterInRaster)
    KQ_MIRROR(int, peellinePositionRelativeToCutterInRaster,
              peellinePositionRelativeToCutterInRaster)
    KQ_MIRROR(int, printHeadToCutterDistanceOffset, printHeadToCutterDistanceOffset)
    KQ_MIRROR(int, xyCutCrosswebDistanceCalibration, xyCutCrosswebDistanceCalibration)
    KQ_MIRROR(int, xyCutDownwebDistanceCalibration, xyCutDownwebDistanceCalibration)
    KQ_MIRROR(int, backlashRasters, backlashRasters)
    KQ_MIRROR(bool, fatalError, fatalError)
    KQ_MIRROR(bool, movePlatenReverse, movePlatenReverse)
    KQ_MIRROR(bool, reloadNimbits, reloadNimbits)
    KQ_MIRROR(bool, suspendMediaDetection, suspendMediaDetection)
    KQ_MIRROR(uint, testStrikerPosition, testStrikerPosition)
    KQ_MIRROR(bool, toggleShuttle, toggleShuttle)
    KQ_MIRROR(bool, toggleTilt, toggleTilt)
    KQ_MIRROR(bool, toggleJaws, toggleJaws)
    KQ_MIRROR(uint, testTiltPosition, testTiltPosition)
    KQ_MIRROR(int, encoderFeedback, encoderFeedback)
    KQ_MIRROR(bool, mediaFailedToLoadError, mediaFailedToLoadError)
    KQ_MIRROR(bool, mediaNotLoadedError, mediaNotLoadedError)
    KQ_MIRROR(bool, enterLoadLabelsAction, enterLoadLabelsAction)
    KQ_MIRROR(bool, exitLoadLabelsAction, exitLoadLabelsAction)
    KQ_MIRROR(bool, initPositionsTrigger, initPositionsTrigger)
    KQ_MIRROR(bool, fileUpdateWj, fileUpdateWj)
    KQ_MIRROR(bool, fileErrorW, fileErrorW)
    KQ_MIRROR(bool, fileErrorJ, fileErrorJ)
    KQ_MIRROR(bool, fileErrorWJ, fileErrorWJ)
    KQ_MIRROR(bool, fileErrorLabelLibrary, fileErrorLabelLibrary)
    TEXT(KQ_MIRROR, fileNameW)
    TEXT(KQ_MIRROR, fileNameJ)
    TEXT(KQ_MIRROR, fileNameWJ)
    TEXT(KQ_MIRROR, fileNameLabelLibrary)
    KQ_MIRROR(bool, leadingEdgeSensorCalibrationDone, leadingEdgeSensorCalibrationDone)
    KQ_MIRROR(uint, leadingEdgeMinIntensity, leadingEdgeMinIntensity)
    KQ_MIRROR(uint, leadingEdgeMaxIntensity, leadingEdgeMaxIntensity)
    KQ_MIRROR(uint, edgeNotchMinIntensity, edgeNotchMinIntensity)
    KQ_MIRROR(uint, edgeNotchMaxIntensity, edgeNotchMaxIntensity)
    KQ_MIRROR(uint, leadingEdgeIntensity, leadingEdgeIntensity)
    KQ_MIRROR(uint, leadingEdgeIntensityTolvane, leadingEdgeIntensityTolvane)
    KQ_MIRROR(uint, leadingEdgeSaturatedIntensity, leadingEdgeSaturatedIntensity)
    KQ_MIRROR(uint, leadingEdgeRfidIntensity, leadingEdgeRfidIntensity)
    KQ_MIRROR(uint, leadingEdgeCutterDefaultSaturatedIntensity,
              leadingEdgeCutterDefaultSaturatedIntensity)
    KQ_MIRROR(uint, leadingEdgeTearbarDefaultSaturatedIntensity,
              leadingEdgeTearbarDefaultSaturatedIntensity)
    KQ_MIRROR(uint, leadingEdgePerfCutterDefaultSaturatedIntensity,
              leadingEdgePerfCutterDefaultSaturatedIntensity)
    KQ_MIRROR(uint, leadingEdgeCutterADCTriggerLimit, leadingEdgeCutterADCTriggerLimit)
    KQ_MIRROR(uint, leadingEdgeTearbarADCTriggerLimit, leadingEdgeTearbarADCTriggerLimit)
    KQ_MIRROR(uint, leadingEdgeRfidADCTriggerLimit, leadingEdgeRfidADCTriggerLimit)
    KQ_MIRROR(uint, leadingEdgeMinSaturatedIntensity, leadingEdgeMinSaturatedIntensity)
    KQ_MIRROR(uint, leadingEdgeMaxSaturatedIntensity, leadingEdgeMaxSaturatedIntensity)
    KQ_MIRROR(uint, factoryLeadingEdgeMinSaturatedIntensity,
              factoryLeadingEdgeMinSaturatedIntensity)
    KQ_MIRROR(uint, factoryLeadingEdgeMaxSaturatedIntensity,
              factoryLeadingEdgeMaxSaturatedIntensity)
    KQ_MIRROR(uint, leadingEdgeCalibratedSaturatedIntensityADC,
              leadingEdgeCalibratedSaturatedIntensityADC)
    KQ_MIRROR(uint, leadingEdgeCalibratedRfidIntensityADC, leadingEdgeCalibratedRfidIntensityADC)
    KQ_MIRROR(bool, leadingEdgeCalibratedSaturatedIntensityValid,
              leadingEdgeCalibratedSaturatedIntensityValid)
    KQ_MIRROR(uint, edgeNotchIntensity, edgeNotchIntensity)
    KQ_MIRROR(uint, edgeNotchIntensityTolvane, edgeNotchIntensityTolvane)
    KQ_MIRROR(uint, inboardGapIntensity, inboardGapIntensity)
    KQ_MIRROR(bool, calibrateLeadingEdgeSensor, calibrateLeadingEdgeSensor)
    KQ_MIRROR(uint, leadingEdgeSensorCalibrationMode, leadingEdgeSensorCalibrationMode)
    KQ_MIRROR(bool, calibrateWirelessRadio, calibrateWirelessRadio)
    KQ_MIRROR(bool, calibrateWirelessRadioStatus, calibrateWirelessRadioStatus)
    KQ_MIRROR(bool, calibrateBacklash, calibrateBacklash)
    KQ_MIRROR(bool, disableStallTracking, disableStallTracking)
    KQ_MIRROR(bool, feedToWireTrigger, feedToWireTrigger)
    KQ_MIRROR(bool, colorSensorCalibrationDone, colorSensorCalibrationDone)
    KQ_MIRROR(bool, calibrateColorSensor, calibrateColorSensor)
    KQ_MIRROR(bool, moveRibbonReadColorSensor, moveRibbonReadColorSensor)
    KQ_MIRROR(int, adjustPrintHeadToCenterNotchDistance, adjustPrintHeadToCenterNotchDistance)
    KQ_MIRROR(int, adjustPrintHeadToCutterDistance, adjustPrintHeadToCutterDistance)
    KQ_MIRROR(int, adjustPrintHeadToCutterDistanceInCenterNotchCalibration,
              adjustPrintHeadToCutterDistanceInCenterNotchCalibration)
    KQ_MIRROR(int, adjustPrintHeadToCutterDistanceInEdgeNotchCalibration,
              adjustPrintHeadToCutterDistanceInEdgeNotchCalibration)
    KQ_MIRROR(int, adjustPrintHeadToCutterDistanceInGapCalibration,
              adjustPrintHeadToCutterDistanceInGapCalibration)
    KQ_MIRROR(int, adjustPrintHeadToCutterDistanceInDirectThermalCalibration,
              adjustPrintHeadToCutterDistanceInDirectThermalCalibration)
    KQ_MIRROR(int, adjustPrintHeadToCutterDistanceInStripeCalibration,
              adjustPrintHeadToCutterDistanceInStripeCalibration)
    KQ_MIRROR(int, adjustPrintHeadToEdgeNotchDistance, adjustPrintHeadToEdgeNotchDistance)
    KQ_MIRROR(int, adjustPrintHeadToGapSensorDistance, adjustPrintHeadToGapSensorDistance)
    KQ_MIRROR(int, adjustPrintHeadToStripeDistance, adjustPrintHeadToStripeDistance)
    KQ_MIRROR(int, adjustPrintHeadToDirectThermalEdgeNotchDistance,
              adjustPrintHeadToDirectThermalEdgeNotchDistance)
    KQ_MIRROR(int, adjustPrintHeadToLeadingEdgeDistance, adjustPrintHeadToLeadingEdgeDistance)
    KQ_MIRROR(int, adjustPrintHeadToLeadingEdgeDistanceInCenterNotchCalibration,
              adjustPrintHeadToLeadingEdgeDistanceInCenterNotchCalibration)
    KQ_MIRROR(int, adjustPrintHeadToLeadingEdgeDistanceInEdgeNotchCalibration,
              adjustPrintHeadToLeadingEdgeDistanceInEdgeNotchCalibration)
    KQ_MIRROR(int, adjustPrintHeadToLeadingEdgeDistanceInGapCalibration,
              adjustPrintHeadToLeadingEdgeDistanceInGapCalibration)
    KQ_MIRROR(int, adjustPrintHeadToLeadingEdgeDistanceInDirectThermalCalibration,
              adjustPrintHeadToLeadingEdgeDistanceInDirectThermalCalibration)
    KQ_MIRROR(int, adjustPrintHeadToLeadingEdgeDistanceInStripeCalibration,
              adjustPrintHeadToLeadingEdgeDistanceInStripeCalibration)
    KQ_MIRROR(int, adjustPrintHeadToTearlineDistanceInTearlineCalibration,
              adjustPrintHeadToTearlineDistanceInTearlineCalibration)
    KQ_MIRROR(int, adjustPrintHeadToPeellineDistanceInPeellineCalibration,
              adjustPrintHeadToPeellineDistanceInPeellineCalibration)
    KQ_MIRROR(int, adjustXYCutCrosswebDistanceCalibration, adjustXYCutCrosswebDistanceCalibration)
    KQ_MIRROR(int, adjustXYCutDownwebDistanceCalibration, adjustXYCutDownwebDistanceCalibration)
    KQ_MIRROR(int, printHeadToCenterNotchDistance, printHeadToCenterNotchDistance)
    KQ_MIRROR(int, printHeadToGapDistance, printHeadToGapDistance)
    KQ_MIRROR(int, printHeadToEdgeNotchDistance, printHeadToEdgeNotchDistance)
    KQ_MIRROR(int, printHeadToDirectThermalEdgeNotchDistance,
              printHeadToDirectThermalEdgeNotchDistance)
    KQ_MIRROR(int, printHeadToStripeDistance, printHeadToStripeDistance)
    KQ_MIRROR(int, printHeadToLeadingEdgeDistance, printHeadToLeadingEdgeDistance)
    KQ_MIRROR(int, printHeadToLeadingEdgeDistanceInCenterNotchCalibration,
              printHeadToLeadingEdgeDistanceInCenterNotchCalibration)
    KQ_MIRROR(int, printHeadToLeadingEdgeDistanceInEdgeNotchCalibration,
              printHeadToLeadingEdgeDistanceInEdgeNotchCalibration)
    KQ_MIRROR(int, printHeadToLeadingEdgeDistanceInGapCalibration,
              printHeadToLeadingEdgeDistanceInGapCalibration)
    KQ_MIRROR(int, printHeadToLeadingEdgeDistanceInDirectThermalCalibration,
              printHeadToLeadingEdgeDistanceInDirectThermalCalibration)
    KQ_MIRROR(int, printHeadToLeadingEdgeDistanceInStripeCalibration,
              printHeadToLeadingEdgeDistanceInStripeCalibration)
    KQ_MIRROR(bool, centerNotchSensorCalibrationDone, centerNotchSensorCalibrationDone)
    KQ_MIRROR(bool, calibrateCenterNotchSensor, calibrateCenterNotchSensor)
    KQ_MIRROR(bool, edgeNotchSensorCalibrationDone, edgeNotchSensorCalibrationDone)
    KQ_MIRROR(bool, calibrateEdgeNotchSensor, calibrateEdgeNotchSensor)
    KQ_MIRROR(bool, gapSensorCalibrationDone, gapSensorCalibrationDone)
    KQ_MIRROR(bool, calibrateGapSensor, calibrateGapSensor)
    KQ_MIRROR(bool, stripeSensorMaxIntensityCalibrationDone,
              stripeSensorMaxIntensityCalibrationDone)
    KQ_MIRROR(bool, calibrateStripeSensorMaxIntensity, calibrateStripeSensorMaxIntensity)
    KQ_MIRROR(bool, stripeSensorCalibrationDone, stripeSensorCalibrationDone)
    KQ_MIRROR(bool, calibrateStripeSensor, calibrateStripeSensor)
    KQ_MIRROR(bool, mediaSensorHomeToCenterCalibrationDone, mediaSensorHomeToCenterCalibrationDone)
    KQ_MIRROR(bool, mediaSensorHomeToCenterCalibrate, mediaSensorHomeToCenterCalibrate)
    KQ_MIRROR(bool, autocalibrateCenterNotchSensor, autocalibrateCenterNotchSensor)
    KQ_MIRROR(bool, calibrateSensorsTrigger, calibrateSensorsTrigger)
    KQ_MIRROR(bool, gapMediaSlipRateCalibrate, gapMediaSlipRateCalibrate)
    KQ_MIRROR(bool, centerNotchMediaSlipRateCalibrate, centerNotchMediaSlipRateCalibrate)
    KQ_MIRROR(bool, edgeNotchMediaSlipRateCalibrate, edgeNotchMediaSlipRateCalibrate)
    KQ_MIRROR(bool, directThermalMediaSlipRateCalibrate, directThermalMediaSlipRateCalibrate)
    KQ_MIRROR(bool, stripeMediaSlipRateCalibrate, stripeMediaSlipRateCalibrate)
    TEXT(KQ_MIRROR, gapMediaSlipRateCalibrationStatus)
    TEXT(KQ_MIRROR, centerNotchMediaSlipRateCalibrationStatus)
    TEXT(KQ_MIRROR, edgeNotchMediaSlipRateCalibrationStatus)
    TEXT(KQ_MIRROR, directThermalMediaSlipRateCalibrationStatus)
    TEXT(KQ_MIRROR, stripeMediaSlipRateCalibrationStatus)
    KQ_MIRROR(uint, centerNotchSensorMaxIntensity, centerNotchSensorMaxIntensity)
    KQ_MIRROR(uint, centerNotchSensorMinIntensity, centerNotchSensorMinIntensity)
    KQ_MIRROR(uint, centerNotchSensorIntensity, centerNotchSensorIntensity)
    KQ_MIRROR(uint, gapSensorMaxIntensity, gapSensorMaxIntensity)
    KQ_MIRROR(uint, gapSensorMinIntensity, gapSensorMinIntensity)
    KQ_MIRROR(uint, gapSensorIntensity, gapSensorIntensity)
    KQ_MIRROR(uint, stripeSensorMaxIntensity, stripeSensorMaxIntensity)
    KQ_MIRROR(uint, stripeSensorMinIntensity, stripeSensorMinIntensity)
    KQ_MIRROR(uint, stripeSensorMaximumIntensityUsedInDetermine,
              stripeSensorMaximumIntensityUsedInDetermine)
    KQ_MIRROR(uint, stripeSensorIntensity, stripeSensorIntensity)
    KQ_MIRROR(uint, mardenStripeSensorIntensity, mardenStripeSensorIntensity)
    KQ_MIRROR(uint, leadingWhiteSpaceMils, leadingWhiteSpaceMils)
    KQ_MIRROR(uint, trailingWhiteSpaceMils, trailingWhiteSpaceMils)
    KQ_MIRROR(uint, colorSensorMaxIntensity, colorSensorMaxIntensity)
    KQ_MIRROR(uint, colorSensorMinIntensity, colorSensorMinIntensity)
    KQ_MIRROR(uint, colorSensorRedEmitterIntensity, colorSensorRedEmitterIntensity)
    KQ_MIRROR(uint, colorSensorGreenEmitterIntensity, colorSensorGreenEmitterIntensity)
    KQ_MIRROR(uint, colorSensorBlueEmitterIntensity, colorSensorBlueEmitterIntensity)
    KQ_MIRROR(bool, leadingEdgeError, leadingEdgeError)
    KQ_MIRROR(bool, printJobError, printJobError)
    KQ_MIRROR(bool, rotatePage, rotatePage)
    KQ_MIRROR(bool, sdCardExists, sdCardExists)
    TEXT(KQ_MIRROR, pathToJobs)
    KQ_MIRROR(bool, applyOnTheFlyPositionCompensation, applyOnTheFlyPositionCompensation)
    KQ_MIRROR(bool, applyPartialLabelDetection, applyPartialLabelDetection)
    KQ_MIRROR(int, slipRateCompensation, slipRateCompensation)
    KQ_MIRROR(int, centerNotchMediaSlipRate, centerNotchMediaSlipRate)
    KQ_MIRROR(int, edgeNotchMediaSlipRate, edgeNotchMediaSlipRate)
    KQ_MIRROR(int, gapMediaSlipRate, gapMediaSlipRate)
    KQ_MIRROR(int, leadingEdgeMediaSlipRate, leadingEdgeMediaSlipRate)
    KQ_MIRROR(int, directThermalMediaSlipRate, directThermalMediaSlipRate)
    KQ_MIRROR(int, stripeMediaSlipRate, stripeMediaSlipRate)
    KQ_MIRROR(int, crosswebHomeOffsetInMils, crosswebHomeOffsetInMils)
    KQ_MIRROR(int, crosswebMovementBiDirDiffInMils, crosswebMovementBiDirDiffInMils)
    KQ_MIRROR(uint, maximumAllowedTravelDistanceInRasters, maximumAllowedTravelDistanceInRasters)
    KQ_MIRROR(bool, substrateStallError, substrateStallError)
    KQ_MIRROR(uint, cutterMotorVoltageReferenceDefaultValue,
              cutterMotorVoltageReferenceDefaultValue)
    KQ_MIRROR(uint, cutterMotorVoltageReference, cutterMotorVoltageReference)
    KQ_MIRROR(uint, substrateMediaEnergy, substrateMediaEnergy)
    KQ_MIRROR(uint, substrateEnergyTestValue, substrateEnergyTestValue)
    KQ_MIRROR(uint, recommendedTotalMediaEnergy, recommendedTotalMediaEnergy)
    KQ_MIRROR(bool, substrateMediaEnergyNotFound, substrateMediaEnergyNotFound)
    KQ_MIRROR(int, cutSpeedTestValue, cutSpeedTestValue)
    KQ_MIRROR(bool, isPrintEnergyTesting, isPrintEnergyTesting)
    KQ_MIRROR(bool, isFeedOrCutInProgress, isFeedOrCutInProgress)
    KQ_MIRROR(double, xyCutForceValue_M, xyCutForceValue_M)
    KQ_MIRROR(double, xyCutForceValue_C, xyCutForceValue_C)
    KQ_MIRROR(bool, substrateOut, substrateOut)
    KQ_MIRROR(bool, isPrinting, isPrinting)
    TEXT(KQ_MIRROR, printJobStatus)
    KQ_MIRROR(bool, ribbonStallError, ribbonStallError)
    KQ_MIRROR(int, xAdjustment, xAdjustment)
    KQ_MIRROR(int, manufacturingXOffset, manufacturingXOffset)
    KQ_MIRROR(int, minXAdjustment, minXAdjustment)
    KQ_MIRROR(int, maxXAdjustment, maxXAdjustment)
    KQ_MIRROR(bool, monoPrintheadChanged, monoPrintheadChanged)
    KQ_MIRROR(bool, monoTempCalRequired, monoTempCalRequired)
    KQ_MIRROR(bool, printheadAutoAlignRequired, printheadAutoAlignRequired)
    KQ_MIRROR(bool, cmyPrintheadChanged, cmyPrintheadChanged)
    KQ_MIRROR(bool, cmyTempCalRequired, cmyTempCalRequired)
    KQ_MIRROR(uint, tofDistanceMM, tofDistanceMM)
    KQ_MIRROR(int, tofOffsetMM, tofOffsetMM)
    KQ_MIRROR(double, printheadTemperatureCMY, printheadTemperatureCMY)
    KQ_MIRROR(double, printheadTemperatureMono, printheadTemperatureMono)
    KQ_MIRROR(double, printheadTemperatureOffsetCMY, printheadTemperatureOffsetCMY)
    KQ_MIRROR(double, printheadTemperatureOffsetMono, printheadTemperatureOffsetMono)
    KQ_MIRROR(bool, calibratePlatenMoveDistance, calibratePlatenMoveDistance)
    KQ_MIRROR(bool, calibratePrintheadTempSensors, calibratePrintheadTempSensors)
    KQ_MIRROR(bool, printPlatenCalibrationLabel, printPlatenCalibrationLabel)
    KQ_MIRROR(uint, platenEncoderTicksPerInch, platenEncoderTicksPerInch)
    TEXT(KQ_MIRROR, platenCalibrationLabelFileName)
    TEXT(KQ_MIRROR, platenCalibrationScannedFileName)
    KQ_MIRROR(double, platenCalibrationTickSpacingInches, platenCalibrationTickSpacingInches)
    KQ_MIRROR(uint, platenCalibrationTickCount, platenCalibrationTickCount)
    KQ_MIRROR(double, calibratedScannerDPI, calibratedScannerDPI)
    KQ_MIRROR(bool, platenEncoderCalibrationDone, platenEncoderCalibrationDone)
    KQ_MIRROR(bool, platenEncoderCalibrationError, platenEncoderCalibrationError)
    TEXT(KQ_MIRROR, platenEncoderCalibrationErrorMessage)
    KQ_MIRROR(double, platenCalibrationMeasuredErrorMils, platenCalibrationMeasuredErrorMils)
    KQ_MIRROR(uint, printheadToCutterMils, printheadToCutterMils)
    KQ_MIRROR(int, printHeadToInboardGap, printHeadToInboardGap)
    KQ_MIRROR(int, printHeadToInboardNotch, printHeadToInboardNotch)
    KQ_MIRROR(bool, autoAlignPrintheads, autoAlignPrintheads)
    KQ_MIRROR(bool, autoAlignSuccess, autoAlignSuccess)
    KQ_MIRROR(bool, autoAlignFailure, autoAlignFailure)
    KQ_MIRROR(bool, deletePrintJobAfterPrint, deletePrintJobAfterPrint)
    KQ_MIRROR(uint, printSwathPassCount, printSwathPassCount)
    KQ_MIRROR(bool, calibratePrintheadToCutterDistance, calibratePrintheadToCutterDistance)
    KQ_MIRROR(bool, calibratePrintheadToLeadingEdgeSensor, calibratePrintheadToLeadingEdgeSensor)
    KQ_MIRROR(int, substrateParkDistance, substrateParkDistance)
    KQ_MIRROR(bool, calibratePrintheadToInboardNotchSensor, calibratePrintheadToInboardNotchSensor)
    KQ_MIRROR(int, printHeadToInboardNotchAdjust, printHeadToInboardNotchAdjust)
    KQ_MIRROR(int, printheadToOutboardGapDistance, printheadToOutboardGapDistance)
    KQ_MIRROR(int, adjustPrintHeadToCutterDistanceEncoderDisengaged,
              adjustPrintHeadToCutterDistanceEncoderDisengaged)
    KQ_MIRROR(int, adjustPrintHeadToLeadingEdgeDistanceEncoderDisengaged,
              adjustPrintHeadToLeadingEdgeDistanceEncoderDisengaged)
    KQ_MIRROR(int, adjustPrintHeadToEdgeNotchDistanceEncoderDisengaged,
              adjustPrintHeadToEdgeNotchDistanceEncoderDisengaged)
    KQ_MIRROR(int, printHeadToEdgeNotchDistanceEncoderDisengaged,
              printHeadToEdgeNotchDistanceEncoderDisengaged)
    KQ_MIRROR(int, printHeadToLeadingEdgeDistanceEncoderDisengaged,
              printHeadToLeadingEdgeDistanceEncoderDisengaged)
    KQ_MIRROR(int, printHeadToCutterDistanceEncoderDisengaged,
              printHeadToCutterDistanceEncoderDisengaged)
    KQ_MIRROR(bool, enforceToDisableEncoder, enforceToDisableEncoder)
    KQ_MIRROR(bool, useEncoderForPrinting, useEncoderForPrinting)
    KQ_MIRROR(int, printheadToInboardGapDistance, printheadToInboardGapDistance)
    KQ_MIRROR(bool, calibratePrintheadToInboardGapSensor, calibratePrintheadToInboardGapSensor)
    KQ_MIRROR(int, adjustPrintheadToInboardGapSensor, adjustPrintheadToInboardGapSensor)
    KQ_MIRROR(uint, carriagePrintSpeed, carriagePrintSpeed)
    KQ_MIRROR(bool, fireOverflowError, fireOverflowError)
    TEXT(KQ_MIRROR, jobToPrintPathName)
    KQ_MIRROR(bool, rfidTagWriteError, rfidTagWriteError)
    KQ_MIRROR(uint, rfidDetectedChannel, rfidDetectedChannel)
    KQ_MIRROR(int, printOffsetCmyCrosswebProperty, printOffsetCmyCrosswebProperty)
    KQ_MIRROR(int, printOffsetMonoCrosswebProperty, printOffsetMonoCrosswebProperty)
    KQ_MIRROR(int, printOffsetCmyMonoCrosswebProperty, printOffsetCmyMonoCrosswebProperty)
    KQ_MIRROR(int, printheadOffsetCmyMonoDownwebProperty, printheadOffsetCmyMonoDownwebProperty)
    KQ_MIRROR(double, ambientTemp, ambientTemp)
    KQ_MIRROR(bool, triggerAmbientTempCalc, triggerAmbientTempCalc)
    KQ_MIRROR(bool, calibrateSlackSensorDone, calibrateSlackSensorDone)
    KQ_MIRROR(bool, bluetoothHardwareDetected, bluetoothHardwareDetected)
    KQ_MIRROR(bool, emitterLedArrayTestEnable, emitterLedArrayTestEnable)
    KQ_MIRROR(uint, emitterLedArrayTestResult, emitterLedArrayTestResult)
    KQ_MIRROR(bool, emitterNormalizationSmartModeEnable, emitterNormalizationSmartModeEnable)
    KQ_MIRROR(bool, emitterNormalizationManualModeEnable, emitterNormalizationManualModeEnable)
    KQ_MIRROR(uint, emitterNormalizationSelectedMediaType, emitterNormalizationSelectedMediaType)
    KQ_MIRROR(uint, continuousFeedDistanceMils, continuousFeedDistanceMils)
    // Told only when a page writes them.
    TEXT(KQ_WRITABLE, printJustificationPath)
    TEXT(KQ_WRITABLE, printManufacturingPath)
    KQ_WRITABLE(bool, burnInTrigger, burnInTrigger)
    KQ_WRITABLE(bool, printJustificationTrigger, printJustificationTrigger)
    KQ_WRITABLE(bool, verifyFeedToWire, verifyFeedToWire)
    KQ_WRITABLE(bool, triggerPrint, triggerPrint)
    KQ_WRITABLE(int, yAdjustment, printHeadToEdgeNotchDistance)
    KQ_WRITABLE(bool, triggerEmitterCalibration, triggerEmitterCalibration)
    KQ_WRITABLE(bool, triggerDetectorUnblockedCalPoint, triggerDetectorUnblockedCalPoint)
    KQ_WRITABLE(bool, triggerDetectorBlockedCalPoint, triggerDetectorBlockedCalPoint)
    TEXT(KQ_WRITABLE, boostCircuitVerificationStatus)
    KQ_WRITABLE(bool, verifyBoostCircuit, verifyBoostCircuit)
    TEXT(KQ_WRITABLE, wiFiVerificationStatus)
    KQ_WRITABLE(bool, verifyWiFi, verifyWiFi)
    KQ_WRITABLE(bool, wiFiAdapterFound, wiFiAdapterFound)
    KQ_WRITABLE(bool, triggerRfidReadTagUID, triggerRfidReadTagUID)
    KQ_WRITABLE(uint, rfidSearchChannel, rfidSearchChannel)
    KQ_WRITABLE(bool, shutdownBattery, shutdownBattery)
    KQ_WRITABLE(bool, movePlaten, movePlaten)
    KQ_WRITABLE(uint, movePlatenSteps, movePlatenSteps)
    KQ_WRITABLE(bool, movePlatenRewindForward, movePlatenRewindForward)
    KQ_WRITABLE(bool, movePlatenRibbonForward, movePlatenRibbonForward)
    KQ_WRITABLE(bool, movePlatenRibbonReverse, movePlatenRibbonReverse)
    KQ_WRITABLE(uint, movePlatenRibbonSteps, movePlatenRibbonSteps)
    KQ_WRITABLE(bool, feedLabel, feedLabel)
    KQ_WRITABLE(bool, activateCutter, activateCutter)
    KQ_WRITABLE(bool, cutError, cutError)
    KQ_WRITABLE(bool, unloadMaterial, unloadMaterial)
    KQ_WRITABLE(bool, movePHLiftToIdlePosition, movePHLiftToIdlePosition)
    KQ_WRITABLE(bool, movePHLiftToPrintPosition, movePHLiftToPrintPosition)
    KQ_WRITABLE(bool, disablePrintheadLift, disablePrintheadLift)
    KQ_WRITABLE(bool, applyDownwebOffsetToDistanceCal, applyDownwebOffsetToDistanceCal)
    KQ_WRITABLE(bool, calibrateSlackSensor, calibrateSlackSensor)
    KQ_WRITABLE(bool, calibrateSlackSensorSuccess, calibrateSlackSensorSuccess)
    Q_PROPERTY(bool downloadWJFileResult READ getDownloadWJFileResult WRITE setDownloadWJFileResult
                   NOTIFY downloadWJFileResultChanged)

    KQ_COMMAND(initiateRegistration, InitiateRegistration)
    KQ_COMMAND(encoderLiftUp, MoveEncoderLiftUp)
    KQ_COMMAND(encoderLiftDown, MoveEncoderLiftDown)
    KQ_COMMAND(moveToPinch, MoveXYPinchToPinchPosition)
    KQ_COMMAND(moveToUnPinch, MoveXYPinchToUnPinchPosition)
    KQ_COMMAND(runEjecter, RunEjecter)
    KQ_COMMAND(moveCrosswebAwayFromHome, MoveCrosswebAwayFromHomePosition)
    KQ_COMMAND(moveCrosswebBackToHome, MoveCrosswebBackToHomePosition)
    KQ_COMMAND(cancelPrinting, CancelPrinting)
    KQ_COMMAND(performCutterDistanceOffsetCalibration, PerformCutterDistanceOffsetCalibration)
    KQ_COMMAND(engageRibbonClutch, EngageRibbonClutch)
    KQ_COMMAND(disengageRibbonClutch, DisengageRibbonClutch)
    KQ_COMMAND(moveRewindMotorForward, MoveRewindMotorForward)
    KQ_COMMAND(moveRewindMotorReverse, MoveRewindMotorReverse)
    KQ_COMMAND(resetLeadingEdgeUserSaturatedIntensityFactoryDefault,
               ResetLeadingEdgeUserSaturatedIntensityFactoryDefault)

public:
    using QObject::QObject;

    bool getDownloadWJFileResult() const { return downloadResult; }
    void setDownloadWJFileResult(bool result);

    Q_INVOKABLE uint maximumAllowedTravelDistanceInRastersFirmwareDefault() const;
    Q_INVOKABLE bool printJobPaused() const;
    Q_INVOKABLE void cancelPausedJobs();

    Q_INVOKABLE bool executeCommandAndWait(const QString &command, const QString &ipAddress) const;
    /// Runs a program of an application. Its own path is the last argument.
    Q_INVOKABLE bool executeScript(const QString &program, const QVariantList &arguments) const;
    /// Runs the download program on the USB stick; true also when there is none.
    Q_INVOKABLE bool downloadWJFile(const QVariantList &arguments) const;
    Q_INVOKABLE bool printFile(const QString &fileName, const QString &ipAddress) const;
    /// Only reads the file.
    bool PrintFromPC(const QString &fileName, const QString &address) const;

    /// Each ";;" begins a line.
    Q_INVOKABLE void storeCalibrationReport(const QString &reportString, const QString &path,
                                            const QString &fileName) const;
    /// Whether a line of the file, taken as an expression, matches the text.
    Q_INVOKABLE bool regexStringCompare(const QString &fileName, const QString &str) const;

    /// A file comes into place in two steps: a copy under another name, then its own.
    Q_INVOKABLE bool copyFileTmp(const QString &srcDir, const QString &dstDir,
                                 const QString &fileName) const;
    Q_INVOKABLE bool renameFileTmp(const QString &srcDir, const QString &fileName) const;
    Q_INVOKABLE bool createDirectory(const QString &path) const;
    Q_INVOKABLE bool isFileExists(const QString &filePathName) const;
    /// The path is set also when there is no such file.
    bool FileExists(const QString &name, QString &path) const;

    Q_INVOKABLE QString getFileName(const QString &fullFileName) const;
    Q_INVOKABLE QString getFullAppPath(const QString &appName) const;
    Q_INVOKABLE QString getAbsolutePath(const QString &fileName) const;
    Q_INVOKABLE QString getAbsoluteAppPath(const QString &appPath) const;
    Q_INVOKABLE QString currentPath() const;
    Q_INVOKABLE bool currentPathHaveSpaces() const;
    /// The current path without its spaces.
    Q_INVOKABLE QString suggestedPath() const;

Q_SIGNALS:
    void downloadWJFileResultChanged();

private:
    bool downloadResult = false;
    const KQPrintHelper printHelper{};
};

#undef TEXT
