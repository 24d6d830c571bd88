#pragma once

#include "engine/Stream.h"

#include <memory>

/// Waits for connections. Closing it from another thread ends a waiting Listen().
class ListenSocket {
public:
    ListenSocket() = default;
    ListenSocket(const ListenSocket &) = delete;
    ListenSocket &operator=(const ListenSocket &) = delete;

    virtual ~ListenSocket() = default;
    /// Empty when nothing was accepted.
    virtual std::shared_ptr<Stream> Listen() = 0;
    virtual std::shared_ptr<Stream> Listen(unsigned) { return {}; }
    virtual bool Open() = 0;
    virtual void Close() = 0;
};
