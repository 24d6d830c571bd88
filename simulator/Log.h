#pragma once

#include <string>
#include <string_view>

/// One line on the standard error output.
void Log(std::string_view text);

/// Keeps the line one line: clients choose many of the texts that are logged.
void AppendToLine(std::string &line, std::string_view text);
