#pragma once

#include "calibration/CalibrationRecord.h"
#include "properties/FirmwareDriver.h"
#include "property/PrinterModel.h"

#include <QStringList>

#include <variant>

/// Records what the tests of manufacturing leave in the printer, and tells later whether it still
/// holds there.
class CalibrationValuesStore : public PrinterModel, public CalibrationRecord {
public:
    using PrinterModel::PrinterModel;

    static std::shared_ptr<CalibrationValuesStore> Create(std::shared_ptr<PropertyManager> manager,
                                                          std::shared_ptr<VOXLServerAgent> client);

    /// The place is that in the list below. Any other is ignored.
    void StoreCalibrationValue(const int &place, const std::string &test);
    /// The tests whose values have changed. The printer is told whether all is well.
    QStringList VerifyCalibrationValues();
    /// Whether a test counts at the printer's resolution.
    bool IsCurrentLoadedDPITest(const std::string &test) const;
    /// What the application already knows of a property; empty for nothing, and without a
    /// connection: what the printer told before it went may have changed since.
    std::string GetPropertyValueString(const std::string &component, const std::string &group,
                                       const std::string &name, unsigned type) const;

private:
    /// In the order of CalibrationValueType.
    using CalibrationProperty = std::variant<Bound<UInt32Property>, Bound<Int32Property>,
                                             Bound<StringProperty>, Bound<BoolProperty>>;

    bool HoldsInPrinter(const rapidjson::Value &entry) const;

    Bound<UInt32Property> gapSensor, status300, status600;
    /// Pages name them by their place.
    const std::vector<CalibrationProperty> properties{
        Bind(FirmwareDriver::ProductInfo::PrinterSerialNumber, ""),
        Bind(FirmwareDriver::SensorIntensity::LeadingEdgeSensorIntensity),
        Bind(FirmwareDriver::SensorIntensity::LeadingEdgeCutterDefaultSaturatedIntensity),
        Bind(FirmwareDriver::SensorIntensity::LeadingEdgeTearbarDefaultSaturatedIntensity),
        Bind(FirmwareDriver::SensorIntensity::LeadingEdgePerfCutterDefaultSaturatedIntensity),
        gapSensor = Bind(FirmwareDriver::SensorIntensity::GapSensorIntensity),
        Bind(FirmwareDriver::SensorIntensity::FactoryDefaultHaldenGapSensorIntensity,
             gapSensor->GetValue()),
        Bind(FirmwareDriver::SensorThreshold::FactoryDefaultHaldenGapSensorThreshold),
        Bind(FirmwareDriver::SensorIntensity::EdgeNotchSensorIntensity),
        Bind(FirmwareDriver::SensorIntensity::MardenStripeSensorIntensity),
        Bind(FirmwareDriver::Calibration::XOffsetAdj),
        Bind(FirmwareDriver::Calibration::MediaSensorHomeToCenterDistanceMils),
        Bind(FirmwareDriver::Calibration::MediaSensorMovementBidirDifferenceInMils),
        Bind(
            FirmwareDriver::Calibration::PrintHeadToLeadingEdgeDistanceInStripeCalibrationIn300DPI),
        Bind(FirmwareDriver::Calibration::PrintHeadToCutterDistanceInStripeCalibrationIn300DPI),
        Bind(FirmwareDriver::Calibration::PrintHeadToStripeDistanceIn300DPI),
        Bind(FirmwareDriver::Calibration::StripeDistanceCalibrationMediaSlipRateIn300DPI),
        Bind(FirmwareDriver::Calibration::PrintHeadToLeadingEdgeDistanceInGapCalibrationIn300DPI),
        Bind(FirmwareDriver::Calibration::PrintHeadToCutterDistanceInGapCalibrationIn300DPI),
        Bind(FirmwareDriver::Calibration::PrintHeadToGapDistanceIn300DPI),
        Bind(FirmwareDriver::Calibration::GapDistanceCalibrationMediaSlipRateIn300DPI),
        Bind(FirmwareDriver::Calibration::PrintHeadToCutterDistanceOffsetIn300DPI),
        Bind(FirmwareDriver::Calibration::
                 PrintHeadToLeadingEdgeDistanceInEdgeNotchCalibrationIn300DPI),
        Bind(FirmwareDriver::Calibration::PrintHeadToCutterDistanceInEdgeNotchCalibrationIn300DPI),
        Bind(FirmwareDriver::Calibration::PrintHeadToEdgeNotchDistanceIn300DPI),
        Bind(FirmwareDriver::Calibration::EdgeNotchDistanceCalibrationMediaSlipRateIn300DPI),
        Bind(
            FirmwareDriver::Calibration::PrintHeadToLeadingEdgeDistanceInStripeCalibrationIn600DPI),
        Bind(FirmwareDriver::Calibration::PrintHeadToCutterDistanceInStripeCalibrationIn600DPI),
        Bind(FirmwareDriver::Calibration::PrintHeadToStripeDistanceIn600DPI),
        Bind(FirmwareDriver::Calibration::StripeDistanceCalibrationMediaSlipRateIn600DPI),
        Bind(FirmwareDriver::Calibration::PrintHeadToLeadingEdgeDistanceInGapCalibrationIn600DPI),
        Bind(FirmwareDriver::Calibration::PrintHeadToCutterDistanceInGapCalibrationIn600DPI),
        Bind(FirmwareDriver::Calibration::PrintHeadToGapDistanceIn600DPI),
        Bind(FirmwareDriver::Calibration::GapDistanceCalibrationMediaSlipRateIn600DPI),
        Bind(FirmwareDriver::Calibration::PrintHeadToCutterDistanceOffsetIn600DPI),
        Bind(FirmwareDriver::Calibration::
                 PrintHeadToLeadingEdgeDistanceInEdgeNotchCalibrationIn600DPI),
        Bind(FirmwareDriver::Calibration::PrintHeadToCutterDistanceInEdgeNotchCalibrationIn600DPI),
        Bind(FirmwareDriver::Calibration::PrintHeadToEdgeNotchDistanceIn600DPI),
        Bind(FirmwareDriver::Calibration::EdgeNotchDistanceCalibrationMediaSlipRateIn600DPI),
        Bind(FirmwareDriver::Calibration::TearlinePositionRelativeToCutterInRasterIn600DPI),
        Bind(FirmwareDriver::Calibration::PerfCutterPositionRelativeToCutterInRasterIn600DPI),
        Bind(FirmwareDriver::Calibration::PerfCutterPositionRelativeToCutterInRasterIn300DPI),
        Bind(FirmwareDriver::Calibration::TearlinePositionRelativeToCutterInRasterIn300DPI),
        Bind(FirmwareDriver::Calibration::PeellinePositionRelativeToCutterInRasterIn600DPI),
        Bind(FirmwareDriver::Calibration::PeellinePositionRelativeToCutterInRasterIn300DPI),
        Bind(FirmwareDriver::TrackOperation::ApplyOnTheFlyPositionCompensation),
        Bind(FirmwareDriver::TrackOperation::ApplyPartialLabelDetection),
        status300 = Bind(FirmwareDriver::Calibration::CalibrationPropertiesOverallStatusIn300DPI),
        status600 = Bind(FirmwareDriver::Calibration::CalibrationPropertiesOverallStatusIn600DPI),
    };
    const Bound<UInt32Property> dotsPerInch = Bind(FirmwareDriver::General::DotsPerInch, 0);
};
