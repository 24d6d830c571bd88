#include "app/KQFeatures.h"

#include "moc_KQFeatures.cpp"
