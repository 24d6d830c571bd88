#include "facades/KQCartridgeInterfaceMono.h"

#include "moc_KQCartridgeInterfaceMono.cpp"
