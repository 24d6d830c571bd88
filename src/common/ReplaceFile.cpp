#include "common/ReplaceFile.h"

#include "common/OpenRegular.h"

#include <QDebug>
#include <QFile>
#include <QFileInfo>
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

bool ReplaceFile(const std::string &path, const std::function<bool(QFileDevice &)> &write) {
    QSaveFile file(QString::fromStdString(path));
    // Qt would write where a link leads: from a stick into the printer's own files.
    if (QFileInfo(file.fileName()).isSymLink())
        QFile::remove(file.fileName());
    // Only the flush tells that the disk is full.
    if (file.open(QIODevice::WriteOnly) && write(file) && file.flush() && file.commit())
        return true;
    if (file.error() != QFileDevice::NoError)
        qWarning().noquote() << "Cannot write" << file.fileName() + ":" << file.errorString();
    return false;
}

bool ReplaceFile(const std::string &path, std::string_view content) {
    const char *const data = content.data();
    const auto size = std::ssize(content);
    return ReplaceFile(path, [=](QFileDevice &file) { return file.write(data, size) == size; });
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
