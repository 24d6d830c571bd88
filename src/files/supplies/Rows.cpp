#include "Subjects.h"

Subject SupplyFiles() { return {}; }
