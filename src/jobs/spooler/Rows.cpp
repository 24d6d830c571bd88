#include "Subjects.h"

Subject SpooledJobs() { return {}; }
