#pragma once

#include <string>
#include <string_view>

/// One line on the standard error output.
void Log(std::string_view text);

/// The text on one line: clients choose many of the texts that are logged.
std::string OneLine(std::string_view text);
