#pragma once

#include <QIODevice>

class QFile;
struct stat;

/// Opens what others have written, for reading; below zero for all but a regular file. On a stick
/// may lie a named pipe, which would never open, or never end.
int OpenRegular(const char *path, struct stat &status);

/// The same for a file that has its name. It may lie in the program's own resources.
bool OpenRegular(QFile &file, QIODevice::OpenMode mode = QIODevice::ReadOnly);
