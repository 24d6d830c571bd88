#include "common/ReplaceFile.h"

#include "common/OpenRegular.h"

#include <QDebug>
#include <QFile>
#include <QFileInfo>
#include <QRandomGenerator>
#include <QSaveFile>

#include <fcntl.h>
#include <unistd.h>

#include <cerrno>

static bool Sync(const std::filesystem::path &path, int (*sync)(int)) {
    const int file = open(path.c_str(), O_RDONLY | O_CLOEXEC);
    // Not every file system can tell.
    const bool isSynced = file >= 0 && (sync(file) == 0 || errno == EINVAL);
    if (!isSynced)
        qErrnoWarning("Cannot write %s", path.c_str());
    close(file);
    return isSynced;
}

bool SyncFile(const std::filesystem::path &path) {
    // In this order: a stick keeps with the name where the content lies.
    return Sync(path, fsync) && Sync(path.parent_path(), fsync);
}

bool SyncVolume(const std::filesystem::path &folder) { return Sync(folder, syncfs); }

using Write = std::function<bool(QFileDevice &)>;

static bool IsWritten(QFileDevice &file, const Write &write) {
    // Only the flush tells that the disk is full.
    return file.open(QIODevice::WriteOnly) && write(file) && file.flush();
}

static bool Fail(const std::string &path, const QFileDevice &file) {
    if (file.error() != QFileDevice::NoError)
        qWarning().noquote() << "Cannot write" << QString::fromStdString(path) + ":"
                             << file.errorString();
    return false;
}

/// As QSaveFile does it, but without its wait for the disk.
static bool ReplaceAtOnce(const std::filesystem::path &path, const Write &write) {
    // Without the file's name, which may be as long as names can be.
    const std::filesystem::path draft =
        path.parent_path() / ("." + std::to_string(QRandomGenerator::global()->generate()));
    QFile file(QString::fromStdString(draft));
    std::error_code error;
    if (IsWritten(file, write)) {
        std::filesystem::rename(draft, path, error);
        if (!error)
            return true;
        qWarning("Cannot write %s: %s", path.c_str(), error.message().c_str());
    }
    // QFile would keep it where its last bytes find no room.
    std::filesystem::remove(draft, error);
    return Fail(path, file);
}

bool ReplaceFile(const std::string &path, const Write &write, bool waitsForDisk) {
    QSaveFile file(QString::fromStdString(path));
    // Qt would write where a link leads: from a stick into the printer's own files.
    if (QFileInfo(file.fileName()).isSymLink())
        QFile::remove(file.fileName());
    if (!waitsForDisk)
        return ReplaceAtOnce(path, write);
    return (IsWritten(file, write) && file.commit()) || Fail(path, file);
}

bool ReplaceFile(const std::string &path, std::string_view content, bool waitsForDisk) {
    const char *const data = content.data();
    const auto size = std::ssize(content);
    const auto write = [=](QFileDevice &file) { return file.write(data, size) == size; };
    return ReplaceFile(path, write, waitsForDisk);
}

bool WriteCopy(QFileDevice &target, const std::string &source) {
    QFile file(QString::fromStdString(source));
    if (!OpenRegular(file))
        return false;
    while (!file.atEnd()) {
        const QByteArray block = file.read(64 << 10);
        if (block.isEmpty() || target.write(block) != block.size())
            return false;
    }
    return true;
}
