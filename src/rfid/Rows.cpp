#include "Subjects.h"

Subject Rfid() { return {}; }
