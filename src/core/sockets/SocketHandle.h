#pragma once

#include <memory>
#include <mutex>

/// A socket's descriptor, used by several threads and closed by any of them. Closing wakes whoever
/// waits on it; the system gets the number back once nobody uses it any more.
class SocketHandle {
public:
    using InUse = std::shared_ptr<const int>;

    SocketHandle() = default;
    explicit SocketHandle(int descriptor);
    SocketHandle(const SocketHandle &) = delete;
    SocketHandle &operator=(const SocketHandle &) = delete;
    ~SocketHandle() { Close(); }

    void Open(int descriptor);
    /// Whether this call closed it.
    bool Close();
    bool IsOpen() const { return Get() != nullptr; }
    /// Empty while closed.
    InUse Get() const;

private:
    mutable std::mutex mutex;
    InUse descriptor;
};
