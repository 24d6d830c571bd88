#pragma once

#include <string>

/// The addresses of a network adapter. Getters tell what is in force; what is set counts from the
/// next submission on.
class GenericNetwork {
public:
    virtual ~GenericNetwork() = default;

    virtual bool IsConnected() const = 0;
    virtual bool IsDHCPEnabled() const = 0;
    virtual void SetDHCPStatus(bool isEnabled) = 0;
    virtual std::string IPAddress() const = 0;
    virtual void IPAddress(const std::string &address) = 0;
    virtual std::string SubnetMask() const = 0;
    virtual void SubnetMask(const std::string &mask) = 0;
    virtual std::string Gateway() const = 0;
    virtual void Gateway(const std::string &address) = 0;
    virtual std::string MACAddress() const = 0;
    /// Blocks until the printer has applied or refused what was set.
    virtual bool SubmitConfig() = 0;
    /// Whether what was set here differs from what is in force there.
    virtual bool operator!=(const GenericNetwork &other) const = 0;
};
