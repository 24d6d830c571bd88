#include "core/ModelRows.h"

Rows<ModelSetup> JobModels() { return {}; }
