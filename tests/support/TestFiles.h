#pragma once

#include <QDir>
#include <QTest>

/// With the folders on its way.
inline void Write(const QString &path, const QByteArray &content = "a") {
    QVERIFY(QDir().mkpath(QFileInfo(path).path()));
    QFile file(path);
    QVERIFY(file.open(QFile::WriteOnly) && file.write(content) == content.size());
}

/// "none" where there is no such file.
inline QByteArray Read(const QString &path) {
    QFile file(path);
    return file.open(QFile::ReadOnly) ? file.readAll() : QByteArray("none");
}
