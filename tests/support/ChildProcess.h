#pragma once

#include <QProcess>

#include <csignal>
#include <sys/prctl.h>

/// Lets a program end with the test that starts it, also when the test is killed.
inline void EndWithParent(QProcess &process) {
    process.setChildProcessModifier([] { prctl(PR_SET_PDEATHSIG, SIGKILL); });
}
