#pragma once

#include "engine/PrintProcess.h"

/// There is one in a process, which draws all labels.
inline PrintEngine::Printing::PrintProcessHandler &Painter() {
    return *PrintEngine::Printing::PrintProcessHandler::GetInstance();
}

/// What follows draws this design. Tells why it should not, or that there is none in the file.
PrintEngine::UDF::OpenErrorTypes LoadDesign(const std::string &file);

/// Makes the folder of a new job there, with the file of the open design and its first
/// label. Empty on failure. The marker of a complete job is the caller's.
std::string MakeDesignJob(const std::string &design, const std::string &parent);
