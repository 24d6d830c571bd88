#pragma once

#include "network/wireless/WirelessNetworkInterface.h"
#include "property/Mirror.h"

/// The networks of the last scan for QML, by their rows.
class KQWirelessNetworksObject : public QObject {
    Q_OBJECT
    using Model = WirelessNetworkInterface;

public:
    explicit KQWirelessNetworksObject(const ModelRef<Model> &model) : model(model) {}

    /// In QML a size_t is no number: count() + 1 would be a text.
    Q_INVOKABLE uint count() const {
        const auto networks = model.Get();
        return networks ? networks->NetworksCount() : 0;
    }
    Q_INVOKABLE QString ssidAt(uint i) const {
        return QString::fromStdString(Ask(&Model::SsidAt, i));
    }
    Q_INVOKABLE int signalAt(uint i) const { return static_cast<int>(Ask(&Model::SignalAt, i)); }
    Q_INVOKABLE bool isSecuredAt(uint i) const { return Ask(&Model::SecuredAt, i); }
    Q_INVOKABLE uint typeAt(uint i) const { return Ask(&Model::WirelessTypeAt, i); }
    Q_INVOKABLE uint securityAt(uint i) const { return Ask(&Model::SecurityTypeAt, i); }

private:
    template <typename Answer> Answer Ask(Answer (Model::*question)(unsigned) const, uint i) const {
        const auto networks = model.Get();
        return networks ? ((*networks).*question)(i) : Answer();
    }

    const ModelRef<Model> &model;
};
