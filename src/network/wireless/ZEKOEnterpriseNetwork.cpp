#include "network/wireless/ZEKOEnterpriseNetwork.h"

#include "common/FileNames.h"
#include "engine/FileOperation.h"
#include "engine/OSAbstractions.h"
#include "engine/PlatformStrings.h"
#include "engine/StringOperation.h"
#include "network/VOXLGetSetHelper.h"
#include "properties/NetworkConfigManager.h"

std::wstring ZEKOEnterpriseNetwork::GetDestinationFilePath(const std::wstring &fileName) const {
    const std::string store = VOXLGetSetHelper::GetPropertyValue(
        client, NetworkConfigManager::General::CertificateStore, "");
    return StringOperation::WStringFromUtf8(store) + L"/" + fileName;
}

void ZEKOEnterpriseNetwork::Install(const std::string &setting, const std::wstring &fileName,
                                    const std::wstring &installedName) {
    if (!IsPlainFileName(fileName))
        return;
    const auto utf8 = StringOperation::WStringToUtf8;
    const std::wstring source = PlatformStrings::FilePaths::ExternalCertificateRoot +
                                PlatformStrings::Devices::DirSlash + fileName;
    // A renewed certificate must get in, also under the name of the former one. What cannot be
    // installed keeps its name, which the printer then misses: with none it would trust any server.
    const bool isInstalled = GetOSAbstractionsFactory()->GetCryptoOperations()->InstallFile(
        utf8(source), utf8(GetDestinationFilePath(installedName)));
    settings[setting] = utf8(isInstalled ? installedName : fileName);
}
