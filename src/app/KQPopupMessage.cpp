#include "app/KQPopupMessage.h"

#include "moc_KQPopupMessage.cpp"
