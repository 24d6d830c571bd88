#pragma once

#include "media/PrintPositionInterface.h"

/// The print position where the printer keeps a vertical offset of its own for die-cut labels.
class HaldenPrintPositionInterface : public PrintPositionInterface {
public:
    static constexpr int HaldenXOffsetMaxMils = 400;

    using PrintPositionInterface::PrintPositionInterface;

    static std::shared_ptr<HaldenPrintPositionInterface>
    Create(const std::shared_ptr<PropertyManager> &manager,
           const std::shared_ptr<VOXLServerAgent> &client);

    int GetUserYOffsetInMils() const override;
    void SetUserYOffsetInMils(int mils) override;
    int GetUserYOffsetMaxInMils() const override;
    void SetUserYOffsetMaxInMils(int mils) override;

    bool UseLabelYPositionOffsetInMils() const;
    void SetUserMaxXOffsetInMils();

    Bound<Int32Property> userLabelYPositionOffsetInMils =
        Bind(FirmwareDriver::General::UserLabelYPositionOffsetInMils);
    Bound<Int32Property> maximumUserLabelYPositionOffsetInMils =
        Bind(FirmwareDriver::Maximum::MaximumUserLabelYPositionOffsetInMils);
    Bound<UInt32Property> substrateMode =
        Bind(FirmwareDriver::SubstratePrinterProperties::SubstrateMode, 0);
    Bound<BoolProperty> applyOnlyMediaSensorRegistration =
        Bind(FirmwareDriver::General::ApplyOnlyMediaSensorRegistration);
    Bound<BoolProperty> substrateIsContinuous =
        Bind(FirmwareDriver::SubstratePrinterProperties::SubstrateIsContinuous);

private:
    bool IsManual() const;
    const Bound<Int32Property> &YOffset() const;
    const Bound<Int32Property> &YOffsetMax() const;
};
