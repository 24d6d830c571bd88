#include "network/wireless/ZEKOWirelessStation.h"

#include "engine/OSAbstractions.h"

ZEKOWirelessStation::ZEKOWirelessStation(std::shared_ptr<VOXLServerAgent> client,
                                         const std::string &adapterName,
                                         std::shared_ptr<NetworkStatusChecker> checker,
                                         const WirelessNetworkMetadata &record)
    : ZEKOWirelessNetwork(std::move(client), adapterName, std::move(checker), record),
      signalStrength(record.signalQuality) {}

void ZEKOWirelessStation::Authentication(const std::string &authentication) {
    settings[PropertyNames::Authentication] = authentication;
}

void ZEKOWirelessStation::Encryption(const std::string &encryption) {
    settings[PropertyNames::Encryption] = encryption;
}

void ZEKOWirelessStation::Encrypt(const std::string &name, const std::string &secret) {
    settings[name] = GetOSAbstractionsFactory()->GetCryptoOperations()->Encrypt(secret);
}
