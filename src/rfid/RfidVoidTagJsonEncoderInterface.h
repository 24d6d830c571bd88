#pragma once

#include "properties/FirmwareDriver.h"
#include "property/PrinterModel.h"

/// Draws the label of a void tag when the printer asks for it.
class RfidVoidTagJsonEncoderInterface : public PrinterModel {
public:
    using PrinterModel::PrinterModel;

    static std::shared_ptr<RfidVoidTagJsonEncoderInterface>
    Create(const std::shared_ptr<PropertyManager> &manager,
           const std::shared_ptr<VOXLServerAgent> &client);

    /// JSON; empty while nothing is asked for.
    Bound<StringProperty> bitmapImageRequest =
        Bind(FirmwareDriver::ImageOperations::BitmapImageRequest);
    /// A packed bitmap; empty when none could be drawn.
    Bound<StringProperty> bitmapImageResponse =
        Bind(FirmwareDriver::ImageOperations::BitmapImageResponse);

private:
    void Answer() const;
};
