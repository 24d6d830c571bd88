#pragma once

#include "engine/JobMetaDataContainer.h"
#include "engine/PrintProcessHandler.h"

/// The folders of jobs that are made of a design.
namespace PrintEngine::Printing {
/// What a job's folder or file is named in that store. A stick refuses some characters: each
/// becomes another one that looks alike.
std::string NameIn(const std::string &store, const std::string &name);

/// What is known about a job made of the open design, whose pages are laid out. Its folder, which
/// is still to be made, is a new one below the given one.
JobMetaDataContainer DescribeJob(const PrintProcessHandler &process, const std::string &name,
                                 const std::string &store);

/// Which labels of the open design print, and how. Its pages are laid out.
void DescribeLabels(const PrintProcessHandler &process, JobMetaDataContainer &data);

/// Draws a page of the open design into the job's folder, with its small picture. False when its
/// file cannot be written.
bool DrawPage(PrintProcessHandler &process, std::uint32_t page, bool waitsForDisk = true);

/// The small picture that lists show of a page.
void WriteThumbnail(const QImage &label, const std::string &jobFolder, unsigned page,
                    bool waitsForDisk = true);
} // namespace PrintEngine::Printing
