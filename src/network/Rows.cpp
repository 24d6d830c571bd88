#include "Subjects.h"

Subject Network() { return {}; }
