#pragma once

#include <filesystem>
#include <functional>
#include <string>
#include <string_view>

class QFileDevice;

/// Puts a new file in the place of an old one. It is written beside the old one, which stays as it
/// was when that fails, such as on a full disk. The reason goes to the log. Without a wait for the
/// disk, a power cut leaves an empty file until SyncVolume.
bool ReplaceFile(const std::string &path, std::string_view content, bool waitsForDisk = true);

/// The same for content that comes piece by piece. The function is false when there is none.
bool ReplaceFile(const std::string &path, const std::function<bool(QFileDevice &)> &write,
                 bool waitsForDisk = true);

/// Writes the whole of another file.
bool WriteCopy(QFileDevice &target, const std::string &source);

/// Once a job or an export is complete, or a setting changed: the name gets to the disk only some
/// seconds later. False when it does not, which a stick that was pulled out tells only here.
bool SyncFile(const std::filesystem::path &path);

/// The same for everything on the volume of a folder.
bool SyncVolume(const std::filesystem::path &folder);
