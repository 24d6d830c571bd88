#pragma once

#include <string>
#include <vector>

/// A facade that pages read and that is still to be built. An empty map stands in for it, so that
/// its members can be read and written in silence; its functions give null.
struct ComingFacade {
    const char *name;
    std::string feature{}; ///< only such printers have it
    std::vector<const char *> functions{};
};

/// Sorted by name.
std::vector<ComingFacade> ComingFacades();
