#pragma once

#include "engine/FileOperation.h"
#include "engine/Stream.h"

#include <QFile>

/// A regular file, open from the start. Without a file every operation fails.
class FileStream : public Stream {
public:
    /// WRITE makes the file and, without APPEND, empties it.
    enum Mode { READ = 1, WRITE = 2, APPEND = 4, TRUNCATE = 8 };

    FileStream(const FilePath &path, int modes);

    using Stream::Read;
    using Stream::Write;
    int Read(unsigned char *buffer, int length) override;
    int Write(const unsigned char *buffer, int length) override;
    void Close() override;
    bool Connected() override;

    bool Good() const;
    std::int64_t GetFileSize() const;
    bool Seek(std::int64_t offset);
    /// The next line without its end; false behind the last one.
    bool ReadLine(std::string &line);

private:
    QFile file;
};
