#include "network/wireless/WirelessStatusChecker.h"

#include "PropertyNames.h"

using namespace PropertyNames;

WirelessStatusChecker::WirelessStatusChecker(const std::shared_ptr<VOXLServerAgent> &client,
                                             const std::string &adapterName)
    : NetworkStatusChecker(client, adapterName,
                           {{IsConnected, Connected, true},
                            {SubmittedWirelessConfigStatus, Refused, false},
                            {ScanComplete, Scanned, true},
                            {EnableWirelessComplete, Switched, true}}) {}

bool WirelessStatusChecker::WaitForNetworkConnection(unsigned milliseconds) {
    return (Wait(Connected | Refused, milliseconds) & Connected) != 0;
}
