#include "common/ReplaceFile.h"

#include "common/OpenRegular.h"

#include <QDebug>
#include <QFile>
#include <QFileInfo>
#include <QSaveFile>

#include <fcntl.h>
#include <unistd.h>

#include <cerrno>

/// Whether a call brought the file onto its disk.
static bool IsSynced(int result, const char *name) {
    // Not every file system can tell.
    if (result == 0 || errno == EINVAL)
        return true;
    qErrnoWarning("Cannot write %s", name);
    return false;
}

static bool Sync(const std::filesystem::path &path, int (*sync)(int)) {
    const int file = open(path.c_str(), O_RDONLY | O_CLOEXEC);
    const bool isSynced = IsSynced(file < 0 ? file : sync(file), path.c_str());
    close(file);
    return isSynced;
}

bool WriteThrough(QFileDevice &target) {
    return target.flush() && IsSynced(fsync(target.handle()), qPrintable(target.fileName()));
}

bool SyncRenamed(const std::filesystem::path &path) {
    // In this order: a stick keeps with the name where the content lies.
    return Sync(path, fsync) && Sync(path.parent_path(), fsync);
}

bool SyncVolume(const std::filesystem::path &folder) { return Sync(folder, syncfs); }

bool ReplaceFile(const std::string &path, const std::function<bool(QFileDevice &)> &write) {
    QSaveFile file(QString::fromStdString(path));
    // Qt would write where a link leads: from a stick into the printer's own files.
    if (QFileInfo(file.fileName()).isSymLink())
        QFile::remove(file.fileName());
    // Qt 6.4 commits also what did not get to the disk.
    if (file.open(QIODevice::WriteOnly) && write(file) && WriteThrough(file) && file.commit())
        return SyncRenamed(path);
    if (file.error() != QFileDevice::NoError)
        qWarning().noquote() << "Cannot write" << file.fileName() + ":" << file.errorString();
    return false;
}

bool ReplaceFile(const std::string &path, std::string_view content) {
    const auto size = static_cast<qint64>(content.size());
    return ReplaceFile(path,
                       [&](QFileDevice &file) { return file.write(content.data(), size) == size; });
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
