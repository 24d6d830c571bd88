#pragma once

#include <string>

/// A few jobs to begin with: a print stream, a design with copies, a template with two prompts, and
/// a job for other labels than those in the printer.
void MakeSampleJobs(const std::string &store);
