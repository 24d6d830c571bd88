#include "core/ModelRows.h"

Rows<ModelSetup> StateModels() { return {}; }
