#include "Subjects.h"

Subject FileImports() { return {}; }
