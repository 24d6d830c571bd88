#pragma once

#include <string>

/// The printer's error logs: JSON files in one folder, older ones packed in its "Archived". They
/// are those of a printer that has had a few weeks of work.
void MakeErrorLogs(const std::string &folder);

/// Adds the error to the printer's present log that often, a minute apart.
void LogErrors(const std::string &log, const std::string &error, unsigned count);

/// Beside the packed ones.
void UnpackErrorLogs(const std::string &folder);
void DeleteUnpackedErrorLogs(const std::string &folder);

void DeleteErrorLogs(const std::string &folder);
