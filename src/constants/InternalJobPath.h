#pragma once

#include "property/RootPath.h"

/// Where jobs are stored until the printer service names another folder.
inline const std::string InternalJobPathDefault = RootPath(std::string("/Store/JobStore"));
