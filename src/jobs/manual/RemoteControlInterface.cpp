#include "jobs/manual/RemoteControlInterface.h"

#include "Names.h"

RemoteControlInterface::RemoteControlInterface(const std::shared_ptr<PropertyManager> &manager) {
    const OwnProperties protocol(manager, PropertyGroups::RemoteControlProtocol);
    protocol.Add(remoteOpenApp, PropertyNames::RemoteOpenApp, "");
}
