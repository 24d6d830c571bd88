#pragma once

#include "properties/FirmwareDriver.h"
#include "property/PrinterModel.h"

/// The test that feeds some labels past the label sensor and keeps its readings in a file.
class SensorProfileTest : public PrinterModel {
public:
    using PrinterModel::PrinterModel;

    Bound<BoolProperty> collect = Bind(FirmwareDriver::Test::CollectLabelProfileData);
    /// 0 unknown, 1 in progress, 2 failed, 3 succeeded.
    Bound<UInt32Property> collectState = Bind(FirmwareDriver::Test::LabelProfileDataCollectState);
};
