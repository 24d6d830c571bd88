#pragma once

#include "property/PropertyBinder.h"

/// The state of a printer that gets its Bluetooth address. The application that makes printers
/// binds the member.
struct BtMacAddressHandler {
    Bound<BoolProperty> isInProduction;
};
