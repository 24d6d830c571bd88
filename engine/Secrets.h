#pragma once

#include "PropertyNames.h"

#include <string_view>

/// Passwords and keys, also as the local stand-in of such a property ("<component>-<name>"). Their
/// values are never logged, listed, archived or published.
inline bool IsSecret(std::string_view name) {
    name.remove_prefix(name.rfind('-') + 1);
    return name == PropertyNames::ClearTextAdminPassword || name == PropertyNames::EncryptedKey ||
           name == PropertyNames::EAPEncryptedPassword ||
           name == PropertyNames::ApEncryptedPassphrase ||
           name == PropertyNames::UhfAccessPwdReadWriteData ||
           name == PropertyNames::UhfKillPwdReadWriteData;
}
