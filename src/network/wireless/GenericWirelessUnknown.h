#pragma once

#include "network/wireless/GenericWirelessNetwork.h"

/// The present network while the adapter has no mode.
class GenericWirelessUnknown : public virtual GenericWirelessNetwork {};
