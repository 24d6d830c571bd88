#pragma once

#include "property/PrinterModel.h"

/// The state of a printer that gets its Bluetooth address. The application that makes printers
/// binds the member.
struct BtMacAddressHandler : PrinterModel {
    using PrinterModel::PrinterModel;

    Bound<BoolProperty> isInProduction;
};
