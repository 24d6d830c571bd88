#include "files/KQPrintHelper.h"

#include "core/sockets/NetworkManager.h"
#include "engine/PlatformStrings.h"
#include "engine/StringOperation.h"

#include <array>
#include <fstream>

bool KQPrintHelper::printFile(const QString &fileName) const {
    const std::filesystem::path path(fileName.toStdString());
    std::error_code unknown;
    const std::uintmax_t size = std::filesystem::file_size(path, unknown);
    std::ifstream file(path, std::ios::binary);
    const auto jobHandler = NetworkManager().GetNewLocalClientSocket(
        StringOperation::WStringToUtf8(PlatformStrings::ComponentPaths::JobHandler));
    if (unknown || !file || !jobHandler)
        return false;

    std::array<char, 1000> bytes;
    std::uintmax_t sent = 0;
    while (file.read(bytes.data(), bytes.size()), file.gcount() > 0) {
        const int count = static_cast<int>(file.gcount());
        if (jobHandler->Write(reinterpret_cast<const unsigned char *>(bytes.data()), count) !=
            count)
            return false;
        sent += count;
    }
    return sent == size;
}

#include "moc_KQPrintHelper.cpp"
