#include "Subjects.h"

Subject JobStore() { return {}; }
