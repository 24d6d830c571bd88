#include "app/TalvoTimeZone.h"

#include "moc_TalvoTimeZone.cpp"
