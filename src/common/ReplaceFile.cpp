#include "common/ReplaceFile.h"

#include "common/OpenRegular.h"

#include <QDebug>
#include <QFile>
#include <QFileInfo>
#include <QSaveFile>

#include <cerrno>
#include <unistd.h>

bool ReplaceFile(const std::string &path, const std::function<bool(QFileDevice &)> &write) {
    QSaveFile file(QString::fromStdString(path));
    // Qt would write where a link leads: from a stick into the printer's own files.
    if (QFileInfo(file.fileName()).isSymLink())
        QFile::remove(file.fileName());
    // Qt 6.4 commits also what it could not write out of its buffer: only flush() tells.
    if (file.open(QIODevice::WriteOnly) && write(file) && file.flush() && file.commit())
        return true;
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

bool WriteThrough(QFileDevice &target) {
    if (!target.flush())
        return false;
    // Not every file system can tell.
    if (fsync(target.handle()) == 0 || errno == EINVAL)
        return true;
    qErrnoWarning("Cannot write %s", qPrintable(target.fileName()));
    return false;
}
