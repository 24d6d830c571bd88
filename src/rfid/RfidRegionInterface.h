#pragma once

#include "properties/FirmwareDriver.h"
#include "property/PrinterModel.h"

/// The radio region in which the RFID encoder sends. The printer numbers the regions.
class RfidRegionInterface : public PrinterModel {
public:
    using PrinterModel::PrinterModel;

    /// What came of a request to the encoder.
    static constexpr int RfidAdhocRequestResultUnknown() { return -1; }
    static constexpr int RfidAdhocRequestResultFailed() { return 0; }
    static constexpr int RfidAdhocRequestResultSuccess() { return 1; }

    /// The region in force stays what it is until the printer tells the new one.
    void SetRfidUhfRegion(std::uint32_t regionIndex) const {
        namespace Encoder = FirmwareDriver::RfidEncoderOperations;
        Send(Encoder::RfidUhfRegion, regionIndex);
        Send(Encoder::SetUhfRegion, true);
        Send(Encoder::UhfStoreCurrentSetup, true);
    }
    void RefreshRfidUhfRegion() const {
        Send(FirmwareDriver::RfidEncoderOperations::UhfGetSetupInfo, true);
    }

    Bound<UInt32Property> rfidUhfRegion =
        Bind(FirmwareDriver::RfidEncoderOperations::RfidUhfRegion);
    Bound<BoolProperty> processingRfidAdhocRequest =
        Bind(FirmwareDriver::RfidEncoderOperations::ProcessingRfidAdhocRequest);
    Bound<Int32Property> rfidStoreSetupInfoResult =
        Bind(FirmwareDriver::RfidEncoderOperations::RfidStoreSetupInfoResult);
    Bound<Int32Property> rfidGetSetupInfoResult =
        Bind(FirmwareDriver::RfidEncoderOperations::RfidGetSetupInfoResult);
};
