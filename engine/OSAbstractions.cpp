/*
 * Notes the wish for a restart in a log and makes the helpers through which the application
 * reaches the operating system.
 */
#include "engine/OSAbstractions.h"

#include "common/RootPath.h"
#include "engine/FileStream.h"
#include "engine/TimeUtilities.h"

void SystemControl::Restart() {
    const std::string line = TimeUtilities::GetCurrentTimeStampString(2) + " restart\n";
    FileStream(RootPath(std::string("/Store/restart.log")), FileStream::WRITE | FileStream::APPEND)
        .Write(std::vector<unsigned char>(line.begin(), line.end()));
}

std::unique_ptr<ProcessRunner> OSAbstractionsFactory::GetProcessRunner() const {
    return std::make_unique<ProcessRunner>();
}

std::unique_ptr<SystemControl> OSAbstractionsFactory::GetSystemControl() const {
    return std::make_unique<SystemControl>();
}

// The pointer can be shared by its holders, yet two calls give two separate objects, as the
// factory keeps none.
std::shared_ptr<CryptoOperations> OSAbstractionsFactory::GetCryptoOperations() const {
    return std::make_shared<CryptoOperations>();
}

std::unique_ptr<OSAbstractionsFactory> GetOSAbstractionsFactory() {
    return std::make_unique<OSAbstractionsFactory>();
}
