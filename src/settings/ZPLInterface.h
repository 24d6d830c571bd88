#pragma once

#include "properties/Application.h"
#include "properties/FirmwareDriver.h"
#include "properties/ZplHost.h"
#include "property/PrinterModel.h"

/// How the printer reads ZPL scripts. They are laid out on the size of smart labels, which the
/// printer detects, or on that which the user has entered: of manual labels, and the height also of
/// continuous ones. Lengths are in mils, offsets in inches.
class ZPLInterface : public PrinterModel {
public:
    static std::shared_ptr<ZPLInterface> Create(const std::shared_ptr<PropertyManager> &manager,
                                                const std::shared_ptr<VOXLServerAgent> &client);

    void OnSubstrateModeChanged();

    Bound<StringProperty> zplFormatPrefix = Bind(ZplHost::PrintOperations::ZPLFormatCharacter);
    Bound<StringProperty> zplControlPrefix = Bind(ZplHost::PrintOperations::ZPLControlCharacter);
    Bound<StringProperty> zplDelimiterChar = Bind(ZplHost::PrintOperations::ZPLDelimiterCharacter);
    Bound<UInt32Property> userEmulatedDpi = Bind(ZplHost::PrintOperations::ZPLEmulatedDpi);
    Bound<UInt32Property> haldenLabelWidthMils =
        Bind(Application::SubstratePrinterProperties::HaldenLabelWidthInMils);
    Bound<UInt32Property> haldenLabelHeightMils =
        Bind(Application::SubstratePrinterProperties::HaldenLabelHeightInMils);
    Bound<UInt32Property> substrateMode =
        Bind(FirmwareDriver::SubstratePrinterProperties::SubstrateMode);
    Bound<UInt32Property> zplLabelWidthMils =
        Bind(FirmwareDriver::SubstratePrinterProperties::ZplLabelWidthInMils);
    Bound<UInt32Property> zplLabelHeightMils =
        Bind(FirmwareDriver::SubstratePrinterProperties::ZplLabelHeightInMils);
    Bound<UInt32Property> maxZplLabelWidthMils = Bind(Application::General::MaxZplLabelWidthInMils);
    Bound<UInt32Property> maxZplLabelHeightMils =
        Bind(Application::General::MaxZplLabelHeightInMils);
    Bound<UInt32Property> substrateWidth =
        Bind(FirmwareDriver::SubstratePrinterProperties::SubstrateWidth);
    Bound<UInt32Property> substrateHeight =
        Bind(FirmwareDriver::SubstratePrinterProperties::SubstrateHeight, 0);
    Bound<BoolProperty> substrateIsContinuous =
        Bind(FirmwareDriver::SubstratePrinterProperties::SubstrateIsContinuous, false);
    Bound<DoubleProperty> zplXOffset = Bind(FirmwareDriver::PrintOperations::ZplXOffset);
    Bound<DoubleProperty> zplYOffset = Bind(FirmwareDriver::PrintOperations::ZplYOffset);
    Bound<BoolProperty> rotatePage = Bind(FirmwareDriver::PrintOperations::RotatePage);
    /// 0 dots, 1 inches, 2 millimetres: how the offsets are shown.
    Bound<UInt32Property> zplOffsetMeasurementUnit =
        Bind(Application::PrintOperations::ZplOffsetMeasurementUnit);
    // What a test strip has changed while it prints: no page shows the rotation, and the resolution
    // is the user's. A power cut leaves both behind, and the next start puts them right.
    Bound<BoolProperty> rotatedForStrip = Bind(Application::PrintOperations::RotatedForStrip);
    Bound<UInt32Property> dpiBeforeStrip = Bind(Application::PrintOperations::ZplDpiBeforeStrip);

private:
    using PrinterModel::PrinterModel;

    void EndStrip();
};
