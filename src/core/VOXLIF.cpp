#include "core/VOXLIF.h"

#include "PropertyGroupStrings.h"
#include "PropertyGroups.h"
#include "core/platform/DebugZones.h"
#include "engine/StringOperation.h"
#include "framework/DisplayPreferences.h"
#include "property/AppSettings.h"
#include "property/StringProperty.h"

static constexpr int QtAppPriority = 5;

VOXLIF::VOXLIF(std::shared_ptr<ThreadFactory> threadFactory,
               std::shared_ptr<PublishingPropertyManager> propertyManager)
    : propertyManager(std::move(propertyManager)), threadFactory(std::move(threadFactory)),
      componentName(AppSettings::GetInstance()->ComponentName()),
      receiveThread(ThreadFactory::GetNewThread(VoxlThreadHelperFunction, QtAppPriority, 0)) {}

VOXLIF::~VOXLIF() { Disconnect(); }

void VOXLIF::SetupProperties() { displayPreferences = DisplayPreferences::Create(propertyManager); }

bool VOXLIF::Connect(const std::wstring &path) {
    Disconnect();
    return ConnectToServerAgent(
        networkManager.GetNewLocalClientSocket(StringOperation::WStringToUtf8(path)));
}

bool VOXLIF::Connect(const IPAddress &address, unsigned short port) {
    Disconnect();
    return ConnectToServerAgent(networkManager.GetNewClientSocket(address, port));
}

bool VOXLIF::Connect(std::unique_ptr<Stream> newStream) {
    if (!newStream)
        return false;
    Disconnect();
    return ConnectToServerAgent(std::move(newStream));
}

bool VOXLIF::ConnectToServerAgent(const std::shared_ptr<Stream> &newStream) {
    if (!newStream)
        return false;
    const AppSettings &settings = *AppSettings::GetInstance();
    const auto identity = std::make_shared<StringProperty>(
        componentName, settings.GetComponentIdentifier(), settings.GetComponentIdentifierString(),
        PropertyGroups::Components, PropertyGroupStrings::Components);
    const auto client = std::make_shared<VOXLServerAgent>(propertyManager, threadFactory,
                                                          QtAppPriority, identity, std::nullopt);
    {
        const std::lock_guard lock(mutex);
        serverAgent = client;
        stream = newStream;
    }
    propertyManager->TakeVOXLInterface(client);
    client->SetStream(newStream);
    client->Start();
    receiveThread->Start(this, "");
    DebugZoneSetupHelper::SetupDebugZones(propertyManager);
    return true;
}

void VOXLIF::Disconnect() {
    std::shared_ptr<VOXLServerAgent> oldAgent;
    std::shared_ptr<Stream> oldStream;
    {
        const std::lock_guard lock(mutex);
        oldAgent.swap(serverAgent);
        oldStream.swap(stream);
    }
    if (oldStream)
        oldStream->Close(); // ends the receive loop
    receiveThread->Join();
}

std::shared_ptr<VOXLServerAgent> VOXLIF::GetServerAgent() const {
    const std::lock_guard lock(mutex);
    return serverAgent;
}

void *VOXLIF::VoxlThreadHelperFunction(void *connection) {
    auto *self = static_cast<VOXLIF *>(connection);
    std::shared_ptr<VOXLServerAgent> client;
    std::shared_ptr<Stream> stream;
    {
        const std::lock_guard lock(self->mutex);
        client = self->serverAgent;
        stream = self->stream;
    }
    while (client && client->ReadAndDispatch(stream)) {
    }
    bool lost;
    {
        const std::lock_guard lock(self->mutex);
        lost = client && client == self->serverAgent;
    }
    if (lost && self->onConnectionLost)
        self->onConnectionLost();
    return nullptr;
}
