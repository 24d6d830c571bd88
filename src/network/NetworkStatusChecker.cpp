#include "network/NetworkStatusChecker.h"

#include "ComponentIdentifiers.h"
#include "properties/NetworkConfigManager.h"

namespace Adapter = NetworkConfigManager::AdapterName;

NetworkStatusChecker::NetworkStatusChecker(const std::shared_ptr<VOXLServerAgent> &client,
                                           const std::string &adapterName)
    : NetworkStatusChecker(client, adapterName,
                           {{Adapter::IsConnected, Connected, {}},
                            {Adapter::SubmittedConfigStatus, Refused, false}}) {}

NetworkStatusChecker::NetworkStatusChecker(std::shared_ptr<VOXLServerAgent> itsClient,
                                           std::string itsAdapter,
                                           const std::vector<Report> &reports)
    : client(std::move(itsClient)), adapterName(std::move(itsAdapter)) {
    for (const Report &report : reports) {
        const auto property = client->GetExternalProperty<BoolProperty>(
            report.row.component, report.row.name, adapterName);
        if (const auto held = property.lock())
            // The property keeps it for ever, and the event is all that it needs.
            held->AddCallback([event = std::weak_ptr(event), report](const auto &changed) {
                const auto current = std::static_pointer_cast<BoolProperty>(changed)->GetValue();
                const auto itsEvent = event.lock();
                if (itsEvent && report.value.value_or(current) == current)
                    itsEvent->Set(report.flag);
            });
    }
}

bool NetworkStatusChecker::WaitForNetworkConnection(unsigned milliseconds) {
    return Wait(Connected | Refused, milliseconds) == Connected;
}

void NetworkStatusChecker::ResetNetworkEvent(unsigned flags) { event->Clear(flags & ~Stopped); }

void NetworkStatusChecker::Write(const std::string &name, const std::string &text) const {
    client->SetRemotePropertyValue(ComponentIdentifiers::NetworkConfigManager, adapterName, name,
                                   text);
}

unsigned NetworkStatusChecker::Wait(unsigned flags, unsigned milliseconds) {
    // The owner may end meanwhile.
    const auto itsEvent = event;
    const unsigned came =
        itsEvent->WaitAny(flags | Stopped, static_cast<unsigned>(milliseconds * pace.load()));
    itsEvent->Set(came & Stopped);
    return came;
}
