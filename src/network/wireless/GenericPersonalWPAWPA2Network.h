#pragma once

#include "network/wireless/GenericPersonalNetwork.h"

/// A network with one key for all.
class GenericPersonalWPAWPA2Network : public virtual GenericPersonalNetwork {
public:
    /// Takes the key as it is typed and keeps it encrypted.
    virtual void EncryptedKey(const std::string &passPhrase) = 0;
};
