#pragma once

#include <QString>

#include <string>
#include <vector>

/// The texts of a printer error as people read them.
namespace ErrorText {
QString TranslateString(const std::string &text);
/// Translated, with the error's parameters filled in. One without a value is marked as missing.
QString UserMessage(const std::string &text, const std::vector<std::string> &values);
} // namespace ErrorText
