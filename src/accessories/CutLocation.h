#pragma once

#include "accessories/CutterSettings.h"

/// The cutter's settings for their pages. The menu counts the positions otherwise than the printer.
class CutLocation : public CutterSettings {
public:
    CutLocation(const std::shared_ptr<PropertyManager> &manager,
                const std::shared_ptr<VOXLServerAgent> &client);

    unsigned MenuIndex() const;
    /// An unknown index changes nothing.
    void SetMenuIndex(unsigned index);
};
