#include "Subjects.h"

Subject WirelessNetwork() { return {}; }
