#include "common/OpenRegular.h"

#include <QFile>
#include <QFileInfo>

#include <fcntl.h>
#include <sys/stat.h>
#include <unistd.h>

int OpenRegular(const char *path, struct stat &status) {
    const int file = open(path, O_RDONLY | O_CLOEXEC | O_NONBLOCK);
    if (file < 0 || (fstat(file, &status) == 0 && S_ISREG(status.st_mode)))
        return file;
    close(file);
    return -1;
}

bool OpenRegular(QFile &file, QIODevice::OpenMode mode) {
    // What the program carries within itself has no place on the disk.
    if (file.fileName().startsWith(':'))
        return file.open(mode);
    return QFileInfo(file).isFile() && file.open(mode);
}
