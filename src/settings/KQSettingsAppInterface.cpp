#include "settings/KQSettingsAppInterface.h"

#include "moc_KQSettingsAppInterface.cpp"
