#pragma once

#include <chrono>
#include <vector>

/// 0 local, 1 network.
enum class StreamType { Local = 0, Network = 1 };
enum class StreamConnectivitySource { Network = 2, Local = 4 };
enum class StreamDataType { Unknown = 0 };

/// A stream of bytes. Counts below zero are failures.
class Stream {
public:
    Stream(StreamType type, StreamConnectivitySource source) : type(type), source(source) {}
    Stream(const Stream &) = delete;
    Stream &operator=(const Stream &) = delete;

    virtual ~Stream() = default;
    /// Waits for the whole length.
    virtual int Read(unsigned char *buffer, int length) = 0;
    /// Waits for the first bytes at most that long and gives what is there.
    virtual int Read(unsigned char *buffer, int length, std::chrono::microseconds timeout);
    virtual int Write(const unsigned char *buffer, int length) = 0;
    virtual int Write(Stream &from, int length);
    virtual int Write(const std::vector<unsigned char> &bytes);
    virtual void Close() = 0;
    virtual bool Open();
    virtual int GetID();
    virtual StreamType GetType();
    /// 1 while connected, else 0.
    virtual int GetStatus();
    virtual StreamConnectivitySource GetConnectivitySource();
    virtual StreamDataType GetStreamDataType();
    virtual void SetStreamDataType(StreamDataType newType);
    virtual bool Connected() = 0;
    /// Writes what is taken without waiting; 0 when that is nothing.
    virtual int WriteAtOnce(const unsigned char *buffer, int length) {
        return Write(buffer, length);
    }

private:
    const StreamType type;
    const StreamConnectivitySource source;
    StreamDataType dataType = StreamDataType::Unknown;
};

/// Asked before each read of a flow-controlled socket.
class FlowControl {
public:
    virtual ~FlowControl() = default;
    virtual void BeforeRead(unsigned char *buffer, int length) = 0;
};
