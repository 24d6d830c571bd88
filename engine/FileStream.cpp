/*
 * Reads and writes a local file through one QFile, which the constructor opens. A failed open is
 * not reported, so callers ask Good() before they go on. Read(), ReadLine() and Seek() share the
 * file's one position. After Close() reads and writes give Failed, the size is 0, and Seek() and
 * ReadLine() return false.
 */
#include "engine/FileStream.h"

#include "common/OpenRegular.h"

static constexpr int Failed = -2;

static QIODevice::OpenMode OpenMode(int modes) {
    QIODevice::OpenMode mode;
    if (modes & FileStream::READ)
        mode |= QIODevice::ReadOnly;
    // A failed write is to be told at once, not when a buffer is emptied.
    if (modes & FileStream::WRITE)
        mode |= QIODevice::WriteOnly | QIODevice::Unbuffered;
    // APPEND wins over emptying: WRITE | APPEND, 6, keeps the old contents, while READ | WRITE, 3,
    // empties the file.
    if (modes & FileStream::APPEND)
        mode |= QIODevice::Append | QIODevice::Unbuffered;
    else if (modes & FileStream::WRITE)
        mode |= QIODevice::Truncate;
    return mode;
}

FileStream::FileStream(const FilePath &path, int modes)
    : Stream(StreamType::Local, StreamConnectivitySource::Local), file(path.path) {
    if (modes == READ)
        OpenRegular(file);
    else
        static_cast<void>(file.open(OpenMode(modes))); // Good() tells
}

int FileStream::Read(unsigned char *buffer, int length) {
    const qint64 count =
        file.isReadable() ? file.read(reinterpret_cast<char *>(buffer), length) : -1;
    return count < 0 ? Failed : static_cast<int>(count);
}

int FileStream::Write(const unsigned char *buffer, int length) {
    const qint64 count =
        file.isWritable() ? file.write(reinterpret_cast<const char *>(buffer), length) : -1;
    return count < 0 ? Failed : static_cast<int>(count);
}

void FileStream::Close() { file.close(); }

bool FileStream::Connected() { return Good(); }

bool FileStream::Good() const { return file.isOpen(); }

std::int64_t FileStream::GetFileSize() const { return Good() ? file.size() : 0; }

bool FileStream::Seek(std::int64_t offset) { return Good() && file.seek(offset); }

bool FileStream::ReadLine(std::string &line) {
    if (!file.isReadable() || file.atEnd())
        return false;
    // The line feed goes first, so that "a\r\n" becomes "a\r" and then "a". An empty line gives an
    // empty text and true.
    QByteArray text = file.readLine();
    if (text.endsWith('\n'))
        text.chop(1);
    if (text.endsWith('\r'))
        text.chop(1);
    line = text.toStdString();
    return true;
}
