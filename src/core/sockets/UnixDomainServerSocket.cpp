#include "core/sockets/UnixDomainServerSocket.h"

#include "core/sockets/PosixSocketHelper.h"

#include <sys/socket.h>

using namespace std::chrono_literals;

int UnixDomainServerSocket::Read(unsigned char *buffer, int length) {
    return Read(buffer, length, 0us);
}

int UnixDomainServerSocket::Read(unsigned char *buffer, int length,
                                 std::chrono::microseconds timeout) {
    if (!Connected())
        return SocketResult::Failed;
    if (!buffer || length < 0 || timeout < 0us)
        return SocketResult::BadArgument;
    return connection.Read(buffer, length, timeout, timeout == 0us ? MSG_WAITALL : 0);
}

int UnixDomainServerSocket::Write(const unsigned char *buffer, int length) {
    if (!Connected())
        return SocketResult::Failed;
    if (!buffer || length < 0)
        return SocketResult::BadArgument;
    return connection.Write(buffer, length);
}
