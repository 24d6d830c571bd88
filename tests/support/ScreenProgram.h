#pragma once

#include "support/ChildProcess.h"
#include "support/Folders.h"

#include <map>

/// Starts the program of the screen. It loads a plug-in of Qt that acts from within.
inline void StartScreen(QProcess &screen, const QString &plugin,
                        const std::map<QString, QString> &environment) {
    QProcessEnvironment whole = QProcessEnvironment::systemEnvironment();
    whole.insert("QT_PLUGIN_PATH", InBuild("bin/plugins"));
    whole.insert("QT_QPA_GENERIC_PLUGINS", plugin);
    for (const auto &[name, value] : environment)
        whole.insert(name, value);
    screen.setProcessEnvironment(whole);
    screen.setWorkingDirectory(InBuild("bin"));
    screen.setProcessChannelMode(QProcess::ForwardedErrorChannel);
    EndWithParent(screen);
    screen.start(InBuild("bin/printer-screen"), {});
}
