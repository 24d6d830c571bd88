#include "app/KQPlatformStrings.h"

#include "moc_KQPlatformStrings.cpp"
