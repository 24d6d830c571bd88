#include "Subjects.h"

Subject Files() { return {}; }
