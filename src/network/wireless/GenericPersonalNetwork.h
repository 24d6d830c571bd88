#pragma once

#include "network/wireless/GenericWirelessStation.h"

/// A network without a server for its users.
class GenericPersonalNetwork : public virtual GenericWirelessStation {};
