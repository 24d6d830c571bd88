#pragma once

#include "properties/FirmwareDriver.h"
#include "property/PrinterModel.h"

#include <algorithm>

/// How deep the cutter perforates. The printer counts quads; people choose one of 14 depths, which
/// lie in the range that held when the model was made.
class PerfCutDepth : public PrinterModel {
public:
    using PrinterModel::PrinterModel;

    static constexpr unsigned PerfCutQuadCountDefault() {
        return FirmwareDriver::CutterControlSubsystem::PerfCutQuadCount.value;
    }

    /// From 0 to 13, the nearest one.
    unsigned DepthOf(unsigned quads) const;
    void SetDepth(unsigned depth);

    Bound<UInt32Property> quadCount =
        Bind(FirmwareDriver::CutterControlSubsystem::PerfCutQuadCount);
    Bound<UInt32Property> quadCountMax =
        Bind(FirmwareDriver::CutterControlSubsystem::PerfCutQuadCountMax);
    Bound<UInt32Property> quadCountMin =
        Bind(FirmwareDriver::CutterControlSubsystem::PerfCutQuadCountMin);

private:
    const unsigned least = quadCountMin->GetValue();
    const unsigned most = std::max(least, quadCountMax->GetValue());
    const double step = (most - least) / 13.0;
};
