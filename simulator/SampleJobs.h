#pragma once

#include <string>

/// A few jobs to begin with: a print stream, a design with copies, a job for other labels than
/// those in the printer, and three templates: an address, numbered cable wraps, a product.
void MakeSampleJobs(const std::string &store);

/// The pages that a printer without a spooler prints in place of labels: one for tests, and an
/// empty one that is only applied.
void MakeFixedPages();
