#pragma once

#include <string>

/// Keeps secrets for this printer: what is encrypted here is readable on no other one.
class CryptoOperations {
public:
    /// Empty text stays empty; so does the result when there is no key.
    std::string Encrypt(const std::string &text) const;
    /// Empty for text that this printer did not encrypt.
    std::string Decrypt(const std::string &text) const;

    /// True when the whole file lies at the destination, readable by its owner only.
    bool InstallFile(const std::string &source, const std::string &destination) const;
};
