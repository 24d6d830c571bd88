#pragma once

#include "media/MediaModel.h"

/// Labels as this kind of printer takes them, where the printer itself reports none.
class MediaEmulator : public MediaModel {
public:
    MediaEmulator(const std::shared_ptr<PropertyManager> &manager,
                  const std::shared_ptr<VOXLServerAgent> &client);
};
