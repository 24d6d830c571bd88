#pragma once

#include "core/sockets/ListenSocket.h"
#include "engine/Events.h"

/// A listener that never accepts anything.
class IgnoreSocket : public ListenSocket {
public:
    std::shared_ptr<Stream> Listen() override {
        closed.Wait();
        return {};
    }
    bool Open() override {
        closed.Reset();
        return true;
    }
    void Close() override { closed.Signal(); }

private:
    SimpleEvent closed{false};
};
