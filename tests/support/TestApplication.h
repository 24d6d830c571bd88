/*
 * Links a property manager and a client to the printer service's local socket and reads what
 * arrives on a thread of its own. The constructor starts the manager, gives it the client, gives
 * the client its stream, and starts the reading thread last. The destructor undoes this by closing
 * the stream and then joining the thread. Members are initialised in the order of their
 * declaration, so the manager has to stay above the client that takes it.
 */
#pragma once

#include "ComponentIdentifiers.h"
#include "PropertyGroups.h"
#include "common/RootPath.h"
#include "core/sockets/NetworkManager.h"
#include "engine/PlatformStrings.h"
#include "property/AppSettings.h"
#include "property/PublishingPropertyManager.h"
#include "property/StringProperty.h"

#include <thread>

/// The application's side of the connection: its own properties and its client. It starts after
/// the printer service and ends before it.
class TestApplication {
public:
    TestApplication() {
        manager->StartThread();
        manager->TakeVOXLInterface(client);
        client->SetStream(stream);
        client->Start();
        receiver = std::thread([this] {
            while (client->ReadAndDispatch(stream)) {
            }
        });
    }

    ~TestApplication() {
        // Closing comes before joining: the thread's loop ends only when ReadAndDispatch returns
        // false, and without that join would wait for ever.
        stream->Close();
        receiver.join();
    }

    /// Returns when the printer has handled everything that was sent until now.
    void WaitForPrinter() {
        std::vector<std::string> names;
        // The names are thrown away. What counts is the reply, which comes over the same stream as
        // everything sent before.
        client->GetPropertyNamesInGroup(names, ComponentIdentifiers::FirmwareDriver,
                                        PropertyGroups::ProductInfo, 5000);
    }

    // Static, so that TestJobStore gets the same kind of manager without a connection.
    static std::shared_ptr<PublishingPropertyManager> MakeManager() {
        AppSettings::GetInstance()->SetComponentIdentifier(ComponentIdentifiers::PerMainAndApps);
        return std::make_shared<PublishingPropertyManager>(
            nullptr, 5, 5, RootPath(std::string("/AppPreferences.json")),
            RootPath(std::string("/AppPreferencesOverride.json")));
    }

    const std::shared_ptr<PublishingPropertyManager> manager = MakeManager();
    const std::shared_ptr<VOXLServerAgent> client = std::make_shared<VOXLServerAgent>(
        manager, nullptr, 5,
        std::make_shared<StringProperty>("PerMain", ComponentIdentifiers::PerMainAndApps, "", "",
                                         ""),
        std::nullopt);

private:
    const std::shared_ptr<Stream> stream =
        NetworkManager().GetNewLocalClientSocket(PlatformStrings::ComponentPaths::PropertyServer);
    std::thread receiver;
};
