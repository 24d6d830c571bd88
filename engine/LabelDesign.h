#pragma once

// All that label designs are made of.
#include "engine/Design.h"
#include "engine/OpenErrorTypes.h"
#include "engine/PolyPolyLineEntity.h"
#include "engine/TextItem.h"
#include "engine/UdfSerializer.h"
