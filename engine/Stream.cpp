/*
 * Builds the default behaviour of a stream on the few calls that a concrete stream must supply.
 * The timed Read falls back to the untimed one, so without an override the timeout has no effect
 * and the whole length is waited for. The copying Write moves data from another stream in blocks
 * through one buffer.
 */
#include "engine/Stream.h"

#include <algorithm>

int Stream::Read(unsigned char *buffer, int length, std::chrono::microseconds) {
    return Read(buffer, length);
}

int Stream::Write(Stream &from, int length) {
    static constexpr int LargestBlock = 64 << 10;
    // The clamp turns a negative length into an empty block, and the loop then returns 0 at once.
    std::vector<unsigned char> block(static_cast<std::size_t>(std::clamp(length, 0, LargestBlock)));
    int written = 0;
    // 100000 bytes go as one block of 65536 and one of 34464.
    while (written < length) {
        const int count = from.Read(block.data(), std::min(length - written, LargestBlock));
        // The source's end or failure is reported only if nothing was written before; otherwise
        // the caller gets the count so far.
        if (count <= 0)
            return written > 0 ? written : count;
        const int result = Write(block.data(), count);
        if (result != count)
            return result < 0 ? result : written + result;
        written += count;
    }
    return written;
}

int Stream::Write(const std::vector<unsigned char> &bytes) {
    return Write(bytes.data(), static_cast<int>(bytes.size()));
}

bool Stream::Open() { return false; }

int Stream::GetID() { return 0; }

StreamType Stream::GetType() { return type; }

int Stream::GetStatus() { return Connected() ? 1 : 0; }

StreamConnectivitySource Stream::GetConnectivitySource() { return source; }

StreamDataType Stream::GetStreamDataType() { return dataType; }

void Stream::SetStreamDataType(StreamDataType newType) { dataType = newType; }
