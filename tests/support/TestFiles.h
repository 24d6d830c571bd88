#pragma once

#include "common/RootPath.h"

#include <QDir>
#include <QTest>

/// The place of a printer's file in the test's own root.
inline QString InRoot(const QString &path) {
    return QString::fromStdString(RootPath(path.toStdString()));
}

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

/// Plugs in the USB stick. Its files lie in /media/stick, also while it is out.
inline void PlugIn() {
    QVERIFY(QDir().mkpath(InRoot("/media/stick")));
    QVERIFY(QFile::link(InRoot("/media/stick"), InRoot("/media/usb1")));
}
inline void PullOut() { QVERIFY(QFile::remove(InRoot("/media/usb1"))); }

/// The printer's features, by their names in its file.
inline void WriteFeatures(const QStringList &names) {
    Write(InRoot("/boot/SystemFeatures/systemfeatures.json"),
          R"({"features": [")" + names.join(R"(", ")").toUtf8() + R"("]})");
}
