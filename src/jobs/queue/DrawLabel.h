#pragma once

#include "jobs/store/PrintJobInfo.h"

/// Draws a label of a job again, from the design in its folder. Labels are counted through all
/// copies. False when there is no such label or no design.
bool DrawLabel(const PrintJobInfo &job, std::uint32_t label);
