#pragma once

#include <functional>
#include <string>
#include <string_view>

class QFileDevice;

/// Puts a new file in the place of an old one. It is written beside the old one, which stays as it
/// was when that fails, such as on a full disk. The reason goes to the log.
bool ReplaceFile(const std::string &path, std::string_view content);

/// The same for content that comes piece by piece. The function is false when there is none.
bool ReplaceFile(const std::string &path, const std::function<bool(QFileDevice &)> &write);

/// Writes the whole of another file.
bool WriteCopy(QFileDevice &target, const std::string &source);

/// False when the file does not get to its disk: a stick that was pulled out tells only here. It
/// takes its time, so it is for exports, as the last step of their function.
bool WriteThrough(QFileDevice &target);
