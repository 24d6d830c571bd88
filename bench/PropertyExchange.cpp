// What a property costs beside a bare local socket: setting it until the callback, and binding it.
// The simulated printer and this program share one CPU.
#include "ComponentIdentifiers.h"
#include "PropertyNames.h"
#include "bench/BareSocket.h"
#include "bench/Timing.h"
#include "core/sockets/NetworkManager.h"
#include "engine/VOXLServerAgent.h"
#include "property/StringProperty.h"
#include "support/PrinterService.h"
#include "support/TestMain.h"

// An odd number of runs makes the median a run that was really measured: index 15 / 2 = 7 has
// seven values on either side.
static constexpr int Runs = 15;
static constexpr unsigned Patience = 5000;
static constexpr int Sets = 5000, Bindings = 1500;

// One connection with its own agent. The constructor body runs after both members exist, and the
// agent gets its stream before it is started.
struct Client {
    Client() {
        agent->SetStream(stream);
        agent->Start();
    }

    std::shared_ptr<Stream> stream =
        NetworkManager().GetNewLocalClientSocket(PlatformStrings::ComponentPaths::PropertyServer);
    std::shared_ptr<VOXLServerAgent> agent = std::make_shared<VOXLServerAgent>(
        nullptr, nullptr, 5,
        std::make_shared<StringProperty>("Bench", ComponentIdentifiers::PerMainAndApps, "", "", ""),
        std::nullopt);
};

/// In microseconds.
template <typename Work> static double TimeEach(int count, Work work) {
    // Milliseconds times 1000 are microseconds: 5000 sets in 250 ms give 1000 * 250 / 5000 = 50
    // for each.
    return 1000 * Milliseconds(work) / count;
}

// The ratio is that of the two medians, not the median of the ratios: 60 us against 40 us gives
// 1.50.
static void Report(const char *step, std::vector<double> measured, std::vector<double> bare) {
    const double ours = Median(std::move(measured)), socket = Median(std::move(bare));
    std::printf("%-20s %6.1f us   bare socket %6.1f us   ratio %.2f\n", step, ours, socket,
                ours / socket);
}

// The sets form a chain in which the callback of one sends the next, so they are as strictly one
// after another as the exchanges they are compared with.
static void MeasureSets(Echo &echo) {
    // The simulated printer does not store it.
    const std::string component = ComponentIdentifiers::NetworkConfigManager;
    const std::string group = "Adapterwlan0", name = PropertyNames::WirelessConnectionStatus;
    Client client;
    const auto property =
        client.agent->SubscribeToProperty<StringProperty>(component, group, name, Patience).lock();
    if (!property)
        qFatal("the property is missing");

    std::atomic<int> left = 0;
    SimpleEvent done(true);
    // The number left makes each value differ from the one before, and the dots bring all of them
    // to ValueBytes. The raw pointer keeps the callback, which the property holds, from owning the
    // agent.
    const auto setNext = [&, agent = client.agent.get()] {
        std::string value = std::to_string(left);
        value.resize(ValueBytes, '.');
        agent->SetRemotePropertyValue(component, group, name, value);
    };
    // With left at 5000, the first callback lowers it to 4999 and sends that; the last lowers it
    // to 0 and wakes the waiting run instead. Together with the first call from outside that makes
    // 5000 sets.
    property->AddCallback([&](const auto &) {
        if (--left > 0)
            setNext();
        else
            done.Signal();
    });

    std::vector<double> measured, bare;
    for (int run = 0; run < Runs; ++run) {
        measured.push_back(TimeEach(Sets, [&] {
            // Comes before the first set, whose value and callback both use the counter.
            left = Sets;
            setNext();
            done.Wait();
        }));
        // Measured in turn with the property, so that a slow phase of the machine falls on both.
        bare.push_back(TimeEach(Sets, [&] {
            for (int i = 0; i < Sets; ++i)
                echo.Exchange();
        }));
    }
    Report("set until callback", measured, bare);
}

static void MeasureBindings(Echo &echo) {
    std::deque<PropertyGetResponse> properties;
    // This client lives only for this statement; it serves to get the list.
    Client().agent->GetAllProperties(properties, Patience);

    std::vector<double> measured, bare;
    for (int run = 0; run < Runs; ++run) {
        // The printer has fewer properties than are to be bound, so a second client goes on.
        const Client clients[2];
        measured.push_back(TimeEach(Bindings, [&] {
            for (int i = 0; i < Bindings; ++i) {
                // With 1000 properties, i = 999 binds the last one at the first client and i =
                // 1000 the first one at the second client. At least 750 properties are needed, so
                // that 1499 / 750 = 1 is still a client.
                const auto &property = properties[i % properties.size()];
                if (clients[i / properties.size()]
                        .agent
                        ->SubscribeToProperty<StringProperty>(property.GetComponent(),
                                                              property.GetGroup(),
                                                              property.GetName(), Patience)
                        .expired())
                    qFatal("%s is not bound", property.GetName().c_str());
            }
        }));
        bare.push_back(TimeEach(Bindings, [&] {
            for (int i = 0; i < Bindings; ++i)
                echo.Exchange();
        }));
    }
    Report("bind", measured, bare);
}

int main(int argc, char **argv) {
    if (!qEnvironmentVariableIsSet("ZEKO_TEST"))
        return RunInOwnRoot(argc, argv);
    // Precedes the socket and the service, so that what they start can inherit the limit: on Linux
    // new threads and processes take over the CPU set of their creator.
    UseOneCpu();
    Echo echo;
    const QCoreApplication application(argc, argv);
    const PrinterService service;
    MeasureSets(echo);
    MeasureBindings(echo);
}
