#pragma once

#include "property/PropertyBinder.h"

/// The printer's Bluetooth module.
class BluetoothInterface {
public:
    /// Empty on a printer without Bluetooth.
    static std::shared_ptr<BluetoothInterface>
    Create(const std::shared_ptr<PropertyManager> &manager,
           const std::shared_ptr<VOXLServerAgent> &client);

    Bound<BoolProperty> bluetoothEnabled;
    Bound<UInt32Property> bluetoothConnectionCount;
    Bound<UInt32Property> bluetoothLifetimeMaxConnectionsCount;
    Bound<StringProperty> bluetoothPairRequest;
    Bound<StringProperty> bluetoothPairResponse;
    Bound<BoolProperty> bluetoothSupported;
    Bound<StringProperty> bluetoothMacAddress;
    Bound<StringProperty> setBluetoothMacAddress; ///< the module takes this address
    Bound<StringProperty> bluetoothModuleFWVersion;
};
