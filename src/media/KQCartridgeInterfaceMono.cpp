#include "media/KQCartridgeInterfaceMono.h"

#include "moc_KQCartridgeInterfaceMono.cpp"
