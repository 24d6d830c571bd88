#pragma once

#include "properties/BluetoothDriver.h"
#include "properties/FirmwareDriver.h"
#include "property/PrinterModel.h"

/// The printer's Bluetooth module.
class BluetoothInterface : public PrinterModel {
public:
    using PrinterModel::PrinterModel;

    Bound<BoolProperty> bluetoothEnabled = Bind(BluetoothDriver::Bluetooth::BluetoothEnabled);
    Bound<UInt32Property> bluetoothConnectionCount =
        Bind(BluetoothDriver::Bluetooth::BluetoothConnectionCount);
    Bound<UInt32Property> bluetoothLifetimeMaxConnectionsCount =
        Bind(BluetoothDriver::AnalyticsLifetime::BluetoothLifetimeMaxConnectionsCount);
    Bound<StringProperty> bluetoothPairRequest =
        Bind(FirmwareDriver::Bluetooth::BluetoothPairRequest);
    Bound<StringProperty> bluetoothPairResponse =
        Bind(FirmwareDriver::Bluetooth::BluetoothPairResponse);
    Bound<BoolProperty> bluetoothSupported = Bind(BluetoothDriver::Bluetooth::BluetoothSupported);
    Bound<StringProperty> bluetoothMacAddress =
        Bind(BluetoothDriver::Bluetooth::BluetoothMacAddress);
    Bound<StringProperty> setBluetoothMacAddress =
        Bind(BluetoothDriver::Bluetooth::SetBluetoothMacAddress); ///< the module takes this address
    Bound<StringProperty> bluetoothModuleFWVersion =
        Bind(BluetoothDriver::Bluetooth::BluetoothModuleFWVersion);
};
