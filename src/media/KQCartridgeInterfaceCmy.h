#pragma once

#include "media/KQCartridgeInterface.h"

/// The colour cartridge for QML.
class KQCartridgeInterfaceCmy : public KQCartridgeInterface {
    Q_OBJECT

public:
    using KQCartridgeInterface::KQCartridgeInterface;
};
