/*
 * Supplies the calibration Subject, built from empty braces.
 */
#include "Subjects.h"

Subject Calibration() { return {}; }
