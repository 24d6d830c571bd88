#include "printer/BluetoothInterface.h"

#include "FeatureNames.h"
#include "Names.h"
#include "core/Features.h"

std::shared_ptr<BluetoothInterface>
BluetoothInterface::Create(const std::shared_ptr<PropertyManager> &manager,
                           const std::shared_ptr<VOXLServerAgent> &client) {
    if (!Features::GetInstance()->Exists(FeatureNames::bluetooth))
        return {};
    auto model = std::make_shared<BluetoothInterface>();
    const PropertyBinder module(manager, client, ComponentIdentifiers::BluetoothDriver,
                                PropertyGroups::Bluetooth);
    module.Bind(model->bluetoothSupported, PropertyNames::BluetoothSupported, true);
    module.Bind(model->bluetoothEnabled, PropertyNames::BluetoothEnabled, false);
    module.Bind(model->bluetoothConnectionCount, PropertyNames::BluetoothConnectionCount, 0);
    module.Bind(model->bluetoothMacAddress, PropertyNames::BluetoothMacAddress, "");
    module.Bind(model->setBluetoothMacAddress, PropertyNames::SetBluetoothMacAddress, "");
    module.Bind(model->bluetoothModuleFWVersion, PropertyNames::BluetoothModuleFWVersion, "");
    module.In(PropertyGroups::AnalyticsLifetime)
        .Bind(model->bluetoothLifetimeMaxConnectionsCount,
              PropertyNames::BluetoothLifetimeMaxConnectionsCount, 0);

    const PropertyBinder pairing(manager, client, ComponentIdentifiers::FirmwareDriver,
                                 PropertyGroups::Bluetooth);
    pairing.Bind(model->bluetoothPairRequest, PropertyNames::BluetoothPairRequest, "");
    pairing.Bind(model->bluetoothPairResponse, PropertyNames::BluetoothPairResponse, "");
    return model;
}
