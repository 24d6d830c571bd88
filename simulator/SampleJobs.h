#pragma once

#include <string>

/// A few jobs to begin with: a print stream, a design with copies, a job for other labels than those
/// in the printer, and three templates: an address, numbered cable wraps, a product.
void MakeSampleJobs(const std::string &store);
