#include "printer/KQBluetoothInterface.h"

void KQBluetoothInterface::ConnectModel(const std::shared_ptr<KQBluetoothInterface> &facade,
                                        const std::shared_ptr<BluetoothInterface> &model) {
    if (!facade || !model)
        return;
    facade->model.Set(model);
    Follow(facade, model->bluetoothEnabled, &KQBluetoothInterface::bluetoothEnabledChanged);
    Follow(facade, model->bluetoothConnectionCount,
           &KQBluetoothInterface::bluetoothConnectionCountChanged);
    Follow(facade, model->bluetoothLifetimeMaxConnectionsCount,
           &KQBluetoothInterface::bluetoothLifetimeMaxConnectionsCountChanged);
    Follow(facade, model->bluetoothPairRequest, &KQBluetoothInterface::bluetoothPairRequestChanged);
    Follow(facade, model->bluetoothPairResponse,
           &KQBluetoothInterface::bluetoothPairResponseChanged);
    Follow(facade, model->bluetoothSupported, &KQBluetoothInterface::isBluetoothSupportedChanged);
    Follow(facade, model->bluetoothMacAddress, &KQBluetoothInterface::bluetoothMacAddressChanged);
    Follow(facade, model->setBluetoothMacAddress,
           &KQBluetoothInterface::setBluetoothMacAddressChanged);
    Follow(facade, model->bluetoothModuleFWVersion,
           &KQBluetoothInterface::bluetoothFirmwareVersionChanged);
}

#include "moc_KQBluetoothInterface.cpp"
