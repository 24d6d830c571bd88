#pragma once

#include "engine/Stream.h"

/// A stream over the network.
class Socket : public Stream {
public:
    Socket() : Stream(StreamType::Network, StreamConnectivitySource::Network) {}

    /// Not supported: a socket is connected when it is made.
    virtual int Connect(const char *, const char *) { return -2; }
};
