#pragma once

#include "network/wireless/GenericWirelessStation.h"

/// A network whose server checks each user, by password ("peap") or certificates ("tls").
class GenericEnterpriseNetwork : public virtual GenericWirelessStation {
public:
    virtual void EAPUserName(const std::string &userName) = 0;
    /// Takes the password as it is typed and keeps it encrypted.
    virtual void EAPEncryptedPassword(const std::string &password) = 0;
    virtual void EAP(const std::string &method) = 0;
    // Names of files that the user may choose. The printer gets copies.
    virtual void CaCertificateFileName(const std::wstring &fileName) = 0;
    virtual void ClientCertificateFileName(const std::wstring &fileName) = 0;
    virtual void ClientKeyFileName(const std::wstring &fileName) = 0;
};
