#pragma once

#include "PropertyNames.h"
#include "network/wireless/GenericEnterpriseNetwork.h"
#include "network/wireless/ZEKOWirelessStation.h"

class ZEKOEnterpriseNetwork : public ZEKOWirelessStation, public virtual GenericEnterpriseNetwork {
public:
    using ZEKOWirelessStation::ZEKOWirelessStation;

    unsigned GetWirelessNetworkType() const override {
        return KQNetworkConstants::StationEnterprise;
    }
    void EAPUserName(const std::string &userName) override {
        settings[PropertyNames::EAPUserName] = userName;
    }
    void EAPEncryptedPassword(const std::string &password) override {
        Encrypt(PropertyNames::EAPEncryptedPassword, password);
    }
    void EAP(const std::string &method) override { settings[PropertyNames::EAP] = method; }
    void CaCertificateFileName(const std::wstring &fileName) override {
        Install(PropertyNames::CaCertFileName, fileName, L"CACertificate.cer");
    }
    void ClientCertificateFileName(const std::wstring &fileName) override {
        Install(PropertyNames::ClientCertFileName, fileName, L"ClientCertificate.cer");
    }
    void ClientKeyFileName(const std::wstring &fileName) override {
        Install(PropertyNames::ClientKeyFileName, fileName, L"PrivateKey.key");
    }

    /// In the printer's certificate store.
    std::wstring GetDestinationFilePath(const std::wstring &fileName) const;

private:
    /// Copies the file into the store under the installed name. One that lies only there is used as
    /// it is.
    void Install(const std::string &setting, const std::wstring &fileName,
                 const std::wstring &installedName);
};
