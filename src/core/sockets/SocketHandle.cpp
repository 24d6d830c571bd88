#include "core/sockets/SocketHandle.h"

#include <sys/socket.h>
#include <unistd.h>

#include <utility>

SocketHandle::SocketHandle(int descriptor) { Open(descriptor); }

void SocketHandle::Open(int newDescriptor) {
    InUse opened;
    if (newDescriptor >= 0)
        opened = InUse(new int(newDescriptor), [](const int *closing) {
            ::close(*closing);
            delete closing;
        });
    const std::lock_guard lock(mutex);
    descriptor.swap(opened);
}

bool SocketHandle::Close() {
    InUse closing;
    {
        const std::lock_guard lock(mutex);
        closing.swap(descriptor);
    }
    if (closing)
        ::shutdown(*closing, SHUT_RDWR);
    return closing != nullptr;
}

SocketHandle::InUse SocketHandle::Get() const {
    const std::lock_guard lock(mutex);
    return descriptor;
}
