#include "common/ReplaceFile.h"

#include "common/OpenRegular.h"

#include <QDebug>
#include <QFile>
#include <QFileInfo>
#include <QSaveFile>

#include <fcntl.h>
#include <unistd.h>

#include <cerrno>
#include <filesystem>

static bool Sync(int file, const char *name) {
    // Not every file system can tell.
    if (fsync(file) == 0 || errno == EINVAL)
        return true;
    qErrnoWarning("Cannot write %s", name);
    return false;
}

bool WriteThrough(QFileDevice &target) {
    return target.flush() && Sync(target.handle(), qPrintable(target.fileName()));
}

/// Until then a power cut, or a stick that is pulled out, brings the old file back.
static bool SyncRenamed(const std::filesystem::path &path) {
    // In this order: a stick keeps with the name where the content lies.
    for (const auto &part : {path, path.parent_path()}) {
        const int file = open(part.c_str(), O_RDONLY | O_CLOEXEC);
        const bool isWritten = Sync(file, part.c_str());
        close(file);
        if (!isWritten)
            return false;
    }
    return true;
}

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
