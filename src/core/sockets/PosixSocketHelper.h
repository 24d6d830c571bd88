#pragma once

#include <chrono>

/// What reading and writing give below zero.
namespace SocketResult {
constexpr int NothingAvailable = -1;
constexpr int Failed = -2;
constexpr int ZeroLength = -5;
constexpr int Interrupted = -6;
constexpr int BadArgument = -7;
} // namespace SocketResult

/// Operations on bare descriptors that all sockets share.
namespace PosixSocketHelper {
/// For ever with the largest duration. Above zero when readable, 0 after the time, else errno
/// tells.
int WaitReadable(int descriptor, std::chrono::microseconds timeout);
/// What is taken without waiting, which may be nothing.
int SendAtOnce(int descriptor, const unsigned char *buffer, int length);
/// What is there, once something is; else a SocketResult.
int ReceiveAvailable(int descriptor, unsigned char *buffer, int length,
                     std::chrono::microseconds timeout);
/// The whole length, unless the peer closes before. With nothing received a SocketResult.
int ReceiveAll(int descriptor, unsigned char *buffer, int length);
/// 0 waits without a limit.
void SetReceiveTimeout(int descriptor, std::chrono::microseconds timeout);
void SetSendTimeout(int descriptor, std::chrono::microseconds timeout);
} // namespace PosixSocketHelper
