#include "engine/JobMetaData.h"

#include <algorithm>
#include <cstring>

/// The file that a job arrives in.
class Bytes : public Stream {
public:
    Bytes(const unsigned char *data, std::size_t size)
        : Stream(StreamType::Local, StreamConnectivitySource::Local), data(data), left(size) {}

    using Stream::Read;
    using Stream::Write;
    int Read(unsigned char *buffer, int length) override {
        const std::size_t count = std::min(left, static_cast<std::size_t>(length));
        std::memcpy(buffer, data, count);
        data += count;
        left -= count;
        return static_cast<int>(count);
    }
    int Write(const unsigned char *, int) override { return -1; }
    void Close() override {}
    bool Connected() override { return true; }

private:
    const unsigned char *data;
    std::size_t left;
};

/// A header and its pages, read as an import does.
extern "C" int LLVMFuzzerTestOneInput(const unsigned char *data, std::size_t size) {
    Bytes stream(data, size);
    JsonImporterExporter record;
    if (record.ImportData(stream))
        JSONJobMetaData(record).GetMetaData();
    std::vector<unsigned char> written;
    while (record.ImportData(stream))
        record.ExportData(written);
    return 0;
}
