#pragma once

#include "properties/BluetoothDriver.h"
#include "properties/NetworkConfigManager.h"
#include "teststrips/TestStrip.h"

/// What the strip with the printer's devices is made from.
class DeviceListTestStrip : public TestStrip {
public:
    using TestStrip::TestStrip;

    /// Position, version and connector of each port.
    static std::vector<std::string> GetUsbDeviceInfo() {
        return {"Host/USB 2.0/Type B", "Rear 1/USB 2.0/Type A", "Rear 2/USB 2.0/Type A",
                "Front/USB 2.0/Type A"};
    }

    // The network's models hold the address of each adapter that exists.
    bool GetEthnetIsSupported() const {
        return !Held(NetworkConfigManager::Adapterdm0::MacAddress, "").empty();
    }
    bool GetEthnetIsConnected() const {
        return Held(NetworkConfigManager::Adapterdm0::IsConnected, false);
    }
    bool GetWifiIsSupported() const {
        return !Held(NetworkConfigManager::Adapterwlan0::MacAddress, "").empty();
    }
    bool GetWifiIsConnected() const {
        return Held(NetworkConfigManager::Adapterwlan0::IsConnected, false);
    }
    bool GetBluetoothIsSupported() const {
        return Held(BluetoothDriver::Bluetooth::BluetoothSupported, false);
    }
    bool GetBluetoothIsEnabled() const {
        return Held(BluetoothDriver::Bluetooth::BluetoothEnabled, false);
    }

    unsigned GetAccessoryType() const { return GetPostPrintAccessoryType(); }
    unsigned GetCutterSubType() const { return GetEndCutterSubType(); }
};
