#pragma once

#include "facades/KQCartridgeInterface.h"

/// The black cartridge for QML.
class KQCartridgeInterfaceMono : public KQCartridgeInterface {
    Q_OBJECT

public:
    using KQCartridgeInterface::KQCartridgeInterface;
};
