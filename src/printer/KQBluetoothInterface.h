#pragma once

#include "property/Mirror.h"
#include "printer/BluetoothInterface.h"

/// The printer's Bluetooth module for QML.
class KQBluetoothInterface : public QObject {
    Q_OBJECT
    KQ_MIRROR(bool, bluetoothEnabled, bluetoothEnabled, false)
    KQ_MIRROR(uint, bluetoothConnectionCount, bluetoothConnectionCount, 0)
    KQ_MIRROR(uint, bluetoothLifetimeMaxConnectionsCount, bluetoothLifetimeMaxConnectionsCount, 0)
    KQ_MIRROR(QString, bluetoothPairRequest, bluetoothPairRequest, "")
    KQ_MIRROR(QString, bluetoothPairResponse, bluetoothPairResponse, "")
    KQ_MIRROR(bool, isBluetoothSupported, bluetoothSupported, false)
    KQ_MIRROR(QString, bluetoothMacAddress, bluetoothMacAddress, "")
    KQ_MIRROR(QString, setBluetoothMacAddress, setBluetoothMacAddress, "")
    KQ_MIRROR(QString, bluetoothFirmwareVersion, bluetoothModuleFWVersion, "")

public:
    using QObject::QObject;

    static void ConnectModel(const std::shared_ptr<KQBluetoothInterface> &facade,
                             const std::shared_ptr<BluetoothInterface> &model);

private:
    ModelRef<BluetoothInterface> model;
};
