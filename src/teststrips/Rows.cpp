#include "Subjects.h"

Subject TestStrips() { return {}; }
