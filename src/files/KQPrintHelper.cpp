/*
 * Sends a regular file to the job handler's local socket in pieces of up to 1000 bytes, on the
 * caller's thread. A piece that is not written in full ends it.
 */
#include "files/KQPrintHelper.h"

#include "common/OpenRegular.h"
#include "core/sockets/NetworkManager.h"
#include "engine/PlatformStrings.h"
#include "engine/StringOperation.h"

#include <QFile>

#include <array>

bool KQPrintHelper::printFile(const QString &fileName) const {
    QFile file(fileName);
    if (!OpenRegular(file))
        return false;
    const auto jobHandler = NetworkManager().GetNewLocalClientSocket(
        StringOperation::WStringToUtf8(PlatformStrings::ComponentPaths::JobHandler));
    if (!jobHandler)
        return false;
    std::array<unsigned char, 1000> bytes;
    qint64 count = 0;
    while ((count = file.read(reinterpret_cast<char *>(bytes.data()), bytes.size())) > 0)
        if (jobHandler->Write(bytes.data(), static_cast<int>(count)) != count)
            return false;
    // The loop ends with 0 at the end of the file and with -1 after a read error, so only 0 means
    // success.
    return count == 0;
}

#include "moc_KQPrintHelper.cpp"
