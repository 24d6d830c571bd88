#pragma once

#include "support/Folders.h"

#include <QProcess>

/// For programs that share the printer's files below a root. The screen opens Settings.
inline QProcessEnvironment MakeEnvironment(const QString &root) {
    QProcessEnvironment environment = QProcessEnvironment::systemEnvironment();
    environment.insert("ZEKO_ROOT", root);
    environment.insert("ZEKO_OPEN", "Settings");
    environment.insert("QT_QPA_PLATFORM", "offscreen");
    return environment;
}

/// Only for a program with a window: the probe looks for one without a pause.
inline void AddProbe(QProcessEnvironment &environment, const QString &steps) {
    environment.insert("QT_QPA_GENERIC_PLUGINS", "screenprobe");
    environment.insert("QT_PLUGIN_PATH", InBuild("bin/plugins"));
    environment.insert("PROBE_STEPS", steps);
}

/// The simulated printer, until the object ends.
class Printer : public QProcess {
public:
    explicit Printer(const QProcessEnvironment &environment, const QString &name = "basic") {
        const QStringList profile{"--profile", name};
        setProcessEnvironment(environment);
        start(InBuild("bin/printer-simulator"), profile + QStringList("--prepare"));
        waitForFinished();
        start(InBuild("bin/printer-simulator"), profile);
        waitForStarted();
    }
    ~Printer() override {
        terminate();
        waitForFinished();
    }
};
