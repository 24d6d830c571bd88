#include "Subjects.h"
#include "network/KQNetworkInterface.h"

Subject Network() {
    return {.settings = {
                {SettingsStep::Network, Always, Pair<KQNetworkInterface, NetworkInterface>()}}};
}
