#pragma once

#include "media/KQCartridgeInterface.h"

/// The black cartridge for QML.
class KQCartridgeInterfaceMono : public KQCartridgeInterface {
    Q_OBJECT

public:
    using KQCartridgeInterface::KQCartridgeInterface;
};
