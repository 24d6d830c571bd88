#pragma once

#include "engine/PrintProcess.h"

/// There is one in a process, which draws all labels.
inline PrintEngine::Printing::PrintProcessHandler &Painter() {
    return *PrintEngine::Printing::PrintProcessHandler::GetInstance();
}

/// Makes the folder of a new job in the store, with the design and its first label. Empty on
/// failure. The marker of a complete job is the caller's.
std::string MakeDesignJob(const std::string &design, const std::string &store);

/// What follows draws this design.
void OpenDesign(const std::string &design);
/// Into the painter's job folder. False behind the last page.
bool DrawPage(std::uint32_t page);
