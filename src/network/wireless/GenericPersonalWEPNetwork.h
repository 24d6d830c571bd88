#pragma once

#include "network/wireless/GenericPersonalNetwork.h"

/// A network with one of four old keys.
class GenericPersonalWEPNetwork : public virtual GenericPersonalNetwork {
public:
    virtual void WEPKeyIndex(unsigned index) = 0; ///< from 1
    virtual unsigned WEPKeyIndex() const = 0;
    /// Takes the key as it is typed and keeps it encrypted.
    virtual void EncryptedKey(const std::string &key) = 0;
};
