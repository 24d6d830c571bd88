#pragma once

#include <string>

class Profile;
class PropertyStore;

/// Makes the printer's folders and writes the list of its features, which the application reads
/// once at its start. False when that is impossible.
bool MakePrinterFiles(const Profile &profile, PropertyStore &store);

/// Replaces a file in one step, with its folder. A failure is logged.
bool WritePrinterFile(const std::string &path, const std::string &content);

/// One line for each label whose tag was encoded.
std::string RfidLogPath();

/// Where the simulator keeps what others sent to the printer, for tests and curious developers.
std::string ReceivedPath(const std::string &name);
void KeepReceived(const std::string &name, const std::string &content);
