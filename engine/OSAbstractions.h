#pragma once

#include "engine/CryptoOperations.h"
#include "engine/ProcessRunner.h"

#include <memory>

class SystemControl {
public:
    /// A desk is never restarted: the wish is only noted.
    void Restart();
};

/// What the application asks of the operating system.
class OSAbstractionsFactory {
public:
    std::unique_ptr<ProcessRunner> GetProcessRunner() const;
    std::unique_ptr<SystemControl> GetSystemControl() const;
    std::shared_ptr<CryptoOperations> GetCryptoOperations() const;
};

std::unique_ptr<OSAbstractionsFactory> GetOSAbstractionsFactory();
