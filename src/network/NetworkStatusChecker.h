#pragma once

#include "network/VOXLGetSetHelper.h"
#include "property/AskPrinter.h"

/// Reads and writes a network adapter and waits for what the printer reports of it. The client must
/// hold the adapter's properties before; one thread at a time waits.
class NetworkStatusChecker {
public:
    enum Flag : unsigned { Refused = 1, Connected = 2, Stopped = 4, Scanned = 8, Switched = 16 };

    static std::shared_ptr<NetworkStatusChecker>
    Create(const std::shared_ptr<VOXLServerAgent> &client, const std::string &adapterName) {
        return std::make_shared<NetworkStatusChecker>(client, adapterName);
    }

    /// Each change of the connection counts: a link may drop while it takes new addresses.
    NetworkStatusChecker(const std::shared_ptr<VOXLServerAgent> &client,
                         const std::string &adapterName);
    virtual ~NetworkStatusChecker() { Stop(); }

    virtual bool WaitForNetworkConnection(unsigned milliseconds);

    /// Forgets earlier reports.
    void ResetNetworkEvent(unsigned flags);

    /// What the client holds of the adapter.
    template <typename P> ValueOf<P> Held(const PropertyRow<P> &row) const {
        return VOXLGetSetHelper::GetPropertyValue(client, row.In(adapterName), {});
    }

    /// Sets a property of the adapter.
    template <typename P>
    void Write(const PropertyRow<P> &row, const std::type_identity_t<ValueOf<P>> &value) const {
        Write(row.name, P(value, "", "", "", "").ToString());
    }
    void Write(const std::string &name, const std::string &text) const;

    /// The flags that came in time, and no longer count.
    unsigned Wait(unsigned flags, unsigned milliseconds);

    /// Ends this wait and all later ones.
    void Stop() { event->Set(Stopped); }

    /// Factor of all waits, for tests.
    static inline std::atomic<double> pace = 1;

protected:
    struct Report {
        PropertyRow<BoolProperty> row;
        Flag flag;
        std::optional<bool> value; ///< without it each change counts
    };

    NetworkStatusChecker(std::shared_ptr<VOXLServerAgent> client, std::string adapterName,
                         const std::vector<Report> &reports);

private:
    const std::shared_ptr<VOXLServerAgent> client;
    const std::string adapterName;
    const std::shared_ptr<Event> event = EventFactory::GetSharedEvent(true);
};
