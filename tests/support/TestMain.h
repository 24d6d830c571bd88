#pragma once

#include "support/ChildProcess.h"

#include <QCoreApplication>
#include <QGuiApplication>
#include <QProcess>
#include <QTemporaryDir>
#include <QtTest>

#ifdef __SANITIZE_THREAD__
/// Qt itself is not instrumented, and it forks to start other programs.
extern "C" const char *__tsan_default_options() {
    return "ignore_noninstrumented_modules=1 die_after_fork=0";
}
#endif

/// The printer's paths are fixed when the libraries load. So a test starts itself once more, with a
/// root of its own and without a screen.
inline int RunInOwnRoot(int argc, char **argv) {
    const QTemporaryDir root("/tmp/zeko-XXXXXX");
    QProcess self;
    QProcessEnvironment environment = QProcessEnvironment::systemEnvironment();
    environment.insert("ZEKO_ROOT", root.path());
    environment.insert("ZEKO_TEST", "1");
    if (!environment.contains("QT_QPA_PLATFORM"))
        environment.insert("QT_QPA_PLATFORM", "offscreen");
    // As in the application (KQApp.cpp). Qt 6.4 also compiles a function with a loop and a closure
    // so that the next garbage collection within it crashes.
    environment.insert("QV4_FORCE_INTERPRETER", "1");
    // Qt's keyboard warns of a member of its own.
    if (!environment.contains("QT_LOGGING_RULES"))
        environment.insert("QT_LOGGING_RULES", "qt.qml.propertyCache.append=false");
    // For the thread sanitizer: Qt's inside is none of its business, and starting a process only
    // looks like a fork with threads.
    if (!environment.contains("TSAN_OPTIONS"))
        environment.insert("TSAN_OPTIONS", "ignore_noninstrumented_modules=1:die_after_fork=0");
    self.setProcessEnvironment(environment);
    self.setProcessChannelMode(QProcess::ForwardedChannels);
    self.setInputChannelMode(QProcess::ForwardedInputChannel);
    EndWithParent(self);
    self.start(argv[0], QStringList(argv + 1, argv + argc));
    const bool hasRun = self.waitForFinished(-1);
    // Events shared between processes lie outside the root, under its name.
    QDir events("/dev/shm", "sem.zeko" + root.path().replace('/', '-') + "*");
    for (const QString &event : events.entryList(QDir::Files | QDir::System))
        events.remove(event);
    return hasRun && self.exitStatus() == QProcess::NormalExit ? self.exitCode() : 1;
}

/// The application reads its features once, so each printer takes a process. It finds its own in
/// ZEKO_PRINTER.
inline int RunForPrinters(int argc, char **argv, const QByteArrayList &printers) {
    int failures = 0;
    for (const QByteArray &printer : printers) {
        qputenv("ZEKO_PRINTER", printer);
        failures += RunInOwnRoot(argc, argv);
    }
    return failures;
}

#define ZEKO_TEST_MAIN(Application, TestClass)                                                     \
    int main(int argc, char **argv) {                                                              \
        if (!qEnvironmentVariableIsSet("ZEKO_TEST"))                                               \
            return RunInOwnRoot(argc, argv);                                                       \
        Application application(argc, argv);                                                       \
        TestClass test;                                                                            \
        return QTest::qExec(&test, argc, argv);                                                    \
    }
