#pragma once

#include "property/PropertyBinder.h"

/// Where and how the cutter cuts. The menu counts the positions otherwise than the printer.
class CutLocation {
public:
    CutLocation(const std::shared_ptr<PropertyManager> &manager,
                const std::shared_ptr<VOXLServerAgent> &client);

    unsigned MenuIndex() const;
    /// An unknown index changes nothing.
    void SetMenuIndex(unsigned index);

    Bound<UInt32Property> position;
    std::shared_ptr<UInt32Property> fullCutRows;
    std::shared_ptr<UInt32Property> perforationCutRows;
    // 0 is a full cut, 1 a perforation.
    std::shared_ptr<UInt32Property> endOfJobCutType;
    std::shared_ptr<UInt32Property> cutAfterSetCutType;
};
