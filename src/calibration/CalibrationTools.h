#pragma once

#include <QStringList>

#include <chrono>

/// What pages of factory and service do beside setting properties.
namespace CalibrationTools {
/// The bytes that tell a command server one command. Empty for a text that does not fit: its place
/// is counted in UTF-16.
QByteArray CommandRequest(const QString &command);

struct CommandLink {
    quint16 port = 9099;
    std::chrono::milliseconds toConnect{5000}, toAnswer{30000};
};
/// Sends a command and waits for "Success".
bool Execute(const QString &command, const QString &address, const CommandLink &link = {});

/// Where a print file of manufacturing may lie, in the order in which to try.
QStringList PrintFilePaths(const QString &fileName);

/// Whether a line of the file, taken as an expression, matches the text.
bool MatchesLine(const QString &fileName, const QString &text);
} // namespace CalibrationTools
