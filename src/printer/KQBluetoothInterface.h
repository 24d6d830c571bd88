#pragma once

#include "printer/BluetoothInterface.h"
#include "property/Mirror.h"

/// The printer's Bluetooth module for QML.
class KQBluetoothInterface : public QObject {
    Q_OBJECT
    KQ_MODEL(KQBluetoothInterface, BluetoothInterface)
    KQ_MIRROR(bool, bluetoothEnabled, bluetoothEnabled)
    KQ_MIRROR(uint, bluetoothConnectionCount, bluetoothConnectionCount)
    KQ_MIRROR(uint, bluetoothLifetimeMaxConnectionsCount, bluetoothLifetimeMaxConnectionsCount)
    KQ_MIRROR(QString, bluetoothPairRequest, bluetoothPairRequest)
    KQ_MIRROR(QString, bluetoothPairResponse, bluetoothPairResponse)
    KQ_MIRROR(bool, isBluetoothSupported, bluetoothSupported)
    KQ_MIRROR(QString, bluetoothMacAddress, bluetoothMacAddress)
    KQ_MIRROR(QString, setBluetoothMacAddress, setBluetoothMacAddress)
    KQ_MIRROR(QString, bluetoothFirmwareVersion, bluetoothModuleFWVersion)

public:
    using QObject::QObject;
};
