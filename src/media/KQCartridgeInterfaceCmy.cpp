#include "media/KQCartridgeInterfaceCmy.h"

#include "moc_KQCartridgeInterfaceCmy.cpp"
