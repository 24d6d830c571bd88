#include "facades/KQCartridgeInterfaceCmy.h"

#include "moc_KQCartridgeInterfaceCmy.cpp"
