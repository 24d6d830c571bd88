#pragma once

#include "core/sockets/NetworkManager.h"
#include "property/PublishingPropertyManager.h"

class DisplayPreferences;

/// The application's one connection to the printer service. A connection that was lost stays lost
/// until the next Connect(); the client then keeps the values that it has.
class VOXLIF {
public:
    VOXLIF(std::shared_ptr<ThreadFactory> threadFactory,
           std::shared_ptr<PublishingPropertyManager> propertyManager);
    VOXLIF(const VOXLIF &) = delete;
    VOXLIF &operator=(const VOXLIF &) = delete;

    virtual ~VOXLIF();
    /// Makes the properties that exist without a connection.
    virtual void SetupProperties();

    // A failure leaves the object without a connection.
    bool Connect(const std::wstring &path);
    bool Connect(const IPAddress &address, unsigned short port);
    /// An empty stream changes nothing.
    bool Connect(std::unique_ptr<Stream> stream);
    void Disconnect();
    /// For a run without a printer service.
    void DummyConnect() { Disconnect(); }

    /// Empty without a connection.
    std::shared_ptr<VOXLServerAgent> GetServerAgent() const;

    std::shared_ptr<DisplayPreferences> displayPreferences;

    /// Runs on the receive thread when the printer service goes. Set it before the first
    /// connection.
    std::function<void()> onConnectionLost;

protected:
    const std::shared_ptr<PublishingPropertyManager> propertyManager;
    const std::shared_ptr<ThreadFactory> threadFactory;

private:
    bool ConnectToServerAgent(const std::shared_ptr<Stream> &newStream);
    static void *VoxlThreadHelperFunction(void *connection);

    const std::string componentName;
    NetworkManager networkManager;

    mutable std::mutex mutex; ///< guards the two pointers
    std::shared_ptr<VOXLServerAgent> serverAgent;
    std::shared_ptr<Stream> stream;

    const std::unique_ptr<Thread> receiveThread;
};
