#pragma once

#include "properties/FirmwareDriver.h"
#include "property/PrinterModel.h"

/// The adjustments that the printer keeps for each kind of media.
class BookmarkInterface : public PrinterModel {
public:
    using PrinterModel::PrinterModel;

    void ResetCurrentMediaBookmarkSettings() const {
        Send(FirmwareDriver::PrintOperations::ResetCurrentMediaBookmarkSettings, true);
    }
    void UpdateCutterAccessoryBookmark() const {
        Send(FirmwareDriver::AccessoryProperties::UpdateCutterAccessoryBookmark, true);
    }
};
