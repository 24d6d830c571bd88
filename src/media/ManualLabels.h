#pragma once

/// How the user describes labels that tell nothing themselves, as the printer counts it.
namespace ManualLabels {

enum RollType : unsigned { Continuous, Notched, Gap, BlackMark };

enum PrintingMethod : unsigned { DirectThermal, ThermalTransfer };

} // namespace ManualLabels
