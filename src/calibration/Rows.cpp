#include "core/ModelRows.h"

Rows<ModelSetup> CalibrationModels() { return {}; }
